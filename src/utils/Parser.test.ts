/*
 * Feeds Parser with tables of arguments and expected results, under a clock that stands still.
 * Simple conversions share one large table, in which a row names the method to call. Salaries,
 * academy chats, links, addresses and advertisements have tests of their own, because they compare
 * several results or only part of one. Some date rows also need a local time zone ahead of UTC:
 * '2024-05-01T23:30:00Z' is expected to fall on 2 May.
 */
import { Parser } from './Parser';

// A date and time without a zone is read as local time, so "now" is 14:30 on 10 May wherever the
// tests run. The rows for today, yesterday and age depend on it.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-05-10T14:30:00') }));
afterEach(() => jest.useRealTimers());

type Operations = typeof Parser;
/**
 * For a class, keyof also lists 'prototype', which is not an operation and has to be left out.
 */
type Name = Exclude<keyof Operations, 'prototype'>;

/** One row: the operation, its arguments, then what it gives. */
const row = <Op extends Name>(name: Op, args: unknown[], result: unknown) =>
  [name, args, result] as const;

const subjects = (...names: string[]) => names.map((name) => ({ name }));
/**
 * The one subject marked as specialised; those made by subjects() carry no such mark.
 */
const english = { name: '영어', isSpecialized: true };
/**
 * Built while the file loads, before beforeEach sets the clock. The row that expects '요일 무관'
 * therefore rests on two conversions: from codes to a schedule, and from the schedule to text.
 */
const allDays = Parser.convertWeekCodeToWeekSchedule([
  'mon',
  'tue',
  'wed',
  'thu',
  'fri',
  'sat',
  'sun',
]);
/**
 * The address row lists Busan first, yet expects Seoul first, so states go by orderSeq. Cities are
 * sorted within their state: 사하구 has orderSeq 1 but still follows 강북구 with 3. An entry with a
 * state alone contributes the state's name, ahead of its cities.
 */
const seoul = { id: 's', name: '서울특별시', orderSeq: 1 };
const busan = { id: 'b', name: '부산광역시', orderSeq: 2 };

// Rows of one method stand together, with its edge cases side by side. Chat dates go by calendar
// day, not by elapsed hours: 23:50 on 9 May is less than 15 hours ago and still '어제'; older dates
// of this year show month and day, and those of earlier years the full date. An age rises on the
// birthday itself, so 2000-05-10 gives 24 and 2000-05-11 still 23. Subjects beyond the second are
// only counted: three names end in '외 1개'. A city without towns, or a state without cities, is
// followed by '전체'.
test.each([
  row('combineUserRoleAndGender', ['tutee', 'M'], '남자'),
  row('combineUserRoleAndGender', ['tutee', undefined], undefined),
  row('combineUserRoleAndGender', ['parent', undefined], '엄마'),
  row('combineUserRoleAndGender', ['tutor', 'M'], undefined),

  row('formatPhoneNumber', ['전화 01012345678, 0311234567'], '전화 010-1234-5678, 031-123-4567'),
  row('formatPhoneNumber', ['021234567'], '02-123-4567'),
  row('formatPhoneNumber', ['0212345678'], '021-234-5678'),
  row('formatPhoneNumber', ['02-1234-5678'], '02-1234-5678'),
  row('formatPhoneNumber', ['110-1234-56789'], '110-1234-56789'),

  row('numberWithCommas', [0], '0'),
  row('numberWithCommas', [999], '999'),
  row('numberWithCommas', [1000000], '1,000,000'),
  row('numberWithCommas', ['-1000'], '-1,000'),
  row('numberWithCommas', [1234.5678], '1,234.5678'),

  row('roundedUp', ['12.3'], '13'),
  row('roundedUp', [1234.5], '1,235'),
  row('roundedUp', [undefined], '0'),
  row('roundedUp', [''], '0'),

  row('convertDateStringToMonth', ['2024-05-01'], '2024년 5월'),
  row('convertDateTimeToDateFormat', [], '2024.05.10'),
  row('convertDateTimeToDateFormat', [''], '2024.05.10'),
  row('convertDateTimeToDateFormat', ['soon'], ''),
  row('convertDateTimeToDateFormat', ['2024-02-31'], ''),
  row('convertDateTimeToDateFormat', ['2024-05-01T23:30:00Z'], '2024.05.02'),
  row(
    'convertDateTimeToDateFormat',
    ['2024-05-01T03:04:05.1234567', 'YYYY-MM-DD HH:mm:ss'],
    '2024-05-01 03:04:05',
  ),
  row('convertDateTimeToDateFormatShort', ['2024-05-01'], '24.05.01'),
  row('getTodayDate', [], '24.05.10'),

  row('convertDateTimeToChatDate', ['2024-05-10T14:05:00'], '오후 2:05'),
  row('convertDateTimeToChatDate', ['2024-05-10T00:30:00'], '오전 12:30'),
  row('convertDateTimeToChatDate', ['2024-05-09T23:50:00'], '어제'),
  row('convertDateTimeToChatDate', ['2024-05-08T23:50:00'], '5월 8일'),
  row('convertDateTimeToChatDate', ['2023-12-31T23:50:00'], '2023.12.31'),
  row('convertDateTimeToChatDate', [undefined], ''),

  row('convertSubjectToString', [subjects('수학', '영어', '국어')], '수학, 영어 외 1개'),
  row('convertSubjectToString', [subjects('수학', '영어')], '수학, 영어'),
  row('convertSubjectToString', [undefined, { defaultValue: '과목 전체' }], '과목 전체'),
  row('convertSubjectToString', [[]], ''),
  row(
    'convertSubjectToString',
    [[english, ...subjects('수학', '국어')], { checkSpecialized: true, noNeedCountText: true }],
    '영어, 수학 외 1',
  ),
  row(
    'convertSubjectToString',
    [[...subjects('수학'), english], { checkSpecialized: true }],
    '전문과목 : 영어',
  ),
  row(
    'convertSubjectToString',
    [[...subjects('수학'), english], { checkSpecialized: true, onlySubject: true }],
    '영어',
  ),
  row('convertSubjectToString', [subjects('수학'), { checkSpecialized: true }], '수학'),

  row('convertAddressToString', [[]], undefined),
  row(
    'convertAddressToString',
    [
      [
        { state: busan, city: { id: 9, name: '사하구', orderSeq: 1 } },
        { state: seoul, city: { id: 2, name: '강북구', orderSeq: 3 } },
        { state: seoul, city: { id: 1, name: '강남구', orderSeq: 1 } },
        { state: seoul },
        { state: { id: '', name: '없음' } },
      ],
    ],
    '서울특별시, 강남구, 강북구, 사하구',
  ),

  row('convertWeekScheduleToString', [{}], undefined),
  row('convertWeekScheduleToString', [allDays], '요일 무관'),
  row('convertWeekScheduleToString', [{ friSchedule: true, monSchedule: true }], '월, 금'),
  row('convertWeekScheduleToString', [{ wedSchedule: true }, true], '수요일'),
  row('convertWeekToLessonSchedule', [{ sunSchedule: true, tueSchedule: true }], ['tue', 'sun']),

  row('convertBirthdayToAge', ['2000-05-10'], '만 24세'),
  row('convertBirthdayToAge', ['2000-05-11'], '만 23세'),
  row('convertBirthdayToAge', [undefined], undefined),

  row('Min', [undefined], 0),
  row('Max', [[3, 8, 5]], 8),
  row('Average', [[1, 2]], 1.5),
  row('Average', [[]], 0),
  row('budgetPriceToString', [30], '30만원 이하'),
  row('budgetPriceToString', [0], undefined),

  row(
    'selectedStatesToName',
    [
      [
        {
          shortName: '서울',
          cities: [{ name: '강남구' }, { name: '강북구', towns: subjects('번동') }],
        },
        { shortName: '부산', cities: [] },
      ],
    ],
    ['서울 강남구 전체', '서울 강북구 번동', '부산 전체'],
  ),
  row('convertShortStateName', ['경상남도'], '경남'),
  row('convertShortStateName', ['충청북도'], '충북'),
  row('convertShortStateName', ['서울특별시'], '서울'),

  row('Trim', [undefined], ''),
  row('Trim', [' 안녕\n'], '안녕'),
  row('escapeCharacters', [undefined], ''),
  row('escapeCharacters', ['&quot;가&quot;<br />나<br/>다<br>라'], '"가"\n나\n다\n라'),

  row('getQuarterFromDate', ['2024-05-10'], '2024년 2분기'),
  row('getQuarterFromDate', ['2024-12-01'], '2024년 4분기'),
  row('getQuarterFromDate', ['2024-13-01'], '2024-13-01'),
  row('getQuarterFromDate', ['2024-05'], '2024-05'),

  row('isDateFormat1', ['5/1/2024 3:05:09 PM'], true),
  row('isDateFormat1', ['5/1/2024'], false),
  row('isDateFormat2', ['2024-05-01T10:00:00.123'], true),
  row('isDateFormat2', ['2024-05-01T10:00:00Z'], false),
  row('formatDate', ['2024-05-01T10:00:00'], '2024년 5월 1일'),
  row('formatDate', [''], ''),
  row('formatDate1', ['5/1/2024 3:05:09 PM'], '2024.5.1'),
  row('formatDate2', ['2024-05-01'], '2024.05.01'),
  row('formatDate2', ['undefined'], undefined),
  row('formatDate3', ['2024-05-01'], '24년 5월 1일'),
  row('formatDate3', [''], ''),
])('%s(%j) is %j', (name, args, result) => {
  // The rows have differing argument lists, so the method is called through a general signature.
  // toEqual compares by content, which the rows that expect arrays need.
  expect((Parser[name] as (...values: unknown[]) => unknown)(...args)).toEqual(result);
});

// Amounts are in units of 10,000 won. Types 01 and 02 print them as they are with 만원, while 03 and
// 04 are written out in won: 1 becomes 10,000원. 1.13 × 10,000 is 11299.999999999998 in floating
// point, so a bare product would not give the expected 11,300원. Where both limits are given and
// differ, the short text shows the upper one. With only the tutor's share of 70, the academy's is
// the remaining 30.
test.each([
  [{ salary_type: 'SALARY_TYPE_01', salary_min: 3000 }, '연봉 3000만원', '최소 3,000만원 ~ '],
  [{ salary_type: 'SALARY_TYPE_01', salary_max: 300 }, '연봉 300만원', ' ~ 최대 300만원'],
  [{ salary_type: 'SALARY_TYPE_02', salary_min: 250, salary_max: 250 }, '월급 250만원', '250만원'],
  [
    { salary_type: 'SALARY_TYPE_03', salary_min: 1, salary_max: 1.13 },
    '시급 11,300원',
    '최소 10,000원 ~ 최대 11,300원',
  ],
  [{ salary_type: 'SALARY_TYPE_04', salary_max: 1.2 }, '전체 12,000원', ' ~ 최대 12,000원'],
  [
    { salary_type: 'SALARY_TYPE_05', salary_ratio_tutor: 70 },
    '비율제 (학원 30 : 강사 70)',
    '비율제',
  ],
  [
    { salary_type: 'SALARY_TYPE_05', salary_ratio_tutor: 40, salary_min_origin: 1_000_000 },
    '비율제 (학원 60 : 강사 40)',
    ' : 강사 40 (기본급 1,000,000원 이상)',
  ],
  [
    { salary_type: 'SALARY_TYPE_06', salary_ratio_academy: 40, salary_ratio_tutor: 60 },
    '비율제 (학원 40 : 강사 60)',
    '학원 40 : 강사 60 (기본급 없음)',
  ],
  [{ salary_type: 'SALARY_TYPE_05' }, '비율제', '비율제'],
  [{ salary_type: 'OTHER', salary_max: 5 }, '전체', '전체'],
])('the salary %j', (offer, short, detailed) => {
  // Both methods get the same record. Frozen, it makes a write to its fields throw in strict mode,
  // so neither call can change what the other sees.
  const held = Object.freeze(offer);
  expect(Parser.getSalaryDescription(held)).toBe(short);
  expect(Parser.getSalaryDetailDescription(held)).toBe(detailed);
});

test('an academy room becomes a chat room', () => {
  // The first member is a tutor known by user id. The second goes by its academy id and takes the
  // academy role, and the message, which carries only an academy id, is matched to it.
  const room = Parser.convertAcademyChatRoom({
    id: 7,
    members: [
      { user_id: 'u1', academy_id: 'a1', name: '선생님', last_read_message_id: 3 },
      { user_id: '', academy_id: 'a1', name: '학원', profile_url: 'logo', description: '대치' },
    ],
    messages: [{ id: 1, message: '안녕하세요', academy_id: 'a1', send_at: '2024-05-01T10:00:00Z' }],
    unread_messages: [],
    isAlarmed: true,
  });
  // The clock time of a message stays while its zone mark changes: 10:00 with Z becomes
  // 10:00+09:00, not 19:00. toMatchObject lets the room hold further fields.
  expect(room).toMatchObject({
    id: 7,
    isAlarm: true,
    members: [
      { userId: 'u1', userRole: 'tutor', lastReadMessageId: 3 },
      {
        userId: 'a1',
        description: '대치',
        user: {
          id: 'a1',
          userRole: 'academy',
          nickname: '학원',
          primaryProfileImage: { fileUrl: 'logo' },
        },
      },
    ],
    messages: [{ id: 1, userId: 'a1', message: '안녕하세요', sentAt: '2024-05-01T10:00:00+09:00' }],
  });
});

// Markup is cut out of the text and the remainder is trimmed. The link of a button is read as a
// key and a value, so job_offer_id=12 arrives as the string '12', not as a number.
test.each([
  ['안녕하세요', { message: '안녕하세요' }],
  ['<header>제안</header> 반가워요 ', { message: '반가워요', data: { ver: 0, body: {} } }],
  [
    "반가워요<button link='job_offer_id=12'>보기</button>",
    { message: '반가워요', data: { ver: 0, body: { jobOffer: { job_offer_id: '12' } } } },
  ],
])('the academy message %s', (text, parsed) => {
  // toEqual makes no difference between a missing data field and one that is undefined.
  expect(Parser.convertAcademyChatMessage(text)).toEqual(parsed);
});

test.each([
  ['01077770001', '와', '과'],
  ['01077770002', '와', '와'],
  ['AB-12', '를', '를'],
  ['A1B3', '를', '을'],
  ['욕설', '로', '로'],
  ['사칭', '로', '으로'],
  ['사유 미확인(고객센터 문의) ', '로', '로'],
] as const)('"%s" and the particle %s', (word, particle, said) => {
  expect(Parser.withParticle(word, particle)).toBe(word + said);
});

// The two links differ in quotes and in the place of href among the attributes, and both have to
// be found. An anchor without href is no link and stays in the text as it is.
test('links are taken out of a text', () => {
  const first = '<a class="x" href="https://a.kr/?b=1" target="_blank">여기</a>';
  const second = "<a href='velmostudy://MainPage'>홈</a>";
  expect(Parser.parseATags(`보세요 ${first}, ${second}!<a name="y">z</a>`)).toEqual({
    text: '보세요 , !<a name="y">z</a>',
    tags: [
      { tag: first, href: 'https://a.kr/?b=1', text: '여기' },
      { tag: second, href: 'velmostudy://MainPage', text: '홈' },
    ],
  });
  // A text without links gives an empty list, so callers can loop over it without a check.
  expect(Parser.getATags('없음')).toEqual([]);
  const isPage = ({ href }: { href: string }) => href.startsWith('http');
  // A link that the filter turns down loses its tag but keeps its label, hence ' 홈'. The single
  // empty object only demands that exactly one link is left.
  expect(Parser.parseATags(`${first} ${second}`, isPage)).toMatchObject({
    text: ' 홈',
    tags: [{}],
  });
});

// The port is a string and falls back to 443 for https. The fragment is dropped, a missing path is
// an empty string and a missing query is undefined.
test.each([
  ['https://a.kr/b/c?d=1&e=2#f', 'https', 'a.kr', '443', '/b/c', 'd=1&e=2'],
  ['http://localhost:8080', 'http', 'localhost', '8080', '', undefined],
])('the address %s', (url, protocol, host, port, path, query) => {
  expect(Parser.parseUrl(url)).toEqual({ url, protocol, host, port, path, query });
  expect(Parser.parseUrl(`ftp${url}`)).toBeUndefined();
});

// Both advertisements have academy 1, so the 9 can only come from the banner.
test('an advertisement leads to its banner, or else to its academy', () => {
  const ads = Parser.convertChatBannerToJobOffer([
    { academy: { id: 1 }, isVelmoAd: false },
    { academy: { id: 1 }, isVelmoAd: true, velmoAdBanner: { id: 9 } },
  ]);
  expect(ads.map(({ job_offer_id }) => job_offer_id)).toEqual([1, 9]);
});
