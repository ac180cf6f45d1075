import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout } from '@/theme';

import type { BottomSheetProps } from './BottomSheet';
import { SheetCard, SheetFrame, useRoomBelow } from './SheetFrame';
import { SheetDescription, SheetHeading } from './SheetHeading';

type Props = Pick<
  BottomSheetProps,
  'title' | 'description' | 'backButtonEnabled' | 'bgColor' | 'toast' | 'toastPosition' | 'children'
>;

/**
 * A sheet over the whole height: nothing outside it closes it. With an empty title the back arrow
 * stands alone.
 */
export function FullSizeBottomSheet({
  title,
  description,
  backButtonEnabled = true,
  bgColor = Color.White,
  toast,
  toastPosition,
  children,
}: Props) {
  const navigation = useAppNavigation();
  const bottom = useRoomBelow();
  return (
    <SheetFrame toast={toast} toastPosition={toastPosition}>
      <SheetCard style={[Layout.fit, { backgroundColor: bgColor }]}>
        {title !== undefined && (
          <View style={styles.heading}>
            <SheetHeading
              title={title}
              onBack={backButtonEnabled ? navigation.goBack : undefined}
            />
          </View>
        )}
        <SheetDescription>{description}</SheetDescription>
        <View style={Layout.fit}>{children}</View>
        <View style={[styles.strip, { height: bottom }]} />
      </SheetCard>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  heading: { paddingBottom: 12 },
  // Down to the screen's edge, beneath the card's own spacing.
  strip: { marginTop: 8, marginBottom: -8, backgroundColor: Color.White },
});
