export {
  classes,
  matchings,
  members,
  offers,
  offerTexts,
  reports,
  requests,
  reviews,
  rooms,
  transactions,
  tutors,
} from './homes';
export {
  type Changes,
  type RecordHome,
  learnRecords,
  type Shape,
  withOwn,
  writeAnswer,
} from './recordHome';
export { recordsAtom, useDetail, useRecord, useShownRecords } from './views';
export { type Save, saveRecord } from './saving';
