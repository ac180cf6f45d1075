export { EscrowMatchingHistoryTab } from './List/EscrowMatchingHistoryTab';
