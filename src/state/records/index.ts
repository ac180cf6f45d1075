export * from './homes';
export { type RecordHome, learnRecords, type Shape, withOwn, writeAnswer } from './recordHome';
export { recordsAtom, useDetail, useRecord, useShownRecords } from './views';
