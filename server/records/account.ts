import type { AlarmSetting, AlarmType } from '@/records/alarm';
import type { EventBranding } from '@/records/community';
import type { Gender, Picture, UserAddress, UserRole } from '@/records/user';
import type { AuthenticationItem, AuthenticationType } from '@/records/verification';

export const DAY = 24 * 60 * 60 * 1000;
const CODE_LIFETIME = 180 * 1000;
export const SIGNUP_WINDOW = 60 * 60 * 1000;
const WITHDRAWAL_REST = 7 * DAY;

export interface Account {
  id: string;
  phoneNumber: string;
  nickname: string;
  userRole: UserRole;
  gender?: Gender;
  birthday?: string;
  address?: UserAddress;
  primaryProfileImage?: Picture;
  createdAt: string;
  accessedAt: string;
  deletedAt?: string;
  authName?: string;
  authentications: AuthenticationItem[];
  isBlack?: boolean;
  blackReason?: string;
  isUnder14?: boolean;
  agreedStandardRuleAt?: string;
  /** Leads callers to the member. */
  safetyNumber?: { number: string; issuedAt: string };
  agreesMarketing?: boolean;
  /** Push tokens of the member's devices. */
  devices: string[];
  /** What the member has turned on or off. */
  alarms: Partial<Record<AlarmType, Pick<AlarmSetting, 'isOff' | 'createdAt'>>>;
  webProfileClosed?: boolean;
  temperatureChat: number;
  temperatureLesson: number;
  matchingCount: number;
  averagePay?: number;
  /** Level 0 to 6 of the membership, and the points collected towards the next. */
  membership: {
    level: number;
    point: number;
    /** By deals that the servers keep no more of. */
    earned?: { completedAt: string; nickname?: string; point: number }[];
  };
  communityPoint: number;
  eventBranding?: EventBranding;
}

export interface Certification {
  code: string;
  sentAt: number;
  certifiedAt?: number;
}

export const isAccepted = (account: Account, type: AuthenticationType) =>
  account.authentications.some((item) => item.type === type && item.state === 'accept');

export function setAuthentication(account: Account, item: AuthenticationItem) {
  account.authentications = [
    ...account.authentications.filter(({ type }) => type !== item.type),
    item,
  ];
}

export type CodeCheck = 'right' | 'wrong' | 'expired';

export function checkCode(sent: Certification | undefined, code: string, now: number): CodeCheck {
  if (!sent || now - sent.sentAt > CODE_LIFETIME) return 'expired';
  return sent.code === code ? 'right' : 'wrong';
}

/** What the accounts on a phone number mean for the person who has just proved to hold it. */
export type Standing =
  | { kind: 'member'; accounts: Account[] }
  | { kind: 'black' | 'under14' | 'resting'; account: Account }
  | { kind: 'new' };

export function standingOf(accounts: Account[], now: number): Standing {
  const under14 = accounts.find((account) => account.isUnder14);
  if (under14) return { kind: 'under14', account: under14 };
  const black = accounts.find((account) => account.isBlack);
  if (black) return { kind: 'black', account: black };
  const open = accounts.filter((account) => !account.deletedAt);
  if (open.length) return { kind: 'member', accounts: open };
  const leftAt = ({ deletedAt = '' }: Account) => Date.parse(deletedAt);
  const [last] = accounts.toSorted((a, b) => leftAt(b) - leftAt(a));
  return last && now - leftAt(last) <= WITHDRAWAL_REST
    ? { kind: 'resting', account: last }
    : { kind: 'new' };
}

/** A number may carry one tutor account and one account of a student or parent. */
export const canOpenOtherAccount = (accounts: Account[]) =>
  accounts.filter((account) => !account.deletedAt).length === 1;

export const sameSide = (a: UserRole, b: UserRole) => (a === 'tutor') === (b === 'tutor');
