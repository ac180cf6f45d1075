/*
 * Draws three buttons in a row for the menu. Tutors get their introduction, their lessons and
 * their certificates; everybody else gets their requests, their lessons and the help centre. Where
 * a press leads is settled by the actions handed in, so this row does no navigation itself.
 */
import type { ImageSourcePropType } from 'react-native';

import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';

import type { MenuActions } from './useMenuActions';

interface ButtonProps {
  icon: ImageSourcePropType;
  title: string;
  onPress: () => void;
}

/**
 * The press belongs to the whole column, so the title answers a touch as well as the icon.
 */
const MainButton = ({ icon, title, onPress }: ButtonProps) => (
  <Column style={styles.button} onPress={onPress}>
    <SizedImage source={icon} size={32} />
    <Text style={styles.title}>{title}</Text>
  </Column>
);

interface Props {
  /**
   * Swaps the first and the third button; the middle one is the same for both sides. False covers
   * students and parents alike.
   */
  isTutor: boolean;
  /**
   * Typed from useMenuActions, so renaming an action there fails the type check here.
   */
  actions: MenuActions;
}

/** The member's own records. */
export function MainButtons({ isTutor, actions }: Props) {
  const { icons, illustration } = AppAssets.images;
  const { my, usage } = icons.menu.ic32;
  return (
    <Row style={styles.row}>
      {isTutor ? (
        <MainButton icon={my} title="내 소개서 관리" onPress={actions.myIntroduction} />
      ) : (
        <MainButton icon={my} title="내 공고 관리" onPress={actions.myRequests} />
      )}
      <MainButton icon={usage} title="내 수업" onPress={actions.myLessons} />
      {isTutor ? (
        <MainButton
          icon={illustration.certificated}
          title="인증서류 관리"
          onPress={actions.authentication}
        />
      ) : (
        <MainButton icon={illustration.qna_book} title="궁금증 해결센터" onPress={actions.help} />
      )}
    </Row>
  );
}

const styles = {
  row: Style({ item: 'stretch', mx: 16, mb: 8, py: 4, r: Radius.lg, bgColor: Color.Grayscale_1 }),
  button: [Layout.fit, Style({ item: 'center', g: 6, py: 12 })],
  title: Style({ t: 'b2-m', tx: 'center', tColor: Color.Grayscale_8 }),
};
