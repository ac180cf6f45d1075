/*
 * Shows the series and name of a file above a slider of its preview pictures.
 */
import { useScreenSize } from '@/platform/screen';
import type { LearningContentFile } from '@/records/learningContent';
import { Color, Style } from '@/theme';
import { UrlImageSlider } from '@/ui/components/images/UrlImageSlider';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';

/** Above the tabs: what the file is called, and a look inside. */
export function FileHead({ file }: { file: LearningContentFile }) {
  // The slider is 16:9, but no higher than a third of the screen: 360 by 800 gives 202.5, while
  // 800 by 600 gives 200 instead of 450.
  const { width, height } = useScreenSize();
  // A picture without an address becomes an empty list, which flatMap drops.
  const pictures = file.previewImages?.flatMap(({ fileUrl }) => fileUrl ?? []) ?? [];
  // Touches on the names fall through to what lies beneath, while the slider still gets its own.
  return (
    <Column pointerEvents="box-none" style={styles.head}>
      <Column pointerEvents="none" style={styles.names}>
        <Text style={styles.series}>{file.seriesName}</Text>
        <Text role="heading" aria-level={1} style={styles.name}>
          {file.name}
        </Text>
      </Column>
      <UrlImageSlider
        images={pictures}
        width={width}
        height={Math.min((width * 9) / 16, height / 3)}
      />
    </Column>
  );
}

const styles = {
  head: Style({ g: 16, pb: 8, bgColor: Color.White }),
  names: Style({ g: 4, px: 16 }),
  series: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  name: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
};
