/*
 * Offers a new member two cards: one opens the page that explains safe payment, the other starts
 * the search for a tutor. The history tab shows it as the list header, with no rows below.
 */
import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { GuideCard } from '@/ui/components/buttons/GuideCard';
import { Column } from '@/ui/components/layout/Column';
import { useSearchLesson } from '@/ui/hooks/useSearchLesson';

const { illustration } = AppAssets.images;

/** For members who have never paid or been paid safely. */
export function Introduction() {
  const navigation = useAppNavigation();
  // The search hook works with the navigation of this screen, so it comes after it. The card calls
  // goSearchTutor without arguments, just as EmptyHistory does.
  const { goSearchTutor } = useSearchLesson(navigation);
  return (
    <Column style={styles.cards}>
      <GuideCard
        picture={illustration._100.safe_payment}
        title={'새로운 결제방식인\n안심결제를 알아보세요'}
        text={
          '수업 전 선생님에게 수업료를 직접 입금하기가 부담스러우신 학부모님들을 위해 준비했어요.\n\n안심결제로 결제하신 수업료는 토스페이먼츠(PG사)에 보관되며, 회차별로 수업이 완료될 때마다 선생님에게 정산돼요.'
        }
        label="자세히 보기"
        onPress={() => navigation.navigate('EscrowPaymentDetailPage', {})}
      />
      <GuideCard
        picture={illustration.searching}
        title="나에게 딱 맞는 선생님을 찾아보세요"
        text="지금 바로 선생님을 찾아보실 수 있어요."
        label="과외선생님 찾기"
        onPress={() => goSearchTutor()}
      />
    </Column>
  );
}

const styles = { cards: Style({ p: 16, g: 12, bgColor: Color.Grayscale_1 }) };
