/*
 * Builds the HTML on which the provider's forms stand, and reads what comes back from it. The page
 * reports an order id by message before it asks for the payment, and the provider then sends the
 * browser to an address from `endAddresses`. `isAt` recognises that address and `readPayment`
 * compares its order and amount with those that were started. Both sides must therefore derive the
 * addresses from the same user id and use the same amount.
 */
import type { StartedPayment } from '@/services/FinanceApiService';
import { settings } from '@/settings';
import { wayBack } from '@/ui/components/web/handOver';
import type { Id } from '@/utils/ids';

/** What the page says to the app. */
export type PaymentWebMessage =
  | { type: 'paymentStarted'; orderId: string }
  | { type: 'paymentSuccess' }
  | { type: 'paymentFailure'; message?: string }
  | { type: 'close' };

/** Where the provider sends the browser at the end. No such host can exist, and nothing loads. */
export function endAddresses(userId: Id) {
  const name = String(userId)
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');
  const addressOf = (word: string) => `https://${name}${word}.invalid/`;
  return { success: addressOf('success'), fail: addressOf('fail') };
}

/**
 * Only the part before the first '?' or '#' counts, and it must be equal, not just begin alike.
 */
export const isAt = (address: string, end: string) => address.split(/[?#]/)[0] === end;

/** The payment that an address tells of, if it is the one that was started. */
export function readPayment(
  address: string,
  started: { orderId?: string; amount: number },
): StartedPayment | undefined {
  // Without a '?' `indexOf` gives -1, so the slice starts at 0 and the whole address becomes one
  // pair, in which none of the names is found.
  const query = address.slice(address.indexOf('?') + 1).split('&');
  // Cuts after the name and its equals sign: for 'paymentKey=key==' the slice starts at 11 and
  // leaves 'key=='.
  const valueOf = (name: string) =>
    query.find((pair) => pair.startsWith(`${name}=`))?.slice(name.length + 1);
  const [paymentKey, orderId, amount] = ['paymentKey', 'orderId', 'amount'].map(valueOf);
  // The amount in the address is text, so '300000' is turned into a number to compare with 300000.
  // The test for an empty order id comes first, or two undefined ids would pass as equal.
  const isStarted =
    !!orderId && orderId === started.orderId && !!amount && Number(amount) === started.amount;
  if (!paymentKey || !isStarted) return undefined;
  return { paymentKey, orderId, amount, paymentType: valueOf('paymentType') };
}

export function readMessage(text: string): PaymentWebMessage | undefined {
  try {
    // The cast checks nothing. JSON may also hold null or a bare number, so `type` is read with
    // `?.` and must be a string; which string it is, the caller sorts out.
    const message = JSON.parse(text) as PaymentWebMessage | null;
    if (typeof message?.type === 'string') return message;
  } catch {
    // Told below.
  }
  console.log('Failed to parse message from webview');
  return undefined;
}

/** A value inside a script, which no text in it can end. */
const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
/**
 * Turns the signs that could end an attribute into numeric references, for example a double quote
 * into '&#34;'.
 */
const attribute = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

interface Payer {
  id: Id;
  authName?: string;
}

/**
 * The pay button is fixed and takes 78px at the bottom, 48 of height and 15 of margin on either
 * side. The footer's padding of 100px keeps its text clear of it.
 */
const styles = `
  * { box-sizing: border-box; margin: 0 }
  body { min-height: 100vh; display: flex; flex-direction: column; background: #fff;
    font-family: system-ui, sans-serif; color: #333d4b }
  header { display: flex; align-items: center; justify-content: space-between; padding: 8px 8px 8px 20px }
  #close { width: 44px; height: 44px; border: 0; background: none }
  main { flex: 1; padding-bottom: 60px }
  main > p { padding: 80px 20px; font-size: 14px; line-height: 1.5; text-align: center }
  footer { padding: 0 0 100px }
  .notice { margin: 0 20px 12px; padding: 16px; border-radius: 8px; background: #f2f4f6; font-size: 14px; line-height: 1.5 }
  .notice b { display: flex; align-items: center; gap: 4px; margin-bottom: 4px }
  #pay { position: fixed; bottom: 0; width: calc(100% - 30px); height: 48px; margin: 15px; border: 0;
    border-radius: 8px; background: #3182f6; color: #fff; font: bold 16px system-ui, sans-serif }
  #pay:disabled { opacity: .5 }`;

const stroke = 'fill="none" stroke="#4e5968" stroke-width="1.6" stroke-linecap="round"';
const cross = `<svg width="16" height="16" viewBox="0 0 16 16" ${stroke}><path d="M2 2l12 12M14 2L2 14"/></svg>`;
const info = `<svg width="16" height="16" viewBox="0 0 16 16" ${stroke}><circle cx="8" cy="8" r="7"/><path d="M8 7.5v4M8 4.6v.1"/></svg>`;

/** The page on which the provider's own forms stand. */
export function providerPage(amount: number, { id, authName = '' }: Payer): string {
  // Values go into the markup through `attribute` and into the script through `literal`, which
  // writes '<' as an escape that the script reads back as the same sign. A new value needs the one
  // that fits its place.
  const { sdk, clientKey, icon, logo } = settings.lessonPayments;
  const { success, fail } = endAddresses(id);
  // In the script, `widgets` is set only after every step of `start` has succeeded, so it tells
  // `run` and the button whether the next press pays or starts over. The button is disabled while
  // a step runs, so two can't overlap. Each press to pay makes a new order id: 22 characters of a
  // random number become 32 in base64, and the first 20 are kept, which cover '0.' and 13 digits.
  // 'paymentStarted' must stay ahead of `requestPayment`, or the app could not match the success
  // address.
  return `<!doctype html>
<html lang="ko">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<link rel="icon" href="${attribute(icon)}">
<style>${styles}</style>
</head>
<body>
<header>
  <img src="${attribute(logo)}" width="159" height="18" alt="토스페이먼츠" onerror="this.replaceWith(this.alt)">
  <button id="close" aria-label="닫기">${cross}</button>
</header>
<main id="payment-method"></main>
<footer>
  <div class="notice">
    <b>꼭 읽어주세요! ${info}</b>
    • 주식회사 오스트렐(벨모과외) 예금주명으로 토스페이먼츠(PG사)에 안전하게 보관됩니다.
  </div>
  <div id="agreement"></div>
  <button id="pay">결제하기</button>
</footer>
<script>
(function () {
  var widgets;
  var button = document.getElementById('pay');
  var methods = document.getElementById('payment-method');
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  function fail(error) { post({ type: 'paymentFailure', message: String((error && error.message) || '') }); }
  function loadSdk() {
    if (window.TossPayments) return Promise.resolve();
    return new Promise(function (resolve, reject) {
      var script = document.createElement('script');
      script.src = ${literal(sdk)};
      script.onload = resolve;
      script.onerror = function () { reject(new Error('결제 화면을 불러오지 못했습니다.')); };
      document.head.appendChild(script);
    });
  }
  async function start() {
    methods.textContent = '';
    await loadSdk();
    var opened = TossPayments(${literal(clientKey)}).widgets({ customerKey: ${literal(String(id))} });
    await opened.setAmount({ currency: 'KRW', value: ${literal(amount)} });
    await opened.renderPaymentMethods({ selector: '#payment-method', variantKey: 'DEFAULT' });
    await opened.renderAgreement({ selector: '#agreement', variantKey: 'AGREEMENT' });
    widgets = opened;
  }
  async function pay() {
    var orderId = btoa(Math.random().toFixed(20)).slice(0, 20);
    post({ type: 'paymentStarted', orderId: orderId });
    var result = await widgets.requestPayment({
      orderId: orderId,
      orderName: '안심결제 수업료',
      successUrl: ${literal(success)},
      failUrl: ${literal(fail)},
      customerName: ${literal(authName)},
      ${wayBack ? `appScheme: ${literal(wayBack)},` : ''}
    });
    post({ type: 'paymentSuccess', message: result });
  }
  /** One step at a time. What failed to start starts anew with the next press. */
  function run(step) {
    button.disabled = true;
    return step().catch(fail).then(function () {
      button.disabled = false;
      button.textContent = widgets ? '결제하기' : '다시 시도';
      if (!widgets) methods.innerHTML = '<p>결제 화면을 불러오지 못했어요.<br>인터넷 연결을 확인하고 다시 시도해 주세요.</p>';
    });
  }
  document.getElementById('close').onclick = function () { post({ type: 'close' }); };
  button.onclick = function () { run(widgets ? pay : start); };
  run(start);
})();
</script>
</body>
</html>`;
}
