import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { useProfileOfBackend } from '@/api/AccountProvider';
import { thisUser } from '@/api/credentials';
import { answersOfServer, postQuizQuestions } from '@/api/quizAPI';
import type { QuizAnswer, QuizAnswers, QuizQuestion } from '@/api/records';
import { sleep } from '@/general/retries';
import { strings } from '@/i18n/strings';
import { useTypedNavigation } from '@/navigation/navigate';
import { ScreenNames } from '@/navigation/screenNames';
import { QuizNames } from '@/state/enums';
import { showError } from '@/state/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { KivAmplitudeAnalyticsEventsEnum } from '@/telemetry/milestones';
import { useOnboardingPhotoUpload } from '../item/useOnboardingPhotoUpload';
import type { Shop } from '../mixWidgetStoresAndPartners';
import { useRest } from '../parts/useRest';
import { sentAnswer, storeAnswers } from './answers';
import { isDrawn } from './customSlides';
import { recordAnswer, reportStep } from './slideEvents';
import { firstOpenPage, hasNewOutfits, pagesOf } from './slides';
import { useLastStep } from './useLastStep';
import { usePages } from './usePages';
import { type QuizReply, useQuizReply } from './useQuizReply';
import type { QuizStart } from './useQuizStart';
import { useSaveToProfile } from './useSaveToProfile';

export type QuizRun = ReturnType<typeof useQuizRun>;

/** The state of one visit to the quiz: its slides, the answers, and what happens as the user goes on. */
export function useQuizRun({ quizName, questions, answers: known, hasSelfie }: QuizStart, questionName?: string) {
  const tellsMore = quizName === QuizNames.onboarding_v1_14;
  const [slides, setSlides] = useState(() => pagesOf(questions, isDrawn, tellsMore));
  const pages = usePages(slides, () => firstOpenPage(slides, known, hasSelfie), questionName);
  /** All answers by question id, including those of earlier visits. */
  const [given, setGiven] = useState(known);
  /** The answers of this visit by question name, for slides that refer to them. */
  const [answers, setAnswers] = useState<Partial<Record<string, QuizAnswer>>>({});
  /** The slide whose answer is being sent. Users who go back from it can go on from the slide before. */
  const [sendingSlide, setSendingSlide] = useState<number>();
  const [selectedShops, setSelectedShops] = useState<readonly Shop[]>([]);
  const isTooSoon = useRest();

  const { navigate } = useTypedNavigation();
  const saveToProfile = useSaveToProfile();
  const { figure_type_id, height } = useProfileOfBackend();
  const sendAnswers = (quizAnswers: QuizAnswers) => postQuizQuestions<QuizReply>({ quizName, quizAnswers }, thisUser());
  const endQuiz = useLastStep(() => pages.goToQuestionByName('body_type'));
  const takeReply = useQuizReply((newQuestions) => {
    const newSlides = pagesOf(newQuestions, isDrawn, tellsMore);
    const isLongEnough = newSlides.length > pages.currentSlide;
    if (isLongEnough && hasNewOutfits(slides, newSlides)) setSlides(newSlides);
  });

  /** For slides that ask nothing. */
  function goToNextSlide() {
    reportStep(slides[pages.currentSlide], '');
    pages.turnPage();
  }
  const { garment, ...garmentWays } = useOnboardingPhotoUpload(goToNextSlide);

  function goToPrevSlide() {
    const isWithoutGarment = slides[pages.currentSlide].name === 'way_to_help' && !garment;
    if (isWithoutGarment) pages.goToQuestionByName('upload_photo');
    else pages.goToPrevSlide();
  }

  const begin = useEffectEvent(() => {
    if (isEmpty(answersOfServer(questions))) KivAnalytics.sendEvent(KivAmplitudeAnalyticsEventsEnum.onboarding_start);
    if (!questionName && !isEmpty(known)) void sendAnswers(known);
    // the selfie needs both, and questions that were answered aren't asked again
    const isMissing = { body_type: !figure_type_id, height: !height };
    for (const { name, quiz_question_id: id } of questions) {
      if (id in known && isMissing[name as 'height']) void saveToProfile(name, known[id]);
    }
  });
  useEffect(() => begin(), []);

  /**
   * Stores the answer on the phone and sends all answers to the backend. Resolves once the backend has replied or
   * failed.
   */
  async function saveAnswer({ quiz_question_id, name }: QuizQuestion, answer: QuizAnswer) {
    const all = { ...given, [quiz_question_id]: answer };
    setGiven(all);
    setAnswers({ ...answers, [name]: answer });
    void storeAnswers(all);
    takeReply(await sendAnswers(all));
  }

  async function handleNextButtonPress(answer: QuizAnswer) {
    if (isTooSoon()) return;

    const slide = slides[pages.currentSlide];
    const following = slides[pages.currentSlide + 1];
    recordAnswer(slide, answer);
    if (slide.name === 'gender' && answer === 'Male') return navigate(ScreenNames.maleStayTuned);

    Keyboard.dismiss();
    const profile = saveToProfile(slide.name, answer);
    const quiz = saveAnswer(slide, sentAnswer(slide, answer));
    reportStep(slide, answer);
    if (!following) return endQuiz(answer);
    if (following.name === 'style_formula') {
      setSendingSlide(pages.currentSlide);
      // the selfie needs height and body type; the quiz's other answers can arrive later
      const [isSaved] = await Promise.all([within(profile, 12_000), within(quiz, 4000)]);
      setSendingSlide(undefined);
      if (!isSaved) return showError(strings.somethingWentWrong);
    }
    pages.turnPage();
  }

  const isSendingAnswer = sendingSlide === pages.currentSlide;
  return {
    ...{ slides, given, answers, selectedShops, setSelectedShops, garment, isSendingAnswer, handleNextButtonPress },
    ...garmentWays,
    ...pages,
    goToNextSlide,
    goToPrevSlide,
  };
}

/** Resolves to undefined after `ms`, so that users don't wait longer for a backend that doesn't reply. */
const within = <Answer>(work: Promise<Answer>, ms: number) => Promise.race([work, sleep(ms)]);

const isEmpty = (answers: QuizAnswers) => Object.keys(answers).length === 0;
