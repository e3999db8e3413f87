import type { ComponentType, ReactElement, ReactNode } from 'react';
import { AccountProvider } from '@/api/AccountProvider';
import { HandbooksProvider } from '@/api/HandbooksProvider';
import { ToastProvider } from '@/ui/ToastProvider';
import { UserThemeProvider } from '@/ui/UserThemeProvider';

type Provider = ComponentType<{ children: ReactNode }>;

/** The providers around the navigation, in the app as well as in tests of its screens. */
export const outerProviders: Provider[] = [AccountProvider, UserThemeProvider, HandbooksProvider, ToastProvider];

/** Nests the providers, the first one outermost. Each may read those before it in the list. */
export const nest = (providers: Provider[], inside: ReactElement) =>
  providers.reduceRight((content, Provider) => <Provider>{content}</Provider>, inside);
