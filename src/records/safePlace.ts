/*
 * Describes places for lessons from search to feedback. A query narrows the search by region ids,
 * map edges or filters; the result is a short record, and the detail widens it with rooms, opening
 * hours and reviews. Reviews and reports both refer to a place by `placeId`.
 */
import type { Member } from './member';
import type { WeekCode } from './schedule';
import type { Picture } from './user';

/** A safe place for lessons, as the search answers it. */
export interface SafePlace {
  id?: number;
  name?: string;
  type?: string;
  /** Longitude and latitude in degrees, as texts. */
  x?: string;
  y?: string;
  thumbnail?: Picture;
  tag?: string[];
  /** In won. */
  hourCost?: number;
  /** 0 to 10. */
  score?: number;
  reviewCount?: number;
}

/**
 * The omitted fields can't be read from a detail, so code that needs coordinates has to keep those
 * of the search result. Rates stand by room size instead of in one `hourCost`.
 */
export interface SafePlaceDetail extends Omit<SafePlace, 'x' | 'y' | 'tag' | 'hourCost'> {
  collectedAt?: string;
  capacityText?: string;
  addressText?: string;
  phoneNumber?: string;
  homepageUrl?: string;
  isOpen24hour?: boolean;
  businessHourText?: string;
  description?: string;
  safePlaceRoomInfo?: { roomSize?: string; roomAmount?: number }[];
  safePlaceRoomRateInfo?: { roomSize?: string; roomRate?: number }[];
  amenity?: { name?: string; icon?: Picture }[];
  amenityText?: string;
  reservationMethod?: 'both' | 'phone' | 'naver';
  reservationDescription?: string;
  naverReservationLink?: string;
  locationWalk?: string;
  locationSubway?: string;
  mapUrl?: string;
  caution?: string;
  refundPolicy?: string;
  safePlaceImage?: { fileUrl?: string; source?: string }[];
  reviews?: SafePlaceReview[];
  myReview?: SafePlaceReview;
}

export interface SafePlaceReview {
  id?: number;
  placeId?: number;
  userId?: string;
  /** Without a name: reviews of places are anonymous. */
  user?: Pick<Member, 'id' | 'userRole' | 'gender' | 'isBlock' | 'deletedAt'>;
  membershipLevel?: number;
  /** "YYYY-MM-DD". */
  visitDate?: string;
  createdAt?: string;
  score?: number;
  feature?: string[];
  comment?: string;
  images?: Picture[];
  isMyReview?: boolean;
}

/**
 * `userId` must be text here, so a numeric `Id` has to be converted first.
 */
export interface SafePlaceReport {
  placeId: number;
  userId: string;
  ment: string;
  images?: Picture[];
}

/** What the filters and the review form can choose from. */
export interface SafePlaceCommonCodes {
  type?: { type: string; name: string }[];
  amenity?: { id: number; name: string }[];
  businessDay?: WeekCode[];
  feature?: string[];
}

export interface SafePlaceSearchQuery {
  userId?: string;
  page?: number;
  types?: string[];
  businessDay?: string[];
  isOpen24hour?: boolean;
  openHour?: number;
  closeHour?: number;
  searchOrder?: string;
  stateId?: string;
  cityId?: number;
  townId?: number;
  /**
   * Texts, while the amenity ids in `SafePlaceCommonCodes` are numbers: 3 goes in as "3".
   */
  amenityIds?: string[];
  keyword?: string;
  /**
   * Convert the edges to numbers before comparing them, since as texts "99.5" is greater than
   * "127.0".
   */
  xLeft?: string;
  xRight?: string;
  yTop?: string;
  yBottom?: string;
}
