import { useEffect } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { type Account, defaultAccount, isComplete } from '@/api/account';
import { useAppStartCalled } from '@/api/appStart';
import { getToday } from '@/general/time';
import { useExperiments } from '@/state/experiments';
import { useAppSelector } from '@/state/hooks';
import { createStorage, storeData } from '@/state/keyValue';
import type { RootState } from '@/state/store';
import { ScreenNames } from './screenNames';
import { preloadScreen } from './stackScreens';

/** The screen that opens above the home tab. null: only the home tab; undefined: not decided yet. */
type InitialRoute = { name: 'intro' | 'onboarding' } | null | undefined;

/**
 * Decides with which screen the app opens, as soon as the backend has replied and the experiments are known. Also
 * counts the launch.
 */
export function useInitialScreen(): { initialRoute: InitialRoute } {
  const token = useAppSelector(({ authInformation }) => authInformation.token);
  const { appStartReady } = useAppStartCalled(token);
  const { updatedRegistration } = useExperiments();
  const hasAgreed = useAppSelector(({ terms }) => terms.agree);
  const account = useAccountContext();
  useEffect(() => void countLaunch().catch(() => {}), []);

  const name = firstAboveHome(hasAgreed, account);
  useEffect(() => preloadScreen(name ?? ScreenNames.services), [name]);
  if (!appStartReady || !updatedRegistration.isFetched) return { initialRoute: undefined };
  return { initialRoute: name && { name } };
}

/**
 * Fetches the code of the first screen as soon as the state is restored, while the backend's reply is still to come.
 */
export const preloadFirstScreen = ({ terms, queryEntities: { account } }: RootState) =>
  preloadScreen(firstAboveHome(terms.agree, { ...defaultAccount, ...account }) ?? ScreenNames.services);

const firstAboveHome = (hasAgreed: boolean | undefined, account: Account) =>
  !hasAgreed ? ScreenNames.intro : account.gender && !isComplete(account) ? ScreenNames.onboarding : null;

/** Counts the first launch as 0, and stores its date. */
async function countLaunch() {
  const launches = createStorage('amountOfLaunches');
  const amount = await launches.getItem();
  if (amount === null) void storeData('firstLaunchDate', getToday());
  await launches.setItem(amount ? String(Number(amount) + 1) : '0');
}
