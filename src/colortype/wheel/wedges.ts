/** The width and height of the drawing. The wheel is in its middle. */
export const sheetSize = 304;
const middle = sheetSize / 2;
const radius = 150;
const corner = 12;
const width = 45;

/**
 * Where the wedge of each color begins, in degrees clockwise from the top. Pairs of colors are above, below, right and
 * left of the face, so that the two colors of lips, eyes, skin or hair stay together.
 */
export const wedgeStarts = [0, 315, 180, 135, 90, 45, 270, 225] as const;

/**
 * The coordinates of a point for an SVG path, from its angle (clockwise from the top) and its distance from the middle.
 */
function at(degrees: number, distance: number) {
  const angle = (degrees * Math.PI) / 180;
  return [middle + distance * Math.sin(angle), middle - distance * Math.cos(angle)].map((n) => n.toFixed(2)).join(' ');
}

/** The outline of a wedge that begins at the top: rounded at the two outer corners, pointed in the middle. */
export const wedgeOutline = (() => {
  // where the circle that rounds a corner touches the straight side, and where it touches the outer arc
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
