/*
 * Issues, shows and changes a member's safety number, which is kept on the member record itself.
 * Both issuing and changing end in tell, so all three operations answer in the same shape.
 */
import type { Call, Operations } from '../call';
import { Refusal } from '../call';

const DAYS_BETWEEN_CHANGES = 7;
const DAY = 86_400_000;

const ofMember = ({ town, query }: Call) => town.member(query.text('user_id'));

function issue(call: Call) {
  const member = ofMember(call);
  // The next id is padded or cut to eight digits: 1234 becomes 00001234 and so 0507-0000-1234.
  const digits = String(call.town.nextId()).padStart(8, '0').slice(-8);
  member.safetyNumber = {
    number: `0507-${digits.slice(0, 4)}-${digits.slice(4)}`,
    issuedAt: new Date().toISOString(),
  };
  return tell(call);
}

function tell(call: Call) {
  const { safetyNumber, phoneNumber } = ofMember(call);
  if (!safetyNumber) return {};
  // Age in days, with fractions. After 2.5 days d_day is ceil(4.5) = 5, and from the seventh day
  // on it is 0.
  const age = (Date.now() - Date.parse(safetyNumber.issuedAt)) / DAY;
  return {
    safety_number: safetyNumber.number,
    phone_number: phoneNumber,
    d_day: Math.max(0, Math.ceil(DAYS_BETWEEN_CHANGES - age)),
  };
}

/** Phone numbers that lead to a tutor's own. */
export const old: Operations = {
  'GET /safetynumber/my': tell,
  // Whoever asks again, because the answer got lost, has one already.
  'POST /safetynumber/issue': (call) => (ofMember(call).safetyNumber ? tell(call) : issue(call)),
  'PATCH /safetynumber/change': (call) => {
    // A member without a number gets an empty answer from tell, so d_day is undefined and a first
    // number is issued.
    if (tell(call).d_day) throw new Refusal('안심번호는 7일에 한 번 변경할 수 있어요.');
    return issue(call);
  },
};
