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

const providers = [
  ...outerProviders,
  KivNavigationContainer, // what follows waits for the first screen to be known
  ModalProvider,
  LinkingOperator,
  NavigationRulesProvider,
  NotificationHost,
  InAppErrorComponent,
];

/** All that exists only once the app has started. */
export const Providers = () => nest(providers, <App />);
