import { catalogItems } from '../../content/catalog';
import { addGarment, closetOf } from '../../items/closet';
import { userItemOf } from '../../items/shot';
import type { Resource } from '../../resource';
import { type User, userPart } from '../../users';
import type { World } from '../../world';

/** A search of the user's mailbox for clothes that they have bought. */
interface Import {
  task_id: number;
  /** The times at which its states begin, in milliseconds. */
  steps: number[];
  /** Its states in their order. A test may stage others. */
  states: number[];
  /** The ids of the garments found; empty until the search is done. */
  imageIds: number[];
}

const importsOf = userPart<Import[]>('imports', { start: () => [], takeIn: (own, guest) => own.push(...guest) });

/** Received, subjects read, bodies read, garments ready. -1 would mean a failure. */
const usualStates = [0, 1, 2, 4, 5];
const done = 5;
const progress: Record<number, number> = { 0: 0, 1: 20, 2: 50, 4: 80, [done]: 100 };
const stepMs = 2000;
const boughtThings = 3;

export function endImport(user: User, taskId: number) {
  const imports = importsOf(user);
  imports.splice(0, imports.length, ...imports.filter(({ task_id }) => task_id !== taskId));
}

/** Makes up what the user could have bought in the last weeks: the demo has no mailbox to search. */
function findBought(world: World, user: User, taskId: number) {
  const own = catalogItems.filter(({ gender, role }) => gender === user.profile.gender && role);
  return Array.from({ length: boughtThings }, (_, n) => {
    const { cut, color, accent, material, pattern, subcategory, title, brand, partner } =
      own[(taskId * 97 + n * 131) % own.length];
    const garment = addGarment(world, user, {
      ...{ cut, color, accent, material, pattern, isKept: false },
      subcategoryId: subcategory.clothing_subcategory_id,
      info: {
        item_title: title,
        item_brand_name: brand.title,
        item_brand_id: brand.brand_id,
        item_origin: 'email',
        order_store: partner.title,
        order_time: world.clock.seconds() - (n * 9 + 4) * 86_400,
      },
    });
    return garment.image_id;
  });
}

function taskNow(world: World, user: User, task: Import) {
  const state = task.states[task.steps.findLastIndex((moment) => moment <= world.clock.now())];
  if (state === done && !task.imageIds.length) {
    task.imageIds = findBought(world, user, task.task_id);
    world.changed();
  }
  const found = closetOf(user).filter(({ image_id }) => task.imageIds.includes(image_id));
  return {
    task_id: task.task_id,
    state,
    global_progress: progress[state] ?? 0,
    user_clothing_item_ids: found.map(({ image_id }) => image_id),
    user_clothing_items: found.map(userItemOf),
  };
}

/** Fills the wardrobe from order mails. */
export const mailImport: Resource = (app, world) => {
  app.get('/api/email_parse_tasks', (c) => {
    const { user } = c.var;
    const [newest] = importsOf(user).slice(-1);
    return c.json(newest ? [taskNow(world, user, newest)] : []);
  });

  // the sign-in isn't stored: there is no mailbox to open
  app.post('/api/email_parse_tasks/google_oauth', (c) => c.json({}));

  app.post('/api/email_parse_tasks', (c) => {
    const { user } = c.var;
    const states = world.next<number[]>('email_import') ?? usualStates;
    const task = {
      task_id: world.newId(),
      steps: states.map((_, n) => world.clock.after(n * stepMs)),
      states,
      imageIds: [],
    };
    importsOf(user).push(task);
    return c.json(taskNow(world, user, task));
  });
};
