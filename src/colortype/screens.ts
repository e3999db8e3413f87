import type { ImageSourcePropType, ImageStyle } from 'react-native';
import type { TaskPair } from '@/analysis/screens';
import type { Registry } from '@/navigation/registry';

export type ColortypePaletteParams = {
  /** Each "#RRGGBB". */
  palette: string[];
  /** "Color Palette" unless given. */
  title?: string;
  /** The palette is that of the user's own face: its edits are kept apart from those of all others. */
  individual?: boolean | string[];
  /** Shows the palette under this text, to look at only, with a button to go on. */
  previewText?: string;
  onContinue?: () => void;
  /** Stands in for going back. */
  onBack?: () => void;
};

export type AddColorParams = {
  /** What there is to choose from, each "#RRGGBB". */
  allColors: string[];
  individual?: boolean | string[];
  /** Hears, once they are saved, all colors that the user has added to the individual palette. */
  addColorsToLocalPalette?: (colors: string[]) => void;
};

export type NewColorsParams = {
  taskPair: TaskPair;
  /** Hears of the new color type once the user has taken it. */
  onCTChange?: (colortypeId: number) => void;
  styleCourse?: false;
};

/** A step of the style course asks about the colors that the user has. */
export type ColorAnalysisResultsParams = NewColorsParams | { taskPair: []; styleCourse: true };

export type ColorTypeChooseManualParams = {
  /** The photo in the middle of every palette; the page finds one itself unless given. */
  photoUri?: string;
  /** Ends on the last page of the style course's step. */
  styleCourse?: boolean;
  fromOnboarding?: boolean;
  /** Going back opens the sheet again that led here. */
  openModalOnGoBack?: boolean;
  /** The route that the user came from, for analytics. */
  fromScreen?: string;
  /** Hears of another color type once it is saved. */
  cb?: (colortypeId: number) => void;
};

export type ColorTypeAnalysisParams = {
  /** The route that the user came from, for analytics. */
  fromScreen?: string;
  /** Going back opens the sheet again that led here. */
  isElevateMode?: boolean;
};

export type ConfirmationParams = {
  /** The button's text. */
  save: string;
  confirmationText: string;
  /** Follows the question. */
  warning: string;
  /** Called once the page has closed. */
  onConfirm?: () => void;
  imageSource?: ImageSourcePropType;
  imageStyle: ImageStyle;
  imageSubtitle: string;
  /** Where the mark of the choice lies on the picture. */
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
