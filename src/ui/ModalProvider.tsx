import { createContext, type ReactElement, type ReactNode, useContext, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { afterPhoneWindow } from '@/device/phoneWindow';
import { whenUserChanges } from '@/state/sharedState';
import { afterStart, latePart } from './latePart';
import { showsSameContent } from './sheet/showsSameContent';
import { type Prompt, type PromptContents, usePrompts } from './sheet/usePrompts';

export const ModalWrapper = afterStart(latePart(async () => (await import('./sheet/ModalWrapper')).ModalWrapper));

/** The kinds of content that a bottom sheet shows. */
export const ModalType = {
  default: 'default',
  styleFormula: 'styleFormula',
  colorPalette: 'colorPalette',
  styleTypeDescription: 'styleTypeDescription',
  askToRate: 'askToRate',
  changeColorType: 'changeColorType',
  changeStyleType: 'changeStyleType',
  howItWorksMatch: 'howItWorksMatch',
  onlineShopping: 'onlineShopping',
  share: 'share',
  updateSeason: 'updateSeason',
  quizFormula: 'quizFormula',
  addingItemToCloset: 'addingItemToCloset',
  wardrobeChallengeSetupModal: 'wardrobeChallengeSetupModal',
  matchesMovedModal: 'matchesMovedModal',
  emailParseInfoModal: 'emailParseInfoModal',
  levelUp: 'levelUp',
  newPalette: 'newPalette',
  addYourMeasurements: 'addYourMeasurements',
  editYourMeasurements: 'editYourMeasurements',
} as const;
export type ModalType = (typeof ModalType)[keyof typeof ModalType];

export type ModalDescription = {
  /** The content. The sheet passes it `modalHeight` as a further property. */
  element?: ReactElement;
  /** For a picture to share, the kind is "share" followed by the picture's name. */
  modalType?: ModalType | `share${string}`;
  modalHeight?: number;
  closeButton?: boolean;
  closeButtonColor?: string;
  /** Called after the close button or a swipe has hidden the sheet, but not after a tap beside it. */
  onCloseButtonPress?: () => void;
  /** Merged over the sheet's own style: `{ justifyContent: 'center' }` moves it from the bottom to the middle. */
  styles?: StyleProp<ViewStyle>;
  /** Only the content can close the sheet. */
  disableLayoutControl?: boolean;
};

const ignore = () => {};
const ModalContext = createContext({
  modalVisible: false,
  /**
   * Shows the sheet. If its content has the same kind and the same properties as the last one, the last description
   * stays.
   */
  setupModal: ignore as (description: ModalDescription) => void,
  /** Hides the sheet, or shows again what it showed last. */
  setModalVisible: ignore as (isVisible: boolean) => void,
  /**
   * Shows a sheet after `delay` milliseconds, but only once per user. If another sheet is open by then, it doesn't
   * show, and may come another time.
   */
  promptOnce: ignore as (prompt: Prompt, delay: number) => void,
  /** Invites to the style quiz after `delay` milliseconds, but only once per user. */
  setQuizFormulaModalVisible: ignore as (delay: number) => void,
  /** Tells about the new season's outfits after `delay` milliseconds, but only once per user. */
  setUpdateSeasonModalVisible: ignore as (delay: number) => void,
});

/** Shows and hides the app-wide bottom sheet, from any screen or component. */
export const useModal = () => useContext(ModalContext);

/** Renders the app-wide sheet. `prompts` holds the contents of the sheets that open by themselves. */
export function ModalProvider({ children, prompts = {} }: { children: ReactNode; prompts?: PromptContents }) {
  const [modal, setModal] = useState<ModalDescription>({});
  const [modalVisible, setModalVisible] = useState(false);
  const setupModal = (next: ModalDescription) => {
    setModalVisible(true);
    setModal((current) => (showsSameContent(current, next) ? current : next));
  };
  useEffect(
    () =>
      whenUserChanges(() => {
        setModalVisible(false);
        afterPhoneWindow(() => setModal({}));
      }),
    [],
  );
  const operations = usePrompts(prompts, modalVisible, setupModal);
  return (
    <ModalContext value={{ modalVisible, setupModal, setModalVisible, ...operations }}>
      {children}
      {modal.element && (
        <ModalWrapper
          visible={modalVisible}
          setVisible={setModalVisible}
          modal={modal}
          disableLayoutControl={modal.disableLayoutControl}
        >
          {modal.element}
        </ModalWrapper>
      )}
    </ModalContext>
  );
}
