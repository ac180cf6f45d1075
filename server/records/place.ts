/*
 * Types for stored meeting places and the reviews of them; a place is kept without its score,
 * review count and reviews, which belong to what is shown.
 */
import type { WeekCode } from '@/records/schedule';
import type { SafePlace, SafePlaceDetail, SafePlaceReview } from '@/records/safePlace';

export interface PlaceReview extends Omit<SafePlaceReview, 'user' | 'isMyReview'> {
  id: number;
  placeId: number;
  userId: string;
  score: number;
}

/** A place where tutor and student can meet safely. */
export interface StoredPlace
  extends
    Omit<SafePlace, 'score' | 'reviewCount'>,
    Omit<SafePlaceDetail, 'score' | 'reviewCount' | 'reviews' | 'myReview' | 'amenity'> {
  id: number;
  name: string;
  x: string;
  y: string;
  stateId: string;
  cityId: number;
  townId: number;
  /**
   * Only ids are kept here; the `amenity` member of the detail type is left out above.
   */
  amenityIds: number[];
  businessDay: WeekCode[];
  openHour: number;
  closeHour: number;
}
