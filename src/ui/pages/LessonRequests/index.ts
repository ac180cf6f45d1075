export { isOpen, shared } from './changes';
