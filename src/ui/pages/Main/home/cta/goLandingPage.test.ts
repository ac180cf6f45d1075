/*
 * Checks where a press leads, by running goLandingPage on rows of role, landing, data and expected
 * call. The ways out that open something end in one mock, so a row can name a page or a callback
 * in the same form. A row that expects undefined demands that nothing opens.
 */
import type { CallToActionData } from '@/records/cta';
import type { UserRole } from '@/records/user';
import { CTAApiService } from '@/services/CTAApiService';

import { goLandingPage } from './goLandingPage';

/**
 * Answers in place of the real request for the whole table. Calls pile up over the rows, which is
 * why the check below looks at the last one.
 */
const log = jest.spyOn(CTAApiService, 'Log').mockResolvedValue({ isSuccess: true });

function press(userRole: UserRole, landing: string, data?: CallToActionData) {
  const navigate = jest.fn();
  const cta = { name: 'card', landing, userRole, data };
  goLandingPage(cta, {
    navigation: { navigate } as never,
    user: { id: 7, userRole },
    // Marker words stand for the two callbacks, so a row expects ['search'] or ['identity'] just
    // as it would expect a page.
    goSearchRequest: () => navigate('search'),
    checkIdentity: () => navigate('identity'),
    onRemove: () => {},
  });
  return navigate.mock.calls;
}

/**
 * The 9 is the userId given in the rows that use this helper.
 */
const lessons = (subTab: string) => [
  'MyLessonListPage',
  { landing: { mainTab: 'escrow', subTab, targetUserId: 9 } },
];

// Neighbouring rows mark the borders: a paymentCount of 1 opens the one lesson and 2 opens the
// list, unless the lesson is a make-up session. The "constructor" row guards against landings
// found on the object prototype.
test.each<[UserRole, string, CallToActionData | undefined, unknown[] | undefined]>([
  [
    'tutor',
    'lesson_matching_register_check',
    { roomId: 5 },
    ['ChatRoomPage', { roomId: 5, open: 'matching' }],
  ],
  ['tutor', 'chat_room', { roomId: 5 }, ['ChatRoomPage', { roomId: 5 }]],
  ['tutor', 'chat_room', {}, undefined],
  ['tutor', 'lesson_request_list', undefined, ['search']],
  ['tutor', 'lesson_class_info', { classId: 3 }, ['EscrowMyLessonDetailPage', { classId: 3 }]],
  [
    'tutor',
    'lesson_class_info',
    { classId: 3, paymentCount: 1 },
    ['EscrowMyLessonDetailPage', { classId: 3 }],
  ],
  [
    'tutor',
    'lesson_class_info',
    { classId: 3, paymentCount: 2, userId: 9 },
    lessons('in_progress'),
  ],
  [
    'tutor',
    'lesson_class_info',
    { classId: 3, paymentCount: 2, lessonType: 'make_up_session' },
    ['EscrowMyLessonDetailPage', { classId: 3, initialTabIndex: 1 }],
  ],
  ['tutor', 'lesson_class_info_wait_payment', { userId: 9 }, lessons('wait_payment')],
  ['tutor', 'user_auth_self', undefined, undefined],
  ['parent', 'user_auth_self', undefined, ['identity']],
  ['parent', 'constructor', undefined, undefined],
  [
    'parent',
    'lesson_escrow_payment_request',
    { roomId: 5, offerId: 2, transactionId: 8, classId: 3 },
    ['EscrowRequestPaymentPage', { chatRoomId: 5, offerId: 2, transactionId: 8, classId: 3 }],
  ],
  [
    'parent',
    'lesson_escrow_payment_request',
    { roomId: 5, offerId: 2, transactionId: 8, classId: 3, isFirst: true },
    ['EscrowRequestPaymentPage', { chatRoomId: 5, offerId: 2 }],
  ],
  [
    'parent',
    'lesson_escrow_session_report',
    { classId: 3, sessionId: 4, nickname: 'N' },
    [
      'SessionReportDetailPage',
      { classId: 3, sessionId: 4, targetUser: { nickname: 'N', userRole: 'tutor' } },
    ],
  ],
  ['parent', 'lesson_escrow_session_report', { classId: 3 }, undefined],
])('a %s pressing "%s" with %j opens %j', (role, landing, data, expected) => {
  // Wrapping the expected call in a list also proves that there was exactly one. toEqual passes
  // over undefined properties, so a profile image that wasn't given needs no mention in the rows.
  expect(press(role, landing, data)).toEqual(expected ? [expected] : []);
  // Holds for the rows that open nothing too: the press is reported before the landing is looked
  // up.
  expect(log).toHaveBeenLastCalledWith({ userId: 7, userRole: role, name: 'card' });
});
