export { EscrowMatchingHistoryTab } from './EscrowMatchingHistoryTab';
