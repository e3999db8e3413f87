import { type ComponentType, useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAccountContext } from '@/api/AccountProvider';
import { rememberUser } from '@/api/credentials';
import { createStorage } from '@/state/keyValue';
import { whenUserChanges } from '@/state/sharedState';
import { AsyncStorageKeys } from '@/state/storageKeys';
import { afterwards } from '@/general/timers';
import { AnalyticsEventsEnum } from '@/telemetry/events';
import { KivAnalytics } from '@/telemetry/KivAnalytics';
import { isCovered } from '../inFront';
import type { ModalDescription } from '../ModalProvider';

/** What the sheets show that come by themselves. A content loads when its time has come; without one no sheet comes. */
export type PromptContents = { quizFormula?: LoadContent; updateSeason?: LoadContent };
type LoadContent = () => Promise<{ default: ComponentType }>;

export type Prompt = {
  load?: LoadContent;
  /** Remembers on the phone that the sheet was there. */
  storageKey: string;
  description: ModalDescription;
  /** Asked when the time has come. */
  isNeeded?: () => boolean | Promise<boolean>;
  onShow?: () => void;
};

/**
 * Sheets that come by themselves, each once. Two have operations of their own: the invitation to the style quiz and the
 * news of the season.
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

  /** All is judged once the delay is over, and again when the content has loaded: the user may have moved on by then. */
  async function open({ load, storageKey, description, isNeeded, onShow }: Prompt, isSameUser: () => boolean) {
    const wasShown = createStorage(storageKey);
    const isFree = () => isSameUser() && !isSheetOpen.current && !isCovered() && !shown.current.has(storageKey);
    const isDue = async () => isFree() && !(await wasShown.getItem()) && (!isNeeded || (await isNeeded()));
    if (!load || !(await isDue())) return;
    const { default: Content } = await load();
    if (!(await isDue()) || !isFree()) return;
    shown.current.add(storageKey);
    isSheetOpen.current = true; // another prompt may be just as far
    setupModal({ ...description, element: <Content /> });
    onShow?.();
    wasShown.setItem('true');
  }
  function prompt(wanted: Prompt, delay: number) {
    const isSameUser = rememberUser();
    const openNow = () => void open(wanted, isSameUser).catch(() => {}); // what can't be loaded now comes another time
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
