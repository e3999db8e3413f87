import type { ReactElement } from 'react';
import type { MLCategoryGroup } from '@/api/handbooks';
import type { Shot, UserClothingItem, WardrobeStat } from '@/api/records';
import type { DetectionUpload } from '@/api/userClothingItemsAPI';
import type { useTypedNavigation } from '@/navigation/navigate';
import type { Registry } from '@/navigation/registry';
import type { AddItemParams, ClothesDetectionErrors, SelectType } from './addItem';
import type { EmailParseTask } from './emailImport';

export type DetectedChoice = { selected: UserClothingItem[]; unselected: UserClothingItem[] };

export type DetectionScreenParams = {
  /** Up to ten photos, in the order in which they are numbered. */
  uploadData: DetectionUpload[];
  title: string;
  buttonText: string;
  selectType: SelectType;
  /** "AI Stylist" or "Wardrobe": the feature that events name. */
  feature: string;
  /** Called with the user's choice; opens the next screen. The button is busy until it resolves. */
  onButtonPress: (choice: DetectedChoice, navigation: ReturnType<typeof useTypedNavigation>) => void | Promise<void>;
  /** Called once, when no garment was found on any photo: see `useOpenClotheDetectionErrorScreen`. */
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
  /** Called when the user skips the page. Without it there is no button for that. */
  onSkip?: () => void;
  /** After an item of a shop was added, open outfits with it. */
  showOutfits?: boolean;
  /** Called after an item of a shop was added, instead of showing the next page. */
  onShotReady?: (shot: Shot) => void;
};

export type CongratulationsParams = {
  /** The counts to show. Requested if missing. */
  statData?: WardrobeStat;
  sourcePath?: string;
  /** The garments that were added. */
  selectedItems?: Pick<UserClothingItem, 'image_id' | 'slices_info'>[];
  /** Says how many garments were added. */
  showAddedItemsCount?: boolean;
  /** Replaces the two buttons. */
  ButtonsBlock?: ReactElement;
  /** Called when the user wants to add more garments. */
  onAdd?: () => void;
  onLater?: () => void;
};

export type WardrobeClothingCardParams = {
  item: Shot | UserClothingItem;
  fromScreen?: string;
  /** A garment that isn't in the closet isn't deleted when its page closes. */
  preventDeletingOnLeave?: boolean;
  hideDescription?: boolean;
  hideMatchPercents?: boolean;
  hideVisitInStore?: boolean;
};

export type MyWardrobeParams = {
  title?: string;
  /** Only garments of this kind, or of this group of kinds. */
  ml_category?: string;
  ml_category_group_type_id?: string | number;
  /** The kinds that the list is filtered by at first. */
  filters?: WardrobeFilters;
  /** Shows only garments for which it returns true. */
  frontendFilter?: (shot: Shot) => boolean;
  /** Called with the garment that the user picks, instead of opening its page. */
  onItemSelect?: (shot: Shot) => void;
  hideAddButton?: boolean;
  onLater?: () => void;
  fromScreen?: string;
};

export type MyShotsParams = {
  title?: string;
  filters?: { is_liked?: boolean; item_origin?: string };
  frontendFilter?: (shot: Shot) => boolean;
  showDelete?: boolean;
  /** Shows for each garment whether it suits the user. */
  withMatchResult?: boolean;
};

export type MyCollectionsParams = { fromScreen?: string };
/** `id` and `mlCategory` are those of the garment that the others go with. */
export type CollectionItemsParams = { id?: number; mlCategory?: string; fromScreen?: string };
/** The group of the garment that is to be replaced in an outfit. */
export type LooksCategoriesParams = { ml_category_group_type_id: number };

/** null: all kinds. */
export type WardrobeFilters = { ml_category_group_id: number[] | null };
export type WardrobeFiltersParams = { filters: WardrobeFilters; onSave: (filters: WardrobeFilters) => void };

export type ChooseCategoryParams = {
  /** All kinds by default. */
  data?: MLCategoryGroup[];
  /** The kind that is chosen when the page opens. */
  ml_category_group_id?: number;
  onChange: (ml_category_group_id: number) => void;
  modal?: boolean;
};

export type WardrobeParams = {
  /** `scrollTo` is set by links that lead to the end of the page. */
  wardrobeMain: { scrollTo?: 'bottom' } | undefined;
  addItem: undefined;
  /** `onContinue` is called with the id of the chosen group of kinds. */
  categorySelectV2: { onContinue: (ml_category_group_type_id: number) => void };
  wardrobeClothingCard: WardrobeClothingCardParams;
  editShot: { item: Shot };
  wardrobeMyItems: MyWardrobeParams | undefined;
  shots: MyShotsParams | undefined;
  wardrobeMyShots: MyShotsParams | undefined;
  wardrobeMyCollections: MyCollectionsParams | undefined;
  collectionItemsScreen: CollectionItemsParams;
  wardrobeLooksCategories: LooksCategoriesParams;
  wardrobeFilters: WardrobeFiltersParams;
  wardrobeChooseCategory: ChooseCategoryParams;
  chooseCategoryModal: ChooseCategoryParams;
  addItemCongratulations: CongratulationsParams;
  wardrobeAddItemV2: AddItemScreenParams | undefined;
  userClothingItemsDetection: DetectionScreenParams;
  clothesDetectionErrorScreen: DetectionErrorParams;
  previewItemScreenV2: PreviewItemParams;
  wardrobeEmailParse: undefined;
  takeOutfitPhoto: undefined;
  photoError: { errorMessage: string };
  /** `originalUrl`: the address of the photo on the phone. */
  outfitFoundItems: { shots: UserClothingItem[]; originalUrl: string };
  checkInCompleted: { itemsAdded: number };
  wardrobeEmailParsingResult: { task: EmailParseTask };
};
export const wardrobeScreens: Registry<WardrobeParams> = {
  wardrobeMain: { load: () => import('./home/WardrobeMainScreen') },
  addItem: { load: () => import('./older/AddItemScreen') },
  categorySelectV2: { load: () => import('./edit/CategorySelectScreen') },
  wardrobeClothingCard: { load: () => import('./card/ClothingCardWithShotScreen') },
  editShot: { load: () => import('./edit/EditShotScreen') },
  wardrobeMyItems: { load: () => import('./lists/MyWardrobeScreen') },
  shots: { load: () => import('./lists/MyShortsScreen') },
  wardrobeMyShots: { load: () => import('./lists/MyShortsScreen') },
  wardrobeMyCollections: { load: () => import('./lists/MyCollectionsScreen') },
  collectionItemsScreen: { load: () => import('./lists/CollectionItemsScreen') },
  wardrobeLooksCategories: { load: () => import('./lists/WardrobeLooksCategoriesScreen') },
  wardrobeFilters: { load: () => import('./edit/WardrobeFiltersScreen') },
  wardrobeChooseCategory: { load: () => import('./edit/CategoryChooseScreen') },
  chooseCategoryModal: { load: () => import('./edit/CategoryChooseScreen') },
  addItemCongratulations: { load: () => import('./congratulations/AddItemCongratulations') },
  wardrobeAddItemV2: { load: () => import('./add/AddItemWithCards') },
  userClothingItemsDetection: { load: () => import('./detection/UserClothingItemsDetectionScreen') },
  clothesDetectionErrorScreen: { load: () => import('./detection/ClothesDetectionErrorScreen') },
  previewItemScreenV2: { load: () => import('./detection/PreviewItemScreen') },
  takeOutfitPhoto: { load: () => import('./challenge/TakeOutfitPhotoScreen') },
  photoError: { load: () => import('./challenge/PhotoErrorScreen') },
  outfitFoundItems: { load: () => import('./challenge/OutfitFoundItemsScreen') },
  checkInCompleted: { load: () => import('./challenge/CheckInCompletedScreen') },
  wardrobeEmailParse: { load: () => import('./mailbox/WardrobeEmailParseScreen') },
  wardrobeEmailParsingResult: { load: () => import('./mailbox/WardrobeEmailParsingResultScreen') },
};
