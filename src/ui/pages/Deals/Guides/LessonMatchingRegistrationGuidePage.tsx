/*
 * Shows one of two ready-made guides, chosen by whether the logged-in member is a tutor: a banner,
 * a card for each benefit, a button to the chat tab and a box of notes. The page holds no state
 * and no benefit texts of its own; those come from the benefits data, so a change to an offer is
 * made there, while the heading and the button are worded here.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Radius, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';

import { BenefitCard } from './BenefitCard';
import { forLearners, forTutors } from './benefits';

/** What each registered deal brings, and the way to the chats, where deals are registered. */
export default function LessonMatchingRegistrationGuidePage() {
  const navigation = useAppNavigation();
  const { isTutor } = useLoginUser();
  // Both guides have the same shape, so the markup below needs no further look at the role.
  // Benefit titles and the notes themselves serve as React keys, so within one guide no two
  // benefits may share a title and no two notes the same text.
  const { banner, benefits, notes } = isTutor ? forTutors : forLearners;
  return (
    <PageView title="성사등록 혜택" style={styles.page}>
      <ScrollView>
        <SizedImage source={banner} style={styles.banner} />
        <View style={styles.content}>
          <Text role="heading" aria-level={1} style={styles.title}>
            성사등록을 할 때마다 드리는 혜택
          </Text>
          {benefits.map((benefit) => (
            <BenefitCard key={benefit.title} {...benefit} style={styles.grey} />
          ))}
          <TextButton
            title="성사등록 하러가기"
            buttonStyle={styles.button}
            onPress={() => navigation.navigate('ChatTab')}
          />
          <View style={[styles.grey, styles.notes]}>
            {notes.map((note) => (
              <DotText key={note}>{note}</DotText>
            ))}
          </View>
        </View>
      </ScrollView>
    </PageView>
  );
}

/**
 * The page drops its own padding so that the banner can run to the edges; `content` then sets the
 * 16 at the sides for the rest.
 */
const styles = {
  page: Style({ p: 0 }),
  banner: Style({ w: '100%', ratio: 5 / 4 }),
  content: Style({ px: 16, pt: 32, pb: 40, g: 12 }),
  title: Style({ t: 'h2-b', mb: 4, tColor: Color.Grayscale_9 }),
  grey: Style({ r: Radius.md, bgColor: Color.Grayscale_1 }),
  button: Style({ h: 48, my: 12 }),
  notes: Style({ px: 12, py: 16, g: 4 }),
};
