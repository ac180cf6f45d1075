/*
 * Draws one coupon as a card: level and discount on top, then the description, code and address
 * where there are any, then the buttons. The card decides nothing about issuing or using.
 * couponButton gives the title and tells whether a press is possible, and the press goes up to the
 * parent with the whole coupon. Copying the code and opening links are handled here.
 */
import type { ReactNode } from 'react';

import type { CouponbookCoupon } from '@/records/couponbook';
import type { UserRole } from '@/records/user';
import { Color, Layout, Radius, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { UnderlineTextButton } from '@/ui/components/buttons/UnderlineTextButton';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { UrlImage } from '@/ui/components/images/UrlImage';
import { MembershipLevelLabel } from '@/ui/components/labels/MembershipLevelLabel';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { useCopyText } from '@/ui/components/toast/useCopyText';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { couponButton } from './couponButton';

interface Props {
  couponbook: CouponbookCoupon;
  /**
   * Chooses which entry of listOpenTarget gives the level shown.
   */
  role?: UserRole;
  /**
   * Gets the coupon as rendered, so its code and used state are those the member saw.
   */
  onPress: (coupon: CouponbookCoupon) => void;
  /**
   * Handed to useCopyText for the message after copying the code.
   */
  showToast: ShowToast;
  /** Points at the buttons from above. */
  hint?: ReactNode;
}

/**
 * A written description wins over the amount. With neither, or a discount of 0, the result is
 * undefined and the heading is left out.
 */
function titleOf({ discount, discountDescription }: CouponbookCoupon) {
  if (discountDescription) return discountDescription;
  return discount ? `${Parser.numberWithCommas(discount)}원 할인쿠폰` : undefined;
}

/**
 * Turns '&lt;b&gt;' into '<b>', which Text then shows as plain characters and not as markup. Other
 * entities stay as they are.
 */
const plain = (text: string) => text.replaceAll('&lt;', '<').replaceAll('&gt;', '>');

/** A partner's discount, and how to come by it. */
export function CouponbookItem({ couponbook, role, onPress, showToast, hint }: Props) {
  const { name, description1, logoUrl, code, address, areaUrl, descriptionUrl } = couponbook;
  // Used for the coupon code below; its promise is dropped with void, as nothing waits for it.
  const copy = useCopyText(showToast);
  // Without a list, or without an entry for this role, target is undefined and the label falls
  // back to level 0.
  const target = couponbook.listOpenTarget?.find(({ userType }) => userType === role);
  // A missing press means nothing is left to do and disables the button, while its title still
  // tells why, such as that the code has been issued.
  const { title, press } = couponButton(couponbook);
  const discount = titleOf(couponbook);
  // The optional parts are tested with !! so that an empty string becomes false. React Native
  // fails on a bare string outside Text, even though false is simply skipped.
  return (
    <Column role="group" aria-label={name} style={styles.card}>
      <Row style={styles.head}>
        <Column style={styles.texts}>
          <Row>
            <MembershipLevelLabel level={Number(target?.level ?? 0)} iconSize={8} />
          </Row>
          {!!discount && (
            <Text role="heading" aria-level={2} style={styles.title}>
              {discount}
            </Text>
          )}
          <Text style={styles.name}>{name}</Text>
        </Column>
        <UrlImage url={logoUrl} size={70} radius={35} bgColor={Color.Grayscale_1} />
      </Row>
      {!!description1 && <Text style={styles.text}>{plain(description1)}</Text>}
      {!!code && (
        <Row style={styles.fact}>
          <Text style={styles.factText}>{`쿠폰번호 : ${code}`}</Text>
          <UnderlineTextButton
            title="복사하기"
            onPress={() =>
              void copy(code, `쿠폰번호 ${Parser.withParticle(code, '를')} 복사했습니다.`)
            }
          />
        </Row>
      )}
      {!!address && (
        <Row style={styles.fact}>
          <VectorIcon name="location" size={16} color={Color.Grayscale_6} />
          <Text style={styles.factText}>{address}</Text>
          {!!areaUrl && (
            <UnderlineTextButton title="위치보기" onPress={() => Utility.OpenURL(areaUrl)} />
          )}
        </Row>
      )}
      {hint}
      <ButtonRow style={styles.buttons}>
        {!!descriptionUrl && (
          <TextButton
            title="자세히 보기"
            {...lightGreen}
            onPress={() => Utility.OpenURL(descriptionUrl)}
          />
        )}
        <TextButton
          title={title}
          disabled={!press}
          style={Layout.fit}
          onPress={() => onPress(couponbook)}
        />
      </ButtonRow>
    </Column>
  );
}

/**
 * Built once when the module loads, so every card shares the same style objects.
 */
const styles = {
  card: Style({ mx: 16, my: 8, b: 1, r: Radius.lg, bColor: Color.Grayscale_2 }),
  head: Style({ item: 'start', p: 16, g: 12 }),
  texts: [Layout.fit, Style({ g: 4 })],
  title: Style({ t: 'h3-b', mt: 2, tColor: Color.Grayscale_9 }),
  name: Style({ t: 'b1-r', tColor: Color.Grayscale_7 }),
  text: Style({ t: 'b2-r', px: 16, pb: 12, tColor: Color.Grayscale_6 }),
  fact: Style({ mx: 16, mb: 12, px: 12, py: 10, g: 8, r: Radius.md, bgColor: Color.Grayscale_1 }),
  factText: [Layout.fit, Style({ t: 'b2-r', tColor: Color.Grayscale_7 })],
  buttons: Style({ p: 12, g: 8, bt: 1, bColor: Color.Grayscale_1 }),
};
