import { inShape } from '@/general/inShape';
import type { Account, ProfilePatch, StyleCourse } from './account';
import { api, type User } from './api';
import { bodyOrNull, type RequestOptions } from './httpClient';
import type { FigureProblem } from './records';

/** Resolves to another user's profile, or to the current user's if no id is given; null after a failure. */
export async function getUserProfile({ userId, config }: { userId?: string; config?: RequestOptions } = {}) {
  const profile = await bodyOrNull(api.get<Account>(`/profiles/${userId || 'me'}`, config));
  return profile?.user_id ? profile : null;
}

/** Resolves to an empty text when the account has been deleted. Anything else is a failure. */
export const deleteProfile = (user: User) => bodyOrNull(api.delete('/profiles/me', { user, isSentOnce: true }));

/** Writes settings without a screen that waits for the result. Use `profilePatchAsync` for what the user changes. */
export const patchProfileSettings = (partial: ProfilePatch, user: User) =>
  bodyOrNull(api.patch<Account>('profiles/me/', partial, { user }));

export async function profilePatchFCMToken(body: { fcm_token: string }, user: User): Promise<void> {
  await bodyOrNull(api.post('profiles/me/fcm_tokens/', body, { user }));
}

/** Resolves to the steps of the style course that the user has done. */
export const getStyleCourseState = (signal?: AbortSignal) =>
  bodyOrNull(api.get<StyleCourse>('profiles/me/guide_state/', { signal }));

export type FigureProblems = { figure_problems: FigureProblem[]; figure_type: unknown };

/**
 * Resolves to what clothes can balance in the user's figure, by the measurements in the profile; null after a failure.
 */
export async function getFigureProblems(signal?: AbortSignal): Promise<FigureProblems | null> {
  const reply = await bodyOrNull(api.get('/profiles/me/figure_problems', { signal }));
  return reply ? inShape(reply, { figure_problems: [] as FigureProblem[], figure_type: null }) : null;
}
