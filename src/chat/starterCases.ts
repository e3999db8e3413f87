import { sharedState, useShared } from '@/state/sharedState';
import { storedState } from '@/state/storedState';

/** The dialogues of the stylist's chat. */
export const DialogueTypes = {
  catalogFromWardrobe: 'catalog_from_wardrobe',
  catalogFromStyle: 'catalog_from_style',
  adoptionColorPaletteNoCtChange: 'adoption_color_palette_no_ct_change',
  adoptionColorPaletteWithCtChange: 'adoption_color_palette_with_ct_change',
  adoptionColorPaletteNoCtChangeV2: 'adoption_onboarding',
  adoptionColorPaletteWithCtChangeV2: 'adoption_onboarding_ct_change',
  adoptionV3: 'adoption_v3',
  adoptionV3CtChange: 'adoption_v3_ct_change',
  adoptionAtWithoutAtChange: 'adoption_at_without_at_change',
  wardrobeMatchAllInOne: 'wardrobe_match_all_in_one',
  intro: 'intro',
  aiSuggestionClothing: 'ai_suggestion_clothing',
  aiSuggestionOutfits: 'ai_suggestion_outfits',
  onboardingV1_14: 'onboarding_v1_14',
  looksFromDescription: 'looks_from_description',
  itemsInSfFromDescription: 'items_in_sf_from_description',
} as const;
export type DialogueTypes = (typeof DialogueTypes)[keyof typeof DialogueTypes];

/**
 * After a new result, the stylist begins a dialogue about it: first about the color type ('ct'), then about the style
 * type ('at'). Each is finished for good once the stylist has replied in it.
 */
type Kind = 'ct' | 'at';
type Cases = Record<Kind, string | null>;

/** The dialogues for each type, as the developer menu lists them. */
export const CT_CASES: readonly DialogueTypes[] = [
  DialogueTypes.adoptionColorPaletteNoCtChange,
  DialogueTypes.adoptionColorPaletteWithCtChange,
  DialogueTypes.adoptionColorPaletteNoCtChangeV2,
  DialogueTypes.adoptionColorPaletteWithCtChangeV2,
  DialogueTypes.adoptionV3,
  DialogueTypes.adoptionV3CtChange,
];
export const AT_CASES: readonly DialogueTypes[] = [DialogueTypes.adoptionAtWithoutAtChange];

const set = storedState<Cases>('chatTooltipActiveCases');
const passed = storedState<Record<Kind, boolean>>('chatTooltipPassedCases');
/** After one dialogue, the next one waits until the app is started again. */
const isPaused = sharedState(false);

type State = { cases?: Cases | null; passed?: Record<Kind, boolean> | null; isPaused: boolean };

const kindOf = ({ cases, passed }: State) => (['ct', 'at'] as const).find((kind) => cases?.[kind] && !passed?.[kind]);

function caseOf(state: State): string | undefined {
  const kind = kindOf(state);
  return state.isPaused || !kind ? undefined : (state.cases?.[kind] ?? undefined);
}

const now = (): State => ({ cases: set.get(), passed: passed.get(), isPaused: isPaused.get() });

/** The dialogue with which the chat will begin, if there is one. */
export const getActiveCase = () => caseOf(now());
export const useActiveCase = () =>
  caseOf({ cases: useShared(set), passed: useShared(passed), isPaused: useShared(isPaused) });

const none: Cases = { ct: null, at: null };

/**
 * Sets the dialogue about the color type. If one about changed colors is waiting, it isn't replaced with the one about
 * unchanged colors.
 */
export function setActiveCTCase(code: DialogueTypes): Promise<void> {
  const { adoptionColorPaletteNoCtChange: same, adoptionColorPaletteWithCtChange: changed } = DialogueTypes;
  return set.change((now) => (now?.ct === changed && code === same ? now : { ...none, ...now, ct: code }));
}

export const setActiveATCase = (code: DialogueTypes): Promise<void> =>
  set.change((now) => ({ ...none, ...now, at: code }));

export async function setActiveCasePassed(): Promise<void> {
  const kind = kindOf(now());
  if (!kind) return;
  isPaused.set(true);
  await passed.change((now) => ({ ct: false, at: false, ...now, [kind]: true }));
}

/**
 * Called when the user opens the chat for another topic: the waiting dialogue is postponed until the app is started
 * again.
 */
export function ignoreStartersForSession() {
  if (getActiveCase()) isPaused.set(true);
}

export async function clearChatStartersData(): Promise<void> {
  await Promise.all([passed.change(() => ({ ct: false, at: false })), set.change(() => none)]);
  isPaused.set(false);
}
