import { LooksFilters } from '@/state/enums';
import { takeStylistPhoto } from '@/stylist/takeStylistPhoto';
import { openLook } from '../guards';
import { navigateByName } from '../navigate';
import { ScreenNames, TabsEnum } from '../screenNames';
import { openCrowdfundingPage } from './crowdfunding';
import {
  fromScreen,
  isKept,
  type LinkContext,
  openCatalog,
  openEyeColorCatalog,
  openFigureAndFit,
  openFirstOutfit,
  openHome,
  openInCatalogTab,
  openNewArrivals,
  openOnboardingQuestion,
  openOutfits,
  openShop,
  showTab,
} from './linkOpeners';
import { segment, withId, withIds } from './linkPath';

type Opener = (path: string, context: LinkContext) => void;
type Link = [matches: (path: string) => boolean, open: Opener];

const is = (whole: string) => (path: string) => path === whole;
const begins = (start: string) => (path: string) => path.startsWith(start);
const has = (part: string) => (path: string) => path.includes(part);

/** Shows the profile tab first, so that going back leads there. */
const overProfile =
  (open: Opener): Opener =>
  (path, context) => {
    showTab(TabsEnum.profileTab);
    open(path, context);
  };

/** Users without a personal style take the selfie first, and get to the screen afterwards. */
const styled =
  (open: () => void): Opener =>
  (_, { navigateToRouteIfPSPassed }) =>
    navigateToRouteIfPSPassed(open);

/** Links that every user may follow. The first row that matches counts. */
export const linksForAll: Link[] = [
  [is('/wardrobe-challenge-photo'), () => navigateByName(ScreenNames.takeOutfitPhoto)],
  [begins('/onboarding'), openOnboardingQuestion],
];

/** Links that need the user's color type and style type. */
export const linksForAnalyzed: Link[] = [
  [is('/'), () => showTab(TabsEnum.servicesTab)],
  [has('/look/'), (path) => withId(path, 2, openLook)],

  [is('/profile/ps/color_profile'), overProfile(styled(() => navigateByName(ScreenNames.colortypeResult)))],
  [is('/profile/ps/color_profile/color_catalog'), overProfile((_, context) => openEyeColorCatalog(context))],
  [is('/profile/ps/style_profile'), overProfile(styled(() => navigateByName(ScreenNames.archetypeResult)))],
  [is('/profile/ps/figure_and_fit'), overProfile(openFigureAndFit)],
  [is('/profile/ps/style_type_analysis'), overProfile(() => navigateByName(ScreenNames.styleTypeAnalysis))],
  [is('/profile/ps/color_type_analysis'), overProfile(() => navigateByName(ScreenNames.colorTypeAnalysis))],
  [begins('/profile'), () => showTab(TabsEnum.profileTab)],

  [begins('/wardrobe/scroll_bottom'), () => navigateByName(ScreenNames.wardrobeMain, { scrollTo: 'bottom' })],
  [is('/wardrobe'), () => navigateByName(ScreenNames.wardrobeMain)],
  [is('/wardrobe/add_item'), () => navigateByName(ScreenNames.wardrobeAddItemV2, { sourcePath: fromScreen })],
  [is('/wardrobe/wardrobeAddItem'), (_, { addItem }) => addItem({ sourcePath: 'live_activity' })],
  [is('/wardrobe/how_to_style'), () => navigateByName(ScreenNames.wardrobeMyCollections, { fromScreen })],
  [is('/wardrobe/my_items'), () => navigateByName(ScreenNames.wardrobeMyItems, { frontendFilter: isKept })],
  [begins('/wardrobe'), () => showTab(TabsEnum.profileTab)],

  [is('/my_shop'), () => showTab(TabsEnum.catalogTab)],
  [is('/my_shop/all'), () => openInCatalogTab('All')],
  [is('/my_shop/sale/all'), () => openInCatalogTab('Sale', { is_sale: true })],
  [begins('/my_shop/store/'), (path, { partners }) => openShop(segment(path, 3), partners)],
  [
    begins('/my_shop/occasion/'),
    (path) => withIds(path, 3, (occasion_ids) => openCatalog('Shop by occasion', { occasion_ids })),
  ],
  [
    begins('/my_shop/categories/'),
    (path) =>
      withIds(path, 3, (clothing_subcategory_ids) => openCatalog('Categories selection', { clothing_subcategory_ids })),
  ],
  [begins('/my_shop/items/'), (path, { openClothingItem }) => withId(path, 3, openClothingItem)],
  [begins('/my_shop'), () => {}],

  [has('/services/colorAnalysis'), () => navigateByName(ScreenNames.colorAnalysisInstruction)],

  [begins('/outfits/color_type'), styled(() => openOutfits(LooksFilters.COLOR_TYPE))],
  [is('/outfits/wardrobe'), styled(() => openOutfits(LooksFilters.WARDROBE))],
  [is('/outfits/first_daily_outfit'), openFirstOutfit],
  [is('/my_outfits'), () => openOutfits(LooksFilters.ALL)],

  [begins('/catalog/new_arrivals'), styled(openNewArrivals)],

  [begins('/tests/ps'), styled(() => navigateByName(ScreenNames.myStyleResults, {}))],
  [begins('/tests/sm'), () => navigateByName(ScreenNames.dezovUrCard)],
  [begins('/tests/ff'), openFigureAndFit],

  [begins('/crowdcube'), openCrowdfundingPage],

  [is('/ai_stylist/take_photo'), (_, context) => takeStylistPhoto(context)],
  [is('/ai_stylist/all_stores'), () => navigateByName(ScreenNames.webWidgetOnlineShops)],
  [begins('/ai_stylist'), () => showTab(TabsEnum.webWidgetTab)],

  [is('/promocodes'), () => navigateByName(ScreenNames.promo)],
  [is('/quiz'), () => navigateByName(ScreenNames.quiz, { openNotFilledSlide: true })],
  [is('/sign_up'), () => navigateByName(ScreenNames.registration)],
  [is('/main_scroll_outfits'), () => openHome({ scrollToOutfits: true })],
  [is('/my_style_formula'), () => navigateByName(ScreenNames.myStyleFormula)],

  [
    begins('/makeup/category/'),
    (path, { openMakeup }) => openMakeup({ filter: segment(path, 3).replaceAll('_', '').toLowerCase() }),
  ],
  [begins('/makeup'), (_, { openMakeup }) => openMakeup()],
];
