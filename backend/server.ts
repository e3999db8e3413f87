import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import { fullAddresses } from './general/addresses';
import { identify, needToken, pathOf } from './general/caller';
import { ApiError, badRequest, errorCodes, notFound, tooLarge } from './general/errors';
import { outside } from './outside/outside';
import { staticMedia } from './pictures/staticMedia';
import { reference } from './reference/reference';
import type { Env, Resource } from './resource';
import { appStart } from './resources/appStart';
import { auth } from './resources/authorize/auth';
import { byMail } from './resources/authorize/byMail';
import { mailedPages } from './resources/authorize/mailedPages';
import { register } from './resources/authorize/register';
import { social } from './resources/authorize/social';
import { chat } from './resources/chat/chat';
import { challenge } from './resources/closet/challenge';
import { closet } from './resources/closet/closet';
import { create } from './resources/closet/create';
import { detection } from './resources/closet/detection';
import { keep } from './resources/closet/keep';
import { mailImport } from './resources/closet/mailImport';
import { stat } from './resources/closet/stat';
import { textSearch } from './resources/closet/textSearch';
import { health } from './resources/health';
import { likes } from './resources/likes';
import { looks } from './resources/looks/looks';
import { avatar } from './resources/profiles/avatar';
import { figureProblems } from './resources/profiles/figureProblems';
import { profiles } from './resources/profiles/profiles';
import { onboarding } from './resources/quizzes/onboarding';
import { styleLetters } from './resources/quizzes/styleLetters';
import { styleQuiz } from './resources/quizzes/styleQuiz';
import { reports } from './resources/reports';
import { coupons } from './resources/shop/coupons';
import { shop } from './resources/shop/shop';
import { tasks } from './resources/tasks/tasks';
import { uploads } from './resources/uploads';
import { addSwitches } from './switches/switches';
import { addWebApp } from './webApp';
import type { World } from './world';

/** Everything that the backend offers. For a new resource, write a file and add it here. */
const resources: Resource[] = [
  ...[health, appStart, reports, reference, staticMedia, outside],
  ...[register, auth, social, byMail, mailedPages],
  ...[profiles, avatar, figureProblems, likes, onboarding, styleQuiz, styleLetters],
  ...[uploads, tasks],
  ...[shop, coupons, looks, chat],
  ...[closet, create, detection, keep, stat, challenge, mailImport, textSearch],
];

const maxBodySize = 32 * 1024 * 1024;

interface Options {
  /** The folder of the built web app. */
  webRoot?: string;
  /** Whether tests can stage faults and read what the app did. */
  testSwitches?: boolean;
}

export function createServer(world: World, { webRoot, testSwitches }: Options = {}) {
  const app = new Hono<Env>({ getPath: pathOf(world) });

  app.use(
    cors({
      origin: (origin) => origin || '*',
      allowMethods: ['GET', 'POST', 'PATCH', 'PUT', 'DELETE', 'OPTIONS'],
      exposeHeaders: ['Location'],
      maxAge: 600,
    }),
  );
  app.use(bodyLimit({ maxSize: maxBodySize, onError: () => Promise.reject(tooLarge()) }));
  for (const part of ['/api/*', '/outside/*']) app.use(part, fullAddresses);
  app.use(identify(world));
  if (testSwitches) addSwitches(app, world);
  app.use('/api/*', needToken);
  app.use('/api/*', async (c, next) => {
    await next();
    if (c.req.method !== 'GET') world.save();
  });

  for (const addTo of resources) addTo(app, world);
  if (webRoot) addWebApp(app, webRoot);

  app.notFound(() => {
    throw notFound();
  });
  app.onError((error, c) => {
    if (error instanceof URIError) error = badRequest('The address is broken');
    if (error instanceof ApiError)
      return c.json({ error_code: error.code, error_message: error.message }, error.status);
    console.error(c.req.method, c.req.path, error);
    return c.json({ error_code: errorCodes.general, error_message: 'Something went wrong on our side' }, 500);
  });
  return app;
}
