/*
 * Draws the tutors' business cards and the bus, photo and interview campaigns as HTML, collected
 * in one table of drawings. The look of a card comes from its entry in classes, and cardFront and
 * cardBack print it on the same paper. The helpers stage, hero, detail and token then set those
 * cards into whole pictures. Measures inside a card are fractions of its width, so one design
 * serves several sizes, including the name cards that the registry draws from cardFront and
 * cardUpright.
 */
import type { Drawing } from '../draw';
import { face } from '../mocks';
import { bust } from '../people';
import { card, note, pill, row, sheet, still, title } from '../text';
import { symbol } from './logo';

/**
 * Colours must stay six-digit hex, because stage and token append two digits of opacity: #12B5A6
 * with 66 becomes #12B5A666, which is 40% opaque. An empty share marks a class without a ranking,
 * and cardFront then prints the brand name alone.
 */
const classes = {
  premium: {
    name: 'Premium Class',
    share: '2%',
    light: '#C9F5EE',
    colour: '#12B5A6',
    deep: '#0A7F78',
  },
  prestige: {
    name: 'Prestige Class',
    share: '0.2%',
    light: '#FBD9DD',
    colour: '#B3202F',
    deep: '#7A0F1C',
  },
  supreme: {
    name: 'Supreme Class',
    share: '0.02%',
    light: '#FFE1C7',
    colour: '#F26A1B',
    deep: '#B84500',
  },
  plain: {
    name: '벨모과외 선생님',
    share: '',
    light: '#E9EDF0',
    colour: '#4A5560',
    deep: '#242A30',
  },
} as const;

/**
 * Includes plain, although hero and cardUpright print the share without testing it and so expect a
 * ranked class.
 */
export type Class = keyof typeof classes;

/**
 * The caller's style stands last, so it can place or turn the card and override what comes before.
 * Clipping keeps the inside within the rounded corners.
 */
const paper = (width: number, height: number, style: string, inside: string) =>
  `<div class="still" style="width:${width}px;height:${height}px;border-radius:${width * 0.03}px;overflow:hidden;box-shadow:0 ${width * 0.03}px ${width * 0.08}px rgba(20,24,32,.28);${style}">${inside}</div>`;

/** The printed side with the tutor's details, 9 by 5 like a real card. */
export const cardFront = (kind: Class, width: number, style = '') => {
  // The deep shade is left out because the front uses just the accent colour on white.
  const { name, share, colour } = classes[kind];
  // Gives the type size as a fraction of the card's width: 0.082 on a card 300 wide is 24.6
  // pixels.
  const size = (part: number) => `font-size:${width * part}px;line-height:1.45`;
  // Height follows from width, so 144 gives exactly 80, the height of the registry's nameCard1.
  return paper(
    width,
    (width * 5) / 9,
    `background:#fff;${style}`,
    `<div style="position:absolute;inset:0 auto 0 0;width:2.5%;background:${colour}"></div>
     <div class="col between" style="position:absolute;inset:9% 8% 9% 10%;gap:0">
       <div><b style="display:block;${size(0.082)};font-weight:800">김하늘</b><span style="display:block;${size(0.042)};color:#808080">영어 전문 선생님</span></div>
       <div style="${size(0.04)};color:#5D5D5D">${share ? `벨모과외 상위 ${share} 선생님` : '벨모과외'}<b style="display:block;${size(0.056)};color:${colour}">${name}</b></div>
     </div><div style="position:absolute;right:8%;top:11%">${symbol(width * 0.13)}</div>`,
  );
};

/**
 * Takes the same arguments as cardFront, which lets detail pick one of the two and call it alike.
 */
export const cardBack = (kind: Class, width: number, style = '') => {
  const { name, colour, deep } = classes[kind];
  // The white sign gets a gradient id of its own, as symbol builds the id from the light colour.
  // Front and back can thus lie in one picture without sharing a gradient.
  return paper(
    width,
    (width * 5) / 9,
    `background:linear-gradient(135deg,${colour},${deep});${style}`,
    `<div class="col centre middle" style="position:absolute;inset:0;gap:${width * 0.03}px">${symbol(width * 0.17, ['#FFFFFF', '#FFFFFFD0', '#FFFFFF'])}
     <b style="color:#fff;font-size:${width * 0.062}px;line-height:1.3;letter-spacing:.02em">${name}</b></div>`,
  );
};

/** The upright design of the same card. */
export const cardUpright = (kind: Class, width: number) => {
  // There is no paper here: the card fills its frame, and width merely scales the sign and the
  // type. It should equal the frame's width, as in the registry's 80 by 136.
  const { name, share, colour, deep } = classes[kind];
  return `<div class="col" style="position:absolute;inset:0;background:#fff;gap:0">
    <div class="row middle" style="height:44%;background:linear-gradient(135deg,${colour},${deep})">${symbol(width * 0.36, ['#FFFFFF', '#FFFFFFD0', '#FFFFFF'])}</div>
    <div class="col centre middle fill" style="gap:${width * 0.03}px"><b style="font-size:${width * 0.16}px;line-height:1.2">김하늘</b><span style="font-size:${width * 0.082}px;line-height:1.3;color:#808080">벨모과외 상위 ${share}</span><b style="font-size:${width * 0.1}px;line-height:1.2;color:${colour}">${name}</b></div></div>`;
};

/**
 * The coloured wash is absolutely positioned, so it would paint over ordinary text. That is why
 * hero and detail give their blocks position:relative.
 */
const stage = (height: number, kind: Class, inside: string) => {
  const { light, colour } = classes[kind];
  return sheet(
    [375, height],
    'white',
    `<div style="position:absolute;inset:0;background:linear-gradient(165deg,#fff,${light} 55%,${colour}66)"></div>${inside}`,
    { padding: 32 },
  );
};

/**
 * Both cards are placed from the bottom edge, so a taller sheet moves them together: tops of 150
 * and 270 at height 440 become 168 and 288 at 458. The front comes second and overlaps the back.
 */
const hero = (height: number, kind: Class) =>
  stage(
    height,
    kind,
    `<div class="col centre tight" style="position:relative"><b style="font-size:14px;color:${classes[kind].deep}">벨모과외 상위 ${classes[kind].share} 선생님</b>
      <b style="font-size:34px;line-height:44px;font-weight:900;letter-spacing:-.03em;color:${classes[kind].colour}">${classes[kind].name}</b>${note('선생님의 이름을 더 빛나게 할 명함', 14)}</div>
    ${cardBack(kind, 232, `position:absolute;left:32px;top:${height - 290}px;transform:rotate(-9deg)`)}${cardFront(kind, 246, `position:absolute;left:98px;top:${height - 170}px;transform:rotate(5deg)`)}`,
  );

/**
 * The side decides the pill, the heading and the card function, so the three cannot disagree.
 */
const detail = (height: number, kind: Class, side: 'front' | 'back') =>
  stage(
    height,
    kind,
    `<div class="col centre tight" style="position:relative">${pill(side === 'front' ? '앞면' : '뒷면', 'gray')}${title(side === 'front' ? '선생님의 정보를 한눈에' : '어디서나 돋보이는 색', 20)}</div>
    <div class="fill row middle" style="position:relative">${(side === 'front' ? cardFront : cardBack)(kind, 300)}</div>`,
  );

/** The small round picture beside a tip. */
const token = (kind: Class, isPair = true) =>
  sheet(
    [120, 120],
    'white',
    `<div style="position:absolute;inset:0;background:linear-gradient(150deg,${classes[kind].light},${classes[kind].colour}99)"></div>${isPair ? cardBack(kind, 72, 'position:absolute;left:17px;top:15px;transform:rotate(-10deg)') : ''}${cardFront(kind, 76, `position:absolute;left:${isPair ? 30 : 22}px;top:${isPair ? 59 : 39}px;transform:rotate(6deg)`)}`,
  );

/**
 * Type and portrait scale with the height, and width sets just the length of the strip. The name
 * is about 12 pixels on the bus at height 38 and 29 on the banner at 94.
 */
const advert = (width: number, height: number) =>
  `<div class="still" style="width:${width}px;height:${height}px;overflow:hidden;background:linear-gradient(100deg,#14DBBA,#0094FF)">
    <div style="position:absolute;right:${height * 0.2}px;bottom:0;width:${height}px;height:${height}px">${bust('tutorWoman')(height)}</div>
    <div style="position:absolute;left:${height * 0.24}px;top:0;bottom:0" class="col middle tight"><b style="color:#fff;font-size:${height * 0.17}px;line-height:1.3">중·고등 영어 전문</b><b style="color:#fff;font-size:${height * 0.31}px;line-height:1.25;font-weight:900">하늘쌤</b></div></div>`;

/** A city bus from its side, with the advert along it. */
const bus = (width: number, style = '') => {
  // Centre 92 plus radius 13 puts the foot of the wheel at 105, the lower edge of the drawing.
  const wheel = (x: number) =>
    `<circle cx="${x}" cy="92" r="13" fill="#2B333B"/><circle cx="${x}" cy="92" r="6" fill="#C4CCD3"/>`;
  // The bus is drawn at 300 by 105 and scaled as a whole, advert included. A transform does not
  // change layout size, so the outer box states it: 330 wide gives a scale of 1.1 and a height of
  // 115.5. The advert fits between the windows, which end at 37, and the dark strip at 84, and
  // stops at 236, before the door at 242.
  return `<div class="still" style="width:${width}px;height:${width * 0.35}px;${style}"><div style="position:absolute;left:0;top:0;width:300px;height:105px;transform:scale(${width / 300});transform-origin:0 0">
    <svg viewBox="0 0 300 105" style="position:absolute;inset:0;width:300px;height:105px"><defs><linearGradient id="bus" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#4AA3F0"/><stop offset="1" stop-color="#1B6FD0"/></linearGradient></defs>
      <path d="M14 4h268c8 0 12 5 13 13l3 50v20c0 4-2 6-6 6H8c-4 0-6-2-6-6V16C2 9 7 4 14 4z" fill="url(#bus)"/><path d="M8 84h284v8H8z" fill="#0E4E9A"/>
      ${[10, 56, 102, 148, 194].map((x) => `<rect x="${x}" y="12" width="42" height="25" rx="4" fill="#D7F0FF"/><path d="M${x + 4} 33l16-17h9l-16 17z" fill="#fff" opacity=".7"/>`).join('')}
      <rect x="242" y="12" width="22" height="70" rx="3" fill="#BFE2FA"/><path d="M270 12h12c4 0 6 3 6 6l3 30h-21z" fill="#D7F0FF"/><rect x="290" y="66" width="7" height="7" rx="2" fill="#FFE27A"/>${wheel(52)}${wheel(222)}</svg>
    <div style="position:absolute;left:10px;top:42px;border-radius:3px;overflow:hidden">${advert(226, 38)}</div></div></div>`;
};

/**
 * The road starts at 150 of 200, which is 310 on the sheet of 360. The bus stands at 202 and is
 * 115.5 high, so its wheels end at 317.5, on the road.
 */
const city = `<svg viewBox="0 0 375 200" style="position:absolute;left:0;bottom:0;width:375px;height:200px"><path d="M0 90h40V50h44v60h30V30h50v70h36V66h40v50h34V20h46v70h55v110H0z" fill="#fff" fill-opacity=".5"/><path d="M0 150h375v50H0z" fill="#C3D3DF"/><path d="M10 176h50M100 176h50M190 176h50M280 176h50" stroke="#fff" stroke-width="4"/></svg>`;

/**
 * Takes the width that the portrait beside it in interview2 leaves over.
 */
const article = card(
  `${row(`<b style="font-size:12px;color:#11B69A">인터뷰</b>`)}${title('“학생이 스스로 묻는 수업을 만듭니다”', 15)}${note('벨모과외 스타강사 김하늘 선생님 심층 인터뷰')}`,
  'flex:1;padding:14px',
);

/**
 * The interviews spread a finished sheet and add a file name that differs from their key.
 * nameCard1 shows a single front, while the other name cards lay it over a back.
 */
export const membership: Record<string, Drawing> = {
  busAdvertisement: sheet(
    [375, 360],
    'blue',
    `${city}<div class="col centre tight" style="position:relative">${pill('스타강사 버스광고 캠페인', 'blue')}${title('*전국 스타강사*가 되어\n도시를 달려보세요', 27, 'blue')}</div>${bus(330, 'position:absolute;left:22px;top:202px')}`,
    { padding: 32 },
  ),
  busAdDetail: sheet([345, 118.4], 'blue', `<div class="fill row middle">${bus(310)}</div>`, {
    padding: 4,
  }),
  busBanner: sheet([345, 94], 'white', advert(345, 94), { padding: 0 }),
  busBanner2: sheet(
    [345, 130],
    'mint',
    row(
      `${still('camera', 78)}${(['tutorWoman', 'tutorMan'] as const).map((who, index) => `<div class="still" style="width:78px;height:96px;background:#fff;padding:6px;border-radius:6px;box-shadow:0 4px 10px rgba(24,62,82,.16);transform:rotate(${index ? 5 : -5}deg)"><div class="still" style="width:66px;height:66px;overflow:hidden;background:${index ? '#DAF0FF' : '#FFEBF2'}">${bust(who)(66)}</div><div style="text-align:center;font-size:9px;line-height:18px;color:#808080">프로필 사진</div></div>`).join('')}`,
      'fill middle',
    ),
    { padding: 12 },
  ),
  nameCard1: token('plain', false),
  nameCard2: token('prestige'),
  nameCard3: token('plain'),
  nameCard4: token('premium'),
  nameCard5: token('supreme'),
  supremeClass: hero(458, 'supreme'),
  prestigeClass: hero(440, 'prestige'),
  premiumClass: hero(440, 'premium'),
  supremeClassDetail1: detail(350, 'supreme', 'front'),
  supremeClassDetail2: detail(350, 'supreme', 'back'),
  prestigeClassDetail1: detail(360, 'prestige', 'front'),
  prestigeClassDetail2: detail(360, 'prestige', 'back'),
  premiumClassDetail1: detail(360, 'premium', 'front'),
  premiumClassDetail2: detail(360, 'premium', 'back'),
  interview1: {
    ...sheet(
      [375, 360],
      'orange',
      `<div class="col centre tight">${pill('스타강사 브랜딩 캠페인', 'orange')}${title('선생님의 이야기를\n*기사로 전해드려요*', 27, 'orange')}</div>
      <div class="fill row middle" style="gap:14px">${still(bust('tutorMan'), 126)}${still('studio-microphone', 92)}${still('newspaper', 104)}</div>`,
      { padding: 32 },
    ),
    file: 'newsInterview1',
  },
  interview2: {
    ...sheet(
      [345, 229.7],
      'gray',
      `<div class="row" style="background:#fff;border:2px solid #14DBBA;border-radius:22px;padding:8px 16px;justify-content:space-between"><b style="font-size:14px">하늘쌤</b>${still('magnifying-glass-tilted-left', 22)}</div>
      ${row(article + face('tutorWoman', 76), 'fill')}`,
    ),
    file: 'newsInterview2',
  },
};
