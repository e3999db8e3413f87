import type { CatalogFilters } from '@/api/catalogAPI';
import type { MLCategoryGroup, Partner } from '@/api/handbooks';
import { getLooks } from '@/api/looksAPI';
import type { UserClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { CatalogType, ColorFilters, LooksFilters } from '@/state/enums';
import { navigateByName, pushByName, rememberPlace } from '../navigate';
import { ScreenNames, type TabName, TabsEnum } from '../screenNames';
import { onboardingQuestions } from './onboardingQuestions';

/** What links need besides their path. */
export type LinkContext = {
  /** Resolves to the base color of the user's eyes, as "#RRGGBB", or to undefined without a color analysis. */
  getEyeColor: () => Promise<string | undefined>;
  partners: Partner[];
  MLCategoryGroups: MLCategoryGroup[];
  navigateToRouteIfPSPassed: (open: () => void) => void;
  ifPSCompleted: (action: () => void) => void;
  openClothingItem: (id: number) => void;
  openMakeup: (only?: { filter: string }) => void;
  /** Shows the ways to add a garment. */
  addItem: (from: { sourcePath: string }) => void;
};

/** Tells screens that the user came by a link. */
export const fromScreen = 'linking';

export const showTab = (screen: TabName) => navigateByName(ScreenNames.Root, { screen });

export function openOnboardingQuestion(path: string) {
  const questionName = path.replace('/onboarding/', '').replace('/', '');
  if (onboardingQuestions.includes(questionName)) navigateByName(ScreenNames.intro, { questionName });
}

/** Shows the home tab at its first screen. The tab has to be named, as other stacks have a home screen, too. */
export function openHome(params?: { scrollToOutfits: boolean }) {
  showTab(TabsEnum.servicesTab);
  navigateByName(ScreenNames.services, params);
}

export const openFigureAndFit = () => navigateByName(ScreenNames.figureAndFit, { isElevateMode: false, fromScreen });

export const openOutfits = (filter: LooksFilters) => pushByName(ScreenNames.subscriptionLooks, { filter, fromScreen });

/** Filters the list of the user's garments: only those that they keep. */
export const isKept = ({ item }: { item: UserClothingItem }) => item.is_liked;

export async function openFirstOutfit() {
  const isStillHere = rememberPlace();
  const { data } = await getLooks({ offset: 0, look_filter: LooksFilters.ALL });
  const look = data?.[0];
  if (!look?.look_style_id || !isStillHere()) return;
  navigateByName(ScreenNames.lookView, { look, title: strings.dailyOutfit, setLookItem: () => {} });
}

/** Shows items in the color of the user's eyes. Going back leads to the color profile, then home. */
export async function openEyeColorCatalog({ getEyeColor }: LinkContext) {
  const isStillHere = rememberPlace();
  const eyeColor = await getEyeColor();
  if (!eyeColor || !isStillHere()) return;
  openHome();
  navigateByName(ScreenNames.colortypeResult);
  navigateByName(ScreenNames.newCatalogFlatList, {
    title: strings.catalogByColorType_colorTypePalette,
    selectedColor: eyeColor,
    catalogType: CatalogType.miniCatalogColorType,
    filtersForExactCatalogType: { color_filter: ColorFilters.MONOCHROME, color_target: eyeColor.replace('#', '') },
  });
}

export const openNewArrivals = () =>
  navigateByName(ScreenNames.newCatalogFlatList, {
    title: 'Top Picks For You',
    filtersForExactCatalogType: { is_new: true },
    catalogType: CatalogType.basic,
  });

/** Opens a list of shop items over the current screen. */
export const openCatalog = (title: string, filtersForExactCatalogType?: CatalogFilters) =>
  navigateByName(ScreenNames.newCatalogFlatList, {
    title,
    filtersForExactCatalogType,
    catalogType: CatalogType.linkingCatalog,
  });

/** The same in the catalog tab. */
export function openInCatalogTab(title: string, filters?: CatalogFilters) {
  showTab(TabsEnum.catalogTab);
  openCatalog(title, filters);
}

/**
 * Opens the items of one shop, or of all shops if we don't have that one. In the link, "_" stands for blanks in its
 * name.
 */
export function openShop(name: string, partners: Partner[]) {
  const key = name.toLowerCase().replaceAll('_', '');
  const shop = partners.find(
    ({ is_visible, display_name }) => is_visible && display_name.replaceAll(' ', '').toLowerCase() === key,
  );
  openCatalog(shop?.title ?? 'Shops selection', { partner_ids: shop ? [shop.partner_id] : [] });
}
