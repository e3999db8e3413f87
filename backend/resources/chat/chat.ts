import chatTexts from '../../content/chat.json';
import { readJson } from '../../general/body';
import { notFound } from '../../general/errors';
import { pageOf } from '../../general/lists';
import type { Resource } from '../../resource';
import { messageRecord, messagesOf } from './messages';

const thinkingMs = 500;

/** The conversation with the stylist. */
export const chat: Resource = (app, world) => {
  app.get('/api/ai_chat/messages', (c) => {
    const { user } = c.var;
    const instance = Number(c.req.query('chat_instance_id') ?? 0);
    const { items } = pageOf(
      c,
      messagesOf(user).filter((message) => message.instance === instance),
      20,
    );
    return c.json({ messages: items.map((message) => messageRecord(world, user, message)) });
  });

  app.get('/api/ai_chat/messages/:id', (c) => {
    const { user } = c.var;
    const message = messagesOf(user).find(({ message_id }) => message_id === Number(c.req.param('id')));
    if (!message) throw notFound('No such message');
    return c.json(messageRecord(world, user, message));
  });

  // a message whose answer got lost comes again under the same key, and is answered as before
  app.post('/api/ai_chat/messages', async (c) => {
    const { user } = c.var;
    const ready = world.clock.after(thinkingMs);
    const { answer, sentMessage } = await import('./answer'); // learns many examples, and the server's start doesn't wait for it
    const answered = answer(world, user, await readJson(c, sentMessage), c.req.header('Idempotency-Key'));
    await world.clock.until(ready);
    return c.json({ messages: answered.map((message) => messageRecord(world, user, message)) });
  });

  app.delete('/api/ai_chat/messages', (c) => {
    const instance = c.req.query('chat_instance_id');
    const all = messagesOf(c.var.user);
    all.splice(0, all.length, ...all.filter((message) => instance && message.instance !== Number(instance)));
    return c.json({});
  });

  app.get('/api/ai_chat/example_queries', (c) => c.json(chatTexts.example_queries));
  app.get('/api/ai_chat/sequence_starters', (c) => c.json(chatTexts.sequence_starters));
};
