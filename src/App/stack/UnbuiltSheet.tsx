import { useAppNavigation } from '@/platform/navigation';
import { Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

/** Stands for a dialog or sheet that is still to come, over the page that opened it. */
export default function UnbuiltSheet() {
  const navigation = useAppNavigation();
  return (
    <BottomSheet title="준비 중이에요" backButtonEnabled={false} canClose>
      <Text style={text}>곧 만나보실 수 있어요.</Text>
      <TextButton title="확인" style={button} onPress={() => navigation.goBack()} />
    </BottomSheet>
  );
}

const text = Style({ t: 'b1-r', tx: 'center', py: 12 });
const button = { margin: 16 };
