/*
 * Runs the storage services on an IndexedDB in memory, so that what they save goes through the
 * app's own database code. Only the calls to the server are replaced, and `open` where a broken
 * device is wanted. The tests write through a service and read back through it, or open the file
 * themselves to see or prepare what is stored. The first import has to stay first, so that the
 * global IndexedDB is there before other modules load.
 */
import 'fake-indexeddb/auto';
import { deviceDatabase, recordType } from '@/platform/database';
import { AcademyAdApiService } from '@/services/AcademyAdApiService';
import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';

import { AcademyAdService } from './AcademyAdService';
import { CodeService } from './CodeService';
import { CommunityCodeService } from './CommunityCodeService';
import { DateService } from './DateService';
import { LessonService } from './LessonService';
import { ModalService } from './ModalService';
import { checkSavedDateDifferenceDays } from './savedDates';
import { AcademyAdvertisingHistorySchema, AdvertisingLastShownIDSchema, files } from './schemas';
import { TimerService } from './TimerService';
import { UserService } from './UserService';

beforeEach(async () => {
  // The user file is described apart from `files` and is not deleted here, which is why both user
  // tests end by deleting the user themselves.
  for (const { name } of Object.values(files)) await deviceDatabase.delete(name);
});

describe('UserService', () => {
  const user = { nickname: '별이', userRole: 'tutor', fcmToken: 'old' };

  test('keeps one user, whose fields an update changes only where they hold something', async () => {
    await UserService.saveUser(1, user);
    await UserService.saveUser(2, user);
    await UserService.updateUser({ nickname: '', userRole: 'parent' });
    // User 2 has replaced user 1, and the number has become the text `'2'`. The empty nickname
    // changed nothing, while the role moved from tutor to parent.
    expect(await UserService.getLoginUser()).toEqual({ id: '2', ...user, userRole: 'parent' });

    await UserService.deleteUser();
    expect(await UserService.getLoginUser()).toBeUndefined();
  });

  test('says when a user was not saved, read or deleted, and goes on with a broken device', async () => {
    await UserService.saveUser('7', user);
    // `as never` gets a number past the type check, so the refusal comes at run time and names the
    // field. User 7 must still be there afterwards.
    await expect(UserService.saveUser('8', { nickname: 5 } as never)).rejects.toThrow('nickname');
    expect(await UserService.getLoginUser()).toMatchObject({ id: '7' });

    const log = jest.spyOn(console, 'log').mockImplementation(() => {});
    // Until `mockRestore`, no file can be opened. The user service has to pass that failure on,
    // while the date and modal services have to carry on.
    const open = jest.spyOn(deviceDatabase, 'open').mockRejectedValue(new Error('no space'));
    await expect(UserService.deleteUser()).rejects.toThrow('no space');
    await expect(UserService.getLoginUser()).rejects.toThrow('no space');
    // This save cannot reach the file, so the date read next can only come from memory.
    await DateService.saveDate({ id: 'a', date: '24.05.01' });
    // Else what has been shown would come again at each return to its page.
    expect(await DateService.getSavedDate('a')).toMatchObject({ date: '24.05.01' });
    await ModalService.saveModalCheck('sheet');
    expect(await ModalService.getModalCheck('sheet')).toMatchObject({ isModalShown: true });
    open.mockRestore();
    log.mockRestore();

    await UserService.deleteFile();
    expect(await UserService.getLoginUser()).toBeUndefined();
  });
});

test('replaces the facts of the small stores', async () => {
  await LessonService.saveLessonStroage({ id: '', lessonReviewGuideAgreed: false });
  // The two ids differ, yet only the second record is left: a save replaces what was there instead
  // of adding to it.
  await LessonService.saveLessonStroage({ id: '1', lessonReviewGuideAgreed: true });
  expect(await LessonService.getLessonStorage()).toEqual({
    id: '1',
    lessonReviewGuideAgreed: true,
  });

  await TimerService.saveTimerValue({ id: 'a', time: '2024-05-01T12:00:00', expiredTime: 150 });
  await TimerService.saveTimerValue({ id: 'b', time: '2024-05-01T12:00:00', expiredTime: 20 });
  // Timer `b` has replaced `a`, so even a question for `a` gets `b`.
  expect(await TimerService.getTimerValue('a')).toMatchObject({ id: 'b', expiredTime: 20 });

  expect(await ModalService.getModalCheck('guide')).toBeUndefined();
  await ModalService.saveModalCheck('guide');
  await ModalService.saveModalCheck('guide');
  expect(await ModalService.getModalCheck('guide')).toEqual({
    modalName: 'guide',
    isModalShown: true,
  });

  await CodeService.set('academy_code', { academySubjects: [] });
  expect(await CodeService.get('academy_code')).toEqual({ academySubjects: [] });
});

test('keeps the topics of a board while the server tells no others', async () => {
  const ask = jest.spyOn(CommnunityGalleryApiService, 'GetCategoryList');
  // The second topic lacks two fields. The load returns it as the server sent it, but a read from
  // the store gives empty texts for them.
  const list = [{ id: 2, name: '공부법', placeholder: '무엇이 어려운가요?' }, { id: 1 }];
  ask.mockResolvedValueOnce({ isSuccess: true, list });
  expect(await CommunityCodeService.initCommunityCategory('mentoring')).toEqual(list);
  ask.mockResolvedValue({ isSuccess: false });
  // A refused load answers undefined and leaves the stored topics alone, as the next read shows.
  expect(await CommunityCodeService.initCommunityCategory('mentoring')).toBeUndefined();
  expect(await CommunityCodeService.getCommunityCategories('mentoring')).toEqual([
    list[0],
    { id: 1, name: '', placeholder: '' },
  ]);
  expect(await CommunityCodeService.getCommunityCategories('tutor')).toEqual([]);
});

test('reads the date that was stored before a write that starts later', async () => {
  await DateService.saveDate({ id: 'tooltip', date: '24.05.01' });
  // Not awaited, so the write starts while this read is still under way. The read was asked first
  // and must answer with the earlier date.
  const before = DateService.getSavedDate('tooltip');
  const write = DateService.saveDate({ id: 'tooltip', date: '24.05.02' });
  expect(await before).toMatchObject({ date: '24.05.01' });
  await write;
  expect(await DateService.getSavedDate('tooltip')).toMatchObject({ date: '24.05.02' });
});

describe('checkSavedDateDifferenceDays', () => {
  const day = 86_400_000;
  const check = async (required: boolean) => {
    const answers: string[] = [];
    // The key and the user id together form the id of the stored date, here
    // `SelectLessonRequirementState7`. Collecting the answers in a list also catches a check that
    // calls both callbacks or neither.
    await checkSavedDateDifferenceDays({
      key: 'SelectLessonRequirementState',
      userId: 7,
      differenceDays: 5,
      required,
      onComplete: () => answers.push('prompt'),
      onCancel: () => answers.push('later'),
    });
    return answers;
  };

  // The limit is 5 × 86,400,000 = 432,000,000 ms. An hour less, 428,400,000 ms, still waits; the
  // full five days prompt.
  test.each([
    ['4 days and 23 hours ago', ['later'], 5 * day - day / 24],
    ['5 days ago', ['prompt'], 5 * day],
  ])('with a date of %s answers %p', async (_, answer, age) => {
    // The age can only grow before the check runs, so the case of exactly five days cannot fall
    // short.
    const date = new Date(Date.now() - age).toISOString();
    await DateService.saveDate({ id: 'SelectLessonRequirementState7', date });
    expect(await check(true)).toEqual(answer);
    // A check that finds a date does not move it, not even when it prompts.
    expect(await DateService.getSavedDate('SelectLessonRequirementState7')).toMatchObject({ date });
  });

  test.each([
    [false, ['later']],
    [true, ['prompt']],
  ])(
    'without a date and with required %p answers %p, and the next day waits',
    async (required, answer) => {
      // With no date stored, `required` alone decides the first answer. The second check waits in
      // both cases, so the first must have left a date behind.
      expect(await check(required)).toEqual(answer);
      expect(await check(required)).toEqual(['later']);
    },
  );
});

test('turns the advertisement ids of older versions into texts', async () => {
  // Bears the same type name as the current schema but an integer id, so the file looks as version
  // 5 left it.
  const Old = recordType('AdvertisingLastShownID', { id: 'integer' }, 'id');
  const old = { name: 'advertising_last_shown_id', version: 5, types: [Old] };
  await (await deviceDatabase.open(old)).write((records) => records.create(Old, { id: 17 }));

  // Opening at the current version runs `upgrade`, which turns 17 into `'17'`.
  const file = await deviceDatabase.open(files.advertisingLastShownId);
  expect(await file.all(AdvertisingLastShownIDSchema)).toEqual([{ id: '17' }]);
});

test('reports each showing of an advertisement once, and again after a refusal', async () => {
  const file = await deviceDatabase.open(files.academyAdvertising);
  const shown = { advertising_id: 12, count: 3 };
  await file.write((records) => records.create(AcademyAdvertisingHistorySchema, shown));
  const send = jest
    .spyOn(AcademyAdApiService, 'UpdateExposure')
    .mockResolvedValue({ isSuccess: true } as never)
    .mockResolvedValueOnce({ isSuccess: false } as never);

  // Three reports start at once with one showing stored. The first is refused, so the second sends
  // it again; that one is accepted, so the third has nothing to send. This holds only if the
  // reports run one after another.
  await Promise.all([1, 2, 3].map(() => AcademyAdService.UpdateHistory(7)));
  expect(send.mock.calls.map(([{ history }]) => history)).toEqual([[shown], [shown], []]);
});

test('remembers the advertisement shown last, and counts each showing', async () => {
  await AcademyAdService.SetLastShownID('12');
  await AcademyAdService.SetLastShownID('12VelmoAdBanner');
  // An empty id must not wipe out the one before it.
  await AcademyAdService.SetLastShownID('');
  expect(await AcademyAdService.GetLastShownID()).toBe('12VelmoAdBanner');

  // `ShowAd` is passed bare, so it has to work without `this`. The two showings of 12 overlap, and
  // both must count.
  await Promise.all([12, 13, 12].map(AcademyAdService.ShowAd));
  const file = await deviceDatabase.open(files.academyAdvertising);
  expect(await file.all(AcademyAdvertisingHistorySchema)).toEqual([
    { advertising_id: 12, count: 2 },
    { advertising_id: 13, count: 1 },
  ]);
});
