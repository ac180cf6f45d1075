export { EscrowMatchingHistoryTab } from './History/EscrowMatchingHistoryTab';
