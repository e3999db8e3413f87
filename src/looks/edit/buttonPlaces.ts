import type { LookItem } from '@/api/records';

type Zone = LookItem['coordinates'];
export type Place = 'flex-end' | 'center' | 'flex-start';

/** The size of a button, as a share of the picture's side on a small phone. */
const size = 0.12;

/**
 * Where each button stands within the zone of its garment: at the bottom or, if it would cover another button, further
 * up. Small garments come first, because they have the least room.
 */
export function buttonPlaces(zones: Zone[]): Place[] {
  const heightOf = (zone: Zone) => zone[3] - zone[1];
  const taken: { x: number; y: number }[] = [];
  const places = new Map<Zone, Place>();
  for (const zone of [...zones].sort((a, b) => heightOf(a) - heightOf(b))) {
    const [left, top, right, bottom] = zone;
    const x = (left + right) / 2;
    const choice = [
      { place: 'flex-end', x, y: bottom - size / 2 },
      { place: 'center', x, y: (top + bottom) / 2 },
      { place: 'flex-start', x, y: top + size / 2 },
    ] as const;
    const free = choice.find((spot) => taken.every((other) => Math.hypot(spot.x - other.x, spot.y - other.y) >= size));
    taken.push(free ?? choice[0]);
    places.set(zone, (free ?? choice[0]).place);
  }
  return zones.map((zone) => places.get(zone)!);
}
