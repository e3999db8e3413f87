/** A page of the product's site around some HTML. */
export const webPage = (title: string, body: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title} – Orvelle</title>
<style>
  body { margin: 0 auto; max-width: 40rem; padding: 2rem 1.25rem 4rem; font: 1rem/1.6 system-ui, sans-serif; color: #181b26; }
  h1 { font-size: 1.75rem; line-height: 1.25; }
  h2 { margin: 2rem 0 0; font-size: 1.125rem; }
  p { margin: 0.5rem 0 0; }
  input, button { display: block; box-sizing: border-box; width: 100%; margin: 1rem 0 0; padding: 0.75rem 1rem; font: inherit; border: 1px solid #181b26; border-radius: 0.5rem; }
  button { background: #181b26; color: #fff; }
</style>
<h1>${title}</h1>
${body}
</html>`;
