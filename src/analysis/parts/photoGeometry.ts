type Sizes = { imageWidth: number; imageHeight: number; screenWidth: number; screenHeight: number };

/** Where a point of a photo, given in fractions of it, falls in a view that the photo covers, centered. */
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
 * How large a picture is, and where it lies, in an area that it fits into, or, with `contain` false, covers. Centered
 * either way: where the picture is larger than the area, x or y is negative.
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
