import type {
  Academy,
  AcademyAdBanner,
  AcademyChatMessage,
  JobOffer,
  PartnerAcademy,
} from '@/records/academy';
import type { UserAddress } from '@/records/user';

/** An academy that looks for tutors. */
export interface JobAcademy extends Academy {
  id: string;
  region: UserAddress;
}

/** What depends on the tutor who looks. */
type Standing = 'state' | 'chat_room_id' | 'apply_at' | 'is_bookmarked';
type Counts = 'zzim_count' | 'count_apply';

export interface StoredJob extends Omit<
  JobOffer,
  Standing | Counts | 'job_offer_id' | 'velmoacademy'
> {
  id: number;
  academyId: string;
  /** How many of other towns have applied and keep it in mind. */
  elsewhere: { applied: number; bookmarked: number };
  /** Stands between the rows of other lists. */
  isAdvertised?: boolean;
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

/** What a tutor wrote with an application, and can take again. */
export interface JobLetter {
  id: number;
  tutorId: string;
  text: string;
  createdAt: string;
  /** Set while it is among the favourites. */
  title?: string;
}

/** An academy that students and parents find in their neighbourhood. */
export interface StoredPartner extends Omit<PartnerAcademy, 'id' | 'isReserved'> {
  id: number;
  /** It works with the service no longer. */
  hasLeft?: boolean;
}

/** An advertisement of the service itself. */
export interface StoredAdBanner extends AcademyAdBanner {
  id: number;
  isForTutors: boolean;
}
