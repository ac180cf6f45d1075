export { default } from './List/ChatTab';
