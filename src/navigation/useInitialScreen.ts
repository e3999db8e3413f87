import { useEffect } from 'react';
import { useAccountContext } from '@/api/AccountProvider';
import { type Account, defaultAccount, isComplete } from '@/api/account';
import { useAppStartCalled } from '@/api/appStart';
import { useAppSelector } from '@/state/hooks';
import { createStorage, storeData } from '@/state/keyValue';
import { useExperiments } from '@/state/experiments';
import type { RootState } from '@/state/store';
import { getToday } from '@/general/time';
import { ScreenNames } from './screenNames';
import { preloadScreen } from './stackScreens';

/** Opens above the home tab. null: the home tab alone; undefined: not decided yet. */
type InitialRoute = { name: 'intro' | 'onboarding' } | null | undefined;

/** Decides what the app opens with, as soon as the backend and the experiments are heard, and counts the launch. */
export function useInitialScreen(): { initialRoute: InitialRoute } {
  const { appStartReady } = useAppStartCalled();
  const { updatedRegistration } = useExperiments();
  const hasAgreed = useAppSelector(({ terms }) => terms.agree);
  const account = useAccountContext();
  useEffect(() => void countLaunch().catch(() => {}), []);

  const name = firstAboveHome(hasAgreed, account);
  useEffect(() => preloadScreen(name ?? ScreenNames.services), [name]);
  if (!appStartReady || !updatedRegistration.isFetched) return { initialRoute: undefined };
  return { initialRoute: name && { name } };
}

/** Fetches the code of the first screen as soon as the state is restored, while the backend is still being heard. */
export const preloadFirstScreen = ({ terms, queryEntities: { account } }: RootState) =>
  preloadScreen(firstAboveHome(terms.agree, { ...defaultAccount, ...account }) ?? ScreenNames.services);

const firstAboveHome = (hasAgreed: boolean | undefined, account: Account) =>
  !hasAgreed ? ScreenNames.intro : account.gender && !isComplete(account) ? ScreenNames.onboarding : null;

/** The first launch counts as 0, and its date is kept. */
async function countLaunch() {
  const launches = createStorage('amountOfLaunches');
  const amount = await launches.getItem();
  if (amount === null) void storeData('firstLaunchDate', getToday());
  await launches.setItem(amount ? String(Number(amount) + 1) : '0');
}
