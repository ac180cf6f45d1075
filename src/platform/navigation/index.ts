export * from './navigation';
export * from './routes';
export * from './useAnswer';
export * from './useCheckedParams';
