/*
 * Offers booking by phone, by link or both, as the place's reservation method says.
 */
import type { SafePlaceDetail } from '@/records/safePlace';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { lightGreen } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Utility } from '@/utils/Utility';

/** How to book the place. */
export function BookingBar({ place }: { place: SafePlaceDetail }) {
  // Each button is ruled out by the other's method, so `both` passes the two tests; each also
  // needs its own number or link. With `both` the phone button turns light green and the link
  // button keeps the default look.
  const { reservationMethod: method, phoneNumber, naverReservationLink } = place;
  // Without a method there is no bar, even if a number or link is known.
  if (!method) return null;
  return (
    <ButtonRow style={bar}>
      {method !== 'naver' && !!phoneNumber && (
        <TextButton
          title="전화 예약"
          {...(method === 'both' && lightGreen)}
          style={Layout.fit}
          onPress={() => Utility.OpenURL(`tel:${phoneNumber}`)}
        />
      )}
      {method !== 'phone' && !!naverReservationLink && (
        <TextButton
          title="네이버 플레이스 예약"
          style={Layout.fit}
          onPress={() => Utility.OpenURL(naverReservationLink)}
        />
      )}
    </ButtonRow>
  );
}

const bar = Style({ px: 16, py: 8, bt: 1, bColor: Color.Grayscale_2, bgColor: Color.White });
