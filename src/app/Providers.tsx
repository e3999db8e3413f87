import type { ReactNode } from 'react';
import { KivNavigationContainer } from '@/navigation/KivNavigationContainer';
import { LinkingOperator } from '@/navigation/LinkingOperator';
import { NavigationRulesProvider } from '@/navigation/NavigationRulesProvider';
import { preloadFirstScreen } from '@/navigation/useInitialScreen';
import { ModalProvider } from '@/ui/ModalProvider';
import { NotificationHost } from '@/ui/NotificationHost';
import { App } from './App';
import { InAppErrorComponent } from './InAppErrorComponent';
import { nest, outerProviders } from './outerProviders';
import { store } from './start';

preloadFirstScreen(store.getState());

/** The app-wide sheet, with the contents that come by themselves. */
function Sheets({ children }: { children: ReactNode }) {
  return <ModalProvider prompts={prompts}>{children}</ModalProvider>;
}
const prompts = {
  quizFormula: () => import('@/styleformula/QuizFormulaModalContent'),
  updateSeason: () => import('@/profile/UpdateSeasonModalContent'),
};

const providers = [
  ...outerProviders,
  KivNavigationContainer, // what follows waits for the first screen to be known
  Sheets,
  LinkingOperator,
  NavigationRulesProvider,
  NotificationHost,
  InAppErrorComponent,
];

/** All that exists only once the app has started. */
export const Providers = () => nest(providers, <App />);
