import { rmSync } from 'node:fs';
import { accounts } from '../content/people.json';
import { startBackend } from '../testClient';
import { pictureTable } from './pictureTable';
import { pictureAddress, type Size } from './pictures';
import { staticPictureNames } from './staticPictures';

/**
 * Visits the first screens as their users will, so that their pictures are drawn before anybody waits for them. `npm start`
 * runs it while the app is built. It asks a backend of its own: what is drawn is kept for all.
 */
const { world, call, dataDir } = startBackend();
world.clock.setWaits(0);

/** The pictures that a reply names, in the size that its screen shows. */
const picturesIn = (reply: unknown, size: Size) =>
  Array.from(JSON.stringify(reply).matchAll(new RegExp(`/static/drawn/${size}/[^"]+`, 'g')), ([address]) => address);

async function homeShopAndCloset(email: string) {
  const { access_token } = (await call('POST /__test/login', { email })).body;
  const ask = async (path: string) => (await call(`GET ${path}`, undefined, access_token)).body;
  return [
    ...picturesIn(await ask('v3/profiles/me/looks?limit=12'), 'large'),
    ...picturesIn(await ask('v2/clothing_items?limit=20'), 'middle'),
    ...picturesIn(await ask('user_clothing_items?limit=20'), 'small'),
  ];
}

async function main() {
  const demo = await Promise.all(accounts.map(({ profile }) => homeShopAndCloset(profile.email)));
  const named = [
    ...Array.from(pictureTable.keys(), (name) => pictureAddress(name)),
    ...staticPictureNames.filter((name) => name.startsWith('hardcoded/')).map((name) => `/static/${name}`),
  ];
  await Promise.all([...demo.flat(), ...named].map((address) => call(`GET ${encodeURI(address)}`)));
}

process.once('disconnect', () => process.exit()); // whoever started it has ended
main().finally(() => {
  rmSync(dataDir, { recursive: true });
  process.exit();
});
