import { getImageFitsArea, getScaledCoords } from './photoGeometry';

const upright = { imageWidth: 600, imageHeight: 800, screenWidth: 400, screenHeight: 800 };

test.each([
  ['the middle stays the middle', [0.5, 0.5], { left: 200, top: 400 }],
  ['what the view cuts off lies outside', [0, 0], { left: -100, top: 0 }],
] as const)('a point on a photo that covers its view: %s', (_, point, place) => {
  expect(getScaledCoords([...point], upright)).toEqual(place);
});

test.each([
  ['inside a square', true, [300, 300, 600, 300], { width: 300, height: 150, x: 0, y: 75 }],
  ['over a square', false, [300, 300, 600, 300], { width: 600, height: 300, x: -150, y: 0 }],
  ['inside a wide area', undefined, [300, 150, 100, 100], { width: 150, height: 150, x: 75, y: 0 }],
  ['over a wide area', false, [300, 150, 100, 100], { width: 300, height: 300, x: 0, y: -75 }],
] as const)('a picture %s', (_, contain, [width, height, pictureWidth, pictureHeight], place) => {
  expect(getImageFitsArea(contain, width, height, pictureWidth, pictureHeight)).toEqual(place);
});
