import { appendPhoto, keptPhoto } from '@/device/photo';
import type { User } from '../api';
import type { QueryResult } from '../storeQueries';
import { ask } from '../storeQueries/ask';
import { query } from '../storeQueries/query';

/** Counts as refused, so that it isn't tried again. */
const photoIsGone: QueryResult = { status: 410, body: { error_code: 0 } };

/** Sends the photo that has this address, or that the phone keeps under this name, as the form's field "picture". */
export async function sendPhoto(path: string, name: string, user: User): Promise<QueryResult> {
  const form = await formWith(name).catch(() => null);
  if (!form) return photoIsGone;
  return user.isHere() ? ask(query('POST', path, { body: form })) : { status: 0 };
}

async function formWith(name: string): Promise<FormData | null> {
  const uri = name.includes(':') ? name : await keptPhoto(name);
  if (!uri) return null;
  const form = new FormData();
  await appendPhoto(form, 'picture', uri);
  return form;
}
