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

/** The app-wide sheet, and the contents of the sheets that open by themselves. */
function Sheets({ children }: { children: ReactNode }) {
  return <ModalProvider prompts={prompts}>{children}</ModalProvider>;
}
const prompts = {
  quizFormula: () => import('@/styleformula/QuizFormulaModalContent'),
  updateSeason: () => import('@/profile/UpdateSeasonModalContent'),
};

const providers = [
  ...outerProviders,
  KivNavigationContainer, // those below render only when the first screen is known
  Sheets,
  LinkingOperator,
  NavigationRulesProvider,
  NotificationHost,
  InAppErrorComponent,
];

/** Everything that exists only after the app has started. */
export const Providers = () => nest(providers, <App />);
