import type { AdBanner } from './banner';
import type { Id } from './id';
import type { Picture, UserAddress } from './user';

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

/** One of the positions that a job offer names. */
export interface JobOfferDepartment {
  work_type?: string;
  subject_name?: string;
  /** In the place of a name; commas part several subjects. */
  subject_etc?: string;
  offer_count?: number | string;
  list_target?: string[];
  /** HH:mm */
  working_time_start?: string;
  working_time_end?: string;
  list_working_day?: string[];
  working_start?: string;
  career?: string;
  educational_background?: string;
  list_salary?: JobOfferSalary[];
}

/** An academy that looks for tutors. */
export interface Academy {
  academy_id?: string;
  name?: string;
  logo_url?: string;
  state_name?: string;
  city_name?: string;
  dong_name?: string;
  address?: string;
  business_type?: string;
  business_number?: string;
  owner_name?: string;
  owner_phone?: string;
  email?: string;
  homepage_url?: string;
}

/** A job at an academy. */
export interface JobOffer {
  job_offer_id?: Id;
  title?: string;
  wish?: string;
  /** "1" for those that stand out. */
  is_vip?: string;
  is_bookmarked?: boolean;
  zzim_count?: number;
  count_apply?: number;
  /** Without it the academy looks for tutors all the time. */
  end_date?: string;
  /** "closed" once the academy looks for nobody any more. */
  offer_state?: string;
  /** "응답대기": the academy has offered the job; "1:1문의중": the tutor talks with the academy. */
  state?: string;
  /** Without a room it may be made of zeros. */
  chat_room_id?: Id;
  /** When the tutor applied or accepted. */
  apply_at?: string;
  recruit_method_1?: string;
  recruit_method_2?: string;
  recruit_method_3?: string;
  list_document?: string[];
  list_department?: JobOfferDepartment[];
  velmoacademy?: Academy;
}

/** What a tutor wrote with an application. */
export interface JobApplicationText {
  apply_id?: Id;
  apply_introduce?: string;
  created_at?: string;
  is_bookmarked?: boolean;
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
  academyLogo?: Picture;
  /** The headline of its advertisement. */
  bannerTitle?: string;
  introTitle?: string;
  introImages?: Picture[];
  address?: UserAddress;
  /** What follows the town. */
  addressEtc?: string;
  grades?: string[];
  subjects?: { name: string }[];
  homepage?: string;
  /** The member has booked a consultation. */
  isReserved?: boolean;
}

/** An advertisement of the service itself. */
export interface AcademyAdBanner extends AdBanner {
  id?: Id;
  /** Only "icon" is drawn. */
  type?: string;
}

export interface AcademyBanner<Partner extends { id?: Id } = PartnerAcademy> {
  academy?: Partner;
  isVelmoAd?: boolean;
  velmoAdBanner?: AcademyAdBanner;
}

/** An advertisement between the rows of a list: an academy, a banner or, for tutors, a job. */
export type AcademyAd<Partner extends { id?: Id } = PartnerAcademy> = JobOffer &
  AcademyBanner<Partner>;
