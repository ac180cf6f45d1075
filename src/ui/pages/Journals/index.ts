export { AFTER_TRIAL, journalText } from './afterJournal';
export type { WrittenJournal } from './params';
