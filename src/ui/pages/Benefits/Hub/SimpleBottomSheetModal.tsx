/*
 * Fills a bottom sheet from its navigation parameters alone, with the body arriving as a finished
 * element that scrolls when it is too tall.
 */
import { useCheckedParams } from '@/platform/navigation';
import { ScrollView } from '@/ui/components/native';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

/** A title, a few words and whatever the opener has made. */
export default function SimpleBottomSheetModal() {
  const { title, description, body, backButtonEnabled } =
    useCheckedParams<'SimpleBottomSheetModal'>('title', 'description');
  return (
    <BottomSheet title={title} description={description} backButtonEnabled={backButtonEnabled}>
      <ScrollView style={content}>{body}</ScrollView>
    </BottomSheet>
  );
}

/**
 * A ScrollView grows by default; 0 lets a short body make a short sheet.
 */
const content = { flexGrow: 0 };
