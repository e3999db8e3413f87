import { forgetInMemory } from '@/state/sharedState';
import {
  clearChatStartersData,
  DialogueTypes,
  getActiveCase,
  ignoreStartersForSession,
  setActiveATCase,
  setActiveCasePassed,
  setActiveCTCase,
} from './starterCases';

const { adoptionAtWithoutAtChange, adoptionColorPaletteNoCtChange, adoptionColorPaletteWithCtChange, adoptionV3 } =
  DialogueTypes;
/** Clears what the app has in memory, but not the phone's storage. */
async function restartApp() {
  forgetInMemory();
  await new Promise(process.nextTick);
}

beforeEach(clearChatStartersData);

test('colors come first, one case in a run, and none twice', async () => {
  await setActiveATCase(adoptionAtWithoutAtChange);
  await setActiveCTCase(adoptionV3);
  expect(getActiveCase()).toBe(adoptionV3);
  await setActiveCasePassed();
  expect(getActiveCase()).toBeUndefined();
  await restartApp();
  await setActiveCTCase(adoptionV3);
  expect(getActiveCase()).toBe(adoptionAtWithoutAtChange);
});

test('a waiting dialogue about new colors isn’t replaced with one about unchanged colors', async () => {
  await setActiveCTCase(adoptionColorPaletteWithCtChange);
  await setActiveCTCase(adoptionColorPaletteNoCtChange);
  expect(getActiveCase()).toBe(adoptionColorPaletteWithCtChange);
});

test('another topic postpones the waiting dialogue, but not the one about the next result', async () => {
  ignoreStartersForSession();
  await setActiveCTCase(adoptionV3);
  expect(getActiveCase()).toBe(adoptionV3);
  ignoreStartersForSession();
  expect(getActiveCase()).toBeUndefined();
});
