import type { AcademyChatMessage, JobOfferSalary } from '@/records/academy';
import type { Picture, UserAddress } from '@/records/user';

export interface JobAcademy {
  id: string;
  academy_id: string;
  name: string;
  logo_url: string;
  state_name: string;
  city_name: string;
  dong_name: string;
  address: string;
  business_type: string;
  owner_name: string;
  owner_phone: string;
}

export interface JobOffer {
  id: number;
  academyId: string;
  title: string;
  wish: string;
  is_vip?: string;
  end_date?: string;
  recruit_method_1: string;
  recruit_method_2: string;
  recruit_method_3: string;
  list_document: string[];
  list_department: {
    work_type: string;
    subject_name: string;
    offer_count: number;
    list_target: string[];
    working_time_start: string;
    working_time_end: string;
    list_working_day: string[];
    list_salary: JobOfferSalary[];
  }[];
}

/** What stands between a tutor and an academy about one job, with its chat room. */
export interface JobApply {
  id: number;
  tutorId: string;
  jobOfferId: number;
  apply_type: 'tutor' | 'academy';
  apply_at?: string;
  lastReadId: number;
  isAlarmed: boolean;
  isBookmarked: boolean;
  hasLeft: boolean;
  messages: AcademyChatMessage[];
}

/** An academy that students and parents find in their neighbourhood. */
export interface PartnerAcademy {
  id: number;
  academyName: string;
  academyLogo?: Picture;
  bannerTitle: string;
  introTitle: string;
  introImages: Picture[];
  address: UserAddress;
  addressEtc: string;
  grades: string[];
  subjects: { name: string }[];
  homepage?: string;
}
