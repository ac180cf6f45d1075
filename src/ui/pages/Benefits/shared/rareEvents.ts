/**
 * Announces the rare events that are still to come, in two lines.
 */
export const RARE_EVENTS_SOON =
  '벨모과외 멤버십 레벨이 높을수록 더 많이 응모 가능한\n <레어 이벤트> 기능이 곧 준비중입니다!';
