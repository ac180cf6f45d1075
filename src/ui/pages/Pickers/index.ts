export * from './longTexts';
export { NothingFound } from './NothingFound';
export { useAnswer } from './useAnswer';
export { useSearch } from './useSearch';
