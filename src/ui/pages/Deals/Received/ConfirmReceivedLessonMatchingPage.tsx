/*
 * Shows the tutor a deal that the other side registered and takes a yes or a no. The user, request
 * and offer come with the screen's parameters, while useDeal supplies the deal itself. A yes
 * closes the page and answers through onComplete; a no goes through a confirming sheet first, then
 * clears the offer's calls and answers through onCancel.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { dropCallsOf } from '@/state/changes/calls';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { Column } from '@/ui/components/layout/Column';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView, Text } from '@/ui/components/native';
import { OpenConfirmWillNotBottomSheet } from '@/ui/components/sheets/confirmOpeners';
import { GetUserRole } from '@/utils/labels';

import { useDeal } from '../shared/useDeal';
import { ReceivedDealCard } from './ReceivedDealCard';

/**
 * Names of the calls that a denial settles. Both are dropped together, whether or not a trial came
 * before.
 */
const answeredCalls = ['lesson_matching_tutee_first', 'lesson_matching_parent_to_normal_from_demo'];

/** The student or parent has registered a deal first: is it the tutor's? */
export default function ConfirmReceivedLessonMatchingPage() {
  const navigation = useAppNavigation();
  const { user, request, offer, matching, onComplete, onCancel } =
    useScreenParams<'ConfirmReceivedLessonMatchingPage'>();
  // Runs before the checks for a missing offer or matching, since hooks must be called in the same
  // order on every render; hence the optional keys.
  const { deal, missing } = useDeal({
    matchingKey: matching?.key,
    ofOffer: offer?.id,
    leavesOnMessage: true,
  });
  // False as well while there is no deal yet, so the general title and button may show first and
  // change once a deal with a demoMatching arrives.
  const isAfterTrial = !!deal?.demoMatching;

  const confirm = () => {
    // The page leaves before the caller is told, so that goBack cannot close a screen which
    // onComplete opens.
    navigation.goBack();
    onComplete?.(true);
  };
  // Runs nothing by itself: the steps inside wait until the sheet is confirmed, so backing out of
  // it leaves the calls and the page as they were.
  const deny = () =>
    OpenConfirmWillNotBottomSheet(navigation, () => {
      // The offer is checked again because this callback is made above the early return, where it
      // may still be undefined.
      if (offer) dropCallsOf(offer.id, ...answeredCalls);
      onCancel?.();
      navigation.goBack();
    });

  // Without these two parameters there is nothing to confirm, so this comes before any loading
  // failure.
  if (!offer || !matching) return <NoRecord />;
  if (missing) {
    return (
      <PageView>
        <NotLoaded {...missing} title="수업정보를 불러오지 못했어요" />
      </PageView>
    );
  }
  return (
    <PageView style={Layout.noPadding}>
      <ScrollView style={Layout.fit} contentContainerStyle={styles.body}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {isAfterTrial
            ? '나와 시범과외를 진행했던 회원님이\n정규수업을 진행하기로 했다고 알려주셨어요!'
            : `${user?.nickname} ${GetUserRole(user?.userRole)} 회원님이\n 먼저 성사등록을 해주셨어요!`}
        </Text>
        <Text style={styles.text}>
          {'수업 시작일이나 수업료가 다른 경우\n성사등록 단계에서 수정할 수 있어요.'}
        </Text>
        <ReceivedDealCard user={user} request={request} offer={offer} deal={deal} />
      </ScrollView>
      <Column style={styles.footer}>
        <UnderlineTextButton
          title="나와 성사된 과외가 아니에요"
          color={Color.Grayscale_6}
          style={styles.denial}
          onPress={deny}
        />
        <TextButton title={isAfterTrial ? '정규과외로 성사등록' : '성사등록'} onPress={confirm} />
      </Column>
    </PageView>
  );
}

const styles = {
  body: Style({ px: 16, py: 24 }),
  title: Style({ t: 'h2-m', tx: 'center', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tx: 'center', mt: 12, tColor: Color.Grayscale_6 }),
  footer: Style({ px: 16, pt: 12, pb: 16, g: 16 }),
  denial: { alignSelf: 'center' },
} as const;
