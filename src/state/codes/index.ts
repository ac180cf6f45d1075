export { useSystemCode } from './useSystemCode';
