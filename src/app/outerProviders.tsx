import type { ComponentType, ReactElement, ReactNode } from 'react';
import { AccountProvider } from '@/api/AccountProvider';
import { HandbooksProvider } from '@/api/HandbooksProvider';
import { ToastProvider } from '@/ui/ToastProvider';
import { UserThemeProvider } from '@/ui/UserThemeProvider';

type Provider = ComponentType<{ children: ReactNode }>;

/** Around the navigation, in the app as in the tests of its screens. */
export const outerProviders: Provider[] = [AccountProvider, UserThemeProvider, HandbooksProvider, ToastProvider];

/** From the outside in: each provider may read what stands before it in the list. */
export const nest = (providers: Provider[], inside: ReactElement) =>
  providers.reduceRight((content, Provider) => <Provider>{content}</Provider>, inside);
