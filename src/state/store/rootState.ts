import type { ClothingItem, FigureProblem } from '@/api/records';
import { settings } from '@/settings';
import type { QueryEntities, QueryError, QueryRecord } from '../queryState';

/** Personal switches of the catalog, absent until first written. They are kept, but nothing reads them yet. */
export type Filters = {
  filterColortype?: boolean;
  filterArchetype?: boolean;
  filterFigureType?: boolean;
  priceBuckets?: number[];
};

export type FigureParams = {
  results?: FigureProblem[];
  /** As shown to the user. */
  measurements?: Record<string, string>;
};

/** When looks were last made, in milliseconds, by look filter or "all". */
export type LastGeneration = Record<string, number>;

/** What the screens of one service pass on to each other. */
export type FlowParams = {
  service?: string;
  suitMeByPass?: boolean;
  suitsIsLikedAlready?: boolean;
  /** Merged with its old entries, while the other fields are replaced. */
  personalStyleNewOnboardingParams?: { figureType?: number };
};

type PaletteLists = { individual?: string[]; all?: string[] };
/** Colors that the user added to the palettes and took out of them, each "#RRGGBB". */
export type EditPalette = { add?: PaletteLists; remove?: PaletteLists };

export type RootState = {
  /** The backend's replies, by entity. */
  queryEntities: QueryEntities;
  /** Requests that were sent in this run, by key. */
  queryRecords: Record<string, QueryRecord>;
  queryErrors: Record<string, QueryError>;
  /** Items by id. */
  basket: { clothingItems?: Record<string, ClothingItem> };
  filters: Filters;
  /** The current sign-in. `isUnread` means that there is one, but the phone's secure store can't be read yet. */
  authInformation: { token?: string; userId?: string; isUnread?: true };
  /** Written after each sign-in and kept, but nothing reads it yet. */
  figureParams: { figureParams?: FigureParams };
  language: { language?: string };
  lastGeneration: { lastGeneration?: LastGeneration };
  terms: { agree?: true };
  /** The anonymous account's token, or "" once the server has refused it. */
  token: { token?: string };
  /** How often the user has done things that the app counts. Kept, but nothing reads it yet. */
  limitedActions: Record<string, number>;
  developerMode: boolean;
  /** The backend's address; the developer menu changes it. */
  apiHost: string;
  flowParams: FlowParams;
  editPalette: EditPalette;
  /** "NO_CODE_PROVIDED" until the attribution service has told how this launch came about, then null. */
  refCode: string | null;
  /** The push token; "NO_TOKEN_PROVIDED" until one is known. */
  FCMToken: string;
  isProfileNavBarVisible: boolean;
};

export const initialState: RootState = {
  queryEntities: {},
  queryRecords: {},
  queryErrors: {},
  basket: {},
  filters: {},
  authInformation: {},
  figureParams: {},
  language: {},
  lastGeneration: {},
  terms: {},
  token: {},
  limitedActions: {},
  developerMode: false,
  apiHost: settings.apiHost,
  flowParams: {},
  editPalette: {},
  refCode: 'NO_CODE_PROVIDED',
  FCMToken: 'NO_TOKEN_PROVIDED',
  isProfileNavBarVisible: false,
};

/**
 * `kept` slices are written to the device and restored at the next start. `atSignOut` says whether the next user finds
 * a slice empty.
 */
export const sliceRules = {
  queryEntities: { kept: true, atSignOut: 'clear' }, // except for its reference data
  queryRecords: { kept: false, atSignOut: 'clear' },
  queryErrors: { kept: false, atSignOut: 'clear' },
  basket: { kept: true, atSignOut: 'clear' },
  filters: { kept: true, atSignOut: 'clear' },
  authInformation: { kept: true, atSignOut: 'clear' },
  figureParams: { kept: true, atSignOut: 'clear' },
  language: { kept: true, atSignOut: 'clear' },
  lastGeneration: { kept: true, atSignOut: 'clear' },
  terms: { kept: true, atSignOut: 'clear' },
  token: { kept: true, atSignOut: 'clear' },
  limitedActions: { kept: true, atSignOut: 'keep' },
  developerMode: { kept: true, atSignOut: 'keep' },
  apiHost: { kept: true, atSignOut: 'keep' },
  flowParams: { kept: false, atSignOut: 'clear' },
  editPalette: { kept: true, atSignOut: 'clear' },
  refCode: { kept: false, atSignOut: 'clear' }, // to null, not to its first value: the launch was settled long ago
  FCMToken: { kept: true, atSignOut: 'keep' },
  isProfileNavBarVisible: { kept: false, atSignOut: 'clear' },
} satisfies Record<keyof RootState, { kept: boolean; atSignOut: 'clear' | 'keep' }>;
