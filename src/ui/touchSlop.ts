/** What a finger hits for sure, 44 points, and a border, which the touch area begins inside of. */
const touchTarget = 44 + 2;

/** How far the touch area of something this large must reach beyond it. */
export const touchSlop = (size: number) => Math.max(0, (touchTarget - size) / 2);
