import type { UserClothingItem, WardrobeStat } from '@/api/records';

/** How garments are added. */
export const AddItemFlow = {
  chooseFromPhotoLibrary: 'choose_from_photo_library',
  camera: 'camera',
  textSearch: 'text_search',
} as const;
export type AddItemFlow = (typeof AddItemFlow)[keyof typeof AddItemFlow];

/** What was added, for callers that show their own page instead of the congratulations. */
export type AddedItems = {
  statResponse: WardrobeStat | null;
  /** Shows the congratulations after all. */
  onOpenCongrats: () => void;
  addedItems: UserClothingItem[];
};

/** Parameters that all ways to add a garment share. */
export type AddItemParams = {
  /** Where the user began, for analytics. */
  sourcePath?: string;
  /** An `AddItemFlow`, or "onboarding". */
  flow?: string;
  onItemAdded?: (added: AddedItems) => void;
  /** Called when the user wants to add more some other time. By default, opens the closet. */
  onLater?: () => void;
};

/** Why no garments were found on a photo. Analytics expects exactly these words. */
export const ClothesDetectionErrors = {
  loadingError: 'loading error',
  processingError: 'processing error',
  connectionError: 'connection error',
  noItemFound: 'no items fround',
  default: 'default',
} as const;
export type ClothesDetectionErrors = (typeof ClothesDetectionErrors)[keyof typeof ClothesDetectionErrors];

/** How many of the garments found can be chosen: several, or exactly one. */
export const SelectType = { select: 0, radio: 1 } as const;
export type SelectType = (typeof SelectType)[keyof typeof SelectType];
