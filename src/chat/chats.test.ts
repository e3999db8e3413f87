import AsyncStorage from '@react-native-async-storage/async-storage';
import { realBackend } from 'testing/realBackend';
import { setCredentials } from '@/api/credentials';
import { subscribeToErrors } from '@/state/events';
import { clearStorage } from '@/state/keyValue';
import { forgetInMemory } from '@/state/sharedState';
import { deleteChat, mainChat, onboardingChat, resetChat, setMessageTyped } from './chats';
import { loadOlder } from './engine/history';
import { openConversation } from './engine/openConversation';
import { sendMessage } from './engine/sendMessage';
import { blocksInput, MessageType } from './messages';
import { DialogueTypes, getActiveCase, ignoreStartersForSession, setActiveCTCase } from './starterCases';

const { world, line, call, reset, signIn } = realBackend();
const { default: typed, dialogue, request_catalog } = MessageType;
let token: string;

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const texts = (chat = mainChat) => chat.state.get().messages.map(({ text }) => text);
const say = (text: string) => sendMessage(mainChat, { message_type: typed, text });
const stage = (...messages: object[]) => call('POST /__test/next', { kind: 'chat', answers: [messages] });
const isBlocked = () => {
  const { messages, waiting } = mainChat.state.get();
  return blocksInput(messages[0], waiting > 0);
};
/** The texts of the messages at the backend, newest first. */
const history = async () => {
  const { body } = await call('GET ai_chat/messages?limit=99', undefined, token);
  return body.messages.map(({ text }: { text: string }) => text);
};
/** Marks the newest message as fully typed out. */
const typeOut = () => setMessageTyped(mainChat, mainChat.state.get().messages[0].message_id);

const alerts: string[] = [];
subscribeToErrors((message) => alerts.push(message));

beforeEach(async () => {
  jest.useFakeTimers({ now: Date.now() });
  await reset();
  await clearStorage();
  alerts.length = 0;
  setCredentials({});
  token = await signIn('bob');
  await loadOlder(mainChat);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['twice lost', ['lost', 'lost'], [0, 1000, 3000]],
  ['arrived, but not its answer', ['answer lost'], [0, 1000]],
  ['met by a fault of the backend’s', [500, 502, 503], [0, 1000, 3000, 7000]],
] as const)('a message that is %s gets its answer, and is there once', async (_, fates, times) => {
  line.fates = [...fates];
  const began = Date.now();
  void say('Hello');
  expect(texts()).toEqual(['Hello']);
  await pass(8000);
  typeOut();
  expect(line.posts.map((time) => time - began)).toEqual(times);
  expect(texts()).toEqual(await history());
  expect([mainChat.state.get().waiting, alerts]).toEqual([0, []]);
});

test('one that never arrives says so, and the user can choose, type or send it again', async () => {
  await stage({ text: 'Well?', context: { block_user_input: true, dialogue_options: [{ display_text: 'Yes' }] } });
  await say('Hello');

  expect(isBlocked()).toBe(true);
  line.fates = ['lost', 'lost', 'lost', 'lost'];
  void sendMessage(mainChat, { message_type: dialogue, text: 'Yes' }, { blockUserInput: true });
  expect(isBlocked()).toBe(true);
  await pass(7000);
  expect([isBlocked(), mainChat.state.get().waiting, alerts.length]).toEqual([false, 0, 1]);
  expect(texts()).toEqual(['Yes', 'Well?', 'Hello']);

  await stage({ text: 'Good' });
  line.fates = ['answer lost', 'lost', 'lost', 'lost'];
  mainChat.state.get().unsent[0].sendAgain();
  await pass(7000);
  mainChat.state.get().unsent[0].sendAgain();
  await pass(100);
  expect(texts()).toEqual(['Good', 'Yes', 'Well?', 'Hello']);
  expect([await history(), mainChat.state.get().unsent]).toEqual([texts(), []]);
});

test('after an empty answer the user can type again', async () => {
  await stage();
  void sendMessage(mainChat, { message_type: dialogue, text: 'Yes' }, { blockUserInput: true });
  await pass(100);
  expect(isBlocked()).toBe(false);
});

test('an answer with null in place of its lists is shown like any other', async () => {
  const nothing = { looks: null, clothing_items: null, user_clothing_items: null };
  await stage({ text: 'Well', requested_entities: nothing, context: { dialogue_options: null } });
  await say('Hello');
  const [{ requested_entities, context }] = mainChat.state.get().messages;
  expect(requested_entities).toEqual({ looks: [], clothing_items: [], user_clothing_items: [] });
  expect(context?.dialogue_options).toEqual([]);
});

test('an answer is said message by message, and all of it before the next question', async () => {
  await stage({ text: 'C' }, { text: 'B' }, { text: 'A' });
  await say('1');
  expect(texts()).toEqual(['A', '1']);
  await pass(15_000); // the chat goes on even if no screen reports the message as typed out
  expect(texts()).toEqual(['B', 'A', '1']);
  await stage({ text: 'E' }, { text: 'D' });
  await say('2');
  expect(texts()).toEqual(['D', '2', 'C', 'B', 'A', '1']);
  typeOut();
  typeOut();
  expect(texts()).toEqual(await history());
});

test('what the stylist says for the user comes with pauses', async () => {
  await stage({ text: 'C' }, { text: 'B' }, { text: 'U', role: 2 }, { text: 'A' });
  void say('1');
  await pass(100);
  expect([texts(), mainChat.state.get().waiting]).toEqual([['U', 'A', '1'], 1]);
  await pass(2500);
  expect(texts()).toEqual(['B', 'U', 'A', '1']);
  await pass(2500);
  expect([texts(), mainChat.state.get().waiting]).toEqual([['C', 'B', 'U', 'A', '1'], 0]);
});

test('pages join without a gap or a message twice, whatever was said meanwhile', async () => {
  for (let n = 0; n < 25; n++) await call('POST ai_chat/messages', { message_type: 0, text: `old ${n}` }, token);
  setCredentials({});
  await signIn('bob');
  await loadOlder(mainChat);
  expect(texts()).toHaveLength(20);
  await say('Hello');
  void sendMessage(mainChat, { message_type: request_catalog }); // the backend's record of this message is never shown
  await pass(100);
  typeOut();
  while (!mainChat.state.get().allDataFetched) await Promise.all([loadOlder(mainChat), loadOlder(mainChat)]);
  expect(texts()).toEqual((await history()).filter((text: string | undefined) => text));
});

test('what was said is there, though the backend fails when the chat opens', async () => {
  await call('POST ai_chat/messages', { message_type: 0, text: 'Long ago' }, token);
  await call('POST /__test/rules', [{ method: 'GET', path: '/api/ai_chat/messages', times: 2, then: { status: 500 } }]);
  setCredentials({});
  await signIn('bob');
  void loadOlder(mainChat);
  await pass(500);
  expect([texts(), mainChat.state.get().fetching]).toEqual([[], true]);
  await pass(5000);
  expect(texts()).toEqual(await history());
});

test.each([
  ['the backend fails once', () => {}],
  ['the conversation is read anew meanwhile, as when a guest signs in', () => resetChat(mainChat)],
])('outfits show as soon as they are made, though %s', async (_, happen) => {
  world.clock.setWaits(1);
  await call('POST /__test/rules', [{ method: 'GET', path: '/api/ai_chat/messages/*', then: { status: 500 } }]);
  void sendMessage(mainChat, { message_type: typed, text: 'Show me outfits' });
  await pass(600);
  const states = () =>
    mainChat.state
      .get()
      .messages.flatMap(
        ({ requested_entities }) => requested_entities?.looks?.map((look) => look.generate_context.state) ?? [],
      );
  expect(states()).toEqual(['PROCESSING', 'PROCESSING', 'PROCESSING']);
  void happen();
  await pass(6000);
  expect(states()).toEqual(['SUCCESS', 'SUCCESS', 'SUCCESS']);
});

test('a new result is talked about at the next start, whatever else was asked before', async () => {
  await setActiveCTCase(DialogueTypes.adoptionV3);
  ignoreStartersForSession();
  await say('Hello');
  forgetInMemory();
  await pass(100);
  expect(getActiveCase()).toBe(DialogueTypes.adoptionV3);
});

test('a new talk stays, though the line is slow in deleting the old one', async () => {
  await say('Old');
  const slowly = { method: 'DELETE', path: '/api/ai_chat/messages', then: { delay: 5000, pass: true } };
  await call('POST /__test/rules', [slowly]);
  void deleteChat(mainChat);
  void say('New');
  await pass(10_000);
  expect(texts().at(-1)).toBe('New');
  typeOut();
  expect(texts()).toEqual(await history());
});

test('what fails as its user signs out still arrives, but not at the next user, nor in the other conversation', async () => {
  line.fates = ['lost'];
  void say('For Bob alone');
  void sendMessage(onboardingChat, { message_type: typed, text: 'First steps' });
  await pass(100);
  expect([texts(), texts(onboardingChat).at(-1)]).toEqual([['For Bob alone'], 'First steps']);
  const anns = await signIn('ann');
  expect([texts(), texts(onboardingChat)]).toEqual([[], []]);
  await Promise.all([openConversation(mainChat), openConversation(onboardingChat)]);
  await pass(8000);
  expect([texts(), texts(onboardingChat), line.posts.length]).toEqual([[], [], 3]);
  expect(await history()).toContain('For Bob alone');
  token = anns;
  expect(await history()).not.toContain('For Bob alone');
  const kept = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify(kept)).not.toMatch(/Bob alone|First steps/);
});
