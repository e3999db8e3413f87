import { readJson } from '../../general/body';
import { badRequest, notFound } from '../../general/errors';
import { pageOf } from '../../general/lists';
import type { Resource } from '../../resource';
import { analyze } from './analysis';
import { errorInfo } from './photoErrors';
import { type StoredTask, type Task, taskNow, tasksOf } from './task';

const creation = {
  tasks: [{ image_url: '', wb_alignment: true, params: { classify_archetype: true, disabled_error_ids: [0] } }],
  /** Whether the request waits for the result. */
  long_polling_classify: true,
};

/** What a test stages for the next reply: a part of its task, or all tasks of a new group. */
type Scripted = Partial<Task> & { tasks?: Task[] };

const sorting = /^(\w+?)(\{desc\})?$/;

/** The analysis of selfies. */
export const tasks: Resource = (app, world) => {
  const { clock } = world;

  /** Replaces a task's result by the one that a test has staged. */
  function follow(task: StoredTask, script: Partial<Task>) {
    const images = task.images.map((image, i) => ({ ...image, ...script.images?.[i] }));
    Object.assign(task, { status: 'FINISHED', ...script, images, ready: 0 });
    if (script.ml_error_info) task.ml_error_info = errorInfo(script.ml_error_info, task.disabled_error_ids);
    world.changed();
  }

  /** The reply to a request for the task, with what a test has staged for it. */
  function answer(task: StoredTask, script?: Partial<Task>) {
    const isHeldBack = script?.status === 'PROCESSING';
    if (script && !isHeldBack) follow(task, script);
    const reply = isHeldBack ? { ...taskNow({ ...task, ready: Infinity }, clock), ...script } : taskNow(task, clock);
    task.isAwaited = reply.status === 'PROCESSING';
    return reply;
  }

  app.post('/api/crm/tasks', async (c) => {
    const { tasks: wanted, long_polling_classify } = await readJson(c, creation);
    if (!wanted?.length || wanted.some(({ image_url }) => !image_url)) throw badRequest('A task needs a photo');
    const made = await Promise.all(wanted.map((request) => analyze(world, c.var.user, request)));
    tasksOf(c.var.user).push(...made);

    if (long_polling_classify) await clock.until(Math.max(...made.map(({ ready }) => ready)));
    const script = world.next<Scripted>('color_task');
    return c.json({
      task_group_id: world.newId(),
      tasks: script?.tasks ?? made.map((task) => answer(task, script)),
    });
  });

  app.get('/api/crm/tasks/:id', (c) => {
    const task = tasksOf(c.var.user).find(({ task_id }) => String(task_id) === c.req.param('id'));
    if (!task) throw notFound('No such task');
    return c.json(answer(task, task.isAwaited ? world.next('color_task') : undefined));
  });

  app.get('/api/crm/tasks', (c) => {
    const { status, task_type, sorting: order = 'time_created{desc}' } = c.req.query();
    const [, field, isDown] = sorting.exec(order) ?? [];
    const fitting = tasksOf(c.var.user)
      .map((task) => taskNow(task, clock))
      .filter((task) => (!status || task.status === status) && (!task_type || task.task_type === task_type))
      .sort((a, b) => (Number(a[field as keyof Task]) - Number(b[field as keyof Task])) * (isDown ? -1 : 1));
    return c.json(pageOf(c, fitting));
  });
};
