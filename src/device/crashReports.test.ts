import { crashReports } from './crashReports';

test('phones report what nobody caught: a rejected promise, and a failure that ends the app once it is told', async () => {
  const told: string[] = [];
  let answer = () => {};
  global.fetch = async (_url, request) => {
    told.push(...JSON.parse(String(request?.body)).map(({ name }: { name: string }) => name));
    await new Promise<void>((done) => (answer = done));
    return Response.json({ code: 200 });
  };
  const end = jest.fn();
  let fail = (_error: Error, _isFatal: boolean) => {};
  let reject = (_id: number, _error: Error) => {};
  Object.assign(global, {
    __DEV__: false,
    ErrorUtils: { getGlobalHandler: () => end, setGlobalHandler: (handler: typeof fail) => (fail = handler) },
    HermesInternal: {
      enablePromiseRejectionTracker: ({ onUnhandled }: { onUnhandled: typeof reject }) => (reject = onUnhandled),
    },
  });
  crashReports.start({ traceSampleRate: 1, maxBreadcrumbs: 1 });

  reject(0, new Error('No answer'));
  fail(new Error('No items'), true);
  expect(told).toEqual([undefined, 'Error: No answer', 'Error: No items']);
  expect(end).not.toHaveBeenCalled();
  answer();
  await new Promise((done) => setTimeout(done, 10));
  expect(end).toHaveBeenCalledTimes(1);
});
