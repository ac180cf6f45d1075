export { useExitCheck, useExitPage } from './Exit/useExitCheck';
