import type { Resource } from '../resource';
import { crowdfunding, privacyPolicy, storePage, termsOfUse } from './legalTexts';
import { readAnswers, surveyPage, thanks } from './survey';
import { webPage } from './webPage';

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** Makes a page of a text. The first paragraph is the title; one that begins with "# " is a heading. */
function page(text: string) {
  const [title, ...paragraphs] = text.trim().split(/\n\s*\n/);
  const body = paragraphs.map((paragraph) => {
    const words = escaped(paragraph.replace(/\s+/g, ' ').trim());
    return words.startsWith('# ') ? `<h2>${words.slice(2)}</h2>` : `<p>${words}</p>`;
  });
  return webPage(title, body.join('\n'));
}

/** The product's site: the pages that the app opens in the phone's browser. */
export const site: Resource = (app, world) => {
  app.get('/site/term-of-use', (c) => c.html(page(termsOfUse)));
  app.get('/site/privacy-policy', (c) => c.html(page(privacyPolicy)));
  app.get('/site/crowdfunding', (c) => c.html(page(crowdfunding)));
  app.get('/site/store', (c) => c.html(page(storePage)));
  app.get('/site/survey', (c) => c.html(surveyPage));
  app.post('/site/survey', async (c) => {
    world.report('survey', { user: c.req.query('utm_content'), ...readAnswers(await c.req.parseBody()) });
    return c.html(thanks);
  });
};
