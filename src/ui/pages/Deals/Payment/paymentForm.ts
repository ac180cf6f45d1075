import type { LoginUser } from '@/records/user';
import { settings } from '@/settings';
import { formPage, wayBack } from '@/ui/components/web/handOver';
import { formatWith } from '@/utils/date';
import type { Id } from '@/utils/ids';

/** What the pay server tells about a payment that has come to its end. */
export interface InicisPaymentResult {
  /** 1 for success. */
  is_success: number;
  message?: string;
  vactBankName?: string;
  vactNum?: string;
  vactInputName?: string;
  /** The deadline: "YYYYMMDD" and "HHmmss". */
  vactDate?: string;
  vactTime?: string;
}

/** A virtual account, or a card. */
const methods = ['VBank', 'Card'] as const;
/** The usage fee of a deal, or a membership pass. */
const charges = ['sungsa', 'learning_content_membership'] as const;

export interface Payment {
  payment: (typeof methods)[number];
  type: (typeof charges)[number];
  productName: string;
  /** Whole won. */
  price: number;
  offerId?: Id;
}

export const isPayment = (asked: Partial<Payment>): asked is Payment =>
  methods.includes(asked.payment!) &&
  charges.includes(asked.type!) &&
  Number.isSafeInteger(asked.price) &&
  asked.price! >= 0;

const CARD_COMPANIES =
  '03:04:06:11:12:14:21:22:23:24:25:26:32:33:35:41:43:44:48:51:52:54:55:56:71:95';

/** Where the gateway sends the browser at the end. Nothing that another page says is a result. */
export function returnAddress({ payment, type, offerId }: Payment, userId: Id): string {
  const query = Object.entries({
    payType: payment,
    uId: userId,
    chargeType: type,
    renewType: 'renew',
    ...(offerId !== undefined && { matching_id: offerId }),
  });
  const pairs = query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  return `${settings.servers.PayServer}/inipay/complete?${pairs.join('&')}`;
}

export const orderId = (now: Date) =>
  `rn_${formatWith(now, 'YYYYMMDD_HHmmss')}${String(now.getMilliseconds()).padStart(3, '0')}0`;

/** A page that hands the payment over to the gateway as soon as it loads. */
export function paymentPage(
  payment: Payment,
  { id, phoneNumber = '' }: Pick<LoginUser, 'id' | 'phoneNumber'>,
  now: Date,
): string {
  const fields = {
    P_NEXT_URL: returnAddress(payment, id),
    P_INI_PAYMENT: payment.payment,
    P_NOTI_URL: `${settings.servers.PayServer}/inipay/VBankComplete`,
    P_MID: settings.paymentGateway.merchantId,
    P_OID: orderId(now),
    P_GOODS: payment.productName,
    P_AMT: payment.price,
    P_ONLY_CARDCODE: CARD_COMPANIES,
    P_UNAME: phoneNumber,
    P_MOBILE: phoneNumber,
    P_CHARSET: 'utf8',
    P_HPP_METHOD: '1',
    ...(wayBack && { P_RESERVED: `app_scheme=${wayBack}` }),
  };
  return formPage(settings.paymentGateway.page, fields, 'euc-kr');
}

export function readResult(text: string): InicisPaymentResult | undefined {
  try {
    const result = JSON.parse(text) as InicisPaymentResult | null;
    if (typeof result?.is_success === 'number') return result;
  } catch {
    // Told below, like any other text that is no result.
  }
  console.error('The payment page ended without a result.');
  return undefined;
}
