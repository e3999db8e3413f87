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

test('that the colors are new is not forgotten over news that they are the same', async () => {
  await setActiveCTCase(adoptionColorPaletteWithCtChange);
  await setActiveCTCase(adoptionColorPaletteNoCtChange);
  expect(getActiveCase()).toBe(adoptionColorPaletteWithCtChange);
});

test('another topic puts off the case that waits, not the next result’s', async () => {
  ignoreStartersForSession();
  await setActiveCTCase(adoptionV3);
  expect(getActiveCase()).toBe(adoptionV3);
  ignoreStartersForSession();
  expect(getActiveCase()).toBeUndefined();
});
