import { allOff, type ExperimentResults, notFetched, useExperiments } from '@/state/experiments';
import { useCustomAsyncStorage } from '@/state/keyValue';
import { AsyncStorageKeys } from '@/state/storageKeys';

/**
 * The experiments for the onboarding. For users who began on the web all are off, so that they get the default quiz.
 * Until the phone's storage has told whether they did, none counts as fetched.
 */
export function useOnboardingExperiments(): ExperimentResults {
  const results = useExperiments();
  const [webOnboarding] = useCustomAsyncStorage(AsyncStorageKeys.webOnboarding);
  if (webOnboarding === undefined) return notFetched;
  return webOnboarding ? allOff : results;
}
