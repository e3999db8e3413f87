import { rememberUser } from '@/api/credentials';
import type { ClothingItem, Look } from '@/api/records';
import { convertImageToBase64 } from '@/device/photo';
import { useShared } from './sharedState';
import { plainText, storedState } from './storedState';

/** The first page of each look list, by look filter or "default". */
export type StoredLooks = Record<string, { data: Look[]; totalCount: number }>;
/** Lists of the catalog's carousels, by carousel; `timestamp` in milliseconds. */
export type StoredClothes = Record<string, { data: ClothingItem[]; timestamp: number }>;
/** The style formula's switches as they were when the carousels last reloaded. */
export type StyleFormulaFilters = Partial<Record<'_color' | '_print' | '_shape' | '_fabric', boolean | null>>;

/** A list that shows one entry alone reads it from here: `useShared(keptLooks, (all) => all?.[filter])`. */
export const keptLooks = storedState<StoredLooks>('user_looks');
const clothes = storedState<StoredClothes>('user_clothes');
const formula = storedState<StyleFormulaFilters>('style_formula_filters');
const lastPhoto = storedState('user_last_photo', plainText);
const colorAnalysisTip = storedState<boolean>('color_analysis_tip');
const questionTip = storedState<boolean>('outfits_questions_tip');
const looksSeen = storedState<number>('looks_seen_count');
/** What decides on a tip at the top of a page is known before the page is drawn: nothing has to make room for it. */
for (const tip of [colorAnalysisTip, questionTip, looksSeen]) void tip.read();

/** What survives a restart of the app and shows at once when a screen opens: one copy for all screens, read at first use. */
export function useStorageContext() {
  const allLooks = useShared(keptLooks);
  const allClothes = useShared(clothes);
  const prevStyleFormulaFilters = useShared(formula);
  /** The last selfie as a data address; undefined until it is loaded, null without one. */
  const userLastPhoto = useShared(lastPhoto);
  const isColorAnalysisTipClosed = useShared(colorAnalysisTip);
  const isQuestionTipClosed = useShared(questionTip);
  const seen = useShared(looksSeen);
  return {
    allLooks: allLooks ?? empty,
    looksReady: allLooks !== undefined,
    allClothes: allClothes ?? empty,
    clothesReady: allClothes !== undefined,
    prevStyleFormulaFilters: prevStyleFormulaFilters ?? empty,
    prevStyleFormulaFiltersReady: prevStyleFormulaFilters !== undefined,
    userLastPhoto,
    isColorAnalysisTipClosed: isColorAnalysisTipClosed === true,
    isColorAnalysisTipClosedReady: isColorAnalysisTipClosed !== undefined,
    /** The tip about the outfit questions: from the third opened look on, until it is closed. */
    isQuestionTipAvailable: isQuestionTipClosed !== undefined && !isQuestionTipClosed && (seen ?? 0) >= 3,
    ...changes,
  };
}

const empty: Record<string, never> = {};

/** Changes one filter's list; those of the others stay as they are by then. */
export const setLooks = (filter: string, next: (now?: StoredLooks[string]) => StoredLooks[string]) =>
  keptLooks.change((all) => ({ ...all, [filter]: next(all?.[filter]) }));

export const incrementLooksSeenCount = () => looksSeen.change((count) => (count ?? 0) + 1);

const changes = {
  setLooks,
  incrementLooksSeenCount,
  setClothes: (carousel: string, list: StoredClothes[string]) =>
    clothes.change((now) => ({ ...now, [carousel]: list })),
  setPrevStyleFormulaFilters: (filters: StyleFormulaFilters) => formula.change(() => filters),
  setIsColorAnalysisTipClosed: (isClosed: boolean) => colorAnalysisTip.change(() => isClosed),
  setIsOutfitsQuestionTipClosed: (isClosed: boolean) => questionTip.change(() => isClosed),

  /** Takes the photo's address. One that can't be read leaves the photo before. */
  async setUserLastPhoto(uri: string) {
    const isSameUser = rememberUser();
    const base64 = await convertImageToBase64(uri).catch(() => null);
    if (base64 && isSameUser()) await lastPhoto.change(() => `data:image/jpg;base64,${base64}`);
  },
};
