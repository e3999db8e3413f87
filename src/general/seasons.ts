import { strings } from '@/i18n/strings';
import { Seasons } from '@/state/enums';

/** The two choices of the season filter, with their labels. */
export const seasons = {
  winter: {
    key: Seasons.winter,
    get filter() {
      return `${strings.autumn} / ${strings.winter}`;
    },
  },
  summer: {
    key: Seasons.summer,
    get filter() {
      return `${strings.spring} / ${strings.summer}`;
    },
  },
};
