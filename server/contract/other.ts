import { EscrowTutorApiService } from '@/services/EscrowTutorApiService';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { UserApiService } from '@/services/UserApiService';
import { done, doyun, gorae, minji, seojun, type Rows } from './rows';

export const others: Rows<typeof EscrowUserApiService & typeof EscrowTutorApiService> = {
  checkExit: [
    () => EscrowUserApiService.checkExit({ userId: seojun }),
    { canExitState: false },
    () => EscrowUserApiService.checkExit({ userId: gorae }),
    { canExitState: true },
  ],
  agreeEscrowPayment: [
    () => EscrowTutorApiService.agreeEscrowPayment({ userId: doyun, tutorId: doyun }),
    done,
    () => UserApiService.Init(doyun),
    { user: { tutors: [{ isEscrowAgreed: true }] } },
  ],
  disagreeEscrowPayment: [
    () => EscrowTutorApiService.disagreeEscrowPayment({ userId: minji, tutorId: minji }),
    done,
    () => UserApiService.Init(minji),
    { user: { tutors: [{ isEscrowAgreed: false }] } },
  ],
};
