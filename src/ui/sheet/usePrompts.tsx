import { type ComponentType, useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { rememberUser } from '@/api/credentials';
import { afterwards } from '@/general/timers';
import { createStorage } from '@/state/keyValue';
import { whenUserChanges } from '@/state/sharedState';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { isCovered } from '../inFront';
import type { ModalDescription } from '../ModalProvider';

/**
 * The contents of the sheets that open by themselves. Each loads when its sheet is due. A sheet without one never
 * opens.
 */
export type PromptContents = { quizFormula?: LoadContent; updateSeason?: LoadContent };
type LoadContent = () => Promise<{ default: ComponentType }>;

export type Prompt = {
  load?: LoadContent;
  /** The key under which the phone remembers that the sheet was shown. */
  storageKey: string;
  description: ModalDescription;
  /** Called when the sheet is due. */
  isNeeded?: () => boolean | Promise<boolean>;
  onShow?: () => void;
};

/**
 * Sheets that open by themselves, each only once. Two of them have functions of their own: the invitation to the style
 * quiz and the news about the season.
 */
export function usePrompts(
  contents: PromptContents,
  modalVisible: boolean,
  setupModal: (description: ModalDescription) => void,
) {
  const { height } = useWindowDimensions();
  const { accuracy } = useAccountContext();
  const isSheetOpen = useRef(modalVisible);
  const shown = useRef(new Set<string>());
  useEffect(() => whenUserChanges(() => shown.current.clear()), []);
  useEffect(() => {
    isSheetOpen.current = modalVisible;
  });

  /** Checks everything after the delay, and again when the content has loaded: the user may have moved on by then. */
  async function open({ load, storageKey, description, isNeeded, onShow }: Prompt, isSameUser: () => boolean) {
    const wasShown = createStorage(storageKey);
    const isFree = () => isSameUser() && !isSheetOpen.current && !isCovered() && !shown.current.has(storageKey);
    const isDue = async () => isFree() && !(await wasShown.getItem()) && (!isNeeded || (await isNeeded()));
    if (!load || !(await isDue())) return;
    const { default: Content } = await load();
    if (!(await isDue()) || !isFree()) return;
    shown.current.add(storageKey);
    isSheetOpen.current = true; // another prompt may have come just as far
    setupModal({ ...description, element: <Content /> });
    onShow?.();
    wasShown.setItem('true');
  }
  function prompt(wanted: Prompt, delay: number) {
    const isSameUser = rememberUser();
    const openNow = () => void open(wanted, isSameUser).catch(() => {}); // if it can't load now, it comes another time
    afterwards(openNow, delay);
  }

  return {
    promptOnce: prompt,
    setQuizFormulaModalVisible: (delay: number) =>
      prompt(
        {
          load: contents.quizFormula,
          storageKey: 'QuizFormula.alreadyShowed',
          description: { modalType: 'quizFormula', modalHeight: height },
          isNeeded: async () =>
            !accuracy?.style_quiz && !(await createStorage(AsyncStorageKeys.quizFinished).getItem()),
        },
        delay,
      ),
    setUpdateSeasonModalVisible: (delay: number) =>
      prompt(
        {
          load: contents.updateSeason,
          storageKey: 'UpdateSeason.alreadyShowed',
          description: { modalType: 'updateSeason', modalHeight: 600 },
          onShow: () => KivAnalytics.sendEvent(AnalyticsEventsEnum.SeasonUpdateModal),
        },
        delay,
      ),
  };
}
