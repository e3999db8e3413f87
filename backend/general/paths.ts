/** The path of an address without doubled slashes and without one at the end: callers mix all forms. */
export const normalPath = (request: Request) =>
  new URL(request.url).pathname.replace(/\/{2,}/g, '/').replace(/(?<=.)\/$/, '');
