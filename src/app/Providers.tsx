import type { ComponentType, ReactNode } from 'react';
import { AccountProvider } from '@/api/AccountProvider';
import { HandbooksProvider } from '@/api/HandbooksProvider';
import { KivNavigationContainer } from '@/navigation/KivNavigationContainer';
import { LinkingOperator } from '@/navigation/LinkingOperator';
import { NavigationRulesProvider } from '@/navigation/NavigationRulesProvider';
import { preloadFirstScreen } from '@/navigation/useInitialScreen';
import { ModalProvider } from '@/ui/ModalProvider';
import { NotificationHost } from '@/ui/NotificationHost';
import { ToastProvider } from '@/ui/ToastProvider';
import { UserThemeProvider } from '@/ui/UserThemeProvider';
import { App } from './App';
import { InAppErrorComponent } from './InAppErrorComponent';
import { store } from './start';

preloadFirstScreen(store.getState());

/** Around all screens, from the outside in: each may read what stands above it. */
const providers: ComponentType<{ children: ReactNode }>[] = [
  AccountProvider,
  UserThemeProvider,
  HandbooksProvider,
  ToastProvider,
  KivNavigationContainer, // what follows waits for the first screen to be known
  ModalProvider,
  LinkingOperator,
  NavigationRulesProvider,
  NotificationHost,
  InAppErrorComponent,
];

/** All that exists only once the app has started. */
export const Providers = () => providers.reduceRight((inside, Provider) => <Provider>{inside}</Provider>, <App />);
