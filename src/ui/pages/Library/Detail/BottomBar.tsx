/*
 * Draws the bar that offers either cart and purchase buttons, while a file is on sale, or buttons
 * to download and read it. Each pair is a component of its own, so the hooks for selling and for
 * taking a file run only where their buttons are shown. Downloading and reading both pass through
 * the take step first, and only then reach the saving hook or the callback of the page.
 */
import type { LearningContentFile } from '@/records/learningContent';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { accessOf, isForMembers } from '../shared/fileKind';
import { FileProgress } from './FileProgress';
import { useSale } from './useSale';
import { useSavePdf } from './useSavePdf';
import { useTakeFile } from './useTakeFile';

interface Props {
  file: LearningContentFile;
  showToast: ShowToast;
  onRead: () => void;
}

function ReadButtons({ file, showToast, onRead }: Props) {
  const { url, name } = file;
  const take = useTakeFile(file, showToast);
  const { downloadPdf, isSaving, share } = useSavePdf(showToast);
  // The take step may decide not to call what it is given, so url and name are looked at only
  // after access is settled. If either is lacking, a toast says so. onRead takes no arguments and
  // simply ignores the two it gets.
  const open = (go: (url: string, name: string) => unknown) =>
    take(() => (url && name ? void go(url, name) : showToast('자료를 열지 못했어요')));
  return (
    <>
      {isSaving && <FileProgress text="파일을 다운로드하고 있어요" share={share} />}
      <ButtonRow style={styles.bar}>
        <TextButton
          title="파일 다운로드"
          {...lightGreen}
          style={Layout.fit}
          onPress={() => open(downloadPdf)}
        />
        <TextButton
          title={isForMembers(file) ? '멤버십전용 자료 보기' : '바로보기'}
          style={Layout.fit}
          onPress={() => open(onRead)}
        />
      </ButtonRow>
    </>
  );
}

function SaleButtons({ file, showToast }: Props) {
  const { addToCart, buy } = useSale(file, showToast);
  return (
    <ButtonRow style={styles.bar}>
      <TextButton
        title="장바구니"
        {...lightGreen}
        style={Layout.fit}
        needThrottle
        throttleTime={3000}
        onPress={addToCart}
      />
      <TextButton title="구매" style={Layout.fit} onPress={buy} />
    </ButtonRow>
  );
}

/** How to get the file, or to read it. */
export const BottomBar = (props: Props) =>
  accessOf(props.file) === 'onSale' ? <SaleButtons {...props} /> : <ReadButtons {...props} />;

const styles = {
  bar: Style({ g: 8, px: 16, py: 8, bt: 1, bColor: Color.Grayscale_2, bgColor: Color.White }),
};
