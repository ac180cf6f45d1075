/*
 * Draws the head of a place's page: its type, its name, a note on when the details were checked,
 * and a column of facts with icons. Each fact goes through `Line`, which gives them all the same
 * icon size and spacing. Tapping the phone number opens a `tel:` address, while the homepage is
 * left to the link container around it.
 */
import type { ReactNode } from 'react';

import type { SafePlaceDetail } from '@/records/safePlace';
import { Color, Layout, Radius, Style } from '@/theme';
import { type GlyphName, VectorIcon } from '@/ui/components/icons/VectorIcon';
import { HyperLinkTextContainer } from '@/ui/components/labels/HyperLinkTextContainer';
import { Label } from '@/ui/components/labels/Label';
import { Column } from '@/ui/components/layout/Column';
import { Row } from '@/ui/components/layout/Row';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { Facts } from '@/ui/components/text/Facts';
import { GetSafeTutoringPlaceType } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

interface LineProps {
  icon: GlyphName;
  onPress?: () => void;
  /**
   * A string gets the standard text style here. Any other node is drawn as it is and brings its
   * own style, as the phone number, the homepage and the score do.
   */
  children: ReactNode;
}

const Line = ({ icon, onPress, children }: LineProps) => (
  <Row style={styles.line} onPress={onPress}>
    <VectorIcon name={icon} size={20} color={Color.Grayscale_5} />
    <Column style={Layout.fit}>
      {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
    </Column>
  </Row>
);

/** What the place is, and how to reach it; each line only if it is known. */
export function PlaceHead({ place }: { place: SafePlaceDetail }) {
  // The `!!` in front of the text fields below turns an empty string into `false`. Without it the
  // bare string would be left among the children, and React Native can raise an error for text
  // outside a `Text`.
  const { type, name, collectedAt, capacityText, addressText, phoneNumber, homepageUrl } = place;
  // The score is halved and shown with one decimal, so 9 reads 4.5 and 7 reads 3.5. A missing
  // score counts as 0, and 0 draws no line. The time line appears if either opening field is set;
  // when only the text is, `Facts` also receives a value that is not text in first place and has
  // to cope with it.
  const { isOpen24hour, businessHourText, score = 0 } = place;
  return (
    <Section>
      <Label title={GetSafeTutoringPlaceType(type)} style={styles.type} />
      <Text role="heading" aria-level={1} style={styles.name}>
        {name}
      </Text>
      {!!collectedAt && (
        <Text style={styles.notice}>
          {`최대한 정확한 정보를 전달드리기 위해 벨모과외 팀원이 ${Parser.formatDate3(collectedAt)}에 확인한 정보에요.`}
        </Text>
      )}
      <Column style={styles.lines}>
        {!!capacityText && <Line icon="person-outline">{capacityText}</Line>}
        {!!addressText && <Line icon="location-outline">{addressText}</Line>}
        {!!phoneNumber && (
          <Line icon="call" onPress={() => Utility.OpenURL(`tel:${phoneNumber}`)}>
            <Text style={styles.phone}>{phoneNumber}</Text>
          </Line>
        )}
        {!!homepageUrl && (
          <Line icon="business-outline">
            <HyperLinkTextContainer>
              <Text style={styles.link}>{homepageUrl}</Text>
            </HyperLinkTextContainer>
          </Line>
        )}
        {(isOpen24hour || !!businessHourText) && (
          <Line icon="time">
            <Facts>{[isOpen24hour && '24시간 운영', businessHourText]}</Facts>
          </Line>
        )}
        {score > 0 && (
          <Line icon="star-outline">
            <Text style={styles.score}>{(score / 2).toFixed(1)}</Text>
          </Line>
        )}
      </Column>
    </Section>
  );
}

const styles = {
  type: Style({ self: 'start' }),
  name: Style({ t: 'h1-b', tColor: Color.Grayscale_9 }),
  notice: Style({
    t: 'b2-r',
    p: 12,
    r: Radius.md,
    bgColor: Color.Grayscale_1,
    tColor: Color.Grayscale_6,
  }),
  lines: Style({ g: 10 }),
  line: Style({ item: 'start', g: 8 }),
  text: Style({ t: 'b1-r', tColor: Color.Grayscale_8 }),
  phone: Style({ t: 'b1-r', tLine: 'underline', tColor: Color.ZuzodiRizuz_D1 }),
  link: Style({ t: 'b1-r', tColor: Color.ZuzodiRizuz_D1 }),
  score: Style({ t: 'b1-m', tColor: Color.ZuzodiRizuz_D1 }),
};
