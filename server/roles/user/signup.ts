/*
 * Creates an account from what the app sends at signup. checkSignup first decides whether the
 * phone number may have one. The member is then built on newMember's starting values, gets the
 * tutor introduction or lesson request that came along, and joins the town. The answer is the new
 * member as loginUser shows it.
 */
import type { LessonRequestBody } from '@/records/request';
import type { Gender, Picture, UserAddress, UserRole } from '@/records/user';
import { Refusal, type Call } from '../../call';
import { namedAddress } from '../../codes';
import {
  canOpenOtherAccount,
  sameSide,
  SIGNUP_WINDOW,
  standingOf,
  type Account,
} from '../../records/account';
import type { Town } from '../../town';
import { loginUser } from '../../views/account';
import { addTutor, type WrittenTutor } from '../lesson/introduction';
import { addRequest } from '../lesson/requests';
import { randomNickname, takeNickname } from './nicknames';

export interface WrittenUser {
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

/** A new account needs a number certified shortly before, or the signed-in account it goes with. */
function checkSignup(town: Town, user: WrittenUser) {
  const accounts = town.accountsOf(user.phoneNumber);
  const standing = standingOf(accounts, Date.now());
  if (standing.kind !== 'member' && standing.kind !== 'new') {
    throw new Refusal('이 번호로는 지금 가입할 수 없어요.');
  }
  // An added account needs the same number and the other side. It returns before the certification
  // check, because the signed-in account stands in for it.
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
  // A number never certified counts as certified at time 0, which is far outside the window.
  const certifiedAt = town.certifications.get(user.phoneNumber)?.certifiedAt ?? 0;
  if (Date.now() - certifiedAt > SIGNUP_WINDOW) throw new Refusal('휴대폰 번호를 인증해주세요.');
  // Members got past the first check only for the sake of added accounts; here they are told to
  // log in.
  if (standing.kind === 'member') throw new Refusal('이미 가입된 번호예요. 로그인해주세요.');
}

export function signup({ town, query, body }: Call) {
  const user = body<WrittenUser>('user');
  checkSignup(town, user);
  // Just the first tutor and the first request are used.
  const [writtenTutor] = user.tutors ?? [];
  const [writtenRequest] = user.requests ?? [];
  // A tutor must bring an introduction and nobody else may: a tutee with one is refused as much as
  // a tutor without.
  if ((user.userRole === 'tutor') !== Boolean(writtenTutor)) {
    throw new Refusal('가입 정보가 올바르지 않아요.');
  }
  const token = query.text('newToken');
  const member: Account = {
    ...newMember(town, user.phoneNumber, user.userRole),
    nickname: user.nickname ? takeNickname(town, user.nickname) : randomNickname(town),
    gender: user.gender,
    address: user.address && namedAddress(user.address),
    primaryProfileImage: user.primaryProfileImage && town.keepPicture(user.primaryProfileImage),
    agreesMarketing: query.flag('agreeMarketing'),
    devices: token ? [token] : [],
  };
  if (writtenTutor) {
    // The search names a school with its place.
    addTutor(town, member, { ...writtenTutor, highschoolId: writtenTutor.highschool?.id });
  }
  if (writtenRequest) addRequest(town, member, writtenRequest);
  // Adding comes last, so a throw from addTutor or addRequest leaves the account out of
  // town.members.
  town.members.add(member);
  return { user: loginUser(town, member) };
}

/**
 * Takes a new id from the town but stores nothing, so the caller has to add the member. The three
 * times share one moment, and agreedStandardRuleAt among them means that a new member starts out
 * as having agreed.
 */
export function newMember(town: Town, phoneNumber: string, userRole: UserRole): Account {
  const now = new Date().toISOString();
  return {
    id: String(town.nextId()),
    phoneNumber,
    userRole,
    nickname: '',
    createdAt: now,
    accessedAt: now,
    agreedStandardRuleAt: now,
    authentications: [],
    devices: [],
    alarms: {},
    temperatureChat: 36.5,
    temperatureLesson: 36.5,
    matchingCount: 0,
    membership: { level: 0, point: 0 },
    communityPoint: 0,
  };
}
