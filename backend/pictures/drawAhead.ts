import { rmSync } from 'node:fs';
import { accounts } from '../content/people.json';
import { startBackend } from '../testClient';
import { pictureAddress, type Size } from './pictures';
import { pictureTable } from './pictureTable';
import { staticPictureNames } from './staticPictures';

/**
 * Asks for the first screens' data as the demo users' apps will, so that the pictures are drawn before anybody waits
 * for them. `npm start` runs this during the build. It uses a backend of its own; all backends share the pictures.
 */
const { world, call, dataDir } = startBackend();
world.clock.setWaits(0);

/** The addresses of the pictures in a reply, in the size that its screen shows. */
const picturesIn = (reply: unknown, size: Size) =>
  Array.from(JSON.stringify(reply).matchAll(new RegExp(`/static/drawn/${size}/[^"]+`, 'g')), ([address]) => address);

async function homeShopAndCloset(email: string) {
  const { access_token } = (await call('POST /__test/login', { email })).body;
  const picturesOf = async (list: string, size: Size) =>
    picturesIn((await call(`GET ${list}limit=20`, undefined, access_token)).body, size);
  return [
    ...(await picturesOf('v3/profiles/me/looks?', 'large')),
    ...(await picturesOf('v3/profiles/me/looks?look_filter=wardrobe&', 'large')),
    ...(await picturesOf('v3/profiles/me/looks?look_filter=wardrobe_only&', 'large')),
    ...(await picturesOf('v2/clothing_items?', 'middle')),
    ...(await picturesOf('v2/clothing_items?app_screen=cosmeticsByColortype&', 'middle')),
    ...(await picturesOf('user_clothing_items?', 'small')),
  ];
}

async function main() {
  const demo = await Promise.all(accounts.map(({ profile }) => homeShopAndCloset(profile.email)));
  const named = [
    ...Array.from(pictureTable.keys(), (name) => pictureAddress(name, name.startsWith('people/') ? 'large' : 'middle')),
    ...staticPictureNames.filter((name) => name.startsWith('hardcoded/')).map((name) => `/static/${name}`),
  ];
  await Promise.all([...demo.flat(), ...named].map((address) => call(`GET ${encodeURI(address)}`)));
}

process.once('disconnect', () => process.exit()); // the process that started this one has ended
main().finally(() => {
  rmSync(dataDir, { recursive: true });
  process.exit();
});
