/*
 * Turns a tutor already in the town into one with a crowded profile: school details, documents in
 * several states, videos, photos and two lists of past lessons. tellEverything finds the record by
 * account id and changes it in place, returning nothing, so the tutor has to be registered first.
 * The lesson helper builds the entries of matchingCareers from a key, a date and a grade, while
 * etcCareers is written out by hand.
 */
import type { LessonMatchingCareer } from '@/records/tutor';
import { namedGrade, namedSubjects } from '../codes';
import type { Account } from '../records/account';
import type { Town } from '../town';
import { daysAgo, picture } from './build';

/**
 * Varies the entries by arithmetic on key. An odd key gives subjects 101 and 103, an even one 105,
 * and a key divisible by 3 gives M. So 9131 becomes F with two subjects, and 9132 becomes M with
 * one.
 */
const lesson = (
  key: number,
  quarter: string,
  gradeId: number,
  more: Partial<LessonMatchingCareer> & { lessonType?: 'normal' | 'short_term' } = {},
): LessonMatchingCareer => {
  // lessonType belongs inside matching, so it is taken out before the rest is spread over the top
  // level.
  const { lessonType = 'normal', ...career } = more;
  // career comes last and wins over the derived grade and gender. A matching passed in it would
  // replace the whole block, not merge with it.
  return {
    matching: {
      key,
      lessonType,
      subjects: namedSubjects(key % 2 ? ['101', '103'] : ['105']),
      firstLessonDate: quarter,
    },
    ...namedGrade(gradeId, gradeId < 7 ? 1 : undefined),
    gender: key % 3 ? 'F' : 'M',
    ...career,
  };
};

/** Somebody who tells all there is to tell, with careers of many years. */
export function tellEverything(town: Town, { id }: Account) {
  const tutor = town.tutors.get(id)!;
  // Shared by the three videos. The third adds neither videoUrl nor publishedAt, as its title says
  // it is still being examined.
  const video = { thumbnailImageUrl: picture('banner-2').fileUrl, isAgree: true };
  // Fields named here replace what the tutor had. classInfo spreads its old value first, so just
  // videos and photos change in it.
  Object.assign(tutor, {
    univAuth: { authenticationDocument: '졸업증명서' },
    openWebProfile: true,
    middleschool: {
      id: 1,
      name: '오륜중학교',
      address: { state: { name: '서울특별시', shortName: '서울' } },
    },
    openMiddleSchool: true,
    openHighSchool: false,
    openHighSchoolScore: true,
    highschoolStudyGrade: '국어 3년 내내 1등급, 전체 평균 1.6등급',
    highschoolStudyGradeImages: [picture('note')],
    listPersonality: [
      { id: '077f7c32-37d1-e411-9018-cafe0600b00b', name: '차분한' },
      { id: '087f7c32-37d1-e411-9018-cafe0600b00b', name: '유머있는' },
    ],
    canUniversityStudyGradeDocument: true,
    canCsatGradeDocument: true,
    availableDocument: '토론대회 심사위원 위촉장, 한국어능력시험 1급 합격증',
    listAuthDoc: [
      { id: 9111, docType: 'TUTORING_LICENSE', state: 'approved' },
      {
        id: 9112,
        docType: 'BUSINESS_LICENSE_FOR_ONLINE',
        state: 'approved',
        sector: '온라인 교육',
      },
      { id: 9113, docType: 'BUSINESS_LICENSE', state: 'waiting' },
      { id: 9114, docType: 'IN_SCHOOL_CERTIFICATE', state: 'approved', isExpired: true },
    ],
    classInfo: {
      ...tutor.classInfo,
      videos: [
        {
          ...video,
          id: 9121,
          title: '비문학 지문, 세 번 다르게 읽기',
          videoUrl: 'https://example.com/videos/1',
          publishedAt: daysAgo(80),
        },
        {
          ...video,
          id: 9122,
          title: '시는 소리 내어 읽어야 들려요',
          videoUrl: 'https://example.com/videos/2',
          publishedAt: daysAgo(30),
        },
        { ...video, id: 9123, title: '아직 심사 중인 영상', managerName: '담당자' },
      ],
      photos: [picture('note'), picture('banner-1'), picture('banner-3')],
    },
  });
  // The first date is counted back in days and cut to its ten date characters, to match the form
  // of the fixed dates below.
  tutor.matchingCareers = [
    lesson(9131, daysAgo(60).slice(0, 10), 4, {
      ment: '모의고사 4등급에서 시작해 석 달 만에 2등급이 되었어요.\n수업 자료: https://example.com/notes',
      images: [picture('note'), picture('banner-2')],
    }),
    lesson(9132, '2025-11-03', 7, { lessonType: 'short_term', ment: '기말고사 대비 4주 특강' }),
    lesson(9133, '2025-04-15', 2),
    lesson(9134, '2024-09-02', 5, { ment: '수행평가 글쓰기를 함께 준비했어요.' }),
    lesson(9135, '2024-03-11', 8),
    lesson(9136, '2023-12-01', 4, { ment: '수능 국어 백분위 97' }),
  ];
  // subject holds one entry where matching.subjects holds a list, hence the [0].
  tutor.etcCareers = [
    {
      id: 9141,
      careerType: 'lesson',
      startYear: 2022,
      startMonth: 3,
      endYear: 2023,
      endMonth: 11,
      ...namedGrade(3, 1),
      studyGrade: 'middle',
      subject: namedSubjects(['103'])[0],
      gender: 'F',
      ment: '원하던 국어국문학과에 합격했어요. 지금도 책 이야기를 나누는 사이예요.',
      images: [picture('note')],
    },
    {
      id: 9142,
      careerType: 'extra',
      startYear: 2021,
      startMonth: 7,
      endYear: 0,
      title: '지역아동센터 독서 교실',
      ment: '매주 토요일 초등학생 여섯 명과 동화책을 읽어요.',
    },
  ];
}
