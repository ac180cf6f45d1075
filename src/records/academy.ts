import type { Id } from '@/utils/ids';

/** The academy server's own field names are kept throughout the app. */
export interface JobOfferSalary {
  salary_type?: string;
  /** In units of 10,000 won, hourly pay too. */
  salary_min?: number | null;
  salary_max?: number | null;
  /** Shares in percent. */
  salary_ratio_academy?: number | null;
  salary_ratio_tutor?: number | null;
  /** Base pay in won. */
  salary_min_origin?: number | null;
  salary_max_origin?: number | null;
}

export interface AcademyChatMember {
  user_id?: string | null;
  academy_id?: string | null;
  name?: string;
  profile_url?: string;
  last_read_message_id?: number;
  description?: string;
}

export interface AcademyChatMessage {
  id: number;
  message: string;
  user_id?: string | null;
  academy_id?: string | null;
  send_at?: string;
}

export interface AcademyChatRoom {
  id: Id;
  members?: AcademyChatMember[];
  messages?: AcademyChatMessage[];
  unread_messages?: AcademyChatMessage[];
  isAlarmed?: boolean;
  isBookmarked?: boolean;
}

export interface AcademyBanner<Academy extends { id?: Id } = { id?: Id }> {
  academy?: Academy;
  isVelmoAd?: boolean;
  velmoAdBanner?: { id?: Id } | null;
}

/** An advertisement between the rows of a list. */
export interface AcademyAd<
  Academy extends { id?: Id } = { id?: Id },
> extends AcademyBanner<Academy> {
  job_offer_id?: Id;
}
