import type { Page } from '@playwright/test';
import { expect, test } from './harness';
import { ann, press, startAs } from './people';

const colorProfile = '/?screen=colortypeResult';

const color = (page: Page, code: string) => page.getByLabel(code, { exact: true }).filter({ visible: true });

test('what a user changes about the palettes shows everywhere, survives a reload and ends at sign-out', async ({
  app,
  backend,
}) => {
  const { page } = app;
  const [lips, added] = ['#C4705A', '#556BCC'];
  await startAs(backend);
  await app.open(colorProfile);
  await expect(page.getByText('True Autumn')).toBeVisible();
  await expect(color(page, lips)).toHaveCount(1);

  await press(page, /^Individual Palette/);
  await expect(page.getByLabel('colortypePalette')).toBeVisible();
  await press(page, 'Edit');
  await press(page, `Delete ${lips}`);
  await press(page, 'Edit');
  await press(page, 'Add colors');
  await page.getByRole('checkbox', { name: added }).first().tap();
  await press(page, 'Save');
  await expect(color(page, added)).toHaveCount(1);
  await press(page, 'Back');

  const expectEdits = async () => {
    await expect(color(page, added)).toHaveCount(1);
    await expect(color(page, lips)).toHaveCount(0);
  };
  await expectEdits();
  await app.open(colorProfile);
  await expectEdits();

  await backend.switch('POST', 'expire', { user: ann });
  await app.open();
  await expect(page.getByRole('button', { name: /let's start/i }).last()).toBeVisible();
  const params = { individual: true, palette: ['#FFFFFF', lips] };
  await app.open(`/?screen=colortypePalette&params=${encodeURIComponent(JSON.stringify(params))}`);
  await expect(color(page, lips)).toHaveCount(1);
  await expect(color(page, added)).toHaveCount(0);
});
