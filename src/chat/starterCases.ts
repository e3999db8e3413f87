import { createStorage, parseStored } from '@/state/keyValue';

/** What the stylist's chat can begin with. */
export const DialogueTypes = {
  adoptionV3: 'adoption_v3',
  adoptionColorPaletteNoCtChange: 'adoption_color_palette_no_ct_change',
  adoptionColorPaletteWithCtChange: 'adoption_color_palette_with_ct_change',
  adoptionColorPaletteWithCtChangeV2: 'adoption_onboarding_ct_change',
  adoptionV3CtChange: 'adoption_v3_ct_change',
} as const;
export type DialogueTypes = (typeof DialogueTypes)[keyof typeof DialogueTypes];

type ActiveCases = { at: string | null; ct: string | null };

const activeCases = createStorage('chatTooltipActiveCases');

/** The chat will begin with the user's colors. That they are new isn't forgotten over news that they are the same. */
export async function setActiveCTCase(code: DialogueTypes): Promise<void> {
  const { at = null, ct = null } = parseStored<ActiveCases>(await activeCases.getItem().catch(() => null)) ?? {};
  const { adoptionColorPaletteNoCtChange, adoptionColorPaletteWithCtChange } = DialogueTypes;
  if (ct === adoptionColorPaletteWithCtChange && code === adoptionColorPaletteNoCtChange) return;
  await activeCases.setItem(JSON.stringify({ at, ct: code })).catch(() => {});
}
