import type { Score } from '@/api/records';
import { strings } from '@/i18n/strings';

/** The result of a match as a sentence. The order of its words differs between the languages. */
export function verdictOf({ match, ...known }: Partial<Score>): string {
  const score = known.score ?? 0;
  if (!match || score <= 0) return score + strings.matchFalse;
  if (score >= 100) return strings.fullMatch;
  const { yesIts, match: word, matchPreposition } = strings;
  switch (strings.getLanguage()) {
    case 'it_IT':
      return `${yesIts} ${word}${matchPreposition} ${score}%!`;
    case 'es_419':
      return `${yesIts} ${score}%!`;
    case 'fr_FR':
      return `${yesIts} ${score}\u00a0%\u00a0!`;
    case 'de_DE':
      return `${yesIts} ${score}\u00a0% ${word}!`;
    default:
      return `${yesIts} ${score}% ${word}!`;
  }
}
