import { insertAfterStyleFormula } from '@/api/quizAPI';
import type { QuizAnswers, QuizQuestion } from '@/api/records';

/** The app's own slide, which saves what the selfie has shown and ends the quiz. */
const analyzing: QuizQuestion = {
  name: 'analyzing',
  quiz_question_id: 28,
  question_number: 0,
  type: 'custom',
  title: '',
  resource_name: 'custom',
  options: [],
  body: { description: 'color with face', confirm_button_title: '' },
  client_answer: null,
  hide_button: true,
  disable_button: false,
  hide_progress_bar: true,
};

/**
 * The pages of a quiz. Left out are its first slide, a greeting that the intro has shown already, and slides that the
 * app can't draw. Behind the selfie comes the app's own slide, unless the story-telling quiz has more to tell there.
 */
export function pagesOf(
  questions: QuizQuestion[],
  isDrawn: (slide: QuizQuestion) => boolean,
  tellsMoreAfterSelfie = false,
): QuizQuestion[] {
  const slides = questions.slice(1).map(withOwnType).filter(isDrawn);
  const goesOn = tellsMoreAfterSelfie && slides.at(-1)?.name !== 'style_formula';
  return goesOn ? slides : insertAfterStyleFormula(slides, analyzing);
}

/** These slides go on by themselves after a moment, so the back button skips them. */
const passing = ['analyzing_brands', 'analyzing_custom', 'analyzing_answers', 'setting_up_profile'];

/** Whether the slide tells something instead of asking. */
export const isStory = ({ type }: QuizQuestion) => type === 'custom' || type === 'user_activation';

/** The app draws these slides itself, whatever type the backend gives them. */
const ownSlides = ['favorite_stores', 'analyzing_brands'];
const withOwnType = (slide: QuizQuestion): QuizQuestion =>
  ownSlides.includes(slide.name) ? { ...slide, type: 'custom' } : slide;

/**
 * The page at which the quiz resumes. After a selfie: the page behind it. Without any answer: the first page. Else the
 * first of these: the selfie, an unanswered question, or the page behind the last answer.
 */
export function firstOpenPage(slides: QuizQuestion[], answers: QuizAnswers, hasSelfie = false): number {
  const behindSelfie = slides.findIndex(({ name }) => name === 'style_formula') + 1;
  if (hasSelfie && slides[behindSelfie]) return behindSelfie;
  const isAnswered = ({ quiz_question_id }: QuizQuestion) => quiz_question_id in answers;
  const last = slides.findLastIndex(isAnswered);
  if (last < 0) return 0;
  const page = slides.findIndex((slide, i) => {
    if (slide.name === 'style_formula') return true;
    if (slide.hide_button || passing.includes(slide.name) || isAnswered(slide)) return false;
    return i > last || !isStory(slide);
  });
  return page < 0 ? slides.length - 1 : page;
}

/** The page to which the back button leads; the same page if there is none before it. */
export function pageBefore(slides: QuizQuestion[], page: number): number {
  const before = slides.findLastIndex(({ name }, i) => i < page && !passing.includes(name));
  return before < 0 ? page : before;
}

/** Whether the backend suggests other outfits, now that it knows more about the user. */
export function hasNewOutfits(before: QuizQuestion[], now: QuizQuestion[]): boolean {
  const outfits = (slides: QuizQuestion[]) => [
    slides.find(({ name }) => name === 'estimated_outfits')?.title,
    slides.find(({ name }) => name === 'outfit_suggestion')?.outfits?.[0]?.look_style_id,
  ];
  return String(outfits(before)) !== String(outfits(now));
}
