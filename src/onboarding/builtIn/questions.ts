import { strings } from '@/i18n/strings';
import { AnalyticsEventsEnum as events } from '@/telemetry/events';
import { KivAmplitudeAnalyticsPropertiesEnum as properties, type UserProperty } from '@/telemetry/userProperties';
import { Steps } from '../slides/steps';

/** The number of the chosen option, the numbers of several, or a height in centimetres. */
export type Answer = number | number[];

type Named = {
  name: string;
  navBarTitle: string;
  /** Sent whenever the slide comes into view. */
  event?: string;
};
export type Asking = Named & {
  kind: 'one' | 'several' | 'genders' | 'figure' | 'height';
  /** The number under which the answer is kept. */
  id: number;
  title?: string;
  /** Numbered from 1. */
  options?: string[];
  hasBrands?: true;
  property: UserProperty;
};
export type Slide =
  | Asking
  | (Named & { kind: 'formula' | 'outfits' | 'selfie' })
  | (Named & { kind: 'steps'; step: Steps; checked: Steps[] });

const { styleProfile, shopping, wardrobe } = Steps;
const [goal, profile, shop] = ['Style Goal', 'Style Profile', 'Shopping'];

/** The slides of the built-in onboarding. English in every language, except for texts that it shares with the quiz. */
export const makeSlides = (): Slide[] => [
  {
    ...{ name: 'goal', navBarTitle: goal, kind: 'several', id: 1, event: events.OBStyleGoal },
    title: "What's your main style goal?",
    options: [
      'To learn how to complement my natural beauty',
      'Dress for success',
      'To stand out from the crowd',
      'To shop smart and buy less',
    ],
    property: properties.goal,
  },
  {
    ...{ name: 'elevate', navBarTitle: goal, kind: 'several', id: 2, event: events.OBTaskView },
    title: 'How do you want Orvelle to elevate your style?',
    options: [
      'Show me my color palette and create my style guide',
      'Help me decide if an item of clothing suits me or not',
      'Mix and match items I already own to create brand-new looks',
      'Create new and unique looks from brands I love',
    ],
    property: properties.styleElevate,
  },
  {
    ...{ name: 'gender', navBarTitle: goal, kind: 'genders', id: 3, event: events.OBShoppingDepartment },
    title: 'Which department do you prefer to shop in?',
    options: [strings.genderFemale, strings.genderMale],
    property: properties.department_to_shop,
  },
  { name: 'how_it_works', navBarTitle: profile, kind: 'formula', event: events.OBStyleFormulaView },
  {
    ...{ name: 'setup_style_formula', navBarTitle: profile, event: events.OBStyleProfileView },
    ...{ kind: 'steps', step: styleProfile, checked: [] },
  },
  {
    ...{ name: 'body_type', navBarTitle: profile, kind: 'figure', id: 6, event: events.OBBodyShape },
    property: properties.body_type,
  },
  {
    ...{ name: 'height', navBarTitle: profile, kind: 'height', id: 7, event: events.OBHeight },
    property: properties.height,
  },
  {
    ...{ name: 'age', navBarTitle: profile, kind: 'one', id: 8, event: events.OBAgeGroup },
    title: "What's your age range?",
    options: ['18-24', '25-34', '35-44', '45-64', '65+'],
    property: properties.ageGroup,
  },
  { name: 'photo_instructions', navBarTitle: goal, kind: 'selfie' },
  {
    ...{ name: 'setup_shopping', navBarTitle: profile, event: events.OBShoppingView },
    ...{ kind: 'steps', step: shopping, checked: [styleProfile] },
  },
  {
    ...{ name: 'brands', navBarTitle: shop, kind: 'one', id: 12, event: events.OBBrands },
    title: 'Which brands do you want to see recommendations from?',
    options: ['Fast fashion', 'Premium brands', 'Luxury labels', 'Fast fashion and designer brands'],
    hasBrands: true,
    property: properties.brandPreference,
  },
  {
    ...{ name: 'offline_online_shopping', navBarTitle: shop, kind: 'several', id: 13, event: events.OBShoppingType },
    title: 'Do you mostly prefer to shop online or in-store?',
    options: ['Online', 'In-store', 'On the spur of the moment'],
    property: properties.shoppingTypePreferences,
  },
  {
    ...{ name: 'plus_size', navBarTitle: shop, kind: 'one', id: 14, event: events.OBPlusSize },
    title: 'What size do you usually shop for?',
    options: ['Standard', 'Plus size'],
    property: properties.plusSize,
  },
  { name: 'outfits_suggestion', navBarTitle: shop, kind: 'outfits', event: events.OBOutfitsWarmup },
  {
    ...{ name: 'setup_wardrobe', navBarTitle: shop, event: events.OBWardrobeView },
    ...{ kind: 'steps', step: wardrobe, checked: [styleProfile, shopping] },
  },
  {
    ...{ name: 'setup_wardrobe_done', navBarTitle: 'Wardrobe', event: events.OBAIStylistReady },
    ...{ kind: 'steps', step: wardrobe, checked: [styleProfile, shopping, wardrobe] },
  },
];

export const isAsking = (slide: Slide): slide is Asking => 'id' in slide;
