/*
 * Lets the signed-in tutor manage class videos in three slots below the rules for them. The page
 * loads the tutor, shows a failure notice if that does not work, and gives each slot its video and
 * the page's toast. From then on each `VideoForm` looks after its own slot.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { ClassInfoVideo } from '@/records/tutor';
import { useMyLessonTutor } from '@/state/hooks/useMyLessonTutor';
import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import type { ShowToast } from '@/ui/components/toast/useToast';

import { VideoForm } from './VideoForm';
import { VideoRules } from './VideoRules';

/**
 * Serves as position, key and index into the list at once. `VideoRules` tells the tutor the same
 * limit of three.
 */
const SLOTS = [0, 1, 2];
const none: ClassInfoVideo[] = [];

/** A new video stands first in the list, but stays in its slot as long as the page is open. */
function Slots({ videos, showToast }: { videos: ClassInfoVideo[]; showToast: ShowToast }) {
  // `useState` keeps the first list and ignores later ones. With [A] at the start, adding B in the
  // second slot makes the record [B, A], yet A stays in the first slot and B in the second.
  const [opened] = useState(videos);
  return SLOTS.map((position) => (
    <View key={position}>
      {position > 0 && <Divider width="100%" color={Color.Grayscale_2} />}
      <VideoForm position={position} initialVideo={opened[position]} showToast={showToast} />
    </View>
  ));
}

export default function ManageClassInformationVideoPage() {
  const { toast, showToast } = usePageToast();
  // A reload of the browser leaves only this page.
  const { lessonTutor, missing } = useMyLessonTutor();
  // `Slots` may mount only once the tutor is there, because it holds on to the list of its first
  // render.
  return (
    <PageView title="영상 등록" withKeyboard toast={toast} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <VideoRules />
        {missing && <NotLoaded {...missing} title="소개서를 불러오지 못했어요" />}
        {lessonTutor && (
          <Slots videos={lessonTutor.classInfo?.videos ?? none} showToast={showToast} />
        )}
      </ScrollView>
    </PageView>
  );
}

const styles = { page: Style({ p: 0 }), content: Style({ p: 16 }) };
