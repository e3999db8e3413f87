import type { ReactElement } from 'react';
import type { Shot, UserClothingItem, WardrobeStat } from '@/api/records';
import type { DetectionUpload } from '@/api/userClothingItemsAPI';
import type { useTypedNavigation } from '@/navigation/navigate';
import type { Registry } from '@/navigation/registry';
import type { AddItemParams, ClothesDetectionErrors, SelectType } from './addItem';

export type DetectedChoice = { selected: UserClothingItem[]; unselected: UserClothingItem[] };

export type DetectionScreenParams = {
  /** Up to ten photos, in the order in which they are numbered. */
  uploadData: DetectionUpload[];
  title: string;
  buttonText: string;
  selectType: SelectType;
  /** "AI Stylist" or "Wardrobe": whose events these are. */
  feature: string;
  /** Takes the user's choice and leads on. The button waits for a promise. */
  onButtonPress: (choice: DetectedChoice, navigation: ReturnType<typeof useTypedNavigation>) => void | Promise<void>;
  /** Called once, when no photo brought a garment: see `useOpenClotheDetectionErrorScreen`. */
  onOpenErrorScreen: (kind: ClothesDetectionErrors, eventParams: { feature: string }) => void;
  /** Leaves out garments that no outfits can be made with. */
  removeUnavailableForGen?: boolean;
  /** The photos have public addresses: they aren't uploaded. */
  uploadDirectly?: boolean;
  sourcePath?: string;
  hideRetakeButton?: boolean;
  newFlow?: string;
};

export type DetectionErrorParams = {
  errorType?: ClothesDetectionErrors;
  eventParams?: object;
  onTryAgain: () => void;
};

export type PreviewItemParams = {
  imageUri: string;
  onAcceptPress?: () => void | Promise<void>;
  hideRetakeButton?: boolean;
  newFlow?: string;
};

export type AddItemScreenParams = AddItemParams & {
  /** Shows a way past the page. */
  onSkip?: () => void;
  /** A shop's item that was added leads to outfits with it. */
  showOutfits?: boolean;
  /** Takes over once a shop's item was added. */
  onShotReady?: (shot: Shot) => void;
};

export type CongratulationsParams = {
  /** The counts to show; asked for unless given. */
  statData?: WardrobeStat;
  sourcePath?: string;
  /** What has come into the closet. */
  selectedItems?: UserClothingItem[];
  /** Says how many there are. */
  showAddedItemsCount?: boolean;
  /** In place of the two buttons. */
  ButtonsBlock?: ReactElement;
  /** Leads to more garments. */
  onAdd?: () => void;
  onLater?: () => void;
};

export type WardrobeParams = {
  addItemCongratulations: CongratulationsParams;
  wardrobeAddItemV2: AddItemScreenParams | undefined;
  userClothingItemsDetection: DetectionScreenParams;
  clothesDetectionErrorScreen: DetectionErrorParams;
  previewItemScreenV2: PreviewItemParams;
};
export const wardrobeScreens: Registry<WardrobeParams> = {
  addItemCongratulations: { load: () => import('./congratulations/AddItemCongratulations') },
  wardrobeAddItemV2: { load: () => import('./add/AddItemWithCards') },
  userClothingItemsDetection: { load: () => import('./detection/UserClothingItemsDetectionScreen') },
  clothesDetectionErrorScreen: { load: () => import('./detection/ClothesDetectionErrorScreen') },
  previewItemScreenV2: { load: () => import('./detection/PreviewItemScreen') },
};
