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

/** The addresses of the pictures in a reply, of the kind and in the size that its screen shows. */
const picturesIn = (reply: unknown, kind: `${Size}/${string}`) =>
  Array.from(JSON.stringify(reply).matchAll(new RegExp(`/static/drawn/${kind}/[^"]+`, 'g')), ([address]) => address);

/**
 * For each list on the home screen, in the shop and in the closet, its pictures from the top down. The order counts:
 * outfits are made when they are first asked for, and none is made twice.
 */
async function homeShopAndCloset(email: string) {
  const { access_token } = (await call('POST /__test/login', { email })).body;
  const picturesOf = async (list: string, kind: `${Size}/${string}`) =>
    picturesIn((await call(`GET ${list}limit=20`, undefined, access_token)).body, kind);
  return [
    await picturesOf('v3/profiles/me/looks?', 'large/outfits'),
    await picturesOf('v3/profiles/me/looks?look_filter=get_inspired_wardrobe&', 'large/outfits'),
    await picturesOf('v3/profiles/me/looks?look_filter=wardrobe_only&', 'large/outfits'),
    await picturesOf('v2/clothing_items?', 'middle/garments'),
    await picturesOf('v2/clothing_items?app_screen=cosmeticsByColortype&', 'middle/garments'),
    await picturesOf('user_clothing_items?', 'small/garments'),
  ];
}

/** What a list shows before it is scrolled. */
const inView = 4;

async function main() {
  const lists = (await Promise.all(accounts.map(({ profile }) => homeShopAndCloset(profile.email)))).flat();
  const named = [
    ...Array.from(pictureTable.keys(), (name) => pictureAddress(name, name.startsWith('people/') ? 'large' : 'middle')),
    ...staticPictureNames.filter((name) => name.startsWith('hardcoded/')).map((name) => `/static/${name}`),
  ];
  // drawn in this order: a visitor may come before all are done
  const addresses = [
    ...lists.flatMap((list) => list.slice(0, inView)),
    ...named,
    ...lists.flatMap((list) => list.slice(inView)),
  ];
  await Promise.all(addresses.map((address) => call(`GET ${encodeURI(address)}`)));
}

process.once('disconnect', () => process.exit()); // the process that started this one has ended
main().finally(() => {
  rmSync(dataDir, { recursive: true });
  process.exit();
});
