/*
 * Builds the promotional pictures: offer banners, coupon backgrounds, blurred sample documents,
 * price tables and registration panels. Small builders fix the size and layout of each family, and
 * the exported record calls them with the words, ground and motifs of each picture. Everything is
 * composed as HTML strings handed to sheet, which returns the Drawing. The offers table feeds two
 * widths, so a change there can alter both a list banner and a detail banner.
 */
import type { Drawing, Ground } from '../draw';
import { scribble } from '../mocks';
import { button, card, note, number, pair, pill, row, sheet, still, tick, title } from '../text';
import { arts } from './arts';

/**
 * One advertised product, holding what banner needs except the width, so the same entry can be
 * drawn at 345 and at 375.
 */
interface Offer {
  /**
   * Passed to the sheet, the pill and the title alike, so the three stay in one colour scheme.
   */
  ground: Ground;
  /** What is offered, with the phrase to stress between "*". */
  text: string;
  /**
   * Short line shown in the pill above the title.
   */
  lead: string;
  /**
   * Names of the two pictures at the lower right. The small one must be a bare name, because
   * banner appends " 10" to it before drawing.
   */
  motifs: [large: string, small: string];
}

/**
 * Checked with satisfies rather than annotated as a Record, so the compiler still knows the exact
 * keys and rejects a misspelt offers.vudu. The numeric key 2000 and the string '2000' used below
 * reach the same entry, since object keys are strings at run time.
 */
const offers = {
  2000: {
    ground: 'orange',
    text: '국어 시험지,\n*클릭 몇 번*이면 끝',
    lead: '국어 문제은행 2000',
    motifs: ['scroll', 'pencil'],
  },
  vudu: {
    ground: 'purple',
    text: '우리 학생에게 맞춘\n*수학 시험지*',
    lead: '수학 문제은행 부두',
    motifs: ['abacus', 'hundred-points'],
  },
  vocagarden: {
    ground: 'mint',
    text: '매일 자라는\n*영단어 시험지*',
    lead: '영단어 학습 보카가든',
    motifs: ['open-book', 'seedling'],
  },
  labnote: {
    ground: 'blue',
    text: '실험처럼 재미있는\n*과학 문제*',
    lead: '과학 문제은행 랩노트',
    motifs: ['test-tube', 'light-bulb'],
  },
  mocking: {
    ground: 'pink',
    text: '시험 전 마지막 점검,\n*실전 모의고사*',
    lead: '모의고사 모킹',
    motifs: ['stopwatch', 'memo'],
  },
  resume_help: {
    ground: 'yellow',
    text: '막막한 자기소개서,\n*함께 완성해요*',
    lead: '자기소개서 컨설팅 레쥬메',
    motifs: ['page-facing-up', 'briefcase'],
  },
  voicecoach: {
    ground: 'red',
    text: '귀에 쏙 들어오는\n*선생님의 목소리*',
    lead: '발성 수업 보이스코치',
    motifs: ['studio-microphone', 'speech-balloon'],
  },
  timeplan: {
    ground: 'gray',
    text: '수업도 숙제도\n*한 장의 계획표*로',
    lead: '수업 계획표 타임플랜',
    motifs: ['spiral-calendar', 'pencil'],
  },
} satisfies Record<string, Offer>;

/**
 * Both pictures are placed from the right edge by subtracting from the width, so they keep their
 * distance to it at either size. At 345 the large one starts at 187 and ends at 319, and the small
 * one spans 143 to 205, overlapping it by 18px; at 375 both simply move 30px right. The tops are
 * fixed: 102 + 132 = 234 and 164 + 62 = 226 both stay within the height of 241.
 */
const banner = (width: number, { ground, text, lead, motifs: [large, small] }: Offer) =>
  sheet(
    [width, 241],
    ground,
    `<div class="col tight" style="align-items:flex-start">${pill(lead, ground)}${title(text, 25, ground)}</div>
    ${still(large, 132, `position:absolute;left:${width - 158}px;top:102px`)}${still(`${small} 10`, 62, `position:absolute;left:${width - 202}px;top:164px`)}`,
    { padding: 24 },
  );

/**
 * Coupon shape with a half-round notch of radius 9 in the middle of each side. The straight edges
 * are 30 long, so 30 + 18 + 30 fills the height of 78. The viewBox equals the sheet size, which
 * makes path units and pixels the same; resizing the sheet means redrawing the path.
 */
const ticket = (from: string, to: string) =>
  sheet(
    [168, 78],
    'white',
    `<svg viewBox="0 0 168 78" style="position:absolute;inset:0"><defs><linearGradient id="t" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <path d="M0 0h168v30a9 9 0 0 0 0 18v30H0V48a9 9 0 0 0 0-18z" fill="url(#t)"/><g fill="#fff" fill-opacity=".3"><circle cx="142" cy="8" r="34"/><circle cx="22" cy="80" r="26"/></g></svg>`,
  );

/**
 * A sheet of paper whose filter covers the whole page, heading included, so the heading is
 * softened together with the scribbled lines. Padding of 12 leaves a page 136 wide on the 160
 * sheet and gives its shadow room.
 */
const blurred = (heading: string, widths: number[], colour: string) =>
  sheet(
    [160, 200],
    'gray',
    `<div class="col fill" style="background:#fff;padding:14px 12px;gap:7px;filter:blur(1.6px);box-shadow:0 3px 10px rgba(24,62,82,.12)"><b style="font-size:11px;line-height:15px;text-align:center;color:${colour}">${heading}</b>${scribble(widths, 5, '#B9C0C7')}</div>`,
    { padding: 12, density: 2 },
  );

/**
 * Line widths for scribble, one list for each kind of document. This list is shared by several
 * samples, so the one that wants it upside down reverses a copy: reverse works in place and would
 * otherwise also turn sample_blur6, which is built later.
 */
const long = [60, 100, 96, 100, 70, 0, 45, 100, 92, 98, 100, 55];
/**
 * Short lines at the start of each block, as in a list of entries under small headings.
 */
const list = [35, 80, 70, 0, 40, 90, 85, 60, 0, 35, 88, 66];
/**
 * Opens with two short lines and ends with two, like the address and signature of a letter.
 */
const letter = [40, 30, 0, 100, 94, 100, 88, 0, 100, 96, 40, 25];

/**
 * Price table for one language. Every row shows the same unit text and brings its own divider
 * above it, so the first divider also separates the column headings from the rows. The extra price
 * is a string that already has its thousands comma, and only the currency word is added here.
 */
const services = (heading: string, ground: Ground, rows: string[], unit: string, more: string) =>
  sheet(
    [345, 260],
    ground,
    `${title(heading, 18, ground)}${card(`<div class="row between note"><b>서비스</b><b>1장 기준</b></div>${rows.map((name) => `<div class="line"></div>${pair(`<b style="color:#242424;font-size:13px">${name}</b>`, unit)}`).join('')}`, 'flex:1;justify-content:space-between')}
    <div class="row between">${note('장수가 늘어나면')}<b style="font-size:13px">1장마다 ${more}원 추가</b></div>`,
  );

/**
 * One numbered instruction. The index is only what the picture shows; the key in the record is
 * written separately, so the two have to be kept in step by hand.
 */
const part = (index: number, heading: string, inside: string) =>
  sheet(
    [345, 224],
    'mint',
    `${row(number(index) + title(heading, 16))}${card(inside, 'flex:1;justify-content:center')}`,
  );

/**
 * Words on the left, picture on the right. With padding of 22 the row is 301 wide, so a still of
 * 120 leaves at most 181 for the heading, which is why the headings are broken by hand.
 */
const scene = (ground: Ground, heading: string, lead: string, inside: string) =>
  sheet(
    [345, 200],
    ground,
    row(
      `<div class="col tight fill">${title(heading, 20, ground)}${note(lead, 13)}</div>${inside}`,
      'fill',
    ),
    { padding: 22 },
  );

/**
 * Centred heading above a row of pictures. The padding of 28 leaves 319 across, and three pictures
 * take two gaps of 16: 104 + 92 + 84 + 32 = 312 in one panel and 104 + 92 + 88 + 32 = 316 in the
 * other. Larger pictures need a smaller gap or padding.
 */
const registration = (ground: Ground, heading: string, lead: string, inside: string) =>
  sheet(
    [375, 300],
    ground,
    `<div class="col centre tight">${title(heading, 26, ground)}${note(lead, 14)}</div><div class="fill row middle" style="gap:16px">${inside}</div>`,
    { padding: 28 },
  );

/**
 * Exported by itself rather than under a key of banners, with a grey heading where the samples use
 * coloured ones.
 */
export const blankPaper = blurred('학습자료 샘플', long, '#808080');

/** Somebody's review, unreadable; the screen lays its own words over it. */
export const blurredReview = sheet(
  [345, 190.6],
  'gray',
  `<div class="col fill middle" style="filter:blur(5px);opacity:.75">${row(`<div class="round" style="width:34px;height:34px;background:#9DECDB"></div><div class="col fill tight">${scribble([34, 22])}</div><div style="width:52px;height:22px;border-radius:12px;background:#9DECDB"></div>`)}${scribble([100, 94, 98, 60], 10, '#C9D0D6')}</div>`,
  { density: 2 },
);

/**
 * The first eight keys are made by prefixing the offer name with "banner_". The names are listed
 * as const so that each one is checked against offers; a new offer gets a list banner only once it
 * is added to that list, and a detail banner only through its own line.
 */
export const banners: Record<string, Drawing> = {
  ...Object.fromEntries(
    (
      [
        '2000',
        'vudu',
        'vocagarden',
        'labnote',
        'mocking',
        'resume_help',
        'voicecoach',
        'timeplan',
      ] as const
    ).map((name) => [`banner_${name}`, banner(345, offers[name])]),
  ),
  detail_2000: banner(375, offers[2000]),
  detail_vudu: banner(375, offers.vudu),
  detail_resume_help: banner(375, offers.resume_help),
  coupon_background: ticket('#DAF0FF', '#B0E7FF'),
  coupon_background_light_green: ticket('#EEFCFA', '#C5F5EB'),
  coupon_background_green: ticket('#5FF0D6', '#14C3A5'),
  vudu_price: sheet(
    [345, 200],
    'purple',
    card(
      `${row(pill('벨모과외 선생님 전용', 'purple'))}${row(`${title('1인 요금제', 24)}${still('abacus', 64)}`, 'between')}<div class="line"></div>${row(`${still('coin', 26)}<b style="font-size:14px">보유 캐시로 2만원 추가 할인</b>`)}`,
      'flex:1;justify-content:space-between',
    ),
  ),
  vudu_img_2: scene(
    'purple',
    '학습자료 캐시로\n*추가 할인*',
    '모아둔 캐시를 여기서 써보세요',
    still(arts.bookCash, 120),
  ),
  vudu_img_3: scene(
    'blue',
    '구매하면\n*바로 시작*',
    '수업 직전에 구매해도 충분해요',
    still(arts.pcCheck, 120),
  ),
  vudu_img_4: scene(
    'mint',
    '학생마다 다른\n*맞춤 시험지*',
    '쌍둥이 문제와 유사 문제까지',
    still(arts.paperCheck, 120),
  ),
  coupon: sheet(
    [168, 118],
    'mint',
    `<div class="fill col centre middle tight">${still(arts.coupon, 64)}<b style="font-size:13px">할인쿠폰</b></div>`,
    { padding: 8 },
  ),
  lessonMatchingRegistration: registration(
    'mint',
    '성사등록하고\n*선생님 혜택* 받으세요',
    '랭킹과 경력, 캐시까지 함께 쌓여요',
    `${still(arts.trophyUp, 104)}${still(arts.careerCard, 92)}${still(arts.bookCash, 84)}`,
  ),
  lessonMatchingRegistrationBenefit: registration(
    'blue',
    '성사등록하면\n*수업이 더 든든해요*',
    '도움 서비스와 페이백을 챙겨드려요',
    `${still(arts.handshake, 104)}${still(arts.csTalk, 92)}${still(arts.cashback, 88)}`,
  ),
  sample_blur1: blurred('학업계획서', long, '#0A6B5B'),
  sample_blur2: blurred('대학원 학업계획서', [...long].reverse(), '#0A6B5B'),
  sample_blur3: blurred('자기소개서', letter, '#0A6B5B'),
  sample_blur4: blurred('Cover Letter', letter, '#005FA3'),
  sample_blur5: blurred('Résumé', list, '#005FA3'),
  sample_blur6: blurred('Study Plan', long, '#005FA3'),
  korean_service: services(
    '국문 서비스',
    'mint',
    ['학업계획서', '자기소개서', '이력서'],
    '국문 1,200자',
    '20,000',
  ),
  english_service: services(
    '영문 서비스',
    'blue',
    ['커버레터', '이력서', '학업계획서'],
    '영문 350단어',
    '30,000',
  ),
  resume_help_step1: part(
    1,
    '신청 게시판에서 글쓰기를 눌러요',
    `${row(`<b style="font-size:14px">서비스 신청 게시판</b>`)}<div class="line"></div>${scribble([82, 64])}${button('글쓰기')}`,
  ),
  resume_help_step2: part(
    2,
    '작성한 신청 양식을 첨부해요',
    `<div class="row gray">${still('page-facing-up', 26)}<b style="font-size:13px">서비스 신청 양식.docx</b></div><div class="row">${tick()}${note('쿠폰 번호도 함께 적어주세요', 13)}</div>${button('신청글 올리기')}`,
  ),
};
