/*
 * Shows whether the requester, and for a parent the child, has been verified, along with gender
 * and age. `MemberInfo` draws the requester's own lines and leaves the child's to `ChildLines`,
 * which may draw nothing. Both wrap their unverified flags in `Explained` and share one `tips`, so
 * the two explanations belong to the same set. What is missing is shown differently by viewer: the
 * requester's own state is visible to everyone, an unverified child to the owner alone.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { Requester } from '@/records/request';
import { Color, Style } from '@/theme';
import { CertificationIcon } from '@/ui/components/icons/CertificationIcon';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { IconFlag } from '@/ui/components/labels/AuthFlag';
import { Fact, FactLabel } from '@/ui/components/text/Fact';
import { goAuthenticationPage } from '@/ui/pages/Authentication';
import { Parser } from '@/utils/Parser';
import { Facts } from '@/ui/components/text/Facts';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { GetGender } from '@/utils/labels';
import { authenticationTab } from '@/utils/tabs';

import { Chip } from './Chip';
import { childText, UNTOLD_GENDER } from './texts';
import { type BodyTooltips, Explained, holds } from './tooltips';

interface Props {
  requester: Requester;
  /** The viewer is the requester. */
  isOwner: boolean;
  /**
   * Someone is signed in. Without a viewer the flag for a missing identity check is still drawn,
   * but `isExplained` is false.
   */
  hasViewer: boolean;
  tips: BodyTooltips;
}

const Verified = ({ label }: { label: string }) => (
  <IconFlag
    label={label}
    color={Color.ZuzodiRizuz_D1}
    icon={<CertificationIcon width={18} height={18} />}
    style={flag}
  />
);

/**
 * Has three outcomes. A 'tutee' gets no lines, as there is no child to verify; an accepted child
 * is shown to every viewer; any other state, a missing `authChild` included, gives the owner a
 * flag with a shortcut to the checks tab and others nothing.
 */
function ChildLines({ requester, isOwner, tips }: Omit<Props, 'hasViewer'>) {
  const navigation = useAppNavigation();
  const { userRole, authChild } = requester;
  if (userRole === 'tutee') return null;
  if (authChild?.state === 'accept') {
    return (
      <>
        <Fact label="자녀 신원인증">
          <Verified label="자녀 PASS 인증완료" />
        </Fact>
        <Fact label="자녀 인증정보">{childText(authChild)}</Fact>
      </>
    );
  }
  // Has to follow the test for 'accept', or other viewers would miss a verified child as well.
  if (!isOwner) return null;
  return (
    <Row style={styles.childLine}>
      <Explained tips={tips} name="child">
        <Row>
          <FactLabel>자녀 신원인증</FactLabel>
          <IconFlag
            label="미인증"
            icon={<VectorIcon name="alert-circle" size={16} color={Color.ZidudiVov} />}
            style={flag}
          />
        </Row>
      </Explained>
      <Chip
        title="인증 바로가기"
        color={Color.ZidudiVov}
        bgColor={Color.ZidudiVov_L3}
        onPress={() =>
          goAuthenticationPage(navigation, { initialTabIndex: authenticationTab.checks })
        }
      />
    </Row>
  );
}

/** How far the requester has proven who they are. */
export function MemberInfo({ requester, isOwner, hasViewer, tips }: Props) {
  // `isAuth` decides three things together: the flag, the label of the second line and whether the
  // age is given. An unverified requester thus has '성별정보' with the gender alone. The names handed
  // to `holds` must match those given to `Explained`, 'identity' here and 'child' in `ChildLines`.
  const { userRole, isAuth, gender, birthday } = requester;
  return (
    <Section title="회원 정보" level={3} ref={holds(tips, 'child', 'identity')}>
      <Fact label="본인인증" isRaised>
        {isAuth ? (
          <Verified label="인증완료" />
        ) : (
          <Explained tips={tips} name="identity" isExplained={hasViewer}>
            <IconFlag
              label="아직 미인증"
              color={Color.Grayscale_6}
              icon={<VectorIcon name="help-circle-outline" size={16} color={Color.Grayscale_6} />}
              style={flag}
            />
          </Explained>
        )}
      </Fact>
      <Fact label={isAuth ? '인증정보' : '성별정보'}>
        <Facts>
          {[
            GetGender(gender) ?? (userRole === 'tutee' ? UNTOLD_GENDER : '여자'),
            isAuth ? Parser.convertBirthdayToAge(birthday) : undefined,
          ]}
        </Facts>
      </Fact>
      <ChildLines requester={requester} isOwner={isOwner} tips={tips} />
    </Section>
  );
}

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has run.
 */
const flag = Style({ g: 4 });
const styles = {
  childLine: Style({ g: 8, z: 1 }),
};
