/*
 * Composes the app's pictures by key. An entry is a function from a side length, the unit, to
 * markup, made by art from motif strings with marks and overlays, by group from several finished
 * arts, taken from the busts, or written out in place. The helpers for letters, balloons and stars
 * never see the unit: their numbers are pixels in a field of 100 by 100, while group, safeGlow and
 * writeButton reckon from the unit itself. The table is built as the module loads, so the
 * constants it uses must stand above it.
 */
import { type Art, art } from '../draw';
import { bust, silhouette } from '../people';
import { appIcon, symbol } from './logo';

/**
 * The point x, y is the middle of the text, not its corner: left and top put the corner there, and
 * the translate moves the box back by half its own size, however wide the words turn out. With a
 * line height of 1 the box is as tall as the font, so ON at y 50.5 and size 17 reaches from 42 to
 * 59. The nowrap keeps a word in one piece near the right edge, where the room for it shrinks.
 */
const letter = (text: string, x: number, y: number, size: number, colour = '#fff') =>
  `<b style="position:absolute;left:${x}px;top:${y}px;font-size:${size}px;line-height:1;color:${colour};transform:translate(-50%,-50%);font-weight:900;white-space:nowrap">${text}</b>`;

/**
 * Here x and y are the upper left corner, unlike in letter and star. The 60 by 50 drawing is
 * stretched to w by h without keeping its proportions: at 84 by 66 it grows 1.4 times across and
 * 1.32 times down. The tail is drawn on the left, and a right one comes from mirroring the whole
 * balloon in its place, so words must be laid over it separately or they would be mirrored too.
 * The gradient id comes from the second colour, so balloons in one picture that share it must
 * share the first as well.
 */
const balloon = (
  x: number,
  y: number,
  w: number,
  h: number,
  from: string,
  to: string,
  tail: 'left' | 'right',
) =>
  `<svg viewBox="0 0 60 50" preserveAspectRatio="none" style="position:absolute;left:${x}px;top:${y}px;width:${w}px;height:${h}px;${tail === 'right' ? 'transform:scaleX(-1);' : ''}filter:drop-shadow(0 1.2px 1.8px rgba(36,36,36,.2))">
    <defs><linearGradient id="b${to.slice(1)}" x1=".2" y1="0" x2=".8" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
    <path d="M14 1h32a13 13 0 0 1 13 13v12a13 13 0 0 1-13 13H26L14.5 48.5c-1.5 1.2-3.5.2-3.5-1.7V39A13 13 0 0 1 1 26V14A13 13 0 0 1 14 1z" fill="url(#b${to.slice(1)})"/>
    <path d="M14 4h26c-20 2-32 8-35 20V14a10 10 0 0 1 9-10z" fill="#fff" fill-opacity=".28"/></svg>`;

/** Puts finished arts into one picture, each with its centre and size in per cent. */
export const group =
  (parts: [Art, x: number, y: number, size: number][]): Art =>
  (unit) =>
    parts
      .map(([draw, x, y, size]) => {
        // The side serves twice: it is the size of the box and the unit handed to the part, so
        // each art draws itself as if it were a whole picture of that size. A part of 56 per cent
        // in a unit of 200 gets 112.
        const side = (size / 100) * unit;
        // Turns the centre into a corner: with unit 200, a part at 70, 69 and size 56 has its
        // centre at 140, 138 and starts at 84, 82. The box is positioned because busts and
        // silhouettes fill their nearest positioned parent. Later parts lie over earlier ones,
        // which is why a mark comes last in its list, on a layer of size 100.
        return `<div style="position:absolute;left:${(x / 100) * unit - side / 2}px;top:${(y / 100) * unit - side / 2}px;width:${side}px;height:${side}px">${draw(side)}</div>`;
      })
      .join('');

/**
 * Here x and y are the centre, so a star at 50, 50 of size 80 starts at 10, 10. The stroke is
 * painted like the fill, and its round joins soften the points. With outline the star turns white
 * and only the first colour shows, as the line round it. Stars of one colour pair repeat the same
 * gradient id in a picture, which does no harm as their gradients are equal.
 */
const star = (
  x: number,
  y: number,
  size: number,
  [light, deep]: readonly [string, string],
  outline = false,
) =>
  `<svg viewBox="0 0 32 32" style="position:absolute;left:${x - size / 2}px;top:${y - size / 2}px;width:${size}px;height:${size}px;filter:drop-shadow(0 1px 1.5px rgba(36,36,36,.2))">
    <defs><linearGradient id="st${deep.slice(1)}" x1=".3" y1="0" x2=".7" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></linearGradient></defs>
    <path d="M16 3.5l3.7 7.9 8.6 1.1-6.3 6 1.6 8.5L16 22.8 8.4 27l1.6-8.5-6.3-6 8.6-1.1z" fill="${outline ? '#fff' : `url(#st${deep.slice(1)})`}" stroke="${outline ? light : `url(#st${deep.slice(1)})`}" stroke-width="2.6" stroke-linejoin="round"/></svg>`;

/**
 * Light colour first, then deep, the order star expects. The keys are the tiers that stars
 * accepts, and the deep colour ends up in the gradient id, so it should differ from tier to tier.
 */
const tiers = {
  mint: ['#5FF0D6', '#0FB89B'],
  gold: ['#FFE27A', '#FFB01F'],
  silver: ['#D9E3EA', '#9FB2C0'],
  bronze: ['#FFC08C', '#F07A2B'],
} as const;

/**
 * Centre x, centre y and size of each star, by the number of stars. The rows stay inside the field
 * of 100 and the stars nearly touch: with two, the boxes reach from 4 to 54 and from 46 to 96.
 * Overlaps are settled by order, so in the row of three the lower stars lie over the top one.
 */
const spots: Record<number, [number, number, number][]> = {
  1: [[50, 50, 74]],
  2: [
    [29, 52, 50],
    [71, 52, 50],
  ],
  3: [
    [50, 28, 46],
    [27, 66, 46],
    [73, 66, 46],
  ],
  4: [
    [28, 29, 44],
    [72, 29, 44],
    [28, 71, 44],
    [72, 71, 44],
  ],
};
/**
 * The count must have a row in spots, 1 to 4; the type lets other numbers through, but they would
 * throw while the module loads. No motif is used, so the stars are all in the overlay: a count of
 * 3 draws at 50, 28, then 27, 66, then 73, 66.
 */
const stars = (count: number, tier: keyof typeof tiers) =>
  art([], { over: spots[count].map(([x, y, s]) => star(x, y, s, tiers[tier])).join('') });

/**
 * The track leaves 6 at each side and 24 above and below. The knob of 42 with a gap of 5 above and
 * below fills the height of 52, so changing one of these means changing the others. It starts at 6
 * + 88 - 5 - 42 = 47, and the letters have the stretch to the left of that.
 */
const toggle = `<div style="position:absolute;left:6px;top:24px;width:88px;height:52px;border-radius:26px;background:linear-gradient(160deg,#5FF0D6,#0FB89B);box-shadow:0 2px 4px rgba(36,36,36,.2),inset 0 2px 3px rgba(255,255,255,.4)">
  <div style="position:absolute;right:5px;top:5px;width:42px;height:42px;border-radius:50%;background:linear-gradient(160deg,#fff,#DDEBE8);box-shadow:0 1px 3px rgba(36,36,36,.3)"></div></div>${letter('ON', 32, 50.5, 17)}`;

/**
 * Covers 42 to 92 both ways, the lower right of the sheet it is stamped on, and its slightly clear
 * ground lets the paper show through. The page's styles count borders into the width, so 50 less
 * twice 3.5 leaves 43 for two lines of 13 each.
 */
const seal = `<div style="position:absolute;left:42px;top:42px;width:50px;height:50px;border-radius:50%;border:3.5px solid #FF3A1E;color:#FF3A1E;background:rgba(255,255,255,.85);transform:rotate(-14deg);display:flex;align-items:center;justify-content:center;text-align:center;font-weight:900;font-size:10.5px;line-height:13px">참<br>잘했어요</div>`;

/**
 * The second balloon comes later and so lies over the first where they meet. Each letter is
 * centred on the balloon's body, not on its whole box, as the tail takes the lower part: the
 * body's middle is at 20 of 50, so the first gives x 3 + 30 = 33 and y 8 + 20 = 28, close to the
 * 27.5 used.
 */
const qa = `${balloon(3, 8, 60, 50, '#5FF0D6', '#0FB89B', 'left')}${letter('Q', 33, 27.5, 25)}
  ${balloon(38, 44, 58, 49, '#7CC8FF', '#0082E0', 'right')}${letter('A', 67, 63, 24)}`;

/** What each picture shows; groups of different sizes draw the same thing from here. */
export const arts = {
  addSubject: art(['books 48 48 86'], { mark: 'plus' }),
  ai: art(['robot 50 52 82', 'sparkles 84 18 30']),
  anxiousFace: art(['anxious-face-with-sweat']),
  applause: art([
    'clapping-hands-light 47 55 80',
    'party-popper 80 22 36 flip',
    'sparkles 20 18 24',
  ]),
  bag: art(['backpack']),
  blocked: group([
    [() => silhouette('#C3CAD1', '#98A2AC'), 46, 46, 92],
    [art([], { mark: 'no' }), 50, 50, 100],
  ]),
  book: art(['books']),
  bookCash: art(['green-book 42 47 80', 'coin 72 70 48']),
  bookSearch: art(['blue-book 42 47 82 mint', 'magnifying-glass-tilted-left 68 66 56']),
  cannotFind: art(['magnifying-glass-tilted-left 50 50 86 muted'], {
    over: letter('?', 41.5, 42, 34, '#8C98A3'),
  }),
  card: art(['credit-card 50 48 90 mint'], { mark: 'check' }),
  careerCard: art(['identification-card 48 46 88 mint', 'briefcase 74 72 44']),
  cashback: art(['money-bag 44 50 80', 'coin 78 74 38'], {
    over: '<svg viewBox="0 0 100 100" style="position:absolute;inset:0"><path d="M60 16a30 30 0 0 1 29 30" fill="none" stroke="#14DBBA" stroke-width="7" stroke-linecap="round"/><path d="M97 38L89 50 78 41z" fill="#14DBBA" stroke="#14DBBA" stroke-width="3" stroke-linejoin="round"/></svg>',
  }),
  caution: art(['warning']),
  certified: art(['shield 48 50 88 mint', 'graduation-cap 50 46 46'], { mark: 'check' }),
  checkDeposit: art(['bank 44 46 82', 'magnifying-glass-tilted-left 72 70 52']),
  complete: art(['spiral-calendar 46 48 84'], { mark: 'check' }),
  coupon: art(['ticket 48 50 92', 'sparkles 80 20 28']),
  customerCenter: art(['woman-office-worker-light 44 50 86', 'headphone 76 70 44']),
  csTalk: art(['headphone 50 42 78'], {
    over: `${balloon(30, 46, 56, 46, '#5FF0D6', '#0FB89B', 'right')}<svg viewBox="0 0 56 40" style="position:absolute;left:30px;top:46px;width:56px"><circle cx="17" cy="18" r="3.6" fill="#fff"/><circle cx="28" cy="18" r="3.6" fill="#fff"/><circle cx="39" cy="18" r="3.6" fill="#fff"/></svg>`,
  }),
  data: art(['card-file-box 50 54 84', 'graduation-cap 50 22 46']),
  dataBlue: art(['file-cabinet 47 50 84 hue=-10', 'bar-chart 74 72 44']),
  diamond: art(['gem-stone 50 52 84', 'sparkles 82 18 28']),
  document: art(['memo']),
  engineering: art(['chart-increasing 46 54 78', 'graduation-cap 66 26 54 10']),
  excellent: art(['hundred-points 50 54 80', 'star 82 20 32 12']),
  findTeacher: group([
    [bust('tutorWoman'), 42, 46, 78],
    [art(['magnifying-glass-tilted-left']), 68, 66, 56],
  ]),
  folder: art(['open-file-folder 50 52 92', 'page-facing-up 50 30 40 6']),
  freeSafe: art(['shield 50 50 92 mint']),
  guidebook: art(['open-book 50 54 90 mint', 'bookmark 72 26 34']),
  handshake: art(['handshake 50 54 84', 'sparkles 22 18 24']),
  heartOff: art(['red-heart 50 52 84 muted']),
  highfive: group([
    [bust('tutorWoman'), 24, 70, 56],
    [bust('boy'), 76, 70, 56],
    [art(['raised-hand-light 50 50 100 16']), 40, 30, 36],
    [art(['raised-hand-light 50 50 100 -16 flip']), 60, 30, 36],
    [art(['sparkles']), 50, 8, 18],
  ]),
  idCheck: art(['identification-card 48 48 92 mint'], { mark: 'check' }),
  idLabel: art(['identification-card 46 48 90', 'rosette 76 70 46 hue=170']),
  idNo: art(['identification-card 48 48 92 muted'], { mark: 'no' }),
  idAlert: art(['identification-card 48 48 92 hue=170'], { mark: 'alert' }),
  idea: art(['light-bulb 50 54 84', 'sparkles 82 20 26']),
  identity: art(['mobile-phone 38 50 82', 'identification-card 66 64 58 mint']),
  infoCheck: art(['page-with-curl 45 48 84', 'rosette 74 70 46 hue=170']),
  location: art(['round-pushpin 52 44 78'], {
    over: '<div style="position:absolute;left:22px;top:78px;width:60px;height:16px;border-radius:50%;background:rgba(20,219,186,.28);z-index:-1"></div>',
  }),
  magic: art(['magic-wand']),
  map: art(['world-map 48 56 90 mint', 'round-pushpin 60 30 50']),
  megaphoneBlue: art(['loudspeaker 50 50 92 hue=-135']),
  megaphonePink: art(['loudspeaker']),
  megaphonePurple: art(['loudspeaker 50 50 92 hue=-75']),
  memo: art(['spiral-notepad 44 50 82', 'red-question-mark 76 66 46 hue=170']),
  microphone: art(['studio-microphone']),
  noBookmark: art(['bookmark 50 50 84 muted']),
  noCareer: art(['briefcase 50 52 84 muted']),
  noCart: art(['shopping-cart 48 52 88 muted']),
  noCash: art(['purse 50 52 84 muted']),
  noChat: art(['speech-balloon 50 50 92 muted'], {
    over: '<svg viewBox="0 0 100 100" style="position:absolute;inset:0"><circle cx="33" cy="46" r="5" fill="#A8B1BA"/><circle cx="50" cy="46" r="5" fill="#A8B1BA"/><circle cx="67" cy="46" r="5" fill="#A8B1BA"/></svg>',
  }),
  noCoupon: art(['ticket 50 50 92 muted'], { mark: 'none' }),
  noFolder: art(['open-file-folder 50 52 90 muted']),
  noPass: art(['star 50 50 88 muted']),
  noReceipt: art(['receipt 48 50 88 muted'], { mark: 'none' }),
  noReply: art(['left-speech-bubble 50 50 90 muted']),
  noReport: art(['clipboard 48 50 88 muted'], { mark: 'none' }),
  noRequest: art(['page-with-curl 46 48 86 muted'], { mark: 'none' }),
  noRequestTeacher: art(['teacher-light 50 50 92 muted']),
  noWrite: art(['memo 50 50 88 muted']),
  paper: art(['page-facing-up 46 48 86', 'seedling 76 70 44']),
  paperCheck: art(['page-with-curl 46 48 88'], { mark: 'check' }),
  paperPlane: art(['paper-plane 52 48 84']),
  pass: art(['mobile-phone 46 50 90'], {
    mark: 'check',
    over: `<div style="position:absolute;left:24px;top:25px;width:44px;height:50px;border-radius:5px;background:#fff"></div>${letter('PASS', 46, 50, 15, '#0FA38A')}`,
  }),
  person: art(['person-light 50 50 88']),
  picture: art(['framed-picture 50 50 90 muted']),
  pcCheck: art(['desktop-computer 48 50 90'], { mark: 'check' }),
  present: art(['wrapped-gift 50 53 84', 'sparkles 84 18 26']),
  qna: art([], { over: qa }),
  qnaBook: art(['closed-book 46 50 88 hue=170'], { over: letter('?', 48, 44, 38) }),
  rank: art(['1st-place-medal']),
  receipt: art(['receipt 44 48 88', 'coin 74 72 42']),
  report: art(['clipboard 44 48 86', 'warning 74 70 46']),
  request: art(['clipboard 44 48 88', 'backpack 74 70 44']),
  requestAdd: art(['clipboard 46 48 88'], { mark: 'plus' }),
  requestWrite: art(['clipboard 44 48 88', 'pencil 72 66 54']),
  review: art(['speech-balloon 50 52 94 hue=0'], {
    over: [26, 50, 74].map((x) => star(x, 46, 24, tiers.gold)).join(''),
  }),
  rocket: art(['rocket']),
  safeNumber: art(['telephone-receiver 42 48 76 hue=180', 'shield 70 68 52 mint']),
  safeNumberReasons: art(['mobile-phone 38 50 84', 'thumbs-up-light 70 62 58']),
  // Written out because the glow has to lie under the shield, so its markup comes first. The
  // gradient reaches to the farthest corner, about 70.7 at unit 100, and 70 per cent of that is
  // 49.5: the glow has faded out just before the circle's edge at 50, and no rim shows.
  safeGlow: (unit) =>
    `<div style="position:absolute;inset:0;border-radius:50%;background:radial-gradient(circle,rgba(0,148,255,.34),rgba(20,219,186,.16) 45%,rgba(255,255,255,0) 70%)"></div>${art(['shield 50 50 40'])(unit)}`,
  safePayment: art(['shield 48 50 92 mint', 'money-bag 50 50 46']),
  search: art(['magnifying-glass-tilted-left']),
  searching: art(['page-facing-up 42 46 84', 'magnifying-glass-tilted-left 66 64 58']),
  send: art(['envelope 44 60 74', 'paper-plane 68 30 52']),
  shoppingBasket: art(['shopping-bags']),
  stamp: art(['page-facing-up 42 46 84'], { over: seal }),
  student: bust('boy'),
  studentGirl: bust('girl'),
  subject: art(['books 50 50 88']),
  tax: art(['receipt 42 48 86', 'office-building 72 66 52']),
  teacher: art(['woman-teacher-light']),
  teacherBan: art(['man-teacher-light 46 48 84 muted'], { mark: 'no' }),
  teacherCheck: art(['woman-teacher-light 46 48 86'], { mark: 'check' }),
  teacherId: art(['identification-card 46 54 86 purple', 'graduation-cap 68 24 50 8']),
  teacherWrite: art(['memo 38 46 74', 'writing-hand-light 64 62 68']),
  tip: art(['honey-pot 50 52 86', 'sparkles 84 16 26']),
  tipGreen: art(['four-leaf-clover 74 74 44'], {
    over: `${balloon(4, 12, 84, 66, '#7BE38B', '#1FA856', 'left')}${letter('TIP', 46, 37, 30)}`,
  }),
  toggleOn: art([], { over: toggle }),
  trophyUp: art(['trophy 46 50 88'], { mark: 'up' }),
  tube: art(['television 50 50 90 mint', 'play-button 43 58 34 hue=150']),
  levelUp: group([
    [(side) => symbol(side), 47, 46, 92],
    [art([], { mark: 'up' }), 50, 50, 100],
  ]),
  renewal: group([
    [appIcon, 43, 43, 78],
    [art(['rocket']), 70, 69, 56],
  ]),
  video: art(['laptop 50 54 92', 'play-button 50 42 36 hue=150']),
  vote: art(['ballot-box-with-ballot 48 50 88'], {}),
  // Inset and shadow are shares of the unit, so the button looks alike at every size: at 100 the
  // disc is 92 wide with a shadow 2 down and 4 soft, at 50 it is 46 with 1 and 2. The inset leaves
  // the shadow some room inside the picture. The pencil follows the disc to lie on top of it.
  writeButton: (unit) =>
    `<div style="position:absolute;inset:${unit * 0.04}px;border-radius:50%;background:linear-gradient(150deg,#35EBCD,#0FA68C);box-shadow:0 ${unit * 0.02}px ${unit * 0.04}px rgba(36,36,36,.3)"></div>${art(['pencil 50 48 50'])(unit)}`,
  wallet: art(['wallet 50 52 84', 'coin 82 22 28']),
  star1: stars(1, 'bronze'),
  star2: stars(2, 'silver'),
  star3: stars(3, 'gold'),
  star4: stars(4, 'mint'),
  noStar: art([], { over: star(50, 50, 80, ['#B4BEC7', '#D9E0E5'], true) }),
  mom: bust('mom'),
  dad: bust('dad'),
  trophy1: art(['trophy'], { over: letter('1', 50, 35, 28, '#B06A00') }),
  trophy2: art(['trophy 50 50 92 muted'], { over: letter('2', 50, 35, 28, '#5F6B76') }),
  trophy3: art(['trophy 50 50 92 hue=-18'], { over: letter('3', 50, 35, 28, '#7A3B12') }),
} satisfies Record<string, Art>;
