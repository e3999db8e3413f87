import { appendPhoto } from '@/device/photo';
import { newAbortSignal } from '@/general/retries';
import { createLocalizaedString } from '@/i18n/localized';
import { strings } from '@/i18n/strings';
import { ANALYSIS_TIMEOUT, api, type User } from './api';
import { readItems, readShot, readShots } from './garmentRecords';
import { bodyOrNull, type Reply, RequestError } from './httpClient';
import { type SendOptions, send } from './outbox';
import { uploadInTurn } from './parts/uploadInTurn';
import type { Shot, UserClothingItem } from './records';
import { uploadPhoto } from './uploadPhoto';

/** The purposes for which garments are made from a photo. */
export const CreationFlow = {
  matchCheck: 'match_check',
  wardrobe: 'wardrobe',
  findSimilar: 'find_similar',
  styleYourItems: 'style_your_items',
  chat: 'chat',
  outfitPhoto: 'outfit_photo',
} as const;
export type CreationFlow = (typeof CreationFlow)[keyof typeof CreationFlow];

/** A photo in which the backend looks for garments. */
export type DetectionUpload = {
  /** An address on the phone, or a public one. */
  photo_url: string;
  /** True for a photo as the user took it: it is made smaller before the upload. */
  isOriginal?: boolean;
  /** Where the photo comes from: "wardrobe_v2", "ai_stylist", "webview", "outfit_photo" or "style_course". */
  app_screen: string;
  creation_flow?: CreationFlow;
  /** Its place among the photos that were chosen together. */
  index: number;
  /** Also asks for similar items from the shops. */
  find_similar?: boolean;
};

/**
 * What the backend has found in a photo. The garments exist from now on, but the user keeps none of them until
 * `setShotLikes` is called.
 */
export type OneToManyResult = { thumbnail: string; items: UserClothingItem[] };

export type ShotLikes = {
  selected: number[];
  unselected: number[];
  /** Shop items that the user keeps as well. */
  selected_clothing_item_ids?: number[];
  email_parse_task_id?: number;
};

/** `body` is defined only if the backend did what was asked and its answer contains a garment. */
export type ShotReply = { ok: boolean; status: number; body?: Shot };

export type NewShot = {
  clothing_item_id?: number;
  is_liked?: boolean;
  app_screen?: string;
  /** The address of a stored photo. */
  url?: string;
  ml_category_group_id?: number;
  item_origin?: string;
  /** How many outfits to make with the garment. */
  generate_looks?: number;
  use_detector?: boolean;
  long_polling_classify?: boolean;
};

export type ShotChange = {
  is_liked?: boolean;
  app_screen?: string;
  item_title?: string | null;
  item_brand_name?: string | null;
  item_description?: string | null;
  ml_category_group_id?: number;
  classify?: boolean;
  /** The answer comes only when the garment has been judged again. */
  long_polling_classify?: boolean;
};

const texts = createLocalizaedString({
  en_US: { tryAnotherShot: 'Something went wrong, try another shot' },
  es_419: async () => ({ tryAnotherShot: 'Algo salió mal, prueba con otra foto' }),
  fr_FR: async () => ({ tryAnotherShot: 'Une erreur est survenue, essaie une autre photo' }),
  it_IT: async () => ({ tryAnotherShot: 'Qualcosa è andato storto, prova con un’altra foto' }),
  de_DE: async () => ({ tryAnotherShot: 'Da ist etwas schiefgegangen, versuch es mit einem anderen Foto' }),
});

const path = 'user_clothing_items';
const uploadMs = 50_000;

/**
 * Makes a garment. The request is sent only once, so that the user soon learns of a failure: `onError` is called with
 * a text for the user. Rejects only if no answer comes.
 */
export async function addShot(
  body: NewShot | FormData,
  user: User,
  onError?: (message: string) => void,
): Promise<ShotReply> {
  const reply = await readReply(api.post(path, body, { user, timeout: timeoutOf(body) }));
  const isRefused = !reply.ok && reply.status < 500;
  if (!reply.body) onError?.(isRefused ? strings.analyzePhotoScreen_error : texts.tryAnotherShot);
  return reply;
}

/**
 * Changes a garment: keeps it, renames it … Makes one attempt, as `addShot`. Resolves to the changed garment, or to null
 * after a failure.
 */
export const patchShot = async (id: number, body: ShotChange, user: User): Promise<Shot | null> =>
  readShot(
    await send({ method: 'PATCH', path: `${path}/${id}`, body, timeout: timeoutOf(body) }, { user, once: true }),
  );

/** The backend analyses a photo, or judges a garment again, before it answers. */
const timeoutOf = (wish: NewShot | ShotChange | FormData) =>
  wish instanceof FormData || 'url' in wish || wish.long_polling_classify ? ANALYSIS_TIMEOUT : undefined;

async function readReply(reply: Promise<Reply>): Promise<ShotReply> {
  try {
    const { status, data } = await reply;
    return { ok: true, status, body: readShot(data) ?? undefined };
  } catch (error) {
    if (error instanceof RequestError && error.response) return { ok: false, status: error.response.status };
    throw error;
  }
}

/** Makes a garment. `data` is null if the answer contains none. */
export async function postShot(body: NewShot, user: User): Promise<{ status: number; data: Shot | null }> {
  const { status, data } = await api.post(path, body, { user });
  return { status, data: readShot(data) };
}

/** Resolves to whether the garment is deleted. */
export const deleteUserClothingItem = async (id: number, options: SendOptions): Promise<boolean> =>
  (await send({ method: 'DELETE', path: `${path}/${id}` }, options)) !== null;

/** Keeps the selected garments of a photo, and drops the others. Rejects after a failure. */
export async function setShotLikes(likes: ShotLikes, user: User): Promise<void> {
  if ((await send(changeTo(likes), { user, once: true })) === null) throw new Error('The choice was not saved');
}

/**
 * The same for one garment, when no screen lets the user choose it again: it is sent until the backend has taken it.
 */
export const keepShotPatiently = (id: number, unselected: number[], user: User) =>
  send(changeTo({ selected: [id], unselected }), { user });

/** Each choice is a thing of its own: merged, only the garments chosen last would be kept. */
const changeTo = (body: ShotLikes) =>
  ({ method: 'POST', path: `${path}/set_likes/`, body, thing: `garments ${JSON.stringify(body)}` }) as const;

export const uploadAiStylistPhoto = (upload: { photo: string; folder: string }) =>
  uploadPhoto(upload.folder, upload.photo, newAbortSignal(uploadMs));

/** Uploads a photo and finds the garments in it. `signal` cancels the upload. */
export async function postOneToManyShot(
  upload: DetectionUpload,
  user: User,
  signal: AbortSignal,
): Promise<OneToManyResult> {
  const { photo_url: photo, app_screen } = upload;
  const folder = app_screen || 'one_to_many';
  const { url } = await uploadInTurn({ folder, photo, signal });
  return postOneToManyShotDirectly({ ...upload, photo_url: url }, user);
}

/** The same for a photo that already has a public address. */
export async function postOneToManyShotDirectly(
  upload: Omit<DetectionUpload, 'index'>,
  user: User,
): Promise<OneToManyResult> {
  const { photo_url, creation_flow, app_screen, find_similar } = upload;
  const body = { photo_url, creation_flow, app_screen, find_similar };
  const options = { user, timeout: ANALYSIS_TIMEOUT };
  const { data } = await api.post<Partial<OneToManyResult> | null>(`${path}/one_to_many/`, body, options);
  return { thumbnail: data?.thumbnail ?? photo_url, items: readItems(data?.items) };
}

export type ShotFilters = {
  /** Whether the user keeps them in the wardrobe, or has only looked at them. */
  is_liked?: boolean;
  ml_category?: string;
  /** Ids, joined by commas. */
  ml_category_group_id?: string;
  ml_category_group_type_id?: string | number;
  item_origin?: string;
  /** The purpose for which they were photographed. */
  creation_flows?: CreationFlow;
  /** Only garments that go with this one. */
  matching_user_clothing_item_id?: number;
  matching_clothing_item_id?: number;
  include_matching_item?: boolean;
};

/** Resolves to a page of the user's garments, newest first. */
export async function getUserShots({
  signal,
  ...params
}: ShotFilters & Page): Promise<{ items: Shot[]; totalCount: number }> {
  const { data } = await api.get<{ items?: unknown; total_count?: number } | null>(path, { params, signal });
  const items = readShots(data?.items);
  return { items, totalCount: data?.total_count ?? items.length };
}

/** A garment, and the other garments of the wardrobe that go with it. */
export type StyleCollection = { item: UserClothingItem; matching_items: UserClothingItem[]; matching_count: number };

export async function getStyleCollections({ signal, ...params }: Page) {
  const { data } = await api.get<{ items?: unknown[]; total_count?: number } | null>(`${path}/how_to_style`, {
    params,
    signal,
  });
  const items = (data?.items ?? []).flatMap((collection) => {
    const { item, matching_items, matching_count = 0 } = Object(collection) as Partial<StyleCollection>;
    const [garment] = readItems([item]);
    return garment ? [{ item: garment, matching_items: readItems(matching_items), matching_count }] : [];
  });
  return { items, totalCount: data?.total_count ?? items.length };
}

type Page = { limit: number; offset: number; signal?: AbortSignal };

/** Resolves to some of the newest garments: first those that the user doesn't keep, then those of the wardrobe. */
export async function getUserClothingItemsForMainScreen(): Promise<Shot[]> {
  const newest = (is_liked: boolean) => getUserShots({ limit: 10, offset: 0, is_liked });
  const [seen, kept] = await Promise.all([newest(false), newest(true)]);
  return [...seen.items, ...kept.items];
}

type ClassifyOptions = { clothing_item_id: number; long_polling_classify?: boolean; classify?: boolean };

type PhotographedShot = Omit<NewShot, 'url' | 'clothing_item_id'> & {
  /** An address on the phone. */
  image_path: string;
  /** The address of the shop's page that shows the garment. */
  webWidgetShopPageURL?: string;
  pre_process_service?: string;
  no_start?: boolean;
};

/** Finds a garment by its own id, though the argument's name says otherwise. Resolves to null after a failure. */
export const userClothingItemsAPI = {
  async getUserShotByClothingItemId(
    item: { clothing_item_id: number; with_style_formula?: boolean },
    abortAfter?: number,
  ) {
    const { clothing_item_id, with_style_formula } = item;
    const options = { params: { with_style_formula }, abortAfter };
    return readShot(await bodyOrNull(api.get(`${path}/${clothing_item_id}`, options)));
  },
  /** Has the garment judged again. */
  async patchUserShotByClothingItemId({ clothing_item_id, ...options }: ClassifyOptions, user: User) {
    const body = { classify: true, long_polling_classify: true, ...options };
    return readShot(
      await bodyOrNull(api.patch(`${path}/${clothing_item_id}`, body, { user, timeout: ANALYSIS_TIMEOUT })),
    );
  },
  /** Makes a garment from a photo, which is sent with the request. */
  async getUserShotByImage({ image_path, webWidgetShopPageURL: url, ...wish }: PhotographedShot, user: User) {
    const form = new FormData();
    await appendPhoto(form, 'image', image_path);
    form.append('payload', JSON.stringify({ url, ...wish }));
    return readShot(await bodyOrNull(api.post(`${path}/`, form, { user, timeout: ANALYSIS_TIMEOUT })));
  },
};
