/** 44 points are what a finger surely hits. The rest is for a border, as the touch area is measured from inside it. */
const touchTarget = 44 + 2;

/** Returns how far the touch area of something `size` points large must reach beyond it. */
export const touchSlop = (size: number) => Math.max(0, (touchTarget - size) / 2);
