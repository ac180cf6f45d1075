import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import { useSearchLesson } from '@/ui/hooks/useSearchLesson';

import type { SubTab } from './historyRows';

const texts: Record<SubTab, string> = {
  wait_payment: '결제가 필요한 수업이 없어요',
  in_progress: '진행중인 수업이 없어요',
  finished: '종료된 수업이 없어요',
};

interface Props {
  tab: SubTab;
  /** The parent has nothing at all with this counterpart. */
  canSearch: boolean;
}

export function EmptyHistory({ tab, canSearch }: Props) {
  const navigation = useAppNavigation();
  const { goSearchTutor } = useSearchLesson(navigation);
  return (
    <Column style={styles.column}>
      <SizedImage source={AppAssets.images.illustration.noReport} size={80} />
      <Text style={styles.text}>{texts[tab]}</Text>
      {canSearch && (
        <TextButton title="과외선생님 찾기" isOutline isSmall onPress={() => goSearchTutor()} />
      )}
    </Column>
  );
}

const styles = {
  column: Style({ item: 'center', mt: 60, g: 12 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
};
