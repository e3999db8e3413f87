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
 * The pages of a quiz. Its first slide greets, as the intro has done already, and one that the app can't draw is passed
 * over. The selfie is followed by our own slide; only the story-telling quiz has more to tell then.
 */
export function pagesOf(
  questions: QuizQuestion[],
  isDrawn: (slide: QuizQuestion) => boolean,
  tellsMoreAfterSelfie = false,
): QuizQuestion[] {
  const slides = questions.slice(1).filter(isDrawn);
  const goesOn = tellsMoreAfterSelfie && slides.at(-1)?.name !== 'style_formula';
  return goesOn ? slides : insertAfterStyleFormula(slides, analyzing);
}

/** Where the quiz goes on: at the selfie, or at a question before it that has no answer yet. */
export function firstOpenPage(slides: QuizQuestion[], answers: QuizAnswers): number {
  const page = slides.findIndex(
    ({ name, hide_button, quiz_question_id }) =>
      name === 'style_formula' || (!hide_button && !(quiz_question_id in answers)),
  );
  return page < 0 ? slides.length - 1 : page;
}

/** Whether the backend has other outfits to show, now that it knows more of the user. */
export function hasNewOutfits(before: QuizQuestion[], now: QuizQuestion[]): boolean {
  const outfits = (slides: QuizQuestion[]) => [
    slides.find(({ name }) => name === 'estimated_outfits')?.title,
    slides.find(({ name }) => name === 'outfit_suggestion')?.outfits?.[0]?.look_style_id,
  ];
  return String(outfits(before)) !== String(outfits(now));
}
