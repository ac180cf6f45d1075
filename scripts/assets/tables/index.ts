/*
 * Gathers the app's pictures into a list of groups, each tying a place in the registry to a folder
 * and a table of drawings. Finished markup is wrapped by free or icon, while square takes a
 * drawing function together with a side. The helpers each and open do this for whole tables at one
 * size. The entries are built as the module loads, so the helpers must be defined above the lists.
 * Pictures that do not belong in the registry are kept apart in loose, where the icons for phones
 * are drawn at 1024 and the splash at 512, with a single density.
 */
import { type Art, type Drawing, art, free, named, square } from '../draw';
import { anyone, avatar, classroom, unknown } from '../people';
import { arts } from './arts';
import { bankLogos } from './banks';
import { banners, blankPaper, blurredReview } from './banners';
import { guides } from './guides';
import { examples } from './guides/examples';
import { face, gradeBadge, grades, level, pins, schoolYear } from './icons';
import { appIcon, centred, iconGround, iconSign, marks, symbol } from './logo';
import { cardFront, cardUpright, membership } from './membership';
import { safePersons, scenes } from './scenes';

/**
 * One batch of pictures that share a registry place and a folder. The groups below and the loose
 * ones have the same shape, so code that handles one list can handle the other.
 */
export interface Group {
  /** The place in the registry, below `images`. */
  path: string;
  /**
   * Uses slashes where path uses dots, but it is not derived from path and has to be given by
   * hand. For example, illustration._30 goes with illustration/30, and bank goes with icons/bank.
   * It may be empty, as it is for the examples and for the page group.
   */
  folder: string;
  /**
   * The key is the picture's name within the group. The word film stands in for a drawing at the
   * two loading entries of logo.velmostudy. It carries no size or markup, so a reader must test
   * for the string before touching the fields of a Drawing.
   */
  pictures: Record<string, Drawing | 'film'>;
}

/**
 * Turns a table of drawing functions into squares of one side and keeps the keys and their order.
 * The function itself is handed to square, not its result. With side 40, the entry idea becomes
 * square(40, draw). An empty table gives an empty result.
 */
const each = (side: number, table: Record<string, Art>) =>
  Object.fromEntries(Object.entries(table).map(([key, draw]) => [key, square(side, draw)]));

/**
 * Like each, but fixed at 100 by 100 and drawn on the spot, because free takes markup and not a
 * function. The illustration group spreads several of these results between entries written out
 * singly. When a key comes twice in such a spread, the later value silently replaces the earlier
 * one, so check for the name before adding a picture.
 */
const open = (table: Record<string, Art>) =>
  Object.fromEntries(Object.entries(table).map(([key, draw]) => [key, free(100, 100, draw(100))]));

/** A small picture of its own shape, for each density. */
const icon = (width: number, height: number, html: string): Drawing => ({
  size: [width, height],
  html,
  densities: [1, 2, 3],
});

/**
 * Centres a drawing on a pale grey ground. The result is markup alone, so the caller gives the
 * same width and height once more to free; if the two differ, the drawing is no longer in the
 * middle.
 */
const thumb = (width: number, height: number, draw: Art) => {
  // The drawing's box is half the height, whatever the width. A 180 by 120 thumbnail gets a box of
  // 60 at left 60 and top 30, and one of 120 by 84 gets 42 at left 39 and top 21.
  const side = height * 0.5;
  // The ground comes first so that the drawing paints over it. The drawing is given the side of
  // its box as its unit, which keeps anything it measures in pixels in proportion to the box.
  return `<div style="position:absolute;inset:0;background:linear-gradient(150deg,#F8F8F8,#ECEFF1)"></div>
    <div style="position:absolute;left:${(width - side) / 2}px;top:${(height - side) / 2}px;width:${side}px;height:${side}px">${draw(side)}</div>`;
};

/**
 * A short name for the same object, not a copy, to keep the long tables below readable.
 */
const a = arts;

/**
 * Paths may nest: illustration holds pictures of its own and is also the parent of
 * illustration._30 and its neighbours, so a picture there must not take a key like _30. An empty
 * path puts the examples directly at the top. The same art often appears in several groups at
 * different sizes, as cstalk does at 60, 80 and 100, so a change in arts reaches them all. Where
 * named is used, the name it is given differs from the key, as with QandA and qanda, so renaming
 * one leaves the other as it was.
 */
export const groups: Group[] = [
  {
    path: 'avartar.circle',
    folder: 'avartar/circle',
    pictures: {
      pink: square(100, avatar('tutorWoman', 'pink')),
      blue: square(100, avatar('tutorMan', 'blue')),
      blue_sm: square(24, anyone('blue')),
      blue_md: square(40, anyone('blue')),
      blue_lg: square(60, anyone('blue')),
      blue_xl: square(100, anyone('blue')),
      gray_sm: square(24, anyone('gray')),
      gray_md: square(40, anyone('gray')),
      gray_lg: square(60, anyone('gray')),
      gray_xl: square(100, anyone('gray')),
      orange_sm: square(24, anyone('orange')),
      orange_md: square(40, anyone('orange')),
      orange_lg: square(60, anyone('orange')),
      orange_xl: square(100, anyone('orange')),
      Boy: square(100, avatar('boy', 'yellow')),
      Girl: square(100, avatar('girl', 'purple')),
      mom: square(100, avatar('mom', 'orange')),
      dad: square(100, avatar('dad', 'mint')),
      teacher: square(100, classroom),
      noBody: square(100, unknown),
    },
  },
  {
    path: 'avartar.square',
    folder: 'avartar/square',
    pictures: {
      md: square(40, anyone('gray', '12%')),
      lg: square(60, anyone('gray', '12%')),
      xl: square(100, anyone('gray', '12%')),
      boy: square(100, avatar('boy', 'yellow', '12%')),
      girl: square(100, avatar('girl', 'purple', '12%')),
    },
  },
  {
    path: 'icons',
    folder: 'icons',
    pictures: {
      mapMarker: icon(30, 40, pins.chosen),
      mapPin: icon(26, 30, pins.place),
      mapPinEmpty: icon(26, 30, pins.group),
    },
  },
  {
    path: 'icons.ic12',
    folder: 'icons/ic12',
    pictures: {
      smile_bad: icon(12, 12, face('#AAAAAA', 'M10 22.5c3.4-3.6 8.6-3.6 12 0')),
      smile_good: icon(12, 12, face('#FF6D00', 'M8.5 17.5c1.5 8 13.5 8 15 0z')),
      smile: icon(12, 12, face('#14DBBA', 'M9.5 19.5c3 4.5 10 4.5 13 0')),
    },
  },
  {
    path: 'icons.membership.ic20',
    folder: 'icons/membership/ic20',
    pictures: Object.fromEntries(grades.map((grade) => [grade, icon(20, 20, gradeBadge(grade))])),
  },
  {
    path: 'icons.menu.ic18',
    folder: 'icons/menu/ic18',
    pictures: each(18, {
      benefit: art(['wrapped-gift 50 50 100']),
      // This function ignores the unit it is offered and repeats the size, so the 18 here has to
      // change together with the 18 passed to each.
      bi: () => symbol(18),
      cash: art(['coin 50 50 100']),
      coupon: art(['ticket 50 50 104']),
      loudspeaker_B: art(['loudspeaker 50 50 100 hue=-135']),
      video: art(['play-button 50 50 100']),
    }),
  },
  {
    path: 'icons.menu.ic32',
    folder: 'icons/menu/ic32',
    pictures: each(32, {
      velmoLev: level,
      my: art(['identification-card 50 50 96 mint']),
      receipt: art(['receipt 50 50 98']),
      usage: art(['books 50 50 98']),
    }),
  },
  {
    path: 'category',
    folder: 'category',
    pictures: each(40, {
      idea: art(['light-bulb 50 50 86']),
      membership: art(['crown 50 50 86']),
      menu_folder: art(['graduation-cap 50 50 90']),
      elementary: schoolYear('초', '#5FF0D6', '#0FB89B'),
      middle: schoolYear('중', '#7CC8FF', '#0082E0'),
      high: schoolYear('고', '#BA9AFF', '#5431E4'),
      my: art(['open-file-folder 50 50 88']),
      popular: art(['fire 50 50 88']),
      review: a.review,
      test: art(['memo 50 50 88']),
      home: art(['house 50 50 88']),
    }),
  },
  {
    path: 'illustration',
    folder: 'illustration',
    pictures: {
      img_blur: blankPaper,
      paperAirplane: free(100, 100, a.paperPlane(100)),
      admissionConsulting: named('engineering', free(100, 100, a.engineering(100))),
      QandA: named('qanda', free(100, 100, a.qna(100))),
      ...open({
        video: a.video,
        Loudspeaker_P: a.megaphonePink,
        database: a.data,
        database_B: a.dataBlue,
        folder: a.folder,
        bag: a.bag,
        mom: a.mom,
        dad: a.dad,
        boy: a.student,
        teacher: a.teacher,
        certificatedLabel: a.idLabel,
        FindTeacher: a.findTeacher,
        RequestAdd: a.requestAdd,
        request: a.request,
        document: a.document,
        uncertificated: a.idAlert,
      }),
      no_result: named('noResult', free(100, 100, a.cannotFind(100))),
      ...open({
        handshake: a.handshake,
        highfive: a.highfive,
        cashback: a.cashback,
        noChat: a.noChat,
        noWrite: a.noWrite,
        noHeart: a.heartOff,
        noBookmark: a.noBookmark,
        diamond: a.diamond,
        guidebook: a.guidebook,
        rocket: a.rocket,
        Loudspeaker_B: a.megaphoneBlue,
        Loudspeaker_Purple: a.megaphonePurple,
        trophyup: a.trophyUp,
        tip: a.tip,
        tip_green: a.tipGreen,
        stamp: a.stamp,
        TeacherBan: a.teacherBan,
        cstalk: a.csTalk,
        turnOn: a.toggleOn,
        certified: a.certified,
        norequest_teacher: a.noRequestTeacher,
        bookcash: a.bookCash,
        certificated: a.idCheck,
        noReport: a.noReport,
        teacher_write: a.teacherWrite,
        vote: a.vote,
        review: a.review,
      }),
      logo_black_white: free(
        102,
        102,
        `<div style="position:absolute;inset:0;background:#fff"></div>${marks.dark(102, 20)}`,
      ),
      ...open({
        noRequest: a.noRequest,
        book: a.book,
        rank: a.rank,
      }),
      teacherIdNegative: named('teacher_ID_negative', free(100, 100, a.teacherId(100))),
      ...open({
        idea: a.idea,
        memo: a.memo,
        tax: a.tax,
        illust_velmotube: a.tube,
        identity: a.identity,
        present: a.present,
      }),
      safePaymentsPersons: free(117, 72, safePersons),
      searching: free(100, 100, a.searching(100)),
      anxious_face: named('anxious-face', free(100, 100, a.anxiousFace(100))),
      ...open({
        card: a.card,
        excellent: a.excellent,
        checking_deposit: a.checkDeposit,
        noReceipt: a.noReceipt,
        caution: a.caution,
        info_check: a.infoCheck,
      }),
      nameCard1: free(140, 80, cardFront('premium', 144)),
      nameCard2: free(80, 136, cardUpright('premium', 80)),
      map: free(100, 100, a.map(100)),
      bookSearch: named('book_search', free(100, 100, a.bookSearch(100))),
      ...open({
        // The size is fixed to the 100 that open draws at. It gives a sign of 66 pixels on a
        // ground with corners of 24, rounded here because no phone cuts this picture.
        appicon: () => appIcon(100),
        location: a.location,
        qna_book: a.qnaBook,
        microphone: a.microphone,
      }),
    },
  },
  {
    path: 'illustration._30',
    folder: 'illustration/30',
    pictures: each(30, {
      document: a.document,
      engineering: a.engineering,
      trophy_1: a.trophy1,
      trophy_2: a.trophy2,
      trophy_3: a.trophy3,
    }),
  },
  {
    path: 'illustration._40',
    folder: 'illustration/40',
    pictures: each(40, {
      addSubject: a.addSubject,
      bag: a.bag,
      document: a.document,
      FindTeacher: a.findTeacher,
      teacher_write: a.teacherWrite,
      TeacherCheck: a.teacherCheck,
    }),
  },
  {
    path: 'illustration._60',
    folder: 'illustration/60',
    pictures: each(60, {
      applause: a.applause,
      bookcash: a.bookCash,
      bookcash3x: a.bookCash,
      careercard: a.careerCard,
      cashback: a.cashback,
      cstalk: a.csTalk,
      diamond: a.diamond,
      trophyup: a.trophyUp,
      safenum_icon_1: a.safeNumber,
      safenum_icon_2: a.safeNumberReasons,
      V_update: a.levelUp,
      star1: a.star1,
      star2: a.star2,
      star3: a.star3,
      star4: a.star4,
      nostar: a.noStar,
    }),
  },
  {
    path: 'illustration._80',
    folder: 'illustration/80',
    pictures: each(80, {
      ai: a.ai,
      magic: a.magic,
      pc_check: a.pcCheck,
      report: a.report,
      cstalk: a.csTalk,
      empty_cart: a.noCart,
      empty_folder: a.noFolder,
      handshake: a.handshake,
      no_career: a.noCareer,
      no_chat: a.noChat,
      no_pass: a.noPass,
      no_reply: a.noReply,
      no_request_teacher: a.noRequestTeacher,
      no_request: a.noRequest,
      no_result: a.cannotFind,
      no_write: a.noWrite,
      no_cash: a.noCash,
      search: a.search,
      searching: a.searching,
      send: a.send,
      paper: a.paper,
    }),
  },
  {
    path: 'illustration._100',
    folder: 'illustration/100',
    pictures: each(100, {
      applause: a.applause,
      certified: a.certified,
      dad: a.dad,
      identity: a.identity,
      mom: a.mom,
      noReceipt: a.noReceipt,
      Pass: a.pass,
      person: a.person,
      receipt: a.receipt,
      request_write: a.requestWrite,
      send: a.send,
      shopping_basket: a.shoppingBasket,
      student_girl: a.studentGirl,
      student: a.student,
      studnetID_no: a.idNo,
      teacher_write: a.teacherWrite,
      uncertificated: a.idAlert,
      present: a.present,
      coupon: a.coupon,
      noCoupon: a.noCoupon,
      safe_payment: a.safePayment,
      complete: a.complete,
      paper_check: a.paperCheck,
      customer_center: a.customerCenter,
      tax: a.tax,
      safe_gradient: a.safeGlow,
      blockUser: a.blocked,
    }),
  },
  {
    path: 'illustration._240',
    folder: 'illustration/240',
    pictures: each(240, scenes),
  },
  { path: 'illustration.banner', folder: 'illustration/banner', pictures: banners },
  { path: 'logo', folder: 'logo', pictures: { symbol: square(40, (unit) => symbol(unit)) } },
  {
    path: 'logo.velmostudy',
    folder: 'logo/velmostudy',
    pictures: {
      logo: icon(85, 19, marks.colour(85, 19)),
      lg: icon(106, 24, marks.colour(106, 24)),
      loading: 'film',
      loading_contents: 'film',
      watermark: icon(100, 100, marks.tile(100)),
      logo_gray: icon(92, 92, marks.gray(92, 17)),
    },
  },
  {
    path: 'thumbnail',
    folder: 'thumbnail',
    pictures: {
      video_thumbnail: free(92, 92, thumb(92, 92, a.video)),
      app_blur_img_m: blurredReview,
    },
  },
  {
    path: 'thumbnail._1_by_1',
    folder: 'thumbnail/_1_by_1',
    pictures: {
      lg: free(120, 120, thumb(120, 120, a.book)),
      lg_delete: free(120, 120, thumb(120, 120, a.noReport)),
      lg_official: free(
        120,
        120,
        thumb(120, 120, () => symbol(40)),
      ),
      md: free(60, 60, thumb(60, 60, a.book)),
      lg_image_blank: free(120, 120, thumb(120, 120, a.picture)),
      image_blank_square: free(120, 120, thumb(120, 120, a.picture)),
    },
  },
  {
    path: 'thumbnail._3_by_2',
    folder: 'thumbnail/_3_by_2',
    pictures: { lg: free(180, 120, thumb(180, 120, a.picture)) },
  },
  {
    path: 'thumbnail._10_by_7',
    folder: 'thumbnail/_10_by_7',
    pictures: { md: free(120, 84, thumb(120, 84, a.picture)) },
  },
  {
    path: 'button',
    folder: 'button',
    pictures: { btn_passcase_write: square(64, a.writeButton) },
  },
  { path: '', folder: '', pictures: examples },
  { path: 'large_images', folder: 'large_images', pictures: guides },
  { path: 'membership', folder: 'membership', pictures: membership },
];

/**
 * Exported by itself and also listed first in loose. Code that walks loose has therefore already
 * met the banks and need not add them again. They are not part of groups, so walking that list
 * alone leaves them out.
 */
export const bankGroup: Group = { path: 'bank', folder: 'icons/bank', pictures: bankLogos };

/** Pictures outside the registry, which their one user loads itself. */
export const loose: Group[] = [
  bankGroup,
  { path: 'page', folder: '', pictures: { V_upgrade: square(120, a.renewal) } },
  // What phones themselves show, taken by the native projects.
  {
    path: 'app',
    folder: 'app',
    pictures: {
      icon: { size: [1024, 1024], html: iconGround(1024), densities: [1] },
      foreground: { size: [1024, 1024], html: iconSign(1024), densities: [1] },
      splash: { size: [512, 512], html: centred(512, symbol(320)), densities: [1] },
    },
  },
];
