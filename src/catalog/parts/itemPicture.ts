import type { Picture } from '@/api/account';
import { getScreenSize } from '@/ui/scale';

const wanted = getScreenSize().width / 1.2;

/** The address of a card's picture: the smallest size that is sharp in the card, or else the first one. */
export function pictureFor(images: readonly Picture[]): string {
  const sizes = images[0]?.slices_info ?? [];
  const sharp = [...sizes].sort((a, b) => a.width - b.width).find(({ width }) => width >= wanted);
  return (sharp ?? sizes[0])?.url ?? '';
}
