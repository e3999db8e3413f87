/**
 * Records of the backend that several features share, under the backend's names. account.ts has the profile, and
 * tasksAPI.ts the analysis task.
 */
import type { Picture, PictureSlice } from './account';

/** How well an item suits the user. */
export type Score = {
  /** Percent. */
  score: number;
  /** Undefined until the item has been judged. */
  match?: boolean;
  /** Percent. Together they are 100. */
  weights: Record<StyleElement, number>;
  /** null means not judged. */
  details: Record<StyleElement, boolean | null>;
  message_1: string;
  message_4: string;
};
export type StyleElement = 'color' | 'shape' | 'print' | 'fabric';

/** An item of a partner shop. */
export type ClothingItem = {
  clothing_item_id: number;
  title: string;
  description: string;
  brand: { brand_id: number; title: string };
  images: Picture[];
  clothing_category_id: number;
  clothing_subcategory_id: number;
  ml_category: string;
  price: number;
  old_price?: number;
  local_price: number;
  local_old_price?: number;
  local_price_currency_id: number;
  is_liked: boolean;
  in_wardrobe: boolean;
  is_in_trend: boolean;
  look_gen_available: boolean;
  /** The id of the user's own garment that was made from this item. */
  shot_id?: number;
  partner_id: number;
  partner_side_url: string | null;
  partner_side_info?: { url: string };
  compatibility?: { score_compatibility_v2?: Score };
  compatible_wardrobe_items?: number;
};

/** A garment in the user's wardrobe, or one that a photo showed. */
export type UserClothingItem = {
  image_id: number;
  slices_info: PictureSlice[];
  /** Whether the user keeps it in the wardrobe. */
  is_liked: boolean;
  ml_category: string;
  ml_category_group_id: number;
  ml_category_group_type_id: number;
  clothing_subcategory_id: number;
  look_gen_available?: boolean;
  /** Unix seconds. */
  time_created: number;
  classification_context: { state: string; error_message_localized?: string };
  additional_info: {
    item_title?: string | null;
    item_brand_name?: string | null;
    item_description?: string | null;
    item_brand_id?: number;
    item_origin?: string;
    source_url?: string;
    url?: string;
    /** Unix seconds. */
    order_time?: number;
    order_store?: string;
    similar_clothing_items?: ClothingItem[];
  };
};

/**
 * A garment of the user's, with what the backend says about it. Used in lists, on the item's page and in the store of
 * garments.
 */
export type Shot = {
  /** The same as `item.image_id`. */
  image_id: number;
  item: UserClothingItem;
  /** The shop's item from which it was made. */
  clothing_item?: ClothingItem;
  compatibility: { score_compatibility_v2?: Score };
  /** How many garments of the wardrobe go with it. */
  compatible_wardrobe_count?: number;
  /** Only in the reply to a new garment. */
  wardrobe_stats?: WardrobeStat;
};

/** How many garments the user has in each group ("1": tops, "2": bottoms), and how many they need for outfits. */
export type WardrobeStat = {
  current_counts: Record<string, number>;
  target_counts: Record<string, number>;
  can_generate_looks: boolean;
  wardrobe_look_was_generated: boolean;
};

/** An outfit. */
export type Look = {
  look_id: number;
  title: string;
  author_id: string;
  look_style_id: number;
  /** Unix seconds. */
  time_created: number;
  origin: string;
  generate_context: { state: 'PROCESSING' | 'SUCCESS' | 'FAILED'; mode?: string };
  /** Has no slices while the look is being made. */
  preview: Picture;
  items: LookItem[];
};

export type LookItem = {
  look_clothing_item_id: number;
  /** Undefined for the user's own garments. */
  clothing_item?: ClothingItem;
  /** Left, top, right and bottom as fractions of the picture. */
  coordinates: [number, number, number, number];
  /** Empty if the item can't be replaced. */
  replacement_subcategory_ids: number[];
  replacement_ml_category_group_type_id: number;
};

export type QuizAnswer = number | string | number[];
/** Answers by question id. */
export type QuizAnswers = Record<string, QuizAnswer>;

export type QuizQuestion = {
  quiz_question_id: number;
  name: string;
  type: 'single_select' | 'multi_select' | 'text' | 'rate' | 'single_select_grid' | 'custom' | 'user_activation';
  title: string;
  resource_name: string;
  question_number: number;
  options: QuizOption[];
  body?: { sub_title?: string; description?: string; confirm_button_title?: string };
  outfits?: { look_style_id: number; url: string }[];
  client_answer: { answer_data: QuizAnswer } | null;
  hide_button: boolean;
  disable_button: boolean;
  hide_progress_bar: boolean;
  meta_data?: { randomize_options?: boolean };
};

export type QuizOption = {
  option_number: number;
  option_name: string;
  title: string;
  image_url?: string;
  on_select?: 'unselect_others';
};

export type FigureProblem = { figure_problem_id: number; title: string };
