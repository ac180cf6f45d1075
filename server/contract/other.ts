import { AdminApiService } from '@/services/AdminApiService';
import { EscrowTutorApiService } from '@/services/EscrowTutorApiService';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { UserApiService } from '@/services/UserApiService';
import { done, doyun, gorae, minji, seojun, type Rows } from './rows';

const named = { item: { id: expect.any(Number), name: '새봄' } };
export const others: Rows<
  Pick<typeof AdminApiService, 'AddUniversity' | 'AddCampus' | 'AddDepartment'> &
    typeof EscrowUserApiService &
    typeof EscrowTutorApiService
> = {
  AddUniversity: [() => AdminApiService.AddUniversity('새봄'), named],
  AddCampus: [() => AdminApiService.AddCampus(1, '새봄'), named],
  AddDepartment: [() => AdminApiService.AddDepartment(1, '새봄'), named],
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
