export type Day = { dayNumber: number; state: 'passed' | 'current' | 'future' };

/** The seven days to show. The next check-in is the sixth of them at most, except in the challenge's last week. */
export function getChallengeDays({ daysPassed, duration }: { daysPassed: number; duration: number }): Day[] {
  const start = Math.max(0, Math.min(daysPassed - 5, duration - 7));
  return Array.from({ length: 7 }, (_, n) => {
    const dayNumber = Math.min(start + n + 1, duration);
    const isCurrent = dayNumber === daysPassed + 1;
    return { dayNumber, state: isCurrent ? 'current' : dayNumber <= daysPassed ? 'passed' : 'future' };
  });
}
