import { findMail, type Mail } from '../../mail';
import { webPage } from '../../outside/webPage';
import type { Resource } from '../../resource';
import type { World } from '../../world';

/** A form that sends the mail's code to `path`, with a new password if `input` asks for one, and says if it worked. */
const form = (method: string, path: string, body: string, button: string, input = '') => `
<form>${input}<button>${button}</button></form>
<p role="status"></p>
<script>
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const password = event.target.password?.value;
    const reply = await fetch('${path}', { method: '${method}', body: JSON.stringify(${body}) });
    document.querySelector('[role=status]').textContent = reply.ok
      ? 'Done. You can go back to Orvelle.'
      : 'This link has been used.';
  };
</script>`;

const pages: Record<Mail['kind'], (world: World, code: string, browser: string) => string> = {
  restore: (_, code) =>
    webPage(
      'Choose a new password',
      form(
        'PATCH',
        '/api/authorize/restore',
        `{ engine: 'email', credentials: { restore_code: '${code}', password } }`,
        'Save',
        '<input type="password" name="password" aria-label="New password" autocomplete="new-password" required>',
      ),
    ),
  confirm: (_, code) =>
    webPage(
      'Is this your e-mail address?',
      form('POST', '/api/authorize/confirm', `{ engine: 'email', confirmation_code: '${code}' }`, 'Yes, confirm'),
    ),
  // the app reads from install attribution which link has opened it
  login(world, code, browser) {
    world.queues.deep_link = [{ status: 'success', data: { deep_link_value: 'token_auth', deep_link_sub1: code } }];
    const app = /iPhone|Android/.test(browser) ? 'kivapp://' : '/';
    return webPage('Welcome back', `<p><a href="${app}">Open Orvelle</a>: it signs you in.</p>`);
  },
};

/** The pages behind the links in our mails. */
export const mailedPages: Resource = (app, world) => {
  app.get('/site/mail/:code', (c) => {
    const mail = findMail(world, c.req.param('code'));
    if (!mail) return c.html(webPage('This link has been used', '<p>Ask for a new one in Orvelle.</p>'), 404);
    return c.html(pages[mail.kind](world, mail.code, c.req.header('User-Agent') ?? ''));
  });
};
