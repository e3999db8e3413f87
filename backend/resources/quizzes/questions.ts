import quizzes from '../../content/quizzes.json';
import { pictureAddress } from '../../pictures/pictures';
import { translate } from '../../reference/translate';
import type { Answers } from './answers';

/** One slide of a quiz as the content has it. The server adds its number, its answer and its pictures' addresses. */
interface Slide {
  quiz_question_id: number;
  name: string;
  title: string;
  body?: { sub_title?: string };
  options: { option_number: number; title: string; image_url?: string }[];
  outfits?: { look_style_id: number; url: string }[];
}

const slides = quizzes.onboarding_questions as Slide[];

export const onboardingQuizzes: Record<string, string[]> = quizzes.onboarding_quizzes;

export const onboardingSlides = (quiz: string) =>
  onboardingQuizzes[quiz].map((name) => slides.find((slide) => slide.name === name)!);

export const styleQuizSlides = quizzes.style_quiz_v2_3 as Slide[];

export const questionsOf = (list: Slide[], answers: Answers = {}, locale?: string) =>
  translate(list, locale).map((slide, i) => ({
    ...slide,
    ...(slide.body && { body: translate([slide.body], locale)[0] }),
    question_number: i + 1,
    options: translate(slide.options, locale).map(({ image_url, ...option }) => ({
      ...option,
      ...(image_url && { image_url: pictureAddress(image_url) }),
    })),
    ...(slide.outfits && {
      outfits: slide.outfits.map(({ url, ...outfit }) => ({ ...outfit, url: pictureAddress(url) })),
    }),
    client_answer: slide.quiz_question_id in answers ? { answer_data: answers[slide.quiz_question_id] } : null,
  }));
