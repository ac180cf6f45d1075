/*
 * Draws the member's line with role, facts and an edit button, then a strip with the membership
 * level, then whatever the parent passes as children. The user and level come in as props, but the
 * university is read here from the tutor record. Pressing the strip is left to the parent, while
 * the edit button navigates by itself.
 */
import type { ReactNode } from 'react';

import { useAppNavigation } from '@/platform/navigation';
import type { LoginUser } from '@/records/user';
import { useMyLessonTutor } from '@/state/hooks/useMyLessonTutor';
import { Color, Layout, Radius, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Label } from '@/ui/components/labels/Label';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { MemberLine } from '@/ui/components/members/MemberLine';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';
import { GetGender, GetUserRole } from '@/utils/labels';
import { getUniversityAndCampus } from '@/utils/universityText';

interface StripProps {
  /**
   * Left undefined until the membership is known; the strip then shows without a level.
   */
  level?: number;
  onPress: () => void;
}

/**
 * The level is compared with undefined rather than tested for truth, so level 0 would still read
 * "Lv.0". The whole row is pressable, not just the arrow.
 */
const MembershipStrip = ({ level, onPress }: StripProps) => (
  <Row style={styles.strip} onPress={onPress}>
    <SizedImage source={AppAssets.images.logo.symbol} size={20} />
    <Text style={styles.text}>벨모과외 멤버십 레벨</Text>
    {level !== undefined && <Text style={styles.level}>{`Lv.${level}`}</Text>}
    <VectorIcon name="chevron-forward" size={16} color={Color.ZuzodiRizuz_D1} />
  </Row>
);

interface Props {
  user: LoginUser;
  /** Of the membership, once it is known. */
  level?: number;
  /**
   * Called on a press of the membership strip.
   */
  onOpenPoints: () => void;
  /**
   * Drawn below the strip, inside the same section; MyProfilePage puts a tutor's safety number
   * here.
   */
  children?: ReactNode;
}

/** Who the member is, as others see it. */
export function ProfileCard({ user, level, onOpenPoints, children }: Props) {
  const navigation = useAppNavigation();
  // Needed for the university alone. The record may be missing, hence the optional access to
  // univInfo below.
  const { lessonTutor } = useMyLessonTutor(true);
  const { userRole, gender, address } = user;
  // May be empty, in which case no role label is drawn. Among the facts, the region is given for
  // everyone but tutors, from the short name of the state in their address.
  const role = GetUserRole(userRole);
  return (
    <Section>
      <MemberLine
        user={user}
        size={72}
        mark={role && <Label title={role} />}
        facts={
          <Facts isSmall>
            {[
              getUniversityAndCampus(lessonTutor?.univInfo),
              GetGender(gender, userRole),
              userRole === 'tutor' ? undefined : address?.state?.shortName,
            ]}
          </Facts>
        }
      >
        <TextButton
          {...outline}
          isSmall
          title="정보수정"
          style={styles.edit}
          onPress={() => navigation.navigate('ModifyMyProfilePage')}
        />
      </MemberLine>
      <MembershipStrip level={level} onPress={onOpenPoints} />
      {children}
    </Section>
  );
}

const styles = {
  edit: Style({ self: 'start' }),
  strip: Style({ g: 8, px: 16, py: 12, r: Radius.md, bgColor: Color.ZuzodiRizuz_L3 }),
  text: [Layout.fit, Style({ t: 'b1-r', tColor: Color.Grayscale_8 })],
  level: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
};
