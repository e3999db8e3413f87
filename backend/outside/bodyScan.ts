import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { readJson } from '../general/body';
import { badRequest, notFound } from '../general/errors';
import type { Resource } from '../resource';

interface Person {
  height: number;
  weight: number;
  /** How often its status was asked for. */
  asked: number;
}

/** Average measurements for this height and weight, in centimeters with fractions. */
function measured({ height, weight }: Person) {
  const girth = Math.sqrt((weight * 1000) / height); // grows as the body's width does
  const part = (of: number, factor: number) => Math.round(of * factor * 100) / 100;
  return {
    front_params: {
      neck_length: part(girth, 1.72),
      shoulders: part(height, 0.236),
      upper_hip_height: part(height, 0.472),
    },
    volume_params: {
      upper_bicep_girth: part(girth, 1.43),
      wrist: part(girth, 0.81),
      chest: part(girth, 4.78),
      waist: part(girth, 3.82),
      low_hips: part(girth, 5.17),
      thigh: part(girth, 2.98),
    },
  };
}

/**
 * The service that measures people by two photos. Its queue says twice that it isn't ready, the second time with the
 * address of the result, and then refuses further questions.
 */
export const bodyScan: Resource = (app, world) => {
  const persons = new Map<number, Person>();
  const path = '/outside/body_scan/api/v2/persons';

  app.post(path, async (c) => {
    const { height, weight, front_image, side_image } = await readJson(c);
    if (!(Number(height) > 0 && Number(weight) > 0 && front_image && side_image))
      throw badRequest('height, weight, front_image and side_image are needed');
    const id = world.newId();
    persons.set(id, { height: Number(height), weight: Number(weight), asked: 0 });
    return c.json({ task_set_url: `/outside/body_scan/api/v2/queue/${id}/` });
  });

  app.get('/outside/body_scan/api/v2/queue/:id', (c) => {
    const id = Number(c.req.param('id'));
    const person = persons.get(id);
    if (!person) throw notFound();
    const next = world.next<{ status: ContentfulStatusCode; body: object }>('scan');
    if (next) return c.json(next.body, next.status);
    person.asked += 1;
    if (person.asked > 2) return c.json({ detail: 'Ask for the person' }, 401);
    if (person.asked === 2) c.header('Location', `${path}/${id}/`);
    return c.json({ is_ready: false, id });
  });

  app.get(`${path}/:id`, (c) => {
    const id = Number(c.req.param('id'));
    const person = persons.get(id);
    if (!person) throw notFound();
    return c.json({ id, ...measured(person) });
  });
};
