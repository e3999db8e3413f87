import catalog from '../content/catalog.json';
import figureProblems from '../content/figure-problems.json';
import { namedPicture } from '../pictures/pictures';
import type { Resource } from '../resource';
import { archetypes, brands, handbooks, widgetStores } from './handbooks';
import { partners, partnersFor } from './partners';
import { localeOf, titlesIn, translate } from './translate';

const articles = figureProblems.figure_problem_solutions.map(({ images, ...article }) => ({
  ...article,
  images: images.map(({ image_number, picture }) => ({ image_number, ...namedPicture(picture) })),
}));

/** The texts between an article's HTML tags. */
const paragraph = /(?<=^|\n|>)[^<>\n]+/g;

/** By how many percent each answer raises the accuracy of a profile. */
const accuracy = Object.fromEntries(
  ['style_quiz', 'style_quiz_v2', 'onboarding_style_quiz', 'body_measurements'].map((name) => [name, { value: 20 }]),
);

const lists = {
  partners,
  clothing_categories: catalog.clothing_categories,
  clothing_subcategories: catalog.clothing_subcategories,
  brands,
};

/** Reference data, which is nearly the same for everybody. Also readable without signing in. */
export const reference: Resource = (app) => {
  app.get('/api/v2/handbooks', (c) => c.json(handbooks(c.var.visitor?.profile.gender ?? 'FEMALE', localeOf(c))));
  app.get('/api/v2/handbooks/figure_problem_solutions', (c) => {
    const inLanguage = titlesIn(localeOf(c));
    return c.json(
      articles.map((article) => ({ ...article, article_text: article.article_text.replace(paragraph, inLanguage) })),
    );
  });

  app.get('/api/handbooks/main_screen_partners', (c) => c.json(partnersFor(c.var.visitor?.profile.filters)));
  app.get('/api/handbooks/widget_stores', (c) => c.json(widgetStores));
  app.get('/api/handbooks/archetypes', (c) => c.json(translate(archetypes, localeOf(c))));
  app.get('/api/handbooks/accuracy', (c) => c.json(accuracy));

  for (const [name, records] of Object.entries(lists)) {
    app.get(`/api/handbooks/${name}`, (c) => {
      const visibleOnly = c.req.query('visible_only') === 'true';
      const shown = visibleOnly ? records.filter(({ is_visible }) => is_visible) : records;
      return c.json(translate<object>(shown, localeOf(c)));
    });
  }
};
