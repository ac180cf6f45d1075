/*
 * Lists sample proposals, each under its name with a button that copies its text. The samples are
 * fixed data from a module, so there is nothing to load and no empty state. The optional showToast
 * of the parent goes to useCopyText, which gets the message along with the text.
 */
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { ScrollView, Text } from '@/ui/components/native';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useCopyText } from '@/ui/components/toast/useCopyText';

import { samples } from './samples';

/** Samples of proposals, each to copy and fill in. */
export function OfferGuideTab({ showToast }: { showToast?: ShowToast }) {
  // One copy function serves all the blocks; each press passes the text of its own sample.
  const copyText = useCopyText(showToast);
  // The sample's name is the React key, so names must differ from each other. It is also part of
  // the copy button's label, because the visible word '복사' is the same in every block and wouldn't
  // tell a screen reader user which text is meant.
  return (
    <ScrollView style={styles.tab}>
      {samples.map(({ name, text }) => (
        <View key={name} style={styles.block}>
          <Row>
            <Text role="heading" style={styles.heading}>
              {name}
            </Text>
            <Row
              style={styles.copy}
              hitSlop={10}
              aria-label={`${name} 복사`}
              onPress={() => void copyText(text, '텍스트를 복사하였습니다.')}
            >
              <VectorIcon name="copy" size={16} color={Color.ZuzodiRizuz_D1} />
              <Text style={styles.copyText}>복사</Text>
            </Row>
          </Row>
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * tab and heading are arrays, which join a shared layout with styles of their own; React Native
 * flattens them, later entries winning.
 */
const styles = {
  tab: [Layout.fit, Layout.bgWhite],
  block: Style({ px: 16, py: 20, g: 12, bb: 1, bColor: Color.Grayscale_2 }),
  heading: [Layout.fit, Style({ t: 'h3-b', tColor: Color.Grayscale_9 })],
  copy: Style({ g: 4 }),
  copyText: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
