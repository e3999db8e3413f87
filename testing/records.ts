import { type Account, defaultAccount } from '@/api/account';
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
