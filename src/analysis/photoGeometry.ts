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
