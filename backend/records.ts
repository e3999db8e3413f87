/** One size of a picture. `title`: "origin" (true size), "middle" (~600 wide), "large" (~900), "small" (~300). */
export interface Slice {
  url: string;
  width: number;
  height: number;
  title: string;
}

/** A picture in all four sizes. Their order is fixed: some readers go by the title, others by the place. */
export interface Pic {
  slices_info: Slice[];
}

/** How well a thing suits a user. */
export interface Score {
  /** Percent. */
  score: number;
  /** Missing until there is a verdict. */
  match?: boolean;
  /** How much each element counts, in percent; 100 together. */
  weights: Record<StyleElement, number>;
  /** Whether each element suits the user; null = not judged for this kind of thing. */
  details: Record<StyleElement, boolean | null>;
  message_1: string;
  message_4: string;
}
export type StyleElement = 'color' | 'shape' | 'print' | 'fabric';

/** An item of a partner shop, as one user sees it. */
export interface ClothingItem {
  clothing_item_id: number;
  title: string;
  description: string;
  brand: { brand_id: number; title: string };
  images: Pic[];
  clothing_category_id: number;
  clothing_subcategory_id: number;
  ml_category: string;
  /** In dollars. */
  price: number;
  /** Only for reduced items. */
  old_price?: number;
  local_price: number;
  local_old_price?: number;
  local_price_currency_id: number;
  is_liked: boolean;
  in_wardrobe: boolean;
  /** The id of the user's own garment that was made from this item. */
  shot_id?: number;
  is_in_trend: boolean;
  look_gen_available: boolean;
  partner_id: number;
  partner_side_url: string | null;
  partner_side_info?: { url: string };
}

/** A garment of a user: kept in the wardrobe, or only found in a photo. */
export interface UserItem extends Pic {
  image_id: number;
  /** Whether it is in the wardrobe. */
  is_liked: boolean;
  ml_category: string;
  ml_category_group_id: number;
  ml_category_group_type_id: number;
  clothing_subcategory_id: number;
  look_gen_available: boolean;
  time_created: number;
  classification_context: { state: string; error_message_localized?: string };
  additional_info: {
    item_title?: string | null;
    item_brand_name?: string | null;
    item_brand_id?: number;
    item_description?: string | null;
    item_origin?: string;
    source_url?: string;
    url?: string;
    order_time?: number;
    order_store?: string;
    similar_clothing_items?: ClothingItem[];
  };
}

/** A user's garment with how well it suits them. */
export interface Shot {
  image_id: number;
  item: UserItem;
  clothing_item?: ClothingItem;
  /** Without a score for users who don't know their types yet. */
  compatibility: { score_compatibility_v2?: Score };
  /** How many garments in the wardrobe go with it. */
  compatible_wardrobe_count: number;
}
