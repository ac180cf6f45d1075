/*
 * Gathers escrow and admin calls, whose effects are read back through the start, tutor and user
 * services. Consent to escrow, for one, shows up on the tutor that Init returns for the member.
 */
import { AdminApiService } from '@/services/AdminApiService';
import { EscrowTutorApiService } from '@/services/EscrowTutorApiService';
import { EscrowUserApiService } from '@/services/EscrowUserApiService';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { StartApiService } from '@/services/StartApiService';
import { UserApiService } from '@/services/UserApiService';
import { done, doyun, gorae, logged, minji, seojun, state, type Rows } from './rows';

type Others = typeof EscrowUserApiService & typeof EscrowTutorApiService & typeof AdminApiService;

export const others: Rows<Others> = {
  checkExit: [
    () => EscrowUserApiService.checkExit({ userId: seojun }),
    { canExitState: false },
    () => EscrowUserApiService.checkExit({ userId: gorae }),
    { canExitState: true },
  ],
  agreeEscrowPayment: [
    () => EscrowTutorApiService.agreeEscrowPayment({ userId: doyun, tutorId: doyun }),
    done,
    () => StartApiService.Init(doyun),
    { user: { tutors: [{ isEscrowAgreed: true }] } },
  ],
  disagreeEscrowPayment: [
    () => EscrowTutorApiService.disagreeEscrowPayment({ userId: minji, tutorId: minji }),
    done,
    () => StartApiService.Init(minji),
    { user: { tutors: [{ isEscrowAgreed: false }] } },
  ],
  AddDepartment: [
    async () => {
      // University, campus and department are made in this order because each needs the id of the
      // one before. The & in the name has to come back unchanged in the tutor's profile, so it
      // must survive the way to the servers and back.
      const university = await AdminApiService.AddUniversity('별 & 바다 대학');
      const campus = await AdminApiService.AddCampus(university.item!.id, '본교');
      return AdminApiService.AddDepartment(campus.item!.id, '천문학과');
    },
    { item: { name: '천문학과' } },
    async ({ item }) => {
      // Uses the id from the first answer, as the new department has none known beforehand. Only
      // once minji is moved there can her profile show all three names.
      await UserApiService.UpdateUniversityFirst({ userId: minji, departmentId: item.id });
      return LessonTutorApiService.GetMyTutor(minji);
    },
    {
      tutor: {
        univInfo: {
          name: '별 & 바다 대학',
          campus: { name: '본교', department: { name: '천문학과' } },
        },
      },
    },
  ],
  AddSubject: [
    () => AdminApiService.AddSubject('드론', 'coding'),
    done,
    state('logs'),
    logged({ subjectName: '드론', groupKey: 'coding' }),
  ],
};
