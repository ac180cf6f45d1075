/*
 * Small rounded labels, an icon and a word in one color, that tell how a check stands. The label
 * for the studies handles the states in between and hands the plain yes or no to the general one.
 */
import type { AuthenticationState } from '@/records/verification';
import { Color, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

interface PillProps {
  icon: GlyphName;
  title: string;
  color: string;
  /**
   * Left out for 'waiting' and 'hold', which then have no background of their own.
   */
  fill?: string;
}

/**
 * Icon and text share the color, so a state needs to name it just once.
 */
const Pill = ({ icon, title, color, fill }: PillProps) => (
  <Row style={[styles.pill, { backgroundColor: fill }]}>
    <VectorIcon name={icon} size={18} color={color} />
    <Text style={[styles.text, { color }]}>{title}</Text>
  </Row>
);

export const AuthLabel = ({ isAuth }: { isAuth: boolean }) =>
  isAuth ? (
    <Pill
      icon="checkmark-circle"
      title="인증완료"
      color={Color.ZuzodiRizuz}
      fill={Color.ZuzodiRizuz_L3}
    />
  ) : (
    <Pill icon="ban" title="미인증" color={Color.Grayscale_7} fill={Color.Grayscale_1} />
  );

/** How far the staff have come with a tutor's papers. */
export function UnivAuthLabel({ state }: { state?: AuthenticationState }) {
  switch (state) {
    case 'waiting':
      return <Pill icon="ellipsis-horizontal" title="심사중" color={Color.Grayscale_7} />;
    case 'hold':
      return <Pill icon="ellipsis-horizontal" title="보류" color={Color.Grayscale_7} />;
    case 'reject':
      return (
        <Pill icon="alert-circle" title="반려" color={Color.ZidudiVov} fill={Color.ZidudiVov_L3} />
      );
    default:
      // Both 'accept' and a missing state end here: 'accept' gives the finished label, undefined
      // the unproven one.
      return <AuthLabel isAuth={state === 'accept'} />;
  }
}

const styles = {
  pill: Style({ g: 4, px: 8, py: 4, r: 16 }),
  text: Style({ t: 'b2-m' }),
};
