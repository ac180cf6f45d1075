export * from './chat';
export * from './escrow';
export * from './learningContent';
export * from './lessons';
export * from './searchFilters';
export * from './session';
