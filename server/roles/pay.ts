/*
 * Stands in for two ways to pay. The served script defines window.TossPayments, which draws its
 * choices into the app's page: setAmount must run before renderPaymentMethods, and requestPayment
 * sends the browser to successUrl, or to failUrl when the empty method was chosen. The other way
 * is a form whose buttons send P_STATUS and the order to P_NEXT_URL; the complete operation reads
 * those two fields. What it answers is kept in town.logs under the order, so the result and the
 * pass are given once.
 */
import { moveCash } from '../cash';
import { HtmlPage, SentFile, type Operations } from '../call';
import type { Town } from '../town';
import { amount, escaped, form } from './web/pages';

type Form = Record<string, string>;

const two = (value: number) => String(value).padStart(2, '0');

/** The day after tomorrow, as the gateway writes it. */
function deadline() {
  // Adding to the timestamp carries over month and year ends. The parts are then read in the
  // server's local time, with the month counted from 0 and so raised by one.
  const date = new Date(Date.now() + 2 * 24 * 60 * 60 * 1000);
  return {
    vactDate: `${date.getFullYear()}${two(date.getMonth() + 1)}${two(date.getDate())}`,
    vactTime: '235959',
  };
}

/**
 * The base of 10,000,000 keeps the tail at eight digits for small ids: id 42 gives 901210000042.
 */
const issueAccount = (town: Town) => ({
  is_success: 1,
  message: '',
  vactBankName: '국민은행',
  vactNum: `9012${String(10_000_000 + town.nextId())}`,
  vactInputName: '벨모과외',
  ...deadline(),
});

/** Opens what is for members of the first level, and brings cash. */
function givePass(town: Town, userId: string) {
  const { id, membership } = town.member(userId);
  // Raises level 0 to 1 but leaves a higher level as it is.
  membership.level = Math.max(1, membership.level);
  moveCash(town, id, { cash: 100_000, ment: '멤버십 이용권 혜택' });
}

/**
 * Has the same is_success and message fields as an issued account, so the reader can tell both
 * apart by is_success.
 */
const canceled = { is_success: 0, message: '결제가 취소되었습니다.' };

/** What the provider of safe payment draws on the app's own payment page, and how it ends. */
const widgets = `
window.TossPayments = () => ({
  widgets() {
    let amount;
    const draw = (selector, html) => {
      document.querySelector(selector).innerHTML = '<div style="padding:0 20px">' + html + '</div>';
    };
    const choice = (value, name, state = '') =>
      '<label style="display:block;padding:12px 0"><input type="radio" name="method" value="' +
      value + '" ' + state + '> ' + name + '</label>';
    return {
      async setAmount({ value }) { amount = value; },
      async renderPaymentMethods({ selector }) {
        draw(selector, '<h3>' + amount.toLocaleString('ko-KR') + '원</h3>' +
          choice('account', '가상계좌', 'checked') + choice('card', '카드') + choice('', '결제 취소'));
      },
      async renderAgreement({ selector }) {
        draw(selector, '<label><input type="checkbox" checked> [필수] 결제 서비스 이용 약관 동의</label>');
      },
      requestPayment({ orderId, successUrl, failUrl }) {
        if (!document.querySelector('[type=checkbox]').checked) {
          return Promise.reject(new Error('약관에 동의해주세요.'));
        }
        const method = document.querySelector('[name=method]:checked').value;
        const paid = new URLSearchParams({
          paymentType: 'NORMAL', orderId, paymentKey: method + '-' + orderId, amount,
        });
        location.href = method ? successUrl + '?' + paid : failUrl;
        return new Promise(() => {});
      },
    };
  },
});`;

/**
 * The text goes into the markup as it stands, so it must hold no characters special to SVG. Both
 * callers pass fixed words.
 */
const drawing = (width: number, text: string) =>
  new SentFile(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="18"><text y="14" font-family="sans-serif" font-size="14" font-weight="700" fill="#4e5968">${text}</text></svg>`,
    'image/svg+xml',
  );

/** The gateway's page for cards and virtual accounts, and where it sends the browser afterwards. */
export const pay: Operations = {
  'GET /toss/sdk.js': () => new SentFile(widgets, 'text/javascript; charset=utf-8'),
  'GET /toss/logo.svg': () => drawing(159, 'toss payments'),
  'GET /toss/icon.svg': () => drawing(18, 't'),
  'POST /smart/payment': ({ whole }) => {
    // Missing fields become empty strings, so the page can still be drawn. P_AMT is turned into a
    // number for display, while the hidden field keeps the text as received.
    const { P_NEXT_URL = '', P_GOODS = '', P_AMT = '', P_OID = '' } = whole<Form>();
    return form({
      title: '결제하기',
      text: `${P_GOODS} ${amount(Number(P_AMT))}`,
      action: P_NEXT_URL,
      fields: { P_AMT, P_OID },
      buttons: [
        { name: 'P_STATUS', value: '00', title: '결제하기' },
        { name: 'P_STATUS', value: '01', title: '취소' },
      ],
    });
  },
  'POST /inipay/complete': ({ town, query, whole }) => {
    const { P_STATUS, P_OID } = whole<Form>();
    const isPaid = P_STATUS === '00';
    // A page that is loaded again tells of the same account.
    const before = town.logs.find(({ kind, order }) => kind === 'payment' && order === P_OID);
    // The first answer for an order is final, whether paid or canceled, and repeats return it
    // unchanged.
    const result = before?.result ?? (isPaid ? issueAccount(town) : canceled);
    if (!before) {
      // The order and outcome come after the query values, so a query parameter of the same name
      // cannot replace them.
      town.log('payment', { ...query.values, order: P_OID, isPaid, result });
      const isPass = query.text('chargeType') === 'learning_content_membership';
      // Runs inside the first-time branch: a reload would otherwise bring the 100,000 cash again.
      if (isPaid && isPass) givePass(town, query.text('uId') ?? '');
    }
    return new HtmlPage(escaped(JSON.stringify(result)));
  },
};
