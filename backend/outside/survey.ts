import { webPage } from './webPage';

const questions = {
  likes: 'What do you like best about Orvelle?',
  misses: 'What is missing?',
  advice: 'Who would you recommend it to, if anybody?',
};

/** A page with a form. The form is sent to the page's own address, which names the user. */
export const surveyPage = webPage(
  'How are we doing so far?',
  `<form method="post">
${Object.entries(questions)
  .map(([name, question]) => `<label>${question}<input name="${name}" maxlength="500"></label>`)
  .join('\n')}
<button>Send</button>
</form>`,
);

export const readAnswers = (form: Record<string, unknown>) =>
  Object.fromEntries(Object.keys(questions).map((name) => [name, String(form[name] ?? '').slice(0, 500)]));

export const thanks = webPage(
  'Thank you!',
  '<p>Your answers help us to make Orvelle better. You can go back to the app.</p>',
);
