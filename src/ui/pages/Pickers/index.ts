export * from './longTexts';
