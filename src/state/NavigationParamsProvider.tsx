import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';

import {
  type ExperimentResults,
  NEW_WHITE_PAPER_FLOW,
  experimentsSoFar,
  notFetched,
  readExperiments,
  useRemoteSwitch,
} from './experiments';
import { useAppSelector } from './hooks';

/** The tabs of the tab bar. */
export const ActiveTab = {
  main: 'main',
  catalog: 'catalog',
  chat: 'chat',
  wardrobe: 'wardrobe',
  profile: 'profile',
} as const;
export type ActiveTab = (typeof ActiveTab)[keyof typeof ActiveTab];

/** What one screen leaves for another to find. */
export type NavigationParams = {
  /** The style formula page scrolls to the preferences, and leads back to the catalog's filters. */
  scrollToPreferences?: boolean;
  scrollToCosmetics?: boolean;
  /** Partners whose items the catalog lists. */
  shopByStoreId?: number[] | null;
  /** The sheet for adding an item is open over the wardrobe's item screen. */
  services?: boolean | null;
  /** The wardrobe's item screen shows a placeholder for its navigation bar. */
  isNavbarHidden?: boolean;
  /** The check whether an item suits began in the wardrobe, which then has to refresh. */
  isDezovUrStartedFromWardrobe?: boolean;
  isDezovUrFromIntroduction?: boolean | null;
  showAskToRate?: boolean;
  /** What the selfie analysis found, for the onboarding to save at its end. */
  detectedArchetypeId?: number;
  detectedColorTypeId?: number;
  detectedTaskId?: number;
};

type NavigationParamsValue = ExperimentResults & {
  activeTab: ActiveTab;
  setActiveTab: (tab: ActiveTab) => void;
  navigationParams: NavigationParams;
  /** Lays the given params over those that are there. */
  setNavigationParams: (params: NavigationParams) => void;
  /** Where the style formula is being edited, for analytics. */
  styleFormulaEditFlow: string;
  setStyleFormulaEditFlow: (flow: string) => void;
  isNewWhitePaperFlowActive: boolean;
};

const nothing = () => {};

export const NavigationParamsContext = createContext<NavigationParamsValue>({
  ...notFetched,
  activeTab: 'main',
  setActiveTab: nothing,
  navigationParams: {},
  setNavigationParams: nothing,
  styleFormulaEditFlow: 'Style Profile',
  setStyleFormulaEditFlow: nothing,
  isNewWhitePaperFlowActive: false,
});

/** What screens of different tabs share while the app runs, the results of all experiments among it. */
export const useNavigationParamsContext = () => useContext(NavigationParamsContext);

export function NavigationParamsProvider({ children }: { children: ReactNode }) {
  const [experiments, setExperiments] = useState(experimentsSoFar);
  const [activeTab, setActiveTab] = useState<ActiveTab>('main');
  const [navigationParams, setParams] = useState<NavigationParams>({});
  const [styleFormulaEditFlow, setStyleFormulaEditFlow] = useState('Style Profile');
  /** Steady: screens set parameters whenever they come to the front or this operation changes. */
  const setNavigationParams = useCallback(
    (params: NavigationParams) => setParams((old) => ({ ...old, ...params })),
    [],
  );
  const { value: isNewWhitePaperFlowActive } = useRemoteSwitch(NEW_WHITE_PAPER_FLOW);

  useEffect(() => void readExperiments().then(setExperiments), []);

  const isSignedOut = useAppSelector(({ authInformation }) => !authInformation.userId);
  if (isSignedOut && navigationParams.detectedTaskId) setParams(withoutFindings(navigationParams));

  const value = {
    ...experiments,
    activeTab,
    setActiveTab,
    navigationParams,
    setNavigationParams,
    styleFormulaEditFlow,
    setStyleFormulaEditFlow,
    isNewWhitePaperFlowActive,
  };
  return <NavigationParamsContext value={value}>{children}</NavigationParamsContext>;
}

/** The next user's onboarding would save what an analysis found for the last one. */
function withoutFindings({ detectedArchetypeId, detectedColorTypeId, detectedTaskId, ...others }: NavigationParams) {
  return others;
}
