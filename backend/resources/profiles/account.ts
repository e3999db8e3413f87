import type { User } from '../../users';
import { accuracyOf, isSelfieGood } from './accuracy';

/** A user's profile in the form that all replies have: always whole. */
export function accountOf(user: User) {
  const { profile, ephemeralTokens } = user;
  const guide_is_selfie_good = isSelfieGood(user) ?? profile.settings.guide_is_selfie_good;
  return {
    ...profile,
    settings: { ...profile.settings, guide_is_selfie_good },
    accuracy: accuracyOf(user),
    ephemeral_token: ephemeralTokens[0],
  };
}
