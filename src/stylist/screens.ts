import type { Shot } from '@/api/records';
import type { Registry } from '@/navigation/registry';
import { firstStylistScreens } from './firstScreens';
import type { WebWidgetSource } from './flows';

export type PhotoForWidgetParams = {
  /** The user has read how to photograph a garment and goes on. */
  onContinue: () => void;
  sourcePath?: string;
  /** The back button leads to the closet, not one screen back. */
  goBackToMainCloset?: boolean;
};

export type CameraWithGalleryParams = {
  /** Hears the photo's address, and whether the camera took it. */
  onTakeImage: (photo: string, fromCamera: boolean) => void;
  /** Hears of several photos chosen together. */
  onTakeImages?: (photos: string[], fromCamera: boolean) => void;
  /** How many photos can be chosen together: one unless given. */
  selectionLimit?: number;
  /** Whose flow the photo is for, as analytics call it: see `CameraFlowType`. */
  flowType?: string;
  /** Opens the user's photos by itself. */
  openGallery?: boolean;
  sourcePath?: string;
  onBackButtonPress?: () => void;
};

export type ImageFitParams = {
  image: string;
  fromScreen?: string;
  fromCamera?: boolean;
  /** Hears the address of the photo, made smaller, once the user likes it. Without it a garment is made from the photo. */
  anotherServicesByPass?: (photo: string) => void;
};

export type AnalyzePhotoParams = {
  /** The photo on the phone, made smaller. */
  imageUri: string;
  /** What it shows. */
  ml_category_group_id: number;
  /** The check is a step of the style course. */
  styleCourse?: boolean;
};

export type MatchResultParams = {
  shot: Shot;
  fromScreen?: string;
  /** The user takes a step of the style course. */
  styleCourse?: boolean;
  /** Hears that the garment has come into the closet; in the style course also that the result is there. */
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
  /** Where the shop's site begins. */
  link: string;
  shopTitle: string;
  /** The shop's key: its pages are built in a way of their own. */
  switchKey?: string;
  source?: WebWidgetSource;
};

export type OnlineShopsParams = {
  /** "Shopping with AI Stylist" unless given. */
  title?: string;
  hideStylistTip?: boolean;
  source?: WebWidgetSource;
};

export type CategoryPickParams = {
  /** The photo on the phone. */
  image: string;
  /** Takes what the photo shows, and tells when it is done with it. */
  handlePick: (ml_category_group_id: number, done: (problem?: string) => void) => void;
};

export type ApplyPictureParams = {
  image: string;
  /** Gives what the category's page does with the picture, made smaller. */
  handlePick: (image: string) => CategoryPickParams['handlePick'];
};

export type StylistParams = {
  /** `scrollToOutfits`: a link leads to the outfits. */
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
