import {
  createRememberMeTable,
  deleteRememberMeInfo,
  getRememberMeInfo,
  saveRememberMeInfo,
  updateRememberMeInfo,
} from './remember';
import {
  createReminderTimeTable,
  createWaterReminderTable,
  getUserReminderInfo,
  getUserWaterIntakeInfo,
  getUserWaterIntakeInfoHistory,
  saveUserReminderInfo,
  saveUserWaterIntake,
  updateUserReminderInfo,
  updateUserWaterIntake,
} from './reminder';

const glass = (date: string, consumption = '1') => ({ watergoal: 8, consumption, date });

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 10, 23, 30), doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('statements run in order, even when none is awaited', async () => {
  const unreadable = getRememberMeInfo();
  createRememberMeTable();
  saveRememberMeInfo({ status: true, goponNam: "O'Neil; DROP TABLE remembermeTable" });
  saveRememberMeInfo({ status: false, goponNam: 'second@example.test' });
  const [first, second] = await unreadable.then(
    () => [],
    () => getRememberMeInfo(),
  );
  expect(first).toEqual({ id: 1, status: 1, goponNam: "O'Neil; DROP TABLE remembermeTable" });
  expect(second?.status).toBe(0);

  await updateRememberMeInfo({ status: true, goponNam: 'amina@example.test' }, 1);
  await updateRememberMeInfo({ status: true, goponNam: 'nobody' }, undefined);
  await deleteRememberMeInfo(2);
  await deleteRememberMeInfo(undefined);
  expect(await getRememberMeInfo()).toEqual([{ id: 1, status: 1, goponNam: 'amina@example.test' }]);
});

test('the water queries return today, and the eight days before it', async () => {
  await expect(getUserWaterIntakeInfo()).rejects.toThrow('Failed to get waterInfotake !!!');
  await createWaterReminderTable();
  await saveUserWaterIntake(
    ['2026-03-01', '2026-03-02', '2026-03-09', '2026-03-10', '2026-03-10'].map((date) => glass(date)),
  );
  expect((await getUserWaterIntakeInfoHistory()).map(({ date }) => date)).toEqual(['2026-03-02', '2026-03-09']);

  await updateUserWaterIntake({ consumption: '4', watergoal: '10' });
  expect(await getUserWaterIntakeInfo()).toEqual([
    { id: 4, watergoal: 10, consumption: '4', date: '2026-03-10' },
    { id: 5, watergoal: 10, consumption: '4', date: '2026-03-10' },
  ]);
  await expect(saveUserWaterIntake([])).rejects.toThrow();
});

test('a reminder update accepts a whole row and rejects unknown columns', async () => {
  const row = { starttime: '08:00 AM', endtime: '10:00 PM', interval: '3' };
  await createReminderTimeTable();
  await saveUserReminderInfo([{ ...row, reminder: false, reminderoffonfulfilled: true }]);
  await updateUserReminderInfo({ ...row, id: 1, reminder: true, interval: '2' }, 1);
  const kept = [{ ...row, id: 1, reminder: 1, reminderoffonfulfilled: 1, interval: '2' }];
  expect(await getUserReminderInfo()).toEqual(kept);

  const injected = { 'interval = 1; DROP TABLE remindertime; --': '1' } as object;
  await expect(updateUserReminderInfo(injected, 1)).rejects.toThrow('no column');
  expect(await getUserReminderInfo()).toEqual(kept);
});
