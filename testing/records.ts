import { type Account, defaultAccount } from '@/api/account';
import type { ClothingItem, Shot, UserClothingItem } from '@/api/records';
import type { ColortypeTask } from '@/api/tasksAPI';

/** A user whose onboarding is done: Deep Winter, Dramatic, triangle, 170 cm. */
export const makeAccount = (changes: Partial<Account> = {}): Account => ({
  ...defaultAccount,
  user_id: 'ann',
  email: 'ann@example.com',
  height: 170,
  body_measurements: { height: 170 },
  figure_type_id: 1,
  color_type_id: 30,
  archetype_id: 40,
  ...changes,
});

/** A finished analysis of a good selfie. */
export const makeTask = (changes: Partial<ColortypeTask> = {}): ColortypeTask => ({
  task_id: 1,
  task_type: 'CLASSIFY_COLOR_TYPE',
  status: 'FINISHED',
  image_url: 'http://localhost/storage/selfie.jpg',
  images: [
    {
      decline_reason: null,
      slices_info: ['origin', 'middle', 'large', 'small'].map((title) => ({
        title,
        url: 'http://localhost/storage/selfie.jpg',
        width: 900,
        height: 1200,
      })),
    },
  ],
  color_type_id: 30,
  archetype_id: 40,
  face_landmarks: {
    chin: [
      [0.4, 0.6],
      [0.6, 0.6],
    ],
    left_eye: [[0.42, 0.4]],
    right_eye: [[0.58, 0.4]],
  },
  ml_color_palette: {
    lips: { base: ['#B9544F', '#A84A46'] },
    eyes: { base: ['#5B7A5A', '#4A6949'] },
    skin: { base: ['#E8B998', '#D9A988'] },
    hair: { base: ['#4A2E22', '#3A2018'] },
  },
  ml_error_info: null,
  time_created: 1_800_000_000,
  time_updated: 1_800_000_002,
  ...changes,
});

const picture = (image_id: number, width: number) => ({
  url: `http://localhost/storage/${image_id}_${width}.png`,
  width,
  height: width * 1.3,
  title: String(width),
});

/** A kept T-shirt that suits the user. */
export const makeItem = (changes: Partial<UserClothingItem> = {}): UserClothingItem => {
  const { image_id = 1 } = changes;
  return {
    image_id,
    slices_info: [1200, 600, 900, 300].map((width) => picture(image_id, width)),
    is_liked: true,
    ml_category: 't-shirts',
    ml_category_group_id: 1,
    ml_category_group_type_id: 1,
    clothing_subcategory_id: 1,
    time_created: 1_800_000_000,
    classification_context: { state: 'SUCCESS' },
    additional_info: { item_title: 'White T-shirt' },
    ...changes,
  };
};

export const makeShot = ({
  item,
  ...changes
}: Partial<Omit<Shot, 'item'>> & { item?: Partial<UserClothingItem> } = {}): Shot => {
  const { image_id = item?.image_id ?? 1 } = changes;
  return {
    image_id,
    item: makeItem({ image_id, ...item }),
    compatibility: {
      score_compatibility_v2: {
        score: 82,
        match: true,
        weights: { color: 40, shape: 25, print: 20, fabric: 15 },
        details: { color: true, shape: true, print: null, fabric: false },
        message_1: 'Great match',
        message_4: 'Its color lights up your face.',
      },
    },
    ...changes,
  };
};

/** A dress of a shop. */
export const makeClothingItem = (changes: Partial<ClothingItem> = {}): ClothingItem => {
  const { clothing_item_id = 1 } = changes;
  return {
    clothing_item_id,
    title: 'Linen dress',
    description: 'Light and cool.',
    brand: { brand_id: 1, title: 'Nord' },
    images: [{ slices_info: [1200, 600, 300].map((width) => picture(clothing_item_id, width)) }],
    clothing_category_id: 1,
    clothing_subcategory_id: 1,
    ml_category: 'dresses',
    price: 49.5,
    local_price: 49.5,
    local_price_currency_id: 2,
    is_liked: false,
    in_wardrobe: false,
    is_in_trend: false,
    look_gen_available: true,
    partner_id: 1,
    partner_side_url: 'https://shop.example/dress',
    ...changes,
  };
};
