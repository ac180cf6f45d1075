/*
 * Shows one partner academy with its pictures and a button that books a consultation. The id comes
 * from the screen params, and the details are then asked for on behalf of the logged-in member.
 * What is drawn is read from the shared `academies` records and not from the answer, so a booking
 * that changes the record changes the button too.
 */
import { useScreenParams } from '@/platform/navigation';
import type { PartnerAcademy } from '@/records/academy';
import { LessonApiService } from '@/services/LessonApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { academies, useRecord } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import type { Id } from '@/utils/ids';

import { AcademyHead } from './AcademyHead';
import { ListImage } from './ListImage';
import { useBooking } from './useBooking';

export default function AcademyDetailForTuteePage() {
  const { _consulting } = useScreenParams<'AcademyDetailForTuteePage'>();
  // Just a missing id ends here; `AcademyPage` can therefore run its hooks with an id that is
  // known.
  return _consulting?.id === undefined ? <NoRecord /> : <AcademyPage academyId={_consulting.id} />;
}

/** An academy that gives members a discount, and the way to a consultation. */
function AcademyPage({ academyId }: { academyId: Id }) {
  const { _consulting } = useScreenParams<'AcademyDetailForTuteePage'>();
  const userId = useLoginUser().user?.id;
  const { toast, showToast } = usePageToast();
  const { data, missing } = useSyncQuery<PartnerAcademy>(
    ['AcademyDetailForTutee', academyId, userId],
    async ({ signal }) => {
      // A successful answer without an academy is handled as a refusal too, so `data` is never an
      // empty success.
      const answer = await LessonApiService.getAcademyDetailForTutee(academyId, userId, signal);
      return answer.isSuccess && answer.academy ? answer.academy : refused(answer);
    },
    { records: academies, enabled: userId !== undefined },
  );
  // The shared record comes first, then what the opener passed along. The empty object at the end
  // lets the reads below work before either is there.
  const academy = useRecord(academies, academyId) ?? _consulting ?? {};
  const isReserved = !!academy.isReserved;
  const book = useBooking(academyId, isReserved, showToast);

  // A name from the opener is enough to draw the page before the answer comes. With neither, the
  // page stays blank until `missing` has something to tell.
  if (!data && academy.academyName === undefined) {
    return (
      <PageView>{missing && <NotLoaded {...missing} title="학원을 불러오지 못했어요" />}</PageView>
    );
  }
  return (
    <PageView toast={toast} toastPosition={toastPosition} style={styles.page}>
      <ListImage source={academy.introImages} header={<AcademyHead academy={academy} />} />
      <TextButton
        title={isReserved ? '상담 예약 완료' : '상담 예약하기'}
        buttonColor={isReserved ? Color.ZuzodiRizuz_L1 : undefined}
        style={styles.button}
        onPress={book}
      />
    </PageView>
  );
}

const toastPosition = { b: 60 };
const styles = {
  page: Style({ p: 0 }),
  button: Style({ px: 16, py: 8, bt: 1, bColor: Color.Grayscale_2 }),
};
