/*
 * Covers the prompts shown to a member and the settings, each as a change followed by a read.
 * Where no service is asked for the result, as with sendOpinion and ExitUser, the second step
 * looks at the servers' own logs or members through state.
 */
import { CTAApiService } from '@/services/CTAApiService';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { SettingApiService } from '@/services/SettingApiService';
import { done, gorae, logged, minji, some, state, text, type Rows } from './rows';

/**
 * Log must make the prompt vanish: the negated arrayContaining holds one pattern, so it fails as
 * soon as a single entry still lands on lesson_class_info. SaveAlarm is sent chat but reads back
 * push_chat, so the two names must be kept apart.
 */
export const home: Rows<typeof CTAApiService & typeof SettingApiService> = {
  List: [
    () => CTAApiService.List({ userId: minji, userRole: 'tutor' }),
    {
      list: some({
        name: 'escrow_payment_completed',
        landing: 'lesson_class_info',
        userRole: 'tutor',
        data: expect.objectContaining({
          nickname: '서준맘',
          roomId: text,
          classId: 5001,
          seq: 2,
        }),
      }),
    },
  ],
  Log: [
    () => CTAApiService.Log({ userId: minji, name: 'escrow_payment_completed' }),
    done,
    () => CTAApiService.List({ userId: minji }),
    {
      list: expect.not.arrayContaining([expect.objectContaining({ landing: 'lesson_class_info' })]),
    },
  ],
  SaveAlarm: [
    () => SettingApiService.SaveAlarm({ userId: gorae, alarmType: 'chat', isOff: true }),
    done,
    () => SettingApiService.getAlarm(gorae),
    { list: some({ alarmType: 'push_chat', isOff: true }, { alarmType: 'push_notice' }) },
  ],
  SaveIsPublicWebProfile: [
    () => SettingApiService.SaveIsPublicWebProfile(minji, true),
    done,
    () => LessonTutorApiService.GetMyTutor(minji),
    { tutor: { openWebProfile: false } },
  ],
  sendOpinion: [
    () => SettingApiService.sendOpinion(gorae, '좋아요'),
    done,
    state('logs'),
    logged({ kind: 'opinion', userId: gorae, ment: '좋아요' }),
  ],
  ExitUser: [
    () => SettingApiService.ExitUser(gorae, '기타', ''),
    done,
    state('members'),
    logged({ id: gorae, deletedAt: text }),
  ],
};
