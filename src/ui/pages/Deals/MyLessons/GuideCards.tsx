/*
 * Offers two cards: one opens the registration guide in a web view, the other the benefits page
 * inside the app. Tutors and learners get the same two kinds of card in opposite order, the guide
 * first for a tutor and the benefits first for a learner, each with its own wording.
 */
import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { GuideCard } from '@/ui/components/buttons/GuideCard';
import { Column } from '@/ui/components/layout/Column';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

/** Stand in the place of deals while there are none to show. */
export function GuideCards({ isTutor }: { isTutor: boolean }) {
  const navigation = useAppNavigation();
  const { guidebook, diamond } = AppAssets.images.illustration;
  // No role is passed along, because the benefits page reads it from the logged-in member itself.
  const openBenefits = () => navigation.navigate('LessonMatchingRegistrationGuidePage');
  // The address is the only thing that differs between the roles, so it is the only argument. The
  // cards wrap the call in an arrow function; called directly in the markup, it would open the web
  // page while rendering.
  const openGuide = (uri: string) =>
    OpenCommonWebviewPage(navigation, { uri, title: '성사등록 가이드' });
  return (
    <Column style={styles.cards}>
      {isTutor ? (
        <>
          <GuideCard
            picture={guidebook}
            title="첫 수업일 전까지 과외 성사등록을 완료해주세요!"
            text="과외가 성사되셨나요?"
            label="바로가기"
            onPress={() => openGuide(settings.guides.matching)}
          />
          <GuideCard
            picture={diamond}
            title="선생님 목록 상단에 노출되는 방법을 확인해보세요"
            text="더 많은 과외 상담요청을 받고 싶으신가요?"
            label="바로가기"
            onPress={openBenefits}
          />
        </>
      ) : (
        <>
          <GuideCard
            picture={diamond}
            title="과외 성사등록 혜택을 확인해보세요"
            text={'문제가 발생할 경우 성사등록된 과외는 벨모과외에서\n도움을 드릴 수 있어요.'}
            label="자세히 보기"
            onPress={openBenefits}
          />
          <GuideCard
            picture={guidebook}
            title="과외 선생님을 결정하셨나요?"
            text="성사등록 방법을 알려드릴게요."
            label="자세히 보기"
            onPress={() => openGuide(settings.guides.matchingForLearners)}
          />
        </>
      )}
    </Column>
  );
}

const styles = { cards: Style({ mx: 16, g: 12 }) };
