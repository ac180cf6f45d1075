/*
 * Presents a paid deal with its facts and rewards, and offers a way on to further lessons. The
 * deal is loaded by its own key or, without one, by the offer, and nothing but a completed deal is
 * shown. Continuing after a trial opens the registration with a new matching made from this one,
 * and what is saved there is reported back through onChanged. Short-term lessons go to the
 * customer centre instead.
 */
import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { dealKeyOf, matchingStateAfter } from '@/rules/deal';
import { settings } from '@/settings';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { EscrowLessonTypeLabel } from '@/ui/components/labels/EscrowLessonTypeLabel';
import { NoRecord } from '@/ui/components/layout/NoRecord';
import { PageView } from '@/ui/components/layout/PageView';
import { Section } from '@/ui/components/layout/Section';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView, Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { GetLessonType } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { continueTrial } from '../Registration/registration';
import { useDeal } from '../shared/useDeal';
import { Benefits } from './Benefits';
import { ContinueBox } from './ContinueBox';

const openCustomerCentre = () => Utility.OpenURL(settings.customerCentre);

/** A deal that is registered and paid, with all that the tutor gets for it. */
export default function CompleteLessonMatchingByTutorPage() {
  const navigation = useAppNavigation();
  const { offer, isChangeToNormal, onChanged } =
    useScreenParams<'CompleteLessonMatchingByTutorPage'>();
  // When the page was opened for a trial turned into regular lessons, the extra argument asks
  // dealKeyOf for the trial's key.
  const matchingKey = dealKeyOf({ offer }, isChangeToNormal && 'trial');
  // Just one of the two identifiers is passed: the offer id is left undefined as soon as a
  // matching key is known, so the key decides which deal is loaded.
  const {
    deal: matching,
    isLoaded,
    missing,
  } = useDeal({
    matchingKey,
    offerId: matchingKey === undefined ? offer?.id : undefined,
  });

  // Needs both the loaded deal and the offer, since the registration is opened with the two
  // combined. A short-term deal leaves before continueTrial is reached.
  const registerNextLessons = () => {
    if (!matching || !offer) return;
    if (matching.lessonType === 'short_term') return openCustomerCentre();
    const next = continueTrial(matching);
    // This page is closed before the registration opens, so leaving the registration does not
    // return to the old result.
    navigation.goBack();
    navigation.navigate('AddLessonMatchingByTutorPage', {
      offer: { ...offer, matching: next },
      matching: next,
      isChangeToNormal: true,
      // The registration calls this after each stored step and again once the fee is paid, so
      // onChanged can run several times. Each call carries the latest matching, and the progress
      // popup is switched off with it.
      onComplete: (saved) =>
        onChanged?.({
          ...offer,
          matching: saved,
          matchingState: matchingStateAfter('savedByTutor', saved),
          showProgressPopup: false,
        }),
    });
  };

  // A deal counts as unfinished only after loading, or the empty page would flash while the
  // request is under way. A load that ends without any deal counts as well.
  const isUnfinished = isLoaded && !matching?.completedAt;
  // This return has to stay below the hooks, which must run in the same order on each render.
  // Without an offer id and a matching key there is nothing to look up.
  if ((!offer?.id && matchingKey === undefined) || isUnfinished) return <NoRecord />;
  const { lessonType, subjects = [], lessonFee = 0 } = matching ?? {};
  // An unknown type becomes an empty string, and the trim calls in the headings then remove the
  // space it would leave in front.
  const type = GetLessonType(lessonType) ?? '';
  // Normal lessons have nothing to go on to, and a changedNormalKey shows that regular lessons
  // already followed. A missing type would pass this test, which is why the box below also asks
  // for lessonType.
  const canGoOn = lessonType !== 'normal' && !matching?.changedNormalKey;
  return (
    <PageView style={styles.page}>
      <HeaderAction icon="close" name="닫기" onPress={navigation.goBack} />
      {missing && <NotLoaded {...missing} title="수업정보를 불러오지 못했어요" />}
      {matching && (
        <ScrollView style={Layout.fit} contentContainerStyle={styles.sections}>
          <Section>
            <SizedImage
              source={AppAssets.images.illustration._100.applause}
              size={80}
              style={styles.picture}
            />
            <Text style={styles.congratulation}>{`${type} 성사를 축하드려요!`.trim()}</Text>
          </Section>
          <Section title={`${type} 수업정보`.trim()}>
            <Fact label="과외 유형">
              <EscrowLessonTypeLabel lessonType={lessonType} labelStyle={styles.label} />
            </Fact>
            <Fact label="수업 시작일">{Parser.formatDate(matching.firstLessonDate)}</Fact>
            <Fact label="수업과목">{Parser.joinNames(subjects)}</Fact>
            <Fact label="첫 달 수업료">
              <Text style={styles.fee}>{Parser.won(lessonFee)}</Text>
            </Fact>
            {lessonType && canGoOn && (
              <ContinueBox lessonType={lessonType} onPress={registerNextLessons} />
            )}
          </Section>
          <Section title="아래의 혜택을 지급해드렸어요">
            <Text style={styles.text}>{type} 성사로 혜택을 추가로 더 지급해드렸어요!</Text>
            <Benefits matching={matching} />
          </Section>
          <Section title="이미 납부하신 이용요금을 수정하고 싶으세요?">
            <Text style={styles.text}>
              아래의 버튼을 눌러 카카오톡으로 상담을 진행할 수 있어요.
            </Text>
            <TextButton title="고객센터에 문의하기" {...outline} onPress={openCustomerCentre} />
          </Section>
        </ScrollView>
      )}
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0, bgColor: Color.Grayscale_2 }),
  sections: Style({ g: 8 }),
  picture: Style({ self: 'center' }),
  congratulation: Style({ t: 'h1-b', tx: 'center', tColor: Color.Grayscale_9 }),
  label: {},
  fee: Style({ t: 'b1-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
