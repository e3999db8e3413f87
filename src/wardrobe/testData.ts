import type { Shot, UserClothingItem } from '@/api/records';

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
