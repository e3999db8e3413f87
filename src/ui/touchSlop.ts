/** The least width and height that a finger hits for sure. */
const touchTarget = 44;

/** How far the touch area of something this large must reach beyond it. */
export const touchSlop = (size: number) => Math.max(0, (touchTarget - size) / 2);
