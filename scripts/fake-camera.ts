import { mkdir, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import sharp from 'sharp';
import { colorTypePortraits, type PortraitOptions, portrait } from '../art/people';

/**
 * Makes films of drawn faces for Chromium's fake camera.
 * `npx tsx scripts/fake-camera.ts` writes all of them into journeys/.camera/; with names, only these.
 */

/** A person with that color type who looks straight into the camera. */
const person = (colorTypeId: number, gender: PortraitOptions['gender'] = 'FEMALE'): PortraitOptions => {
  const { look, men } = colorTypePortraits.find(({ id }) => id === colorTypeId)!;
  return { ...look, gender, hairStyle: gender === 'MALE' ? men : look.hairStyle, pose: undefined, extras: undefined };
};

/** The color analysis finds another color type in each of them. */
export const faces = {
  portrait: person(41), // True Autumn
  winter: person(29),
  summer: person(35),
  spring: person(37),
  man: person(44, 'MALE'),
} satisfies Record<string, PortraitOptions>;
export type Face = keyof typeof faces;

/** Makes an uncompressed film (y4m, 4:2:0). Chromium's camera changes the colors of all other kinds. */
function film(rgb: Buffer, width: number, height: number) {
  const luma = Buffer.alloc(width * height);
  const [blue, red] = [Buffer.alloc(luma.length / 4), Buffer.alloc(luma.length / 4)];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const [r, g, b] = rgb.subarray((y * width + x) * 3);
      luma[y * width + x] = 16 + 0.257 * r + 0.504 * g + 0.098 * b;
      if (x % 2 || y % 2) continue;
      const at = (y / 2) * (width / 2) + x / 2;
      blue[at] = 128 - 0.148 * r - 0.291 * g + 0.439 * b;
      red[at] = 128 + 0.439 * r - 0.368 * g - 0.071 * b;
    }
  const frame = Buffer.concat([Buffer.from('FRAME\n'), luma, blue, red]);
  return Buffer.concat([Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\n`), frame, frame]);
}

export async function filmFace(face: Face, file: string) {
  const picture = sharp(Buffer.from(portrait(faces[face]))).removeAlpha();
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true });
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, film(data, info.width, info.height));
}

async function main(names: string[]) {
  for (const face of Object.keys(faces) as Face[])
    if (!names.length || names.includes(face)) await filmFace(face, `journeys/.camera/${face}.y4m`);
}
if (require.main === module) main(process.argv.slice(2));
