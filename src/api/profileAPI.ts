import { inShape } from '@/general/inShape';
import type { Account, ProfilePatch, StyleCourse } from './account';
import { api, type User } from './api';
import { bodyOrNull, type RequestOptions } from './httpClient';
import type { FigureProblem } from './records';

/** Another user's profile, or one's own when no id is given; null after a failure. */
export async function getUserProfile({ userId, config }: { userId?: string; config?: RequestOptions } = {}) {
  const profile = await bodyOrNull(api.get<Account>(`/profiles/${userId || 'me'}`, config));
  return profile?.user_id ? profile : null;
}

/** The empty text once the account is deleted; anything else is a failure. */
export const deleteProfile = (user: User) => bodyOrNull(api.delete('/profiles/me', { user, isSentOnce: true }));

/** Writes settings that nothing on the screen waits for; what the user changes goes through `profilePatchAsync`. */
export const patchProfileSettings = (partial: ProfilePatch, user: User) =>
  bodyOrNull(api.patch<Account>('profiles/me/', partial, { user }));

export async function profilePatchFCMToken(body: { fcm_token: string }, user: User): Promise<void> {
  await bodyOrNull(api.post('profiles/me/fcm_tokens/', body, { user }));
}

/** The steps of the style course that the user has done. */
export const getStyleCourseState = (signal?: AbortSignal) =>
  bodyOrNull(api.get<StyleCourse>('profiles/me/guide_state/', { signal }));

export type FigureProblems = { figure_problems: FigureProblem[]; figure_type: unknown };

/** What clothes can balance in the user's figure, by the measurements of the profile; null after a failure. */
export async function getFigureProblems(signal?: AbortSignal): Promise<FigureProblems | null> {
  const reply = await bodyOrNull(api.get('/profiles/me/figure_problems', { signal }));
  return reply ? inShape(reply, { figure_problems: [] as FigureProblem[], figure_type: null }) : null;
}
