import { fill, strings } from '@/i18n/strings';
import { showError } from '@/state/events';
import type { PickedPhoto } from './photoPicker';

export const pickPhoto = async (): Promise<PickedPhoto | null> => (await pickPhotos(1))?.[0] ?? null;

/** The browser's own window knows no limit. A file that it can't show is handed on, too: it holds up none beside it. */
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
    document.body.append(input); // Safari forgets one that is nowhere
    input.click();
  });
