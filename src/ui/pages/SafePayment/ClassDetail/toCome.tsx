/*
 * Fills two tabs, make-up lessons and class reports, with a line of text saying that their lists
 * are being prepared.
 */
import { Color, Style } from '@/theme';
import { Text } from '@/ui/components/native';
import { TabScrollView } from '@/ui/layouts/TabView';

const ToCome = ({ text }: { text: string }) => (
  <TabScrollView>
    <Text style={style}>{text}</Text>
  </TabScrollView>
);
/**
 * Defined after ToCome, which is fine because it is read only when a tab is drawn.
 */
const style = Style({ t: 'b1-r', tx: 'center', py: 60, px: 24, tColor: Color.Grayscale_6 });

/** Tabs whose bodies are still to come. */
export const EscrowMakeUpSessionInfoTab = () => (
  <ToCome text={'보충수업 목록은 준비 중이에요.\n곧 만나보실 수 있어요.'} />
);
export const EscrowClassReportInfoTab = () => (
  <ToCome text={'수업일지 목록은 준비 중이에요.\n곧 만나보실 수 있어요.'} />
);
