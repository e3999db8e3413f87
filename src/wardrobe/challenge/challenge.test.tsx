import { fakeBackend } from 'testing/fakeBackend';
import { setCredentials } from '@/api/credentials';
import type { Reminder } from '@/device/reminders';
import { sendReports } from '@/device/reports';
import { getChallengeDays } from './days';
import { reminderTimes, setReminders } from './reminders';
import { on24HourClock } from './setup';

const mockPhone: Date[] = [];
const mockPause = () => new Promise((resume) => setTimeout(resume, 1));
jest.mock('@/device/reminders', () => ({
  async scheduleReminder({ at }: Reminder) {
    await mockPause();
    mockPhone.push(at);
  },
  async cancelNotifications() {
    await mockPause();
    mockPhone.length = 0;
  },
}));

const challenge = (day_count: number, checkIns: number) => ({
  stat_settings: { day_count, notification_time: { hour: 8, minute: 0 } },
  day_list: Array.from({ length: checkIns }, (_, days_ago) => ({ days_ago })),
});

test.each([
  [7, 0, 'c......'],
  [7, 3, 'pppc...'],
  [14, 10, 'pppppc.', 6],
  [21, 20, 'ppppppc', 15],
  [21, 21, 'ppppppp', 15],
])('of %i days with %i passed the bar shows %s', (duration, daysPassed, marks, first = 1) => {
  const days = getChallengeDays({ duration, daysPassed });
  expect(days.map(({ state }) => (state === 'future' ? '.' : state[0])).join('')).toBe(marks);
  expect(days[0].dayNumber).toBe(first);
});

test.each([
  [['12', '00', 'AM'], 0, 0],
  [['8', '45', 'AM'], 8, 45],
  [['12', '00', 'PM'], 12, 0],
  [['1', '15', 'PM'], 13, 15],
] as const)('%s on the 24-hour clock', (time, hour, minute) => {
  expect(on24HourClock([...time])).toEqual({ hour, minute });
});

test('a reminder comes on each day that is left after today, over the end of the month and of summer time, too', () => {
  const times = reminderTimes(challenge(7, 1), new Date(2027, 9, 29, 23, 50));
  expect(times.map((at) => `${at.getDate()} ${at.toTimeString().slice(0, 5)}`)).toEqual(
    [30, 31, 1, 2, 3].map((day) => `${day} 08:01`),
  );
  expect(reminderTimes(challenge(7, 6))).toEqual([]);
});

test('two changes at once leave one set of reminders, and a user who leaves takes theirs along', async () => {
  fakeBackend(); // receives the events
  setCredentials({ userId: 'ann' });
  await Promise.all([setReminders(challenge(7, 0)), setReminders(challenge(7, 1))]);
  expect(mockPhone).toHaveLength(5);
  const late = setReminders(challenge(14, 0));
  await mockPause();
  await mockPause();
  setCredentials({ userId: 'bob' });
  await late;
  expect(mockPhone).toEqual([]);
  await sendReports();
});
