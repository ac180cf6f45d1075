/** One alarm switch of the member. */
export interface AlarmSetting {
  alarmType: string;
  isOff?: boolean;
  createdAt?: string;
}
