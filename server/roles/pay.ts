import { HtmlPage, type Operations } from '../call';
import type { Town } from '../town';
import { amount, escaped, form } from './web/pages';

type Form = Record<string, string>;

const two = (value: number) => String(value).padStart(2, '0');

/** The day after tomorrow, as the gateway writes it. */
function deadline() {
  const date = new Date(Date.now() + 2 * 24 * 60 * 60 * 1000);
  return {
    vactDate: `${date.getFullYear()}${two(date.getMonth() + 1)}${two(date.getDate())}`,
    vactTime: '235959',
  };
}

const issueAccount = (town: Town) => ({
  is_success: 1,
  message: '',
  vactBankName: '국민은행',
  vactNum: `9012${String(10_000_000 + town.nextId())}`,
  vactInputName: '벨모과외',
  ...deadline(),
});

const canceled = { is_success: 0, message: '결제가 취소되었습니다.' };

/** The gateway's page for cards and virtual accounts, and where it sends the browser afterwards. */
export const pay: Operations = {
  'POST /smart/payment': ({ whole }) => {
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
    const result = before?.result ?? (isPaid ? issueAccount(town) : canceled);
    if (!before) town.log('payment', { ...query.values, order: P_OID, isPaid, result });
    return new HtmlPage(escaped(JSON.stringify(result)));
  },
};
