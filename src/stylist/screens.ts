import type { Shot } from '@/api/records';
import type { Registry } from '@/navigation/registry';
import { firstStylistScreens } from './firstScreens';
import type { WebWidgetSource } from './flows';

export type PhotoForWidgetParams = {
  /** Called when the user has read how to photograph a garment and goes on. */
  onContinue: () => void;
  sourcePath?: string;
  /** The back button opens the closet instead of the previous screen. */
  goBackToMainCloset?: boolean;
};

export type CameraWithGalleryParams = {
  /** Called with the photo's address, and whether the photo was taken with the camera. */
  onTakeImage: (photo: string, fromCamera: boolean) => void;
  /** Called with several photos that were chosen together. */
  onTakeImages?: (photos: string[], fromCamera: boolean) => void;
  /** How many photos can be chosen together. By default one. */
  selectionLimit?: number;
  /** The flow that the photo belongs to, as events name it: see `CameraFlowType`. */
  flowType?: string;
  /** Opens the user's photos at once. */
  openGallery?: boolean;
  sourcePath?: string;
  onBackButtonPress?: () => void;
};

export type ImageFitParams = {
  image: string;
  fromScreen?: string;
  fromCamera?: boolean;
  /**
   * Called with the address of the resized photo, once the user has accepted it. Without it a garment is made from the
   * photo.
   */
  anotherServicesByPass?: (photo: string) => void;
};

export type AnalyzePhotoParams = {
  /** The address of the resized photo on the phone. */
  imageUri: string;
  /** What the photo shows. */
  ml_category_group_id: number;
  /** The check is a step of the style course. */
  styleCourse?: boolean;
};

export type MatchResultParams = {
  shot: Shot;
  fromScreen?: string;
  /** The check is a step of the style course. */
  styleCourse?: boolean;
  /** Called when the garment was put into the closet; in the style course also when the result opens. */
  onAddToWardrobe?: () => void;
};

export type MatchResultLightParams = {
  shot: Shot;
  onContinue: () => void;
  onTryAnother: () => void;
  /** Where the user came from, for analytics. */
  flow: string;
};

export type WebShopParams = {
  /** The first page to open on the shop's site. */
  link: string;
  shopTitle: string;
  /** The shop's key in `shopRules`, which say how its pages are built. */
  switchKey?: string;
  source?: WebWidgetSource;
};

export type OnlineShopsParams = {
  /** By default "Shopping with AI Stylist". */
  title?: string;
  hideStylistTip?: boolean;
  source?: WebWidgetSource;
};

export type CategoryPickParams = {
  /** The photo's address on the phone. */
  image: string;
  /** Called with what the photo shows. It calls `done` at the end, with a message for the user if something failed. */
  handlePick: (ml_category_group_id: number, done: (problem?: string) => void) => void;
};

export type ApplyPictureParams = {
  image: string;
  /** Called with the resized picture. Returns the `handlePick` for the page that asks what the picture shows. */
  handlePick: (image: string) => CategoryPickParams['handlePick'];
};

export type StylistParams = {
  /** `scrollToOutfits` is set by links that lead to the outfits. */
  services: { scrollToOutfits?: boolean } | undefined;
  photoForWidget: PhotoForWidgetParams;
  cameraWithGallery: CameraWithGalleryParams;
  fitImageForDezovUr: ImageFitParams;
  analyzePhoto: AnalyzePhotoParams;
  matchResult: MatchResultParams;
  matchResultLight: MatchResultLightParams;
  webWidgetShop: WebShopParams;
  webWidgetOnlineShops: OnlineShopsParams | undefined;
  shoppingAdvice: undefined;
  dezovUrCard: undefined;
  categoryPickForImage: CategoryPickParams;
  applyTakenPictureAndroid: ApplyPictureParams;
};
export const stylistScreens: Registry<StylistParams> = {
  ...firstStylistScreens,
  photoForWidget: { load: () => import('./photo/PhotoInstructionForWidget') },
  cameraWithGallery: { load: () => import('./photo/CameraWithGalleryScreen') },
  fitImageForDezovUr: { load: () => import('./photo/ImageFitToFramesScreen') },
  analyzePhoto: { load: () => import('./photo/AnalyzePhotoScreen') },
  matchResult: { load: () => import('./result/MatchResultScreen') },
  matchResultLight: { load: () => import('./result/MatchResultLightScreen') },
  webWidgetShop: { load: () => import('./webshop/WebWidgetShopScreen') },
  webWidgetOnlineShops: { load: () => import('./webshop/OnlineShopsScreen') },
  shoppingAdvice: { load: () => import('./older/ShoppingAdviceScreen') },
  dezovUrCard: { load: () => import('./older/DezovUrCardScreen') },
  categoryPickForImage: { load: () => import('./older/CategoryPickForImageScreen') },
  applyTakenPictureAndroid: { load: () => import('./older/ApplyTakenPictureAndroid') },
};
