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
  selectedItems?: Pick<UserClothingItem, 'image_id' | 'slices_info'>[];
  /** Says how many there are. */
  showAddedItemsCount?: boolean;
  /** In place of the two buttons. */
  ButtonsBlock?: ReactElement;
  /** Leads to more garments. */
  onAdd?: () => void;
  onLater?: () => void;
};

export type WardrobeClothingCardParams = {
  item: Shot | UserClothingItem;
  fromScreen?: string;
  /** Looking at a garment that isn't in the closet doesn't delete it. */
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
  /** The kinds that the list begins with. */
  filters?: WardrobeFilters;
  /** Only those that pass it. */
  frontendFilter?: (shot: Shot) => boolean;
  /** Takes the garment that the user picks, in place of its page. */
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
  /** Tells of each garment whether it suits the user. */
  withMatchResult?: boolean;
};

export type MyCollectionsParams = { fromScreen?: string };
/** `id` and `mlCategory`: of the garment that the others go with. */
export type CollectionItemsParams = { id?: number; mlCategory?: string; fromScreen?: string };
/** Of the garment that is to be replaced in an outfit. */
export type LooksCategoriesParams = { ml_category_group_type_id: number };

/** null: all kinds. */
export type WardrobeFilters = { ml_category_group_id: number[] | null };
export type WardrobeFiltersParams = { filters: WardrobeFilters; onSave: (filters: WardrobeFilters) => void };

export type ChooseCategoryParams = {
  /** All kinds unless given. */
  data?: MLCategoryGroup[];
  /** Chosen when the page opens. */
  ml_category_group_id?: number;
  onChange: (ml_category_group_id: number) => void;
  modal?: boolean;
};

export type WardrobeParams = {
  /** `scrollTo`: a link leads to the end of the page. */
  wardrobeMain: { scrollTo?: 'bottom' } | undefined;
  addItem: undefined;
  /** Hears the group of kinds chosen. */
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
  /** `originalUrl`: the photo on the phone. */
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
