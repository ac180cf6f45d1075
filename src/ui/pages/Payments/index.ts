export { openPayment } from './openPayment';
