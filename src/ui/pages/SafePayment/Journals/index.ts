export { EscrowClassReportInfoTab } from './Tabs/EscrowClassReportInfoTab';
export { EscrowMakeUpSessionInfoTab } from './Tabs/EscrowMakeUpSessionInfoTab';
