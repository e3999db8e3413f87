import { crashReports } from '@/device/crashReports';
import { RequestError } from './httpClient';
import { reportFailure } from './reportFailure';

test('a failed request is reported, but for one that the end of a session refused', () => {
  const noticed = jest.spyOn(crashReports, 'message').mockImplementation();
  const refused = (error_code: number) =>
    new RequestError('ERR_BAD_RESPONSE', { status: 401, data: { error_code, error_message: 'No' } });
  for (const error of [refused(7), refused(1), new RequestError('ERR_NETWORK'), null]) reportFailure('Error', error);
  expect(noticed.mock.calls.map(([, extra]) => (extra as { error: string }).error)).toEqual([
    'RequestError: bad answer 401',
    'RequestError: network failure',
    'null',
  ]);
});
