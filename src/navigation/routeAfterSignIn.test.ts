import type { Profile } from '@/api/account';
import { dropRepliesOfAccount } from '@/api/latest';
import { initStore } from '@/state/store';
import { getCurrentRoute, replaceByName } from './navigate';
import { updateUser } from './routeAfterSignIn';

jest.mock('./navigate', () => ({ getCurrentRoute: jest.fn(), replaceByName: jest.fn() }));
const { store } = initStore();
const complete = {
  user_id: 'bob',
  gender: 'MALE',
  body_measurements: { height: 180 },
  figure_type_id: 1,
  color_type_id: 30,
  archetype_id: 52,
} as unknown as Profile;
const answered = [{ client_answer: { answer_data: 1 } }];
const open = [{ client_answer: null }];

type Case = {
  profile?: Profile | null;
  /** null means that the backend fails. */
  quiz?: object[] | null;
  params?: { onContinue?: () => void; skipDisabled?: boolean; questionToJump?: string };
  canGoBack?: boolean;
  /** The current screen once the sign-in has closed. */
  front?: string;
  isWebOnboarding?: boolean;
  handles?: boolean;
};

/** Resolves to what happens after a sign-in, in order. */
async function route({
  profile = complete,
  quiz = answered,
  params,
  canGoBack = true,
  front = 'Root',
  isWebOnboarding,
  handles,
}: Case) {
  const steps: unknown[] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      void steps.push([name, ...values]);
  global.fetch = async (url) => {
    const body = String(url).includes('/quiz/') ? quiz : String(url).endsWith('/me') ? profile : {};
    return Response.json(body, { status: body ? 200 : 400 });
  };
  jest.mocked(getCurrentRoute).mockReturnValue({ key: front, name: front });
  jest.mocked(replaceByName).mockImplementation(note('replace'));
  const navigation = {
    canGoBack: () => canGoBack,
    goBack: note('goBack'),
    popToTop: note('popToTop'),
    replace: note('replace'),
  };
  await updateUser({
    dispatch: store.dispatch,
    ownProps: {
      navigation,
      route: { params: params && { ...params, onContinue: params.onContinue && note('onContinue') } },
      isWebOnboarding,
    },
    setIsLoading: note('loading'),
    handleQuizNotComplete: handles ? note('handled') : undefined,
  });
  return steps;
}

const done = ['loading', false];

test.each<[string, Case, unknown[]]>([
  ['a complete profile leads back into the app, quiz or not', { quiz: null }, [['popToTop'], done]],
  ['home, when there is nothing to go back to', { canGoBack: false }, [['replace', 'Root'], done]],
  [
    'home, too, when there was nothing but the intro below',
    { front: 'introAnimated' },
    [['popToTop'], ['replace', 'Root'], done],
  ],
  ['or on with what the user was doing', { params: { onContinue() {} } }, [['onContinue', complete], done]],
  ['the browser goes on by itself', { isWebOnboarding: true }, [done]],
  ['a new user begins at the intro', { profile: null, quiz: open }, [['replace', 'intro'], done]],
  ['one who has begun stays', { profile: null }, [done]],
  ['or the caller decides', { profile: null, handles: true }, [['handled']]],
  [
    'a question may wait',
    { profile: null, params: { questionToJump: 'body_type' }, handles: true },
    [['replace', 'onboarding', { questionName: 'body_type' }], done],
  ],
])('%s', async (_, given, steps) => {
  expect(await route(given)).toEqual(steps);
});

test('who signs out while the quiz is awaited is led nowhere', async () => {
  const steps = route({ quiz: undefined, profile: null, handles: true });
  dropRepliesOfAccount();
  expect(await steps).toEqual([done]);
});
