/*
 * Lists sample texts in a scrolling tab, with a copy button beside the name of each. Copying goes
 * through a shared hook, which gets the tab's showToast along with the notice to show.
 */
import { View } from 'react-native';

import { Color, Layout, Style } from '@/theme';

import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { ScrollView, Text } from '../native';
import { useCopyText } from '../toast/useCopyText';
import type { ShowToast } from '../toast/useToast';

/**
 * The name is the heading, the React key and part of the copy button's label, so it must be unique
 * within the list.
 */
export interface Sample {
  name: string;
  text: string;
}

interface Props {
  samples: readonly Sample[];
  showToast?: ShowToast;
}

/** Samples of a text, each to copy and fill in. */
export function SampleTab({ samples, showToast }: Props) {
  // One copy function serves all samples; the text to copy is passed at the press. Its promise is
  // dropped with void, as nothing here waits for it.
  const copyText = useCopyText(showToast);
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
 * The heading shares Layout.fit with the tab itself, while the copy button has just its own small
 * gap.
 */
const styles = {
  tab: [Layout.fit, Layout.bgWhite],
  block: Style({ px: 16, py: 20, g: 12, bb: 1, bColor: Color.Grayscale_2 }),
  heading: [Layout.fit, Style({ t: 'h3-b', tColor: Color.Grayscale_9 })],
  copy: Style({ g: 4 }),
  copyText: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
  text: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
};
