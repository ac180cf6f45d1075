import type { LessonRequestBody } from '@/records/request';
import type { Gender, Picture, UserAddress, UserRole } from '@/records/user';
import { Refusal, type Call, type Operations } from '../../call';
import {
  canOpenOtherAccount,
  checkCode,
  sameSide,
  setAuthentication,
  SIGNUP_WINDOW,
  standingOf,
  type Account,
} from '../../records/account';
import { namedAddress } from '../../codes';
import type { Town } from '../../town';
import { loginAccount, loginUser } from '../../views/account';
import { addRequest } from '../lesson/requests';
import { addTutor, type WrittenTutor } from '../lesson/tutors';

interface WrittenUser {
  beforeUserId?: string;
  phoneNumber: string;
  nickname?: string;
  userRole: UserRole;
  gender?: Gender;
  address?: UserAddress;
  fcmToken?: string;
  primaryProfileImage?: Picture;
  requests?: LessonRequestBody[];
  tutors?: WrittenTutor[];
}

const adjectives = ['반짝이는', '꾸준한', '씩씩한', '다정한', '호기심많은', '느긋한', '야무진'];
const animals = ['수달', '부엉이', '고래', '다람쥐', '펭귄', '여우', '거북이', '판다'];
const pick = (words: string[]) => words[Math.floor(Math.random() * words.length)];

export function randomNickname(town: Town): string {
  for (;;) {
    const name = `${pick(adjectives)}${pick(animals)}${Math.floor(Math.random() * 900) + 100}`;
    if (!isTaken(town, name)) return name;
  }
}

const isTaken = (town: Town, nickname: string, by?: Account) =>
  town.members.find((member) => member.nickname === nickname && member !== by) !== undefined;

export function takeNickname(town: Town, nickname: string, by?: Account) {
  if (isTaken(town, nickname, by)) {
    throw new Refusal('이미 사용 중인 닉네임이에요. 다른 닉네임을 입력해주세요.');
  }
  return nickname;
}

function certify({ town, body }: Call) {
  const phoneNumber = body<string>('phoneNumber');
  const now = Date.now();
  const sent = town.certifications.get(phoneNumber);
  const check = checkCode(sent, String(body('certCode')), now);
  if (check === 'expired') {
    throw new Refusal('인증 유효시간이 지났어요. 인증번호를 다시 받아주세요.', {
      type: 'incorrect',
    });
  }
  if (check === 'wrong') throw new Refusal('인증번호가 일치하지 않아요.', { type: 'incorrect' });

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
  sent!.certifiedAt = now;
  // A code proves the phone once.
  sent!.code = '';
  const accounts = standing.kind === 'member' ? standing.accounts : [];
  return { users: accounts.map((account) => loginAccount(town, account)) };
}

/** A new account needs a number certified shortly before, or the signed-in account it goes with. */
function checkSignup(town: Town, user: WrittenUser) {
  const accounts = town.accountsOf(user.phoneNumber);
  const standing = standingOf(accounts, Date.now());
  if (standing.kind !== 'member' && standing.kind !== 'new') {
    throw new Refusal('이 번호로는 지금 가입할 수 없어요.');
  }
  if (user.beforeUserId) {
    const before = town.member(user.beforeUserId);
    if (
      before.phoneNumber !== user.phoneNumber ||
      !canOpenOtherAccount(accounts) ||
      sameSide(before.userRole, user.userRole)
    ) {
      throw new Refusal('계정을 추가할 수 없어요.');
    }
    return;
  }
  const certifiedAt = town.certifications.get(user.phoneNumber)?.certifiedAt ?? 0;
  if (Date.now() - certifiedAt > SIGNUP_WINDOW) throw new Refusal('휴대폰 번호를 인증해주세요.');
  if (standing.kind === 'member') throw new Refusal('이미 가입된 번호예요. 로그인해주세요.');
}

function signup({ town, query, body }: Call) {
  const user = body<WrittenUser>('user');
  checkSignup(town, user);
  const [writtenTutor] = user.tutors ?? [];
  const [writtenRequest] = user.requests ?? [];
  if ((user.userRole === 'tutor') !== Boolean(writtenTutor)) {
    throw new Refusal('가입 정보가 올바르지 않아요.');
  }
  const token = query.text('newToken');
  const member = town.members.add({
    ...newMember(town, user.phoneNumber, user.userRole),
    nickname: user.nickname ? takeNickname(town, user.nickname) : randomNickname(town),
    gender: user.gender,
    address: user.address && namedAddress(user.address),
    primaryProfileImage: user.primaryProfileImage && town.keepPicture(user.primaryProfileImage),
    agreesMarketing: query.flag('agreeMarketing'),
    devices: token ? [token] : [],
  });
  if (writtenTutor) addTutor(town, member, writtenTutor);
  if (writtenRequest) addRequest(town, member, writtenRequest);
  return { user: loginUser(town, member) };
}

export function newMember(town: Town, phoneNumber: string, userRole: UserRole): Account {
  const now = new Date().toISOString();
  return {
    id: String(town.nextId()),
    phoneNumber,
    userRole,
    nickname: '',
    createdAt: now,
    accessedAt: now,
    authentications: [],
    devices: [],
    alarmsOff: [],
    temperatureChat: 36.5,
    temperatureLesson: 36.5,
    matchingCount: 0,
    membership: { level: 0, point: 0 },
  };
}

function convert({ town, query }: Call) {
  const member = town.member(query.text('userId'));
  if (query.text('userRole') !== 'tutor') throw new Refusal('선생님으로만 전환할 수 있어요.');
  const others = town.accountsOf(member.phoneNumber).filter((other) => other !== member);
  if (others.some((other) => !other.deletedAt && other.userRole === 'tutor')) {
    throw new Refusal('이미 선생님 계정이 있어요.');
  }
  member.userRole = 'tutor';
  return { id: (town.tutors.get(member.id) ?? addTutor(town, member, {})).id };
}

function modify({ town, query, body }: Call) {
  const member = town.member(query.text('userId'));
  const user = body<Partial<WrittenUser>>('user');
  if (user.nickname) member.nickname = takeNickname(town, user.nickname, member);
  if (user.gender) member.gender = user.gender;
  if (user.address) member.address = namedAddress(user.address);
  if (user.primaryProfileImage) {
    member.primaryProfileImage = town.keepPicture(user.primaryProfileImage);
  }
}

function withdraw({ town, body }: Call) {
  const exit = body<{ userId: string; type?: string; ment?: string }>('exit');
  const member = town.member(exit.userId);
  member.deletedAt = new Date().toISOString();
  member.devices = [];
  town.certifications.delete(member.phoneNumber);
  town.log('exit', exit);
}

export const accountOperations: Operations = {
  'POST /api/user/certification': ({ town, body }) => {
    const phoneNumber = body<string>('phoneNumber');
    if (!/^01\d{8,9}$/.test(phoneNumber)) throw new Refusal('휴대폰 번호를 확인해주세요.');
    town.sendCode(phoneNumber);
  },
  'PATCH /api/user/certification': certify,
  'GET /api/user/randomnickname': ({ town }) => ({ nickname: randomNickname(town) }),
  'POST /api/user/signup': signup,
  'PATCH /api/user/fcmToken': ({ town, query, whole }) => {
    const member = town.member(query.text('userId'));
    const { newToken, oldToken } = whole<{ newToken: string; oldToken: string }>();
    member.devices = member.devices.filter((token) => token !== oldToken && token !== newToken);
    if (newToken) member.devices.push(newToken);
  },
  'GET /api/user/init': ({ town, query }) => ({
    user: loginUser(town, town.member(query.text('userId'))),
  }),
  'GET /api/user/change': convert,
  'PATCH /api/user/update': modify,
  'POST /api/setting/exitmember': withdraw,
  'GET /api/user/access': ({ town, query }) => {
    town.member(query.text('userId')).accessedAt = new Date().toISOString();
  },
  'POST /api/user/authentication/university': ({ town, body }) => {
    const auth = body<{ userId: string; authPhotos?: Picture[]; userMemo?: string }>('auth');
    setAuthentication(town.member(auth.userId), {
      type: 'auth_academic',
      state: 'waiting',
      authPhotos: auth.authPhotos?.map((photo) => town.keepPicture(photo)),
    });
  },
  'POST /api/user/authentication/nice/agreeChild': ({ town, body }) => {
    const item = body<{ userId: string; agree?: boolean }>('item');
    if (!item.agree) throw new Refusal('자녀 인증에 동의해주세요.');
    setAuthentication(town.member(item.userId), { type: 'auth_child', state: 'accept' });
  },
};
