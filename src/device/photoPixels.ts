import { Image } from 'expo-image';
import { fitPhoto } from './photo';

/** Red, green and blue, each up to 255. */
export type Pixel = [number, number, number];

const digits = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';
const side = 12;

/**
 * Resolves to the photo in 12 x 12 pixels. On phones the only way to such small pictures is a hash that describes them
 * by waves: https://blurha.sh
 */
export async function photoPixels(uri: string): Promise<Pixel[]> {
  // the hash of a large photo takes seconds; and for a photo that an iPhone can't read, it never comes, while
  // `fitPhoto` fails
  const { uri: small } = await fitPhoto(uri, { max: 100, quality: 0.9 });
  const hash = await Image.generateBlurhashAsync(small, [9, 9]);
  return hash ? pixelsOf(hash) : [];
}

export function pixelsOf(hash: string): Pixel[] {
  const read = (from: number, to: number) =>
    [...hash.slice(from, to)].reduce((sum, one) => 83 * sum + digits.indexOf(one), 0);
  const columns = (read(0, 1) % 9) + 1;
  const rows = Math.floor(read(0, 1) / 9) + 1;
  const strength = (read(1, 2) + 1) / 166;
  const mean = read(2, 6);
  const waves = [[mean >> 16, (mean >> 8) & 255, mean & 255].map(linear)];
  for (let n = 1; n < columns * rows; n++) {
    const wave = read(4 + 2 * n, 6 + 2 * n);
    waves.push([Math.floor(wave / 361), Math.floor(wave / 19) % 19, wave % 19].map((part) => spread(part) * strength));
  }
  return Array.from({ length: side * side }, (_, at) => {
    const [x, y] = [(at % side) / side, Math.floor(at / side) / side];
    const light = [0, 0, 0];
    waves.forEach((wave, n) => {
      const share = Math.cos(Math.PI * x * (n % columns)) * Math.cos(Math.PI * y * Math.floor(n / columns));
      wave.forEach((part, color) => (light[color] += part * share));
    });
    return light.map(visible) as Pixel;
  });
}

const spread = (part: number) => Math.sign(part - 9) * ((part - 9) / 9) ** 2;
const linear = (value: number) => (value <= 10 ? value / 255 / 12.92 : ((value / 255 + 0.055) / 1.055) ** 2.4);
function visible(light: number) {
  const share = Math.min(1, Math.max(0, light));
  return Math.round(255 * (share <= 0.0031308 ? share * 12.92 : 1.055 * share ** (1 / 2.4) - 0.055));
}
