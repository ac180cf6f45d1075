/*
 * Shows one panel row with the day on which the member agreed to the standard rules, and opens
 * those rules on a press. The row draws nothing until a date has arrived, and also when the
 * request is refused.
 */
import { settings } from '@/settings';
import { UserApiService } from '@/services/UserApiService';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { PanelRow } from './PanelSheet';

/**
 * Two known formats are brought to a day; text in neither of them is shown as it came.
 */
function toDay(agreedAt: string): string {
  if (Parser.isDateFormat1(agreedAt)) return Parser.formatDate1(agreedAt);
  return Parser.isDateFormat2(agreedAt) ? Parser.convertDateTimeToDateFormat(agreedAt) : agreedAt;
}

/** Since when the member has agreed to the standard rules. Asked anew each time it shows. */
export function RuleConsentRow() {
  const { user } = useLoginUser({ required: false });
  const { data: agreedAt } = useSyncQuery<string>(
    ['checkStdRuleAgreeDate', user?.id],
    async ({ signal }) => {
      // The `!` holds because `enabled` keeps the query waiting until there is a user.
      const answer = await UserApiService.getStdRuleAgreeDate(user!.id, signal);
      return answer.isSuccess ? answer.agreed_at : undefined;
    },
    { enabled: !!user, gcTime: 0 },
  );
  if (!agreedAt) return null;
  return (
    <PanelRow
      icon="clipboard"
      title={`${toDay(agreedAt)} 벨모과외 표준규정에 동의했어요`}
      onPress={() => Utility.OpenURL(settings.terms.standardRules)}
    />
  );
}
