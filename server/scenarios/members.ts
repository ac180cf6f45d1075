/*
 * Registers the cast of tutors, students and parents in the town and hands back their accounts
 * under short names, so that other scenarios can post requests or start lessons for them. A tutor
 * takes two steps, an account from addMember and then an introduction from addTutor; a learner
 * takes just the first. Three learners are added but left out of the result. Ids and phone numbers
 * are fixed because other scenario code refers to members by them, as the notices do by id.
 */
import type { AuthenticationItem, AuthenticationState } from '@/records/verification';
import { addTutor } from '../roles/lesson/introduction';
import type { Town } from '../town';
import { addMember, daysAgo, picture, SEOUL } from './build';
import { doyun, haeun, minji, taeo } from './tutors';

/**
 * Self-authentication is fixed at accept, so just the academic item varies. 하은쌤 passes reject with
 * a message and gets one accepted and one rejected item.
 */
const studies = (state: AuthenticationState, rejectMent?: string): AuthenticationItem[] => [
  { type: 'auth_self', state: 'accept' },
  { type: 'auth_academic', state, rejectMent, authPhotos: [picture('note')] },
];

export function addTutors(town: Town) {
  // Borrows the types of the third parameters of addMember and addTutor, so a change to either
  // shows up here at compile time.
  const add = (who: Parameters<typeof addMember>[2], written: Parameters<typeof addTutor>[2]) => {
    // The account has to exist before the introduction, since addTutor takes it as an argument.
    const account = addMember(town, 'tutor', who);
    // Documents are filed on their own: what a tutor writes about oneself holds none.
    addTutor(town, account, written).listAuthDoc = written.listAuthDoc ?? undefined;
    // Gives back the account, not the tutor record: lessons are later arranged between two
    // accounts.
    return account;
  };
  return {
    minji: add(
      {
        id: '101',
        nickname: '민지쌤',
        phoneNumber: '01000000101',
        gender: 'F',
        birthday: '2004-05-12',
        primaryProfileImage: picture('minji'),
        authentications: studies('accept'),
        matchingCount: 14,
        averagePay: 520_000,
        temperatureChat: 41.2,
        temperatureLesson: 43.5,
        membership: { level: 3, point: 268_000 },
      },
      minji,
    ),
    doyun: add(
      {
        id: '102',
        nickname: '도윤쌤',
        phoneNumber: '01000000102',
        gender: 'M',
        birthday: '2000-09-03',
        primaryProfileImage: picture('doyun'),
        authentications: studies('accept'),
        matchingCount: 6,
        averagePay: 410_000,
        temperatureChat: 38.1,
        membership: { level: 1, point: 74_000 },
      },
      doyun,
    ),
    haeun: add(
      {
        id: '103',
        nickname: '하은쌤',
        phoneNumber: '01000000103',
        gender: 'F',
        birthday: '2006-01-27',
        primaryProfileImage: picture('haeun'),
        authentications: studies('reject', '학생증의 학과 이름이 보이지 않아요. 다시 올려주세요.'),
      },
      haeun,
    ),
    // The same person as 지우아빠: the number opens the choice between two accounts.
    taeo: add(
      {
        id: '104',
        nickname: '태오쌤',
        phoneNumber: '01000000302',
        gender: 'M',
        birthday: '1987-11-20',
        authentications: studies('accept'),
        matchingCount: 3,
        averagePay: 450_000,
      },
      taeo,
    ),
  };
}

/**
 * postRequests derives its Learners type from this return value and unpacks the four keys, so
 * renaming one breaks it at compile time.
 */
export function addLearners(town: Town) {
  // One object is handed to five members, so treat it as read-only. City 1 and town 3 are the same
  // ids as daechi in requests.ts.
  const address = {
    state: { id: SEOUL, name: '서울특별시', shortName: '서울' },
    city: { id: 1, name: '강남구' },
    town: { id: 3, name: '대치동' },
  };
  // This account and the next two are not returned, so a caller has to look them up in the town.
  addMember(town, 'tutee', {
    id: '901',
    nickname: '멈춘시계',
    phoneNumber: '01000000901',
    isBlack: true,
    blackReason: '반복된 연락처 공유',
  });
  addMember(town, 'tutee', {
    id: '902',
    nickname: '안녕히',
    phoneNumber: '01000000902',
    deletedAt: daysAgo(1),
  });
  addMember(town, 'parent', {
    id: '305',
    nickname: '하루맘',
    phoneNumber: '01000000305',
    gender: 'F',
    // Has been away since before there were standard rules.
    agreedStandardRuleAt: undefined,
    authentications: [],
    address,
  });
  // 지우아빠 repeats the phone number and birthday of 태오쌤 under another id, so a phone number can't
  // serve as a unique key for members.
  return {
    gorae: addMember(town, 'tutee', {
      id: '201',
      nickname: '고래밥',
      phoneNumber: '01000000201',
      gender: 'M',
      birthday: '2009-07-08',
      primaryProfileImage: picture('gorae'),
      address,
    }),
    bamsae: addMember(town, 'tutee', {
      id: '202',
      nickname: '밤새는올빼미',
      phoneNumber: '01000000202',
      gender: 'F',
      authentications: [],
      temperatureChat: 35.9,
      temperatureLesson: 36.1,
      address,
    }),
    seojun: addMember(town, 'parent', {
      id: '301',
      nickname: '서준맘',
      phoneNumber: '01000000301',
      gender: 'F',
      birthday: '1983-03-15',
      primaryProfileImage: picture('seojun'),
      authentications: [
        { type: 'auth_self', state: 'accept' },
        { type: 'auth_child', state: 'accept' },
      ],
      temperatureChat: 39.4,
      matchingCount: 1,
      averagePay: 500_000,
      address,
    }),
    jiwoo: addMember(town, 'parent', {
      id: '302',
      nickname: '지우아빠',
      phoneNumber: '01000000302',
      gender: 'M',
      birthday: '1987-11-20',
      address,
    }),
  };
}
