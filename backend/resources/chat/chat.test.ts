import { findByEmail } from '../../accounts';
import { catalogItem } from '../../content/catalog';
import chat from '../../content/chat.json';
import chatAnswers from '../../content/chatAnswers.json';
import { startBackend } from '../../testClient';
import { inWordsFor } from './script';

const { world, call } = startBackend();
world.clock.setWaits(0);

async function open(name: string, instance = 0) {
  const { access_token: token } = (await call('POST /__test/login', { email: `${name}@example.com` })).body;
  const ask = async (request: string, body?: unknown) => (await call(request, body, token)).body;
  /** The answer in the order in which it is said. */
  const say = async (message: object) => {
    const sent = { message_type: 0, chat_instance_id: instance, ...message };
    return (await ask('POST ai_chat/messages', sent)).messages.slice(0, -1).reverse();
  };
  const begin = (dialogue_sequence: string) => say({ message_type: 5, dialogue_sequence, dialogue_start: true });
  const choose = (option: { dialogue_sequence: string; option_code: string }) =>
    say({ message_type: 5, ...option, dialogue_selected_option: option.option_code });
  return { token, ask, say, begin, choose };
}

const optionsOf = (messages: any[]) => messages.flatMap((message) => message.context?.dialogue_options ?? []);

test('every dialogue can be begun, and every answer that it offers leads on', async () => {
  const { begin, choose } = await open('ann');
  const tried = new Set<string>();
  const tryAll = async (messages: any[]) => {
    expect(messages.length).toBeGreaterThan(0);
    for (const { text } of messages) expect(text).toMatch(/^[^{}]+$/);
    for (const option of optionsOf(messages)) {
      const name = `${option.dialogue_sequence} ${option.option_code}`;
      if (option.app_action || tried.has(name)) continue;
      tried.add(name);
      const { dialogue_sequence, option_code } = option;
      expect((chat.dialogues as any)[dialogue_sequence]).toHaveProperty(option_code);
      await tryAll(await choose(option));
    }
  };
  for (const name of Object.keys(chat.dialogues)) if (name !== 'item_advice') await tryAll(await begin(name));
});

test.each(['ann', 'new'])('%s gets a whole answer, whatever a line is about', async (name) => {
  const { say, ask } = await open(name);
  const user = findByEmail(world, `${name}@example.com`)!;
  const isWhole = expect.stringMatching(/^[^{}]{3,}$/);
  for (const [act, topics] of Object.entries(chatAnswers)) {
    for (const { text } of await say({ text: Object.keys(topics)[0] })) expect([act, text]).toEqual([act, isWhole]);
    for (const { text } of Object.values(topics))
      for (const said of inWordsFor(user, [{ text }])[0].text) expect([act, said]).toEqual([act, isWhole]);
  }
  await ask('DELETE ai_chat/messages');
});

test('a wish is read in the dialogue that asked for it, and "show others" shows others', async () => {
  const { begin, say, choose } = await open('ann');
  await begin('items_in_sf_from_description');
  const [found] = await say({ text: 'A green coat, please' });
  const idsOf = (message: any): number[] => message.requested_entity_ids.clothing_item_ids;
  expect(idsOf(found).every((id) => catalogItem(id)!.cut.startsWith('coat/'))).toBe(true);
  expect(catalogItem(idsOf(found)[0])!.color).toMatch(/green|olive|spruce|sage/);
  const [others] = await choose(optionsOf([found])[0]);
  expect(idsOf(others).filter((id) => idsOf(found).includes(id))).toEqual([]);
});

test('who asks for a blue shirt sees blue ones first, though white suits them better', async () => {
  const { begin, say, ask } = await open('bob');
  await begin('items_in_sf_from_description');
  const [found] = await say({ text: 'A blue shirt' });
  const [first] = found.requested_entity_ids.clothing_item_ids;
  expect(catalogItem(first)!.color).toMatch(/blue/);
  await ask('DELETE ai_chat/messages');
});

test('what somebody would rather have is about what they saw last', async () => {
  const { say, ask } = await open('ann');
  const [outfits] = await say({ text: 'Show me outfits for a wedding' });
  const [others] = await say({ text: 'Something more casual, please' });
  const styles = (message: any) => message.requested_entities.looks.map((look: any) => look.look_style_id);
  expect([styles(outfits), styles(others)]).toEqual([
    [4, 4, 4],
    [1, 1, 1],
  ]);
  const [dresses] = await say({ text: 'I’m looking for dresses' });
  const [green] = await say({ text: 'What about green?' });
  const kinds = (message: any) =>
    message.requested_entity_ids.clothing_item_ids.slice(0, 3).map((id: number) => catalogItem(id)!.cut.split('/')[0]);
  expect([kinds(dresses), kinds(green)]).toEqual([
    ['dress', 'dress', 'dress'],
    ['dress', 'dress', 'dress'],
  ]);
  await ask('DELETE ai_chat/messages');
});

test('"yes" takes up the offer; the outfits are there once they are made', async () => {
  const { say, ask } = await open('ann');
  world.clock.setWaits(1);
  const offered = await say({ text: 'Can I wear white to a garden party?' });
  expect(offered.filter((message: any) => message.requested_entities)).toEqual([]);
  const [made] = await say({ text: 'Yes, please!' });
  world.clock.setWaits(0);
  const states = (message: any) => message.requested_entities.looks.map((look: any) => look.generate_context.state);
  expect(states(made)).toContain('PROCESSING');
  world.clock.advance(5000);
  expect(states(await ask(`GET ai_chat/messages/${made.message_id}`))).toEqual(['SUCCESS', 'SUCCESS', 'SUCCESS']);
});

test('a garment is judged by its owner’s types, and nobody sees another’s', async () => {
  const ann = await open('ann');
  const { items } = await ann.ask('GET profiles/me/looks?look_filter=wardrobe_only');
  expect(items.length).toBeGreaterThan(0);
  const sent = { message_type: 2, user_clothing_item_id: 102 };
  const [verdict] = await ann.say(sent);
  expect(verdict.context.compatibility_info).toMatchObject({ user_clothing_item_id: 102, match: true });
  expect((await ann.ask('GET ai_chat/messages')).messages[1].user_clothing_item.image_id).toBe(102);
  const bob = await open('bob');
  expect((await call('POST ai_chat/messages', sent, bob.token)).status).toBe(404);
});

test('items like a garment, and better ones, are of its kind, also one after the other', async () => {
  const { say, choose, ask } = await open('ann');
  await say({ message_type: 2, user_clothing_item_id: 102 });
  const kinds = new Set<number>();
  for (const option_code of ['similar', 'better']) {
    const [{ requested_entity_ids: found }] = await choose({ dialogue_sequence: 'item_advice', option_code });
    expect(found.clothing_item_ids.length).toBeGreaterThan(1);
    for (const id of found.clothing_item_ids) kinds.add(catalogItem(id)!.subcategory.clothing_subcategory_id);
  }
  expect(kinds.size).toBe(1);
  await ask('DELETE ai_chat/messages');
});

test('a message sent again, since its answer was lost, is there once; both chats stay apart', async () => {
  const { token, ask } = await open('bob');
  const post = (key: string, chat_instance_id: number) =>
    call('POST ai_chat/messages', { message_type: 0, text: 'Hello', chat_instance_id }, token, {
      'Idempotency-Key': key,
    });
  const [first, again] = [await post('a', 0), await post('a', 0)];
  expect(again.body).toEqual(first.body);
  const other = (await post('b', 1)).body.messages;
  const history = async (query = '') => (await ask(`GET ai_chat/messages?${query}`)).messages;
  expect(await history()).toEqual(first.body.messages);
  expect(await history('limit=2&offset=1')).toEqual(first.body.messages.slice(1));
  await ask('DELETE ai_chat/messages?chat_instance_id=0');
  expect([await history(), await history('chat_instance_id=1')]).toEqual([[], other]);
});
