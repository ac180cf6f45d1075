export { people, fill } from './default';
