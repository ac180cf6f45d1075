/*
 * Turns the static ruleSections into a list of views: an optional heading, then the paragraphs,
 * each with its highlighted words and, where given, a picture and a button to the full rules. It
 * holds no state and returns an array without a wrapper, so the parent decides the space around
 * the sections and must do the scrolling.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';
import { Color, Style } from '@/theme';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Text } from '@/ui/components/native';
import { HighlightText } from '@/ui/components/text/HighlightText';
import { OpenCommonWebviewPage } from '@/ui/components/web/openers';

import { ruleSections } from './ruleTexts';

/** What the standard rules are, and why they are needed. */
export function RuleSections() {
  const navigation = useAppNavigation();
  // Kept apart from the map so that whichever paragraph has hasLink opens the same web page from
  // the settings.
  const openRules = () => OpenCommonWebviewPage(navigation, { uri: settings.terms.standardRules });
  // The index serves as key because the sections are constant and never reordered. Paragraphs are
  // keyed by their text, so two equal texts within one section would clash.
  return ruleSections.map(({ title, paragraphs }, index) => (
    <View key={index} style={styles.section}>
      {!!title && (
        <Text role="heading" aria-level={2} style={styles.heading}>
          {title}
        </Text>
      )}
      {paragraphs.map(({ text, strong, picture, hasLink }) => (
        <View key={text} style={styles.paragraph}>
          <HighlightText
            text={text}
            highlight={strong}
            numberOfLines={0}
            style={styles.text}
            hightlihgtStyle={styles.strong}
          />
          {picture && (
            <SizedImage
              source={picture.source}
              style={{ width: '100%', aspectRatio: picture.ratio }}
            />
          )}
          {hasLink && (
            <TextButton
              {...lightGreen}
              title="벨모과외 표준규정 자세히보기"
              endIcon="chevron-forward"
              onPress={openRules}
            />
          )}
        </View>
      ))}
    </View>
  ));
}

const styles = {
  section: Style({ g: 16, pb: 36 }),
  heading: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  paragraph: Style({ g: 16 }),
  text: Style({ t: 'h3-r', tColor: Color.Grayscale_6 }),
  strong: Style({ t: 'h3-m', bgColor: Color.Grayscale_1, tColor: Color.Grayscale_8 }),
};
