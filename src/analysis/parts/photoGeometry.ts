type Sizes = { imageWidth: number; imageHeight: number; screenWidth: number; screenHeight: number };

/**
 * The position of a photo's point in a view that the photo covers, centered. The point is given in fractions of the
 * photo.
 */
export function getScaledCoords(
  [x, y]: [number, number],
  { imageWidth, imageHeight, screenWidth, screenHeight }: Sizes,
) {
  const scale = Math.max(screenWidth / imageWidth, screenHeight / imageHeight);
  const width = imageWidth * scale;
  const height = imageHeight * scale;
  return { left: x * width - (width - screenWidth) / 2, top: y * height - (height - screenHeight) / 2 };
}

/**
 * The size and position of a picture that is centered in an area: as large as fits inside (`contain`), or covering the
 * area. Where the picture is larger than the area, x or y is negative.
 */
export function getImageFitsArea(
  contain = true,
  areaWidth: number,
  areaHeight: number,
  imageWidth: number,
  imageHeight: number,
) {
  const ratio = imageWidth / imageHeight;
  const isAsWideAsArea = contain === ratio > areaWidth / areaHeight;
  const width = isAsWideAsArea ? areaWidth : areaHeight * ratio;
  const height = isAsWideAsArea ? areaWidth / ratio : areaHeight;
  return { width, height, x: (areaWidth - width) / 2, y: (areaHeight - height) / 2 };
}
