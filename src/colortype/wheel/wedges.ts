/** The wheel is drawn on a sheet of this width and height, around its middle. */
export const sheetSize = 304;
const middle = sheetSize / 2;
const radius = 150;
const corner = 12;
const width = 45;

/**
 * Where the wedge of each color of a list begins, in degrees clockwise from the top. Two colors each lie above, below,
 * right and left of the face, so that a palette of lips, eyes, skin and hair keeps each pair together.
 */
export const wedgeStarts = [0, 315, 180, 135, 90, 45, 270, 225] as const;

/** A point so many degrees from the top and so far from the middle, as text for an outline. */
function at(degrees: number, distance: number) {
  const angle = (degrees * Math.PI) / 180;
  return [middle + distance * Math.sin(angle), middle - distance * Math.cos(angle)].map((n) => n.toFixed(2)).join(' ');
}

/** The outline of a wedge that begins at the top: round at its two outer corners, pointed in the middle. */
export const wedgeOutline = (() => {
  // the circle that rounds a corner touches the straight side here, and the outer arc a little further along
  const sideEnd = Math.sqrt((radius - corner) ** 2 - corner ** 2);
  const arcStart = (Math.asin(corner / (radius - corner)) * 180) / Math.PI;
  return [
    `M${at(0, 0)}`,
    `L${at(0, sideEnd)}`,
    `A${corner} ${corner} 0 0 1 ${at(arcStart, radius)}`,
    `A${radius} ${radius} 0 0 1 ${at(width - arcStart, radius)}`,
    `A${corner} ${corner} 0 0 1 ${at(width, sideEnd)}`,
    'Z',
  ].join('');
})();
