/*
 * Builds the HTML pictures that explain how lesson fees are held and paid out, as one table from
 * picture key to Drawing. The main screens go through hero, which lays a pill, a heading and a
 * lead line over a middle part that the entry supplies. The smaller samples call sheet directly
 * with their own size and padding. The markup is put together when the module loads, so the shared
 * pieces guard and receipt have to stand above the table that joins them in.
 */
import { type Drawing, type Ground, grounds } from '../../draw';
import { face, stars } from '../../mocks';
import { card, col, note, pill, row, sheet, still, title } from '../../text';
import { arts } from '../arts';

/**
 * The same ground goes to the sheet, the pill and the heading, so one argument keeps their colours
 * in step. The width stays at 375 and only the height varies, 506 for the parent's picture and 406
 * for the tutor's. The inside argument is placed as finished markup in the part that fills the
 * remaining height.
 */
const hero = (height: number, ground: Ground, heading: string, lead: string, inside: string) =>
  sheet(
    [375, height],
    ground,
    `<div class="col centre tight">${pill('벨모과외 안심결제', ground)}${title(heading, 26, ground)}${note(lead, 14)}</div>
     <div class="fill row middle">${inside}</div>`,
    { padding: 28 },
  );

/**
 * One string shared by the parent's and the tutor's first picture, so a change of size here shows
 * in both.
 */
const guard = still(arts.safePayment, 150);

/**
 * The amounts belong together: 400,000 for 8 lessons makes 50,000 for one. Change one number and
 * the others have to follow.
 */
const receipt = card(
  row(
    still('coin', 34) +
      col(
        `<b style="font-size:14px">1회차 수업료 정산 완료</b>${note('월 8회 400,000원 중 50,000원')}`,
        'tight',
      ),
  ),
  'padding:12px 16px',
);

/**
 * Some entries work with numbers that depend on each other. In the graph a bar is count times 11
 * percent high, so lesson 1 gets 11% and lesson 8 gets 88%, which leaves room for the label
 * beneath; a ninth bar at 99% would not. In safe_gradient the shield of 92 sits at (300 - 92) / 2
 * = 104 from the left and top. The star list is const so that its keys stay literal and can index
 * arts.
 */
export const safePayment: Record<string, Drawing> = {
  escrow_payment_detail_main_for_parent: hero(
    506,
    'blue',
    '수업료는 안전하게,\n*수업한 만큼만*',
    '먼저 맡겨두고, 수업이 끝날 때마다 정산해요',
    col(
      guard +
        card(
          `<div class="row middle" style="gap:14px">${face('mom', 46)}<b style="color:#0082E0">수업료 보관 ›</b>${face('tutorMan', 46)}</div>${note('수업 완료를 확인하면 선생님께 정산돼요')}`,
          'align-items:center;padding:14px 22px',
        ),
      'centre',
    ),
  ),
  escrow_payment_detail_main: hero(
    406,
    'blue',
    '수업이 끝날 때마다\n*수업료가 정산돼요*',
    '수업료 걱정은 벨모과외에 맡겨주세요',
    col(guard + receipt, 'centre'),
  ),
  escrow_payment_detail_main2: hero(
    406,
    'mint',
    '말 꺼내기 어려운 수업료,\n*벨모과외가 대신 요청해요*',
    '선생님은 수업에만 집중하세요',
    col(
      still(arts.csTalk, 140) +
        card(`<b style="font-size:14px">수업료 결제를 요청했어요</b>`, 'padding:12px 18px'),
      'centre',
    ),
  ),
  escrow_payment_detail_main3: hero(
    406,
    'purple',
    '오래 이어진 수업은\n*선생님의 경력이 돼요*',
    '장기지속 뱃지로 강점을 보여주세요',
    col(
      still(arts.trophyUp, 140) +
        card(
          row(still(arts.star3, 30) + '<b style="font-size:14px">장기지속경향 등급 3스타</b>'),
          'padding:12px 18px',
        ),
      'centre',
    ),
  ),
  escrow_payment_review_card: sheet(
    [279, 218],
    'gray',
    card(
      `${row(face('mom', 36) + col(`<b style="font-size:13px">학부모님</b>${stars}`, 'fill tight') + pill('장기 지속 후기', 'blue'))}
      <p style="font-size:13px;line-height:21px;color:#444">아이 속도에 맞춰 꼼꼼하게 봐주셔서 벌써 여섯 달째 함께하고 있어요. 숙제도 스스로 챙기게 됐답니다.</p>${note('안심결제로 6개월 수업')}`,
      'flex:1;justify-content:space-between',
    ),
    { padding: 14 },
  ),
  long_lesson_level_sample: sheet(
    [304, 108],
    'white',
    card(
      `<div class="row between" style="padding:0 4px">${(
        [
          ['star1', '1스타'],
          ['star2', '2스타'],
          ['star3', '3스타'],
          ['star4', '4스타'],
        ] as const
      )
        .map(([key, name]) =>
          col(still(arts[key], 40) + `<b style="font-size:12px">${name}</b>`, 'centre tight'),
        )
        .join('')}</div>`,
      'flex:1;justify-content:center;box-shadow:none',
    ),
    { padding: 0 },
  ),
  escrow_payment_detail_graph: sheet(
    [327, 240],
    'white',
    title('수업할 때마다 차곡차곡 정산돼요', 16, 'blue') +
      `<div class="row fill" style="align-items:flex-end;gap:10px">${[1, 2, 3, 4, 5, 6, 7, 8]
        .map(
          (count) =>
            `<div class="col centre fill tight" style="justify-content:flex-end;height:100%"><div style="width:100%;height:${count * 11}%;border-radius:6px 6px 2px 2px;background:linear-gradient(#67BFFF,#0094FF)"></div>${note(`${count}회`, 11)}</div>`,
        )
        .join('')}</div>`,
  ),

  escrow_payment_detail_tutor_profile: sheet(
    [279, 271],
    'gray',
    card(
      `<div class="col centre">${face('tutorWoman', 72)}<b style="font-size:16px">김하늘 선생님</b>${note('영어 · 과외경력 4년')}</div>
      <div class="row" style="padding:10px 12px;border-radius:10px;background:${grounds.blue[0]};outline:1.5px solid #67BFFF">${still(arts.star3, 34)}${col(`<b style="font-size:13px">장기지속경향 등급 3스타</b>${note('수업을 오래 이어가는 선생님이에요', 11)}`, 'tight')}</div>`,
      'flex:1;justify-content:space-between',
    ),
    { padding: 14 },
  ),
  safe_gradient: sheet(
    [300, 300],
    'white',
    `<div class="round" style="position:absolute;inset:0;background:radial-gradient(circle,#fff 0,#ffffffb0 35%,#fff0 68%)"></div>${still('shield mint', 92, 'position:absolute;left:104px;top:104px;opacity:.28')}`,
  ),
  escrow_payment_toss_auth_guide: sheet(
    [345, 350],
    'yellow',
    `${row(still('speech-balloon hue=0', 30) + title('알림톡이 오면 이렇게 해주세요', 16, 'yellow'))}
     ${card(
       `<div style="margin:-14px -14px 0;padding:10px 14px;border-radius:14px 14px 0 0;background:#FFE76A;font-weight:700;font-size:13px">알림톡 도착</div>
       ${title('본인인증을 진행해주세요', 16)}${note('수업료 정산을 위해 처음 한 번, 본인인증이 필요합니다.\n아래 버튼을 눌러 인증을 완료해주세요.', 13)}<div class="fill"></div><div class="button" style="background:#F0F0F0;color:#242424">인증하기</div>`,
       'flex:1',
     )}
     ${note('보낸 곳이 토스페이먼츠인지 꼭 확인해주세요')}`,
  ),
};
