import { fill, strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import type { PickedPhoto } from './photoPicker';

export const pickPhoto = async (): Promise<PickedPhoto | null> => (await pickPhotos(1))?.[0] ?? null;

/**
 * The browser's own window has no limit, so photos beyond it are dropped here, with a message. Files that the browser
 * can't show are passed on as well, so that one of them doesn't hold up the others.
 */
export async function pickPhotos(limit: number): Promise<PickedPhoto[] | null> {
  const files = await choose(limit > 1);
  if (files.length > limit) showError(fill(strings.youCanAdd, limit));
  return files.length ? files.slice(0, limit).map((file) => ({ uri: URL.createObjectURL(file) })) : null;
}

const choose = (multiple: boolean) =>
  new Promise<File[]>((done) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*', multiple });
    input.hidden = true;
    const end = () => {
      input.remove();
      done([...(input.files ?? [])]);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    document.body.append(input); // Safari drops an input that isn't in the page
    input.click();
  });
