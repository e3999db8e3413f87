import type { StyleTypeKey } from '../../../art/figures';
import quizzes from '../../content/quizzes.json';
import { pictureAddress } from '../../pictures/pictures';
import { styleTypeName } from '../../pictures/pictureTable';
import { translate } from '../../reference/translate';
import type { Answers } from './answers';

/** A slide of a quiz as in quizzes.json. The server adds its number, the user's answer and the pictures' addresses. */
export interface Slide {
  quiz_question_id: number;
  name: string;
  title: string;
  body?: { sub_title?: string };
  options: { option_number: number; option_name: string; title: string; image_url?: string }[];
  outfits?: { look_style_id: number; url: string }[];
}

const slides = quizzes.onboarding_questions as Slide[];

export const onboardingQuizzes: Record<string, string[]> = quizzes.onboarding_quizzes;

export const onboardingSlides = (quiz: string) =>
  onboardingQuizzes[quiz].map((name) => slides.find((slide) => slide.name === name)!);

export const styleQuizSlides = quizzes.style_quiz_v2_3 as Slide[];

const womensOnly = ['romantic', 'skirts', 'dresses', 'heels'];
const mensTitles: Partial<Record<string, string>> = {
  'Blouses and shirts': 'Shirts',
  'Loafers and flats': 'Loafers',
  Handbags: 'Bags',
};

/** The style quiz for men: with men in the pictures, and without women's clothes. */
export const mensStyleQuizSlides = styleQuizSlides.map((slide) => ({
  ...slide,
  options: slide.options
    .filter(({ option_name }) => !womensOnly.includes(option_name))
    .map(({ option_name, title, image_url, ...option }) => ({
      ...option,
      option_name,
      title: mensTitles[title] ?? title,
      image_url: slide.name === 'style_pick' ? styleTypeName(option_name as StyleTypeKey, 'MALE', 1) : image_url,
    })),
}));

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
