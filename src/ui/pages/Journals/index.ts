export { AFTER_TRIAL, tellAfterJournal } from './afterJournal';
export type { WrittenJournal } from './params';
