/*
 * Gathers the functions of six format modules under one name, so that a screen needs a single
 * import. Nothing is calculated here: the class has no state, and each static field holds a
 * reference to a function. The references are taken once, when the module loads, and all six
 * modules load with it. Replacing an export of a format module later, as a test might, does not
 * change what Parser calls.
 */
import * as academy from './format/academy';
import * as dates from './format/dates';
import * as lessons from './format/lessons';
import * as numbers from './format/numbers';
import * as salary from './format/salary';
import * as texts from './format/texts';

/** Turns records and values into the texts that screens show. */
export class Parser {
  static readonly combineUserRoleAndGender = lessons.combineUserRoleAndGender;
  static readonly formatPhoneNumber = texts.formatPhoneNumber;
  static readonly numberWithCommas = numbers.numberWithCommas;
  static readonly convertDateStringToMonth = dates.convertDateStringToMonth;
  /**
   * Without an argument it formats the current day. Unreadable or impossible dates such as
   * 2024-02-31 give an empty text rather than rolling over into March.
   */
  static readonly convertDateTimeToDateFormat = dates.convertDateTimeToDateFormat;
  static readonly convertDateTimeToDateFormatShort = dates.convertDateTimeToDateFormatShort;
  static readonly convertDateTimeToChatDate = dates.convertDateTimeToChatDate;
  static readonly getTodayDate = dates.getTodayDate;
  static readonly convertSubjectToString = lessons.convertSubjectToString;
  static readonly convertAddressToString = lessons.convertAddressToString;
  static readonly convertWeekScheduleToString = lessons.convertWeekScheduleToString;
  /**
   * Lists the days in the order of the week, whatever the order of the fields: Sunday and Tuesday
   * give ['tue', 'sun'].
   */
  static readonly convertWeekToLessonSchedule = lessons.convertWeekToLessonSchedule;
  static readonly convertWeekCodeToWeekSchedule = lessons.convertWeekCodeToWeekSchedule;
  static readonly convertBirthdayToAge = dates.convertBirthdayToAge;
  static readonly Min = numbers.Min;
  static readonly Max = numbers.Max;
  static readonly Average = numbers.Average;
  static readonly budgetPriceToString = numbers.budgetPriceToString;
  static readonly selectedStatesToName = lessons.selectedStatesToName;
  static readonly getSalaryDescription = salary.getSalaryDescription;
  static readonly getSalaryDetailDescription = salary.getSalaryDetailDescription;
  static readonly convertShortStateName = lessons.convertShortStateName;
  static readonly convertAcademyChatRoom = academy.convertAcademyChatRoom;
  static readonly convertAcademyChatMessage = academy.convertAcademyChatMessage;
  static readonly getATabStructure = texts.getATabStructure;
  static readonly getATags = texts.getATags;
  static readonly parseATags = texts.parseATags;
  static readonly Trim = texts.Trim;
  static readonly parseUrl = texts.parseUrl;
  static readonly getQuarterFromDate = dates.getQuarterFromDate;
  static readonly escapeCharacters = texts.escapeCharacters;
  static readonly convertChatBannerToJobOffer = academy.convertChatBannerToJobOffer;
  /**
   * Demands a time as well: '5/1/2024 3:05:09 PM' passes and '5/1/2024' does not. The month comes
   * first.
   */
  static readonly isDateFormat1 = dates.isDateFormat1;
  static readonly isDateFormat2 = dates.isDateFormat2;
  static readonly formatDate = dates.formatDate;
  static readonly formatDate1 = dates.formatDate1;
  static readonly formatDate2 = dates.formatDate2;
  static readonly formatDate3 = dates.formatDate3;
}
