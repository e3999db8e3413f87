import { createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { strings } from '@/i18n/strings';
import { started } from './start';
import { Providers, TmpApp } from './TmpApp';

/** Renders the app once, with all that it needs. */
export async function draw() {
  await started;
  await Providers.preload().catch(() => {}); // the app itself shows this error
  document.documentElement.lang = strings.getLanguage().replace('_', '-'); // for screen readers and translators
  const root = document.getElementById('root');
  if (root) createRoot(root).render(createElement(TmpApp));
}
