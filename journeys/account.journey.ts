import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { ann, begin, keptPhotos, keptUser, press, signedIn, startAs } from './people';

const register = 'POST authorize/register';
const profile = 'GET profiles/me$';

/** Changes the stored state that the app's next start will read. */
async function changeState(page: Page, change: (text: string) => string) {
  await page.goto('/api/health'); // a page without the app, which would overwrite the change
  const text = await page.evaluate(() => localStorage.getItem('root'));
  await page.evaluate((changed) => localStorage.setItem('root', changed), change(text ?? ''));
}

for (const [failure, fate] of [
  ['an error', { status: 500 }],
  ['a closed line', { drop: true }],
  ['silence', { hang: true }],
  ['an answer after five seconds', { delay: 5000, pass: true }],
] as const)
  test(`a first start that meets ${failure} makes one account, and each further start finds it`, async ({
    app: { page, open },
    backend,
  }) => {
    await page.clock.install();
    await backend.stage(register, fate);
    await open();
    await backend.wait(register);
    if (failure === 'silence') await page.clock.fastForward(24_000); // then the app gives up waiting
    const user = await signedIn(page);
    await backend.wait(profile);
    const accounts = (await backend.log(register)).filter(({ status }) => status === 200);
    expect(accounts.length).toBe(1);

    await open();
    await backend.wait(profile, 2);
    await backend.restart();
    await open();
    const reads = await backend.wait(profile);
    expect([await keptUser(page), reads[0].user]).toEqual([user, user]);
    expect(await backend.log(register)).toEqual([]); // the log begins anew with the restart
  });

test('nobody who reads the storage of the browser finds a token', async ({ app: { page, open }, backend }) => {
  const { access_token, user } = await startAs(backend);
  await open();
  await signedIn(page);
  const stored = await page.evaluate(async () => {
    const texts = [JSON.stringify(localStorage), JSON.stringify(sessionStorage), document.cookie];
    for (const { name } of await indexedDB.databases()) {
      const database = await new Promise<IDBDatabase>((done) => {
        const opening = indexedDB.open(name!);
        opening.onsuccess = () => done(opening.result);
      });
      for (const store of database.objectStoreNames) {
        const records = await new Promise<unknown[]>((done) => {
          const reading = database.transaction(store).objectStore(store).getAll();
          reading.onsuccess = () => done(reading.result);
        });
        const bytes = records
          .flatMap((record) => Object.values(Object(record)))
          .filter((part) => part instanceof ArrayBuffer);
        texts.push(JSON.stringify(records), ...bytes.map((part) => new TextDecoder('latin1').decode(part)));
      }
    }
    return texts.join('\n');
  });
  expect(stored).toContain('1001'); // the user's id
  for (const token of [access_token, user.ephemeral_token]) expect(stored).not.toContain(token);
});

test('an expired session ends in a new anonymous account, and takes what the browser kept of the user along', async ({
  app: { page, open },
  backend,
}) => {
  await startAs(backend);
  await open();
  await expect.poll(() => keptPhotos(page)).toEqual(['photo:lastTaskPhoto']);

  await backend.switch('POST', 'expire', { user: ann });
  await begin(page);
  await press(page, 'OK'); // the message that the session has ended
  await begin(page);
  await expect(page.getByRole('heading', { name: 'What’s your main style goal?' })).toBeVisible();
  await expect.poll(() => keptUser(page)).not.toBe('1001');
  const user = await signedIn(page);
  expect(await keptPhotos(page)).toEqual([]);
  await open();
  await expect.poll(async () => (await backend.log(profile)).at(-1)?.user).toBe(user);
  expect((await backend.log(register)).length).toBe(2);
});

test('an expired session of an anonymous user is renewed', async ({ app: { page, open }, backend }) => {
  await open();
  const user = await signedIn(page);
  await backend.switch('POST', 'expire', { user });
  await open();
  await backend.wait('POST authorize/auth');
  await expect.poll(async () => (await backend.log(profile)).at(-1)?.user).toBe(user);
  expect([await keptUser(page), (await backend.log(register)).length]).toEqual([user, 1]);
});

test('a sign-in that the browser holds back for a while is taken up later', async ({
  app: { page, open },
  backend,
}) => {
  await open();
  const user = await signedIn(page);
  await page.addInitScript(() => {
    const { open } = IDBFactory.prototype;
    IDBFactory.prototype.open = function (...given) {
      if (performance.now() < 4000) throw new Error('Internal error opening backing store');
      return open.apply(this, given);
    };
  });
  const reads = (await backend.log(profile)).length;
  await open();
  const later = await backend.wait(profile, reads + 1);
  expect([later.at(-1)?.user, await keptUser(page), (await backend.log(register)).length]).toEqual([user, user, 1]);
});

test('the state of an older version is taken over, a broken one begins anew: the user stays', async ({
  app: { page, open },
  backend,
}) => {
  await startAs(backend);
  await open();
  await signedIn(page);
  const item = { clothing_item_id: 5 };

  for (const version of [0, 1]) {
    await changeState(page, (text) => {
      const { state } = JSON.parse(text);
      const basket = version === 0 ? { 5: item } : { clothingItems: { 5: item } };
      const figureParams = { figureParams: { results: [1], measurements: { waist: '70' } } };
      return JSON.stringify({ version, state: { ...state, basket, figureParams } });
    });
    await open();
    await expect
      .poll(() => page.evaluate(() => JSON.parse(localStorage.getItem('root')!)))
      .toMatchObject({
        version: 2,
        state: {
          basket: { clothingItems: { 5: item } },
          figureParams: { figureParams: { measurements: { waist: '70' } } },
          authInformation: { userId: '1001' },
        },
      });
  }

  await changeState(page, (text) => text.slice(0, 100));
  await open();
  expect(await signedIn(page)).toBe('1001');
  expect((await backend.log(register)).length).toBe(1);
});

for (const [phone, locale, button] of [
  ['a French', 'fr-FR', 'J’accepte, c’est parti'],
  ['a Swiss, French-speaking', 'fr-CH', 'J’accepte, c’est parti'],
  ['a Spanish', 'es-ES', 'Acepto, empecemos'],
  ['a Brazilian', 'pt-BR', "I agree, let's start"],
])
  test.describe(`on ${phone} phone`, () => {
    test.use({ locale });
    test(`a newcomer reads "${button}"`, async ({ app: { page, open } }) => {
      await open();
      await expect(page.getByRole('button', { name: button })).toBeVisible();
    });
  });
