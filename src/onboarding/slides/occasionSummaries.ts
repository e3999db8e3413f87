import { strings } from '@/i18n/strings';
import type { IconName } from '@/ui/icons/Icon';

type Summary = { icon: IconName; title: string; count: number; text: string };

/** What the onboarding says back about the occasion that the user dresses for, by the number of the answer. */
export function occasionSummary(answer: unknown): Summary {
  const work: Summary = { icon: 'work', title: strings.work, count: 22, text: strings.descWork };
  const party: Summary = { icon: 'party', title: strings.party, count: 44, text: strings.descParty };
  const summaries: Summary[] = [
    work,
    { icon: 'cafe', title: strings.weekend, count: 32, text: strings.descWeekends },
    { icon: 'sport', title: strings.workout, count: 14, text: strings.descWorkout },
    party,
    party,
  ];
  return summaries[answer as number] ?? work;
}
