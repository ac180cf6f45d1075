import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import type { LessonType } from '@/records/matching';
import { Color, Style } from '@/theme';

import { Label } from './Label';

/** A make-up session stands beside the lessons as a type of its own. */
type ShownType = LessonType | 'makeup_session';

interface Props {
  lessonType?: ShownType;
  shortLabel?: boolean;
  /** Places the label; 8 to the left of it when missing. */
  labelStyle?: StyleProp<ViewStyle>;
  labelFontStyle?: StyleProp<TextStyle>;
}

const looks: Record<ShownType, { title: string; color: string; fontColor: string }> = {
  normal: { title: '정규', color: Color.ZuzodiRizuz_L02, fontColor: Color.ZuzodiRizuz_D2 },
  short_term: { title: '단기', color: Color.VelmosYellow_L22, fontColor: Color.VelmosYellow_D2 },
  demo_class: { title: '시범', color: Color.VelmosOrange_L02, fontColor: Color.VelmosOrange },
  makeup_session: { title: '보충', color: Color.VelmosPurple_L02, fontColor: Color.VelmosPurple },
};

const apart = Style({ ml: 8 });
/** As wide as its text, also where it stands in a column. */
const fitted = Style({ item: 'start' });

/** What kind of lessons these are, under safe payment. */
export function EscrowLessonTypeLabel({
  lessonType,
  shortLabel,
  labelStyle = apart,
  labelFontStyle,
}: Props) {
  const look = lessonType && looks[lessonType];
  if (!look) return null;
  const isMakeUp = lessonType === 'makeup_session';
  return (
    <View style={[fitted, labelStyle]}>
      <Label
        {...look}
        title={shortLabel || isMakeUp ? look.title : `${look.title}과외`}
        fontStyle={isMakeUp ? undefined : labelFontStyle}
      />
    </View>
  );
}
