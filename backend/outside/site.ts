import type { Resource } from '../resource';
import { privacyPolicy, termsOfUse } from './legalTexts';

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** Texts are written as a title and paragraphs; one that begins with "# " heads a section. */
function page(text: string) {
  const [title, ...paragraphs] = text.trim().split(/\n\s*\n/);
  const body = paragraphs.map((paragraph) => {
    const words = escaped(paragraph.replace(/\s+/g, ' ').trim());
    return words.startsWith('# ') ? `<h2>${words.slice(2)}</h2>` : `<p>${words}</p>`;
  });
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} – Orvelle</title>
<style>
  body { margin: 0 auto; max-width: 40rem; padding: 2rem 1.25rem 4rem; font: 1rem/1.6 system-ui, sans-serif; color: #181b26; }
  h1 { font-size: 1.75rem; line-height: 1.25; }
  h2 { margin: 2rem 0 0; font-size: 1.125rem; }
  p { margin: 0.5rem 0 0; }
</style>
<h1>${title}</h1>
${body.join('\n')}
</html>`;
}

/** The product's site: the pages that the app opens in the phone's browser. */
export const site: Resource = (app) => {
  app.get('/site/term-of-use', (c) => c.html(page(termsOfUse)));
  app.get('/site/privacy-policy', (c) => c.html(page(privacyPolicy)));
};
