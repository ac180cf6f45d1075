/*
 * Lists the tutor's documents in groups, under a banner, the facts from the introduction and a
 * count of how many are done. The data comes from useGetTutoringAuthMyInfo, and its documentFiled
 * travels down through the cards and rows to the detail page. A trip to the introduction is
 * remembered in a ref, and the list is fetched again when the tab regains focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import { groupDocuments } from '@/rules/businessDocuments';
import { useGetTutoringAuthMyInfo } from '@/state/hooks/useGetTutoringAuthMyInfo';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Box } from '@/ui/components/layout/Box';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView, Text } from '@/ui/components/native';
import { Fact } from '@/ui/components/text/Fact';
import { getUnivStateName } from '@/utils/labels';
import { introductionTab } from '@/utils/tabs';

import { TutoringAuthItemView } from './TutoringAuthItemView';

/** The papers of a tutor's business: which the law asks for, and how far each has come. */
export function TutoringAuthenticationListTab() {
  const navigation = useAppNavigation();
  const { myTutoringAuthInfo, missing, refetchTutoringMyAuthInfo, documentFiled } =
    useGetTutoringAuthMyInfo();
  // Until the record arrives the lists are empty and the bar reads 0/0. With countAuth 1 and
  // countRequired 3 it reads 1/3.
  const { univState, tutoringType = [], listAuthDoc = [], docCount } = myTutoringAuthInfo ?? {};

  // What the introduction says decides about the papers.
  const isFocused = useIsFocused();
  // A ref, because setting it must not cause a render and it has to last until the tab is focused
  // again.
  const hasLeftForIntroduction = useRef(false);
  useEffect(() => {
    // The first focus, and a return from any other page, pass here without a request. Only
    // openIntroduction raises the flag.
    if (!isFocused || !hasLeftForIntroduction.current) return;
    // Lowered before the request, so that a later run of this effect, by focus or by a new refetch
    // function, does not load the list a second time.
    hasLeftForIntroduction.current = false;
    void refetchTutoringMyAuthInfo();
  }, [isFocused, refetchTutoringMyAuthInfo]);
  const openIntroduction = () => {
    // Raised before navigating, so that it is already set when focus comes back.
    hasLeftForIntroduction.current = true;
    navigation.navigate('MyLessonTutorDetailPage', {
      initialTabIndex: introductionTab.classInformation,
    });
  };

  // Stands after all the hooks, since React needs them to run in the same order on every render.
  if (missing) return <NotLoaded {...missing} title="서류 목록을 불러오지 못했어요" />;
  // Each group from groupDocuments must hold at least one document, because its React key is the
  // docType of the first. Those first types must also differ between groups.
  return (
    <ScrollView>
      <Column style={styles.banner}>
        <SizedImage source={AppAssets.images.illustration._60.trophyup} size={64} />
        <Text style={styles.bannerText}>
          {'과외 영업에 필요한 서류 인증하고\n과외 성사 확률 높이기'}
        </Text>
        <TextButton
          isOutline
          isSmall
          title="왜 성사 확률이 높아질까요?"
          onPress={() => navigation.navigate('TutorAuthReasonPage')}
        />
      </Column>
      <Column style={styles.part}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          내가 인증 가능한 서류
        </Text>
        <Text style={styles.text}>내 소개서에 작성한 정보에 따라 인증 가능한 서류가 달라져요.</Text>
        <Box style={styles.box}>
          <Fact label="대학 학적상태">{univState ? getUnivStateName(univState) : ''}</Fact>
          <Fact label="과외유형">{tutoringType.join(', ')}</Fact>
          <TextButton {...outline} isSmall title="내 소개서 관리" onPress={openIntroduction} />
        </Box>
      </Column>
      <Row style={styles.bar}>
        <Text style={styles.barText}>과외 영업에 필요한 서류 인증</Text>
        <Text style={styles.barText}>
          {docCount?.countAuth ?? 0}/{docCount?.countRequired ?? 0}
        </Text>
      </Row>
      <Column style={styles.groups}>
        {groupDocuments(listAuthDoc).map((documents) => (
          <TutoringAuthItemView
            key={documents[0].docType}
            documents={documents}
            onFiled={documentFiled}
          />
        ))}
      </Column>
    </ScrollView>
  );
}

const styles = {
  banner: Style({ item: 'center', px: 16, py: 24, g: 12, bgColor: Color.ZuzodiRizuz_L3 }),
  bannerText: Style({ t: 'h3-m', tx: 'center', tColor: Color.ZuzodiRizuz_D1 }),
  part: Style({ px: 16, py: 24, g: 8 }),
  heading: Style({ t: 'h3-m', tColor: Color.Grayscale_9 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
  box: Style({ mt: 8 }),
  bar: Style({ flex: 'between', px: 16, py: 12, bgColor: Color.Grayscale_1 }),
  barText: Style({ t: 'b1-m', tColor: Color.Grayscale_8 }),
  groups: { ...Layout.fit, ...Style({ p: 16, g: 16 }) },
};
