import { useScreenSize } from '@/platform/screen';
import type { LearningContentFile } from '@/records/learningContent';
import { Color, Style } from '@/theme';
import { UrlImageSlider } from '@/ui/components/images/UrlImageSlider';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';

/** Above the tabs: what the file is called, and a look inside. */
export function FileHead({ file }: { file: LearningContentFile }) {
  const { width } = useScreenSize();
  const pictures = file.previewImages?.flatMap(({ fileUrl }) => fileUrl ?? []) ?? [];
  return (
    <Column pointerEvents="box-none" style={styles.head}>
      <Text style={styles.series}>{file.seriesName}</Text>
      <Text role="heading" aria-level={1} style={styles.name}>
        {file.name}
      </Text>
      <UrlImageSlider images={pictures} width={width} height={(width * 9) / 16} />
    </Column>
  );
}

const styles = {
  head: Style({ g: 4, pb: 8, bgColor: Color.White }),
  series: Style({ t: 'b2-r', px: 16, tColor: Color.Grayscale_6 }),
  name: Style({ t: 'h1-b', px: 16, mb: 12, tColor: Color.Grayscale_9 }),
};
