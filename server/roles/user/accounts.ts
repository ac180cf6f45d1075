/*
 * Looks after a member's account: certifying a phone number, signing up, converting to tutor,
 * editing the profile and filing proofs. Certification has two steps that share
 * town.certifications: POST sends a code, and PATCH checks it and stamps certifiedAt on the stored
 * entry. Most other operations find the member by userId and change the record in place. Problems
 * are thrown as a Refusal, some with extra fields the app acts on.
 */
import type { Picture } from '@/records/user';
import { Refusal, type Call, type Operations } from '../../call';
import { namedAddress, studiesOf } from '../../codes';
import { checkCode, setAuthentication, standingOf } from '../../records/account';
import { loginAccount, loginUser } from '../../views/account';
import { addTutor, tutorOf } from '../lesson/introduction';
import { randomNickname, takeNickname } from './nicknames';
import { signup, type WrittenUser } from './signup';

function certify({ town, body }: Call) {
  const phoneNumber = body<string>('phoneNumber');
  const now = Date.now();
  const sent = town.certifications.get(phoneNumber);
  // A number without a sent code must come back as expired or wrong, because the code below takes
  // sent as present once both are ruled out.
  const check = checkCode(sent, String(body('certCode')), now);
  if (check === 'expired') {
    throw new Refusal('인증 유효시간이 지났어요. 인증번호를 다시 받아주세요.', {
      type: 'incorrect',
    });
  }
  if (check === 'wrong') throw new Refusal('인증번호가 일치하지 않아요.', { type: 'incorrect' });

  // The standing is looked up after the code has been checked, so whoever lacks the code learns
  // nothing about the accounts behind a number.
  const standing = standingOf(town.accountsOf(phoneNumber), now);
  if (standing.kind === 'black' || standing.kind === 'under14') {
    const { blackReason } = standing.account;
    throw new Refusal('이용이 정지된 번호예요.', { type: standing.kind, blackReason });
  }
  if (standing.kind === 'resting') {
    throw new Refusal('탈퇴 후 7일 동안은 다시 가입할 수 없어요.', {
      users: [loginAccount(town, standing.account)],
    });
  }
  // The code stays good: whoever turns back to the login page enters it again.
  sent!.certifiedAt = now;
  // A number without accounts still succeeds, with an empty list; the app can then go on to
  // signup.
  const accounts = standing.kind === 'member' ? standing.accounts : [];
  return { users: accounts.map((account) => loginAccount(town, account)) };
}

function convert({ town, query }: Call) {
  const member = town.member(query.text('userId'));
  if (query.text('userRole') !== 'tutor') throw new Refusal('선생님으로만 전환할 수 있어요.');
  const others = town.accountsOf(member.phoneNumber).filter((other) => other !== member);
  // One living tutor account per number: a withdrawn one does not count, nor does the member
  // itself, so converting twice is harmless.
  if (others.some((other) => !other.deletedAt && other.userRole === 'tutor')) {
    throw new Refusal('이미 선생님 계정이 있어요.');
  }
  member.userRole = 'tutor';
  // An introduction that exists already is kept; otherwise an empty one is added for this member.
  return { id: (town.tutors.get(member.id) ?? addTutor(town, member, {})).id };
}

function modify({ town, query, body }: Call) {
  const member = town.member(query.text('userId'));
  const user = body<Partial<WrittenUser>>('user');
  const picture = user.primaryProfileImage && town.keepPicture(user.primaryProfileImage);
  // Comes before the other assignments, so if the name is refused no field of the member has
  // changed. Empty or missing fields leave the old values.
  if (user.nickname) member.nickname = takeNickname(town, user.nickname, member);
  if (user.gender) member.gender = user.gender;
  if (user.address) member.address = namedAddress(user.address);
  if (picture) member.primaryProfileImage = picture;
}

export const accountOperations: Operations = {
  'POST /api/user/certification': ({ town, body }) => {
    const phoneNumber = body<string>('phoneNumber');
    // Digits alone, without hyphens: 01 and eight or nine more, so ten or eleven in all.
    if (!/^01\d{8,9}$/.test(phoneNumber)) throw new Refusal('휴대폰 번호를 확인해주세요.');
    town.sendCode(phoneNumber);
  },
  'PATCH /api/user/certification': certify,
  'GET /api/user/randomnickname': ({ town }) => ({ nickname: randomNickname(town) }),
  'POST /api/user/signup': signup,
  'PATCH /api/user/fcmToken': ({ town, query, whole }) => {
    const member = town.member(query.text('userId'));
    const { newToken, oldToken } = whole<{ newToken: string; oldToken: string }>();
    // Both tokens are taken out before the new one is added, so no token stands twice. With A and
    // C stored, old A and new B leave C and B. An empty newToken just removes the old one.
    member.devices = member.devices.filter((token) => token !== oldToken && token !== newToken);
    if (newToken) member.devices.push(newToken);
  },
  'GET /api/user/init': ({ town, query }) => ({
    user: loginUser(town, town.member(query.text('userId'))),
  }),
  'GET /api/user/change': convert,
  'PATCH /api/user/update': modify,
  'GET /api/user/access': ({ town, query }) => {
    town.member(query.text('userId')).accessedAt = new Date().toISOString();
  },
  'POST /api/user/authentication/university': ({ town, body }) => {
    const auth = body<{ userId: string; authPhotos?: Picture[]; userMemo?: string }>('auth');
    // Filing resets the state to waiting. Without photos authPhotos is undefined rather than an
    // empty list.
    setAuthentication(town.member(auth.userId), {
      type: 'auth_academic',
      state: 'waiting',
      authPhotos: auth.authPhotos?.map((photo) => town.keepPicture(photo)),
    });
  },
  'POST /api/user/authentication/university/first': ({ town, query }) => {
    const id = query.text('departmentId');
    // Departments come from the built-in codes first and then from those added to the town. The
    // empty object lets an unknown id reach the refusal below.
    const { univInfo } = studiesOf(id) ?? town.addedUniversities.get(id) ?? {};
    if (!univInfo) throw new Refusal('학과를 찾을 수 없어요.');
    tutorOf(town, query.text('userId')).univInfo = univInfo;
  },
  'POST /api/user/authentication/nice/agreeChild': ({ town, body }) => {
    const item = body<{ userId: string; agree?: boolean }>('item');
    if (!item.agree) throw new Refusal('자녀 인증에 동의해주세요.');
    setAuthentication(town.member(item.userId), { type: 'auth_child', state: 'accept' });
  },
};
