import { createContext, type ReactNode, useContext, useMemo } from 'react';

import type { ClothingItem, Look } from '@/api/records';
import { convertImageToBase64 } from '@/device/photo';
import { parseStored, type StoredText, useCustomAsyncStorage } from './keyValue';

/** First pages of look lists, by look filter or "default". */
export type StoredLooks = Record<string, { data: Look[]; totalCount: number }>;
/** Lists of the catalog's carousels, by carousel; `timestamp` in milliseconds. */
export type StoredClothes = Record<string, { data: ClothingItem[]; timestamp: number }>;
/** The style formula's switches as they were when the carousels last reloaded. */
export type StyleFormulaFilters = Partial<Record<'_color' | '_print' | '_shape' | '_fabric', boolean | null>>;

type Write = (text: string) => Promise<void>;

type StorageValue = {
  allLooks: StoredLooks;
  /** Takes the JSON text of the whole map, as `setClothes` does. */
  setLooks: Write;
  looksReady: boolean;
  allClothes: StoredClothes;
  setClothes: Write;
  clothesReady: boolean;
  prevStyleFormulaFilters: StyleFormulaFilters;
  setPrevStyleFormulaFilters: Write;
  prevStyleFormulaFiltersReady: boolean;
  /** The last selfie as a data address; undefined until it is loaded, null without one. */
  userLastPhoto: StoredText;
  /** Takes the photo's address. */
  setUserLastPhoto: (uri: string) => Promise<void>;
  isColorAnalysisTipClosed: boolean;
  isColorAnalysisTipClosedReady: boolean;
  /** Takes "true", as `setIsOutfitsQuestionTipClosed` does. */
  setIsColorAnalysisTipClosed: Write;
  setIsOutfitsQuestionTipClosed: Write;
  incrementLooksSeenCount: () => Promise<void>;
  /** The tip about the outfit questions: from the third opened look on, until it is closed. */
  isQuestionTipAvailable: boolean;
};

const nothing = async () => {};

const StorageContext = createContext<StorageValue>({
  allLooks: {},
  setLooks: nothing,
  looksReady: false,
  allClothes: {},
  setClothes: nothing,
  clothesReady: false,
  prevStyleFormulaFilters: { _color: null, _print: null, _shape: null, _fabric: null },
  setPrevStyleFormulaFilters: nothing,
  prevStyleFormulaFiltersReady: false,
  userLastPhoto: undefined,
  setUserLastPhoto: nothing,
  isColorAnalysisTipClosed: false,
  isColorAnalysisTipClosedReady: false,
  setIsColorAnalysisTipClosed: nothing,
  setIsOutfitsQuestionTipClosed: nothing,
  incrementLooksSeenCount: nothing,
  isQuestionTipAvailable: false,
});

/** What survives a restart of the app and shows at once when a screen opens, one copy for all screens. */
export const useStorageContext = () => useContext(StorageContext);

export function StorageProvider({ children }: { children: ReactNode }) {
  const [allLooks, setLooks, looksReady] = useStoredMap<StoredLooks>('user_looks');
  const [allClothes, setClothes, clothesReady] = useStoredMap<StoredClothes>('user_clothes');
  const [prevStyleFormulaFilters, setPrevStyleFormulaFilters, prevStyleFormulaFiltersReady] =
    useStoredMap<StyleFormulaFilters>('style_formula_filters');
  const [userLastPhoto, setPhoto] = useCustomAsyncStorage('user_last_photo');
  const [colorAnalysisTip, setIsColorAnalysisTipClosed] = useCustomAsyncStorage('color_analysis_tip');
  const [questionTip, setIsOutfitsQuestionTipClosed] = useCustomAsyncStorage('outfits_questions_tip');
  const [looksSeen, setLooksSeen] = useCustomAsyncStorage('looks_seen_count');

  async function setUserLastPhoto(uri: string) {
    try {
      await setPhoto(`data:image/jpg;base64,${await convertImageToBase64(uri)}`);
    } catch {
      // the photo before stays
    }
  }

  const value = {
    allLooks,
    setLooks,
    looksReady,
    allClothes,
    setClothes,
    clothesReady,
    prevStyleFormulaFilters,
    setPrevStyleFormulaFilters,
    prevStyleFormulaFiltersReady,
    userLastPhoto,
    setUserLastPhoto,
    isColorAnalysisTipClosed: colorAnalysisTip === 'true',
    isColorAnalysisTipClosedReady: colorAnalysisTip !== undefined,
    setIsColorAnalysisTipClosed,
    setIsOutfitsQuestionTipClosed,
    incrementLooksSeenCount: () => setLooksSeen(String(Number(looksSeen ?? 0) + 1)),
    isQuestionTipAvailable: questionTip !== undefined && questionTip !== 'true' && Number(looksSeen ?? 0) >= 3,
  };
  return <StorageContext value={value}>{children}</StorageContext>;
}

const empty = {};

/** A stored map and its setter, which takes JSON text. Without a readable one the map is empty. */
function useStoredMap<Entries extends object>(key: string) {
  const [text, setText] = useCustomAsyncStorage(key);
  const map = useMemo(() => parseStored<Entries>(text) ?? (empty as Entries), [text]);
  return [map, setText, text !== undefined] as const;
}
