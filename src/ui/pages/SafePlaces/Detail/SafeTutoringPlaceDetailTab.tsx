/*
 * Draws the detail tab of one place from two reads of the same store. The head needs just the
 * record, so it can show while the detail is still absent; the sections below wait for the detail,
 * and loading rows stand in for them until then. Each section decides for itself whether it has
 * anything to show, so a sparse place gives a shorter page rather than empty titles for its texts.
 */
import { View } from 'react-native';

import type { SafePlaceDetail } from '@/records/safePlace';
import { places, useDetail, useRecord } from '@/state/records';
import { Color, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Divider } from '@/ui/components/labels/Divider';
import { Section } from '@/ui/components/layout/Section';
import { LoadingRows } from '@/ui/components/loaders/LoadingRows';
import { Fact } from '@/ui/components/text/Fact';
import { Written } from '@/ui/components/text/Written';
import { TabScrollView } from '@/ui/layouts/TabView';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';
import { Utility } from '@/utils/Utility';

import { AmenityGrid } from './AmenityGrid';
import { PlaceHead } from './PlaceHead';

/**
 * An absent text and an empty one both count as nothing, so the title goes together with the text.
 */
const TextSection = ({ title, children }: { title: string; children?: string }) =>
  children ? (
    <Section title={title}>
      <Written>{children}</Written>
    </Section>
  ) : null;

/**
 * The two lists are independent: a place may have room counts without rates, or rates without
 * counts. Rows are keyed by index, since their fields offer no id, and a size may be missing or
 * repeat.
 */
function Rooms({ place: { safePlaceRoomInfo, safePlaceRoomRateInfo } }: PlaceProps) {
  // A missing amount or rate is shown as 0: roomAmount 3 gives "3개", an absent one "0개". Rates
  // carry no unit here.
  return (
    <>
      {safePlaceRoomInfo && (
        <Section title="스터디룸 보유 수">
          {safePlaceRoomInfo.map(({ roomSize = '', roomAmount }, index) => (
            <Fact key={index} label={roomSize}>
              {`${Parser.numberWithCommas(roomAmount ?? 0)}개`}
            </Fact>
          ))}
        </Section>
      )}
      {safePlaceRoomRateInfo && (
        <Section title="이용요금">
          {safePlaceRoomRateInfo.map(({ roomSize = '', roomRate }, index) => (
            <Fact key={index} label={roomSize}>
              {Parser.numberWithCommas(roomRate ?? 0)}
            </Fact>
          ))}
        </Section>
      )}
    </>
  );
}

/**
 * Shared by the sections that take the whole detail; they are mounted once it has loaded, so they
 * need no check for a missing place.
 */
interface PlaceProps {
  place: SafePlaceDetail;
}

function Facilities({ place: { amenity, amenityText } }: PlaceProps) {
  if (!amenity && !amenityText) return null;
  // Made a real boolean on purpose: a bare length of 0 would be drawn by JSX as a child. The
  // divider needs both the grid and the text, as it parts one from the other.
  const hasGrid = !!amenity?.length;
  return (
    <Section title="편의시설">
      {hasGrid && <AmenityGrid amenities={amenity} />}
      {hasGrid && !!amenityText && <Divider width="100%" color={Color.Grayscale_2} />}
      <Written>{amenityText}</Written>
    </Section>
  );
}

function Directions({ place: { locationSubway, locationWalk, mapUrl } }: PlaceProps) {
  // One of the three is enough to show the section; a map link alone leaves just the button.
  if (!locationSubway && !locationWalk && !mapUrl) return null;
  return (
    <Section title="찾아오시는 길">
      {/* The servers fill the two the other way round. */}
      {!!locationSubway && <Fact label="도보">{locationSubway}</Fact>}
      {!!locationWalk && <Fact label="위치/교통">{locationWalk}</Fact>}
      {!!mapUrl && (
        <TextButton
          isOutline
          title="네이버 지도로 보기"
          buttonColor={Color.ZuzodiRizuz_D1}
          onPress={() => Utility.OpenURL(mapUrl)}
        />
      )}
    </Section>
  );
}

/** All that is known of the place. */
export function SafeTutoringPlaceDetailTab({ placeId }: { placeId: Id }) {
  // May be undefined when the store does not hold the place, and then the head is left out.
  const known = useRecord(places, placeId);
  const place = useDetail(places, placeId);
  return (
    <TabScrollView>
      <View style={styles.sections}>
        {known && <PlaceHead place={known} />}
        {place ? (
          <>
            <TextSection title="소개">{place.description}</TextSection>
            <Rooms place={place} />
            <Facilities place={place} />
            <TextSection title="예약 방법 안내">{place.reservationDescription}</TextSection>
            <Directions place={place} />
            <TextSection title="이용시 주의사항">{place.caution}</TextSection>
            <TextSection title="환불규정 안내">{place.refundPolicy}</TextSection>
          </>
        ) : (
          <View style={styles.loading}>
            <LoadingRows shape="text" />
          </View>
        )}
      </View>
    </TabScrollView>
  );
}

const styles = {
  sections: Style({ g: 8, bgColor: Color.Grayscale_1 }),
  loading: Style({ bgColor: Color.White }),
};
