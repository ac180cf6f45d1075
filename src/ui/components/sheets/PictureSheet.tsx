import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Layout, Space, Style } from '@/theme';

import { quiet } from '../buttons/looks';
import { PressArea } from '../buttons/PressArea';
import { TextButton, type TextButtonProps } from '../buttons/TextButton';
import { Row } from '../layout/Row';
import { BottomSheet } from './BottomSheet';
import { SheetMessage, type SheetMessageProps } from './SheetMessage';

interface Props extends SheetMessageProps {
  /** Side by side. */
  buttons: ReactNode;
  /** "buttons": by nothing else; "touch": by any touch beside them, also on the sheet itself. */
  closesBy?: 'buttons' | 'touch';
}

interface BodyProps {
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function ClosingBody({ style, children }: BodyProps) {
  const { goBack } = useAppNavigation();
  return (
    <PressArea style={style} onPress={goBack}>
      {children}
    </PressArea>
  );
}

/** A sheet that says one thing with a picture. */
export const PictureSheet = ({ buttons, closesBy, ...message }: Props) => (
  <BottomSheet
    backButtonEnabled={closesBy !== 'buttons'}
    body={closesBy === 'touch' ? ClosingBody : undefined}
    style={styles.card}
    contentContainerStyle={styles.body}
  >
    <SheetMessage {...message} />
    <Row style={styles.buttons}>{buttons}</Row>
  </BottomSheet>
);

export const narrow = Style({ w: 100 });

/** For a sheet that invites to something which can wait. */
export function InvitationButtons(now: Pick<TextButtonProps, 'title' | 'onPress'>) {
  const { goBack } = useAppNavigation();
  return (
    <>
      <TextButton {...quiet} title="다음에" style={narrow} onPress={goBack} />
      <TextButton {...now} style={Layout.fit} />
    </>
  );
}

const styles = {
  card: { paddingVertical: 0 },
  body: Style({ px: Space.xl, pt: Space.xxl + 8, pb: 24 }),
  buttons: Style({ g: 8, mt: 30 }),
};
