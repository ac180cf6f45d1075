export { default } from './MenuTab';
