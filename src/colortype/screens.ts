import type { ImageSourcePropType, ImageStyle } from 'react-native';
import type { TaskPair } from '@/analysis/screens';
import type { Registry } from '@/navigation/registry';

export type ColortypePaletteParams = {
  /** Colors as "#RRGGBB". */
  palette: string[];
  /** "Color Palette" by default. */
  title?: string;
  /** Set for the palette of the user's own face. Its edits are separate from those of all other palettes. */
  individual?: boolean | string[];
  /** A text to show above the palette. The user can't change the colors then, only press a button to go on. */
  previewText?: string;
  onContinue?: () => void;
  /** Called instead of going back. */
  onBack?: () => void;
};

export type AddColorParams = {
  /** The colors to choose from, as "#RRGGBB". */
  allColors: string[];
  individual?: boolean | string[];
  /** Called after saving, with all colors that the user has added to the individual palette. */
  addColorsToLocalPalette?: (colors: string[]) => void;
};

export type NewColorsParams = {
  taskPair: TaskPair;
  /** Called with the new color type once the user has accepted it. */
  onCTChange?: (colortypeId: number) => void;
  styleCourse?: false;
};

/** With `styleCourse`, the screen is a step of the style course and asks about the user's current colors. */
export type ColorAnalysisResultsParams = NewColorsParams | { taskPair: []; styleCourse: true };

export type ColorTypeChooseManualParams = {
  /** The photo in the middle of each palette. Without it, the page finds one itself. */
  photoUri?: string;
  /** After saving, the last page of this step of the style course opens. */
  styleCourse?: boolean;
  fromOnboarding?: boolean;
  /** Going back reopens the sheet that led here. */
  openModalOnGoBack?: boolean;
  /** The screen that the user came from, for analytics. */
  fromScreen?: string;
  /** Called with the new color type once it is saved. */
  cb?: (colortypeId: number) => void;
};

export type ColorTypeAnalysisParams = {
  /** The screen that the user came from, for analytics. */
  fromScreen?: string;
  /** Going back reopens the sheet that led here. */
  isElevateMode?: boolean;
};

export type ConfirmationParams = {
  /** The text of the button. */
  save: string;
  confirmationText: string;
  /** Shown after the question. */
  warning: string;
  /** Called once the page has closed. */
  onConfirm?: () => void;
  imageSource?: ImageSourcePropType;
  imageStyle: ImageStyle;
  imageSubtitle: string;
  /** The position of the check mark on the picture. */
  markPosition: { top: number; right: number };
};

export type ColortypeParams = {
  colortypeResult: undefined;
  colortypeDescription: undefined;
  colortypePalette: ColortypePaletteParams;
  addColor: AddColorParams;
  colorAnalysisResults: ColorAnalysisResultsParams;
  colorTypeChooseManual: ColorTypeChooseManualParams | undefined;
  colorTypeAnalysis: ColorTypeAnalysisParams | undefined;
  developerCamera: undefined;
  chooseColortype: undefined;
  confirmation: ConfirmationParams;
  colorTypeSelectResult: { selectedColorTypeId: number };
  colorAnalysisResultsWithOptions: { showElevateModal?: () => void } | undefined;
};

export const colortypeScreens: Registry<ColortypeParams> = {
  colortypeResult: { load: () => import('./results/ColorTypeResultsScreen') },
  colortypeDescription: { load: () => import('./description/ColortypeResultsView') },
  colortypePalette: { load: () => import('./palette/ColortypePaletteScreen') },
  addColor: { load: () => import('./palette/AddColor') },
  colorAnalysisResults: { load: () => import('./reanalysis/ColorAnalysisResultsScreen') },
  colorTypeChooseManual: { load: () => import('./manual/ColorTypeChooseManual') },
  colorTypeAnalysis: { load: () => import('./entry/ColorTypeAnalysis') },
  developerCamera: { load: () => import('./entry/DeveloperCameraScreen') },
  chooseColortype: { load: () => import('./older/ChooseColortypeScreen') },
  confirmation: { load: () => import('./older/ConfirmationScreen') },
  colorTypeSelectResult: { load: () => import('./older/ColorTypeSelectResult') },
  colorAnalysisResultsWithOptions: { load: () => import('./older/ColorAnalysisResultsWithOptionsScreen') },
};
