import { createHash } from 'node:crypto';
import { withoutHost } from '../../general/addresses';
import { photoPicture, readPhoto } from '../../photos';
import { archetypes } from '../../reference/handbooks';
import type { User } from '../../users';
import type { World } from '../../world';
import { readFace } from './face';
import { errorInfo } from './photoErrors';
import type { StoredTask } from './task';

export interface TaskRequest {
  image_url: string;
  wb_alignment?: boolean;
  params?: { classify_archetype?: boolean; disabled_error_ids?: number[] | null };
}

const analysisMs = 2000;

/** Makes up a style type for the user's gender. The same photo always gives the same one. */
function archetypeOf(photo: Buffer, { profile }: User) {
  const own = archetypes.filter(({ gender }) => gender === profile.gender);
  return own[createHash('sha1').update(photo).digest().readUInt32BE() % own.length].archetype_id;
}

async function lookAt(photo: Buffer | undefined, user: User, withArchetype: boolean): Promise<Partial<StoredTask>> {
  const face = photo && (await readFace(photo, user.profile.gender).catch(() => undefined));
  if (!face) return { status: 'FROZEN', ml_error_info: errorInfo({ ml_error_id: 1 }, []) };
  const { colorTypeOf } = await import('./colorType');
  return {
    status: 'FINISHED',
    color_type_id: colorTypeOf(face.colors),
    archetype_id: withArchetype ? archetypeOf(photo, user) : null,
    face_landmarks: face.landmarks,
    ml_color_palette: face.colors,
  };
}

/** Analyzes a selfie at once. The result stays hidden until the usual time for an analysis is over (`ready`). */
export async function analyze(world: World, user: User, { image_url, wb_alignment = false, params = {} }: TaskRequest) {
  const ready = world.clock.after(analysisMs);
  const task: StoredTask = {
    task_id: world.newId(),
    task_type: 'CLASSIFY_COLOR_TYPE',
    status: 'FINISHED',
    image_url: withoutHost(image_url),
    images: [{ ...(await photoPicture(world, image_url)), decline_reason: null }],
    color_type_id: null,
    archetype_id: null,
    face_landmarks: null,
    ml_color_palette: null,
    ml_error_info: null,
    time_created: world.clock.seconds(),
    time_updated: Math.floor(ready / 1000),
    ready,
    wb_alignment,
    disabled_error_ids: params.disabled_error_ids ?? [],
    isAwaited: false,
  };
  return Object.assign(task, await lookAt(await readPhoto(world, image_url), user, params.classify_archetype === true));
}
