/*
 * Shows writing samples as tabs and copies the template of the chosen one. The guides arrive as
 * page parameters, and each becomes a tab that gets the guide's fields as props. TabView reports
 * the selected tab, the page remembers its guide, and the button copies from that.
 */
import { useCallback, useMemo, useState } from 'react';

import { useCheckedParams } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { lightGreen } from '@/ui/components/buttons/looks';
import { Box } from '@/ui/components/layout/Box';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { useCopyText } from '@/ui/components/toast/useCopyText';
import TabView, { type TabItem } from '@/ui/layouts/TabView';

import type { WritingGuide } from './params';

/**
 * Each tip is also its React key, so no two may be the same.
 */
const tips = [
  '과목별 수업내용은 자신의 수업 특성을 잘 드러낼 수 있게 쓰는 것이 가장 좋아요.',
  '나에게 맞는 템플릿을 사용해 편하게 작성하세요.',
];

function Sample({ description, needDescription }: WritingGuide & { needDescription?: boolean }) {
  return (
    <ScrollView contentContainerStyle={styles.sample}>
      {needDescription && (
        <Box>
          {tips.map((tip) => (
            <DotText key={tip}>{tip}</DotText>
          ))}
        </Box>
      )}
      <Text selectable style={styles.text}>
        {description}
      </Text>
    </ScrollView>
  );
}

/** Samples of one long text, each with a template to copy and fill in. */
export default function LongTextGuidePage() {
  const { guides, needDescription } = useCheckedParams<'LongTextGuidePage'>();
  const { toast, showToast } = usePageToast();
  // Undefined until TabView reports a tab; until then the copy button does nothing.
  const [selected, setSelected] = useState<WritingGuide>();

  // Memoized, as selecting a tab renders the page again and should not build new tabs. Missing
  // guides give an empty list.
  const tabs = useMemo<TabItem[]>(
    () =>
      (guides ?? []).map((guide) => ({
        name: guide.name,
        contentTab: Sample,
        tabProps: { ...guide, needDescription },
      })),
    [guides, needDescription],
  );
  // Guides are found by name, so names must differ: of two equal ones, the first would be copied
  // for both.
  const select = useCallback(
    ({ name }: TabItem) => setSelected(guides?.find((guide) => guide.name === name)),
    [guides],
  );
  const copyText = useCopyText(showToast);
  const copy = () => {
    // A guide with an empty or missing template has its sample text copied instead.
    if (selected) void copyText(selected.template || selected.description, '템플릿을 복사했어요.');
  };

  return (
    <PageView toast={toast} toastPosition={{ b: 80 }} style={styles.page}>
      <TabView tabItems={tabs} scrollable onTabSelected={select} />
      <TextButton title="템플릿 복사" {...lightGreen} style={styles.button} onPress={copy} />
    </PageView>
  );
}

const styles = {
  page: { padding: 0 },
  sample: Style({ px: 16, py: 20, g: 20 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  button: { margin: 16 },
};
