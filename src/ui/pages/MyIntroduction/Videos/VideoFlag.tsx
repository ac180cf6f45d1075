/*
 * Turns the review state of a class video into a coloured flag with a Korean label, for the header
 * of a video's slot.
 */
import type { ComponentProps } from 'react';

import type { ClassInfoVideoState } from '@/records/tutor';
import { Color } from '@/theme';
import { IconFlag } from '@/ui/components/labels/AuthFlag';

/**
 * The `Record` type demands an entry for each state, so a state added to `ClassInfoVideoState`
 * does not compile until it has a flag here.
 */
const flags: Record<ClassInfoVideoState, ComponentProps<typeof IconFlag>> = {
  ready: { label: '심사대기중', color: Color.VelmosBlue },
  checking: { label: '심사중', color: Color.ZidudiVov },
  publish: { label: '심사완료', color: Color.ZuzodiRizuz, iconName: 'checkmark-circle' },
  reject: { label: '반려', color: Color.ZidudiVov },
};

/** How far the review of a class video is. */
export const VideoFlag = ({ state }: { state: ClassInfoVideoState }) => (
  <IconFlag {...flags[state]} />
);
