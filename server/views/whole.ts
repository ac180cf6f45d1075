/*
 * Makes functions that fill up a record, so that fields it lacks are still present as keys. whole
 * takes the names once and returns the function that the views call for each record. The lists
 * decide what a client can tell apart: a listed field is there without a value, an unlisted one is
 * absent altogether. A new optional field therefore has to be added to its list by hand, as the
 * compiler checks that a name exists but not that the list is complete.
 */
import type { CommunityItem } from '@/records/community';
import type { LessonMatching } from '@/records/matching';
import type { LessonRequest, LessonRequestExtraProfile } from '@/records/request';
import type { LessonReview } from '@/records/review';
import type { ClassInfo, LessonTutor } from '@/records/tutor';
import type { StoredOffer } from '../records/offer';

/** A stored record with every member that it may lack, so that these go out as null. */
function whole<T>(...names: (keyof T)[]) {
  // Built once for each list and shared by later calls, which copy from it and leave it unchanged.
  // The keys hold undefined here; making null of them is left to the step that sends the record.
  const lacking = Object.fromEntries(names.map((name) => [name, undefined]));
  // The record is spread last, so its own values win: a review with just a reply keeps it and
  // gains classId, images and hiddenType. An undefined record is returned as it is, so that a
  // missing one does not turn into an object of empty fields.
  return <R extends Partial<T> | undefined>(record: R): R => record && { ...lacking, ...record };
}

/* prettier-ignore */
export const wholeRequest = whole<LessonRequest>(
  'title', 'gender', 'lessonGrade', 'lessonGradeDepartment', 'canOfflineClass', 'canOnlineClass',
  'address', 'monSchedule', 'tueSchedule', 'wedSchedule', 'thuSchedule', 'friSchedule',
  'satSchedule', 'sunSchedule', 'extraSchedule', 'budgetPrice', 'requestComment', 'paymentMethod',
);

/* prettier-ignore */
export const wholeExtraProfile = whole<LessonRequestExtraProfile>(
  'listPlace', 'schoolStateId', 'schoolStateName', 'schoolName', 'authSchool', 'schoolGrade',
  'mockExamGrade', 'tuteeLevel', 'listPersonality', 'reason', 'extraPhoto',
);

/**
 * Without the admission story, the schools, the personality and the further documents: the app
 * tells by their absence that the tutor was never asked for them.
 */
/* prettier-ignore */
export const wholeTutor = whole<LessonTutor>(
  'univInfo', 'univGrade', 'attendingState', 'univAuth', 'openMiddleSchool', 'openHighSchool',
  'openHighSchoolScore', 'highschoolStudyGrade', 'highschoolStudyGradeImages',
  'canUniversityStudyGradeDocument', 'canCsatGradeDocument', 'canPersonalTutorIdcard',
  'listAuthDoc', 'lessonRecruitmentCount', 'academyRequirementState', 'isEscrowAgreed',
  'isPopular', 'ranking', 'longTermGrade', 'openWebProfile',
);

/* prettier-ignore */
export const wholeClassInfo = whole<ClassInfo>(
  'simpleIntroduction', 'videos', 'photos', 'canOfflineClass', 'canOnlineClass', 'subjects',
  'minPayPrice', 'payDescription', 'monSchedule', 'tueSchedule', 'wedSchedule', 'thuSchedule',
  'friSchedule', 'satSchedule', 'sunSchedule', 'extraSchedule', 'demoClassState', 'addresses',
  'priorityAddresses', 'subjectDescription', 'classDescription', 'onlineClassDescription',
  'differentiation', 'appeal',
);

/**
 * Typed by the stored offer and not by the view, since offerSeenBy passes what is left of the
 * stored record and sets the computed fields afterwards.
 */
export const wholeOffer = whole<StoredOffer>('tuteeSentAt', 'isEscrowAgreed', 'showProgressPopup');

/* prettier-ignore */
export const wholeMatching = whole<LessonMatching>(
  'firstLessonDate', 'lessonType', 'subjects', 'lessonFee', 'images', 'needPayFee', 'usageFee',
  'usageFeeRate', 'paidDemoUsageFee', 'vbankName', 'vbankAccountNumber', 'vbankAccountHolder',
  'vbankExpireTime', 'shortAgree', 'demoAgree', 'isChangeToNormal', 'demoClassKey',
  'changedNormalKey', 'demoMatching', 'completedAt', 'rewardLessonFee', 'rewardBankName',
  'rewardBankAccountHolder', 'rewardBankAccountNumber', 'payback', 'paymentAt', 'paymentState',
  'reviewPayback', 'reviewPaymentAt', 'reviewPaymentState', 'benefitState', 'giftLevel',
  'giftRank', 'learningContentCash', 'pointAfterSecondMonth', 'class_',
);

/**
 * Also called with undefined, when an offer has no review by the viewer or by the other side; the
 * review then stays undefined.
 */
export const wholeReview = whole<LessonReview>('classId', 'images', 'hiddenType', 'reply');

/* prettier-ignore */
export const wholePost = whole<CommunityItem>(
  'themeId', 'subjects', 'grades', 'authOnly', 'replies', 'bestAt', 'bestTitle', 'tag',
);
