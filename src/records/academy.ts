import type { AdBanner } from './banner';
import type { Id } from './id';
import type { Picture } from './user';

/** The academy server's own field names are kept throughout the app. */
export interface JobOfferSalary {
  salary_type?: string;
  /** In units of 10,000 won, hourly pay too. */
  salary_min?: number;
  salary_max?: number;
  /** Shares in percent. */
  salary_ratio_academy?: number;
  salary_ratio_tutor?: number;
  /** Base pay in won. */
  salary_min_origin?: number;
  salary_max_origin?: number;
}

/** A job at an academy, as far as the chats tell of it. */
export interface JobOffer {
  job_offer_id?: Id;
  title?: string;
  /** "응답대기": the academy has offered the job; "1:1문의중": the tutor talks with the academy. */
  state?: string;
  chat_room_id?: Id;
  /** When the tutor applied or accepted. */
  apply_at?: string;
}

export interface AcademyChatMember {
  user_id?: string;
  academy_id?: string;
  name?: string;
  profile_url?: string;
  last_read_message_id?: number;
  description?: string;
}

export interface AcademyChatMessage {
  id: number;
  message: string;
  user_id?: string;
  academy_id?: string;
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

/** An academy that works with the service, as students and parents see it. */
export interface PartnerAcademy {
  id?: Id;
  academyName?: string;
  bannerTitle?: string;
  academyLogo?: Picture;
}

/** An advertisement of the service itself. */
export interface AcademyAdBanner extends AdBanner {
  id?: Id;
  /** Only "icon" is drawn. */
  type?: string;
}

export interface AcademyBanner<Academy extends { id?: Id } = PartnerAcademy> {
  academy?: Academy;
  isVelmoAd?: boolean;
  velmoAdBanner?: AcademyAdBanner;
}

/** An advertisement between the rows of a list: an academy, a banner or, for tutors, a job. */
export interface AcademyAd<
  Academy extends { id?: Id } = PartnerAcademy,
> extends AcademyBanner<Academy> {
  job_offer_id?: Id;
  title?: string;
  velmoacademy?: { name?: string; logo_url?: string };
}
