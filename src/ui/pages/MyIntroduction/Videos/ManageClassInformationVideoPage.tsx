import { useState } from 'react';
import { View } from 'react-native';

import { MyLessonTutorDetailState } from '@/state/atoms/lessons';
import { store } from '@/state/store';
import { Color, Style } from '@/theme';
import { Divider } from '@/ui/components/labels/Divider';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';

import { VideoForm } from './VideoForm';
import { VideoRules } from './VideoRules';

const SLOTS = [0, 1, 2];

export default function ManageClassInformationVideoPage() {
  const { toast, showToast } = usePageToast();
  // A new video stands first in the list, but stays in its slot as long as the page is open.
  const [videos] = useState(() => store.get(MyLessonTutorDetailState)?.classInfo?.videos ?? []);
  return (
    <PageView title="영상 등록" withKeyboard toast={toast} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <VideoRules />
        {SLOTS.map((position) => (
          <View key={position}>
            {position > 0 && <Divider width="100%" color={Color.Grayscale_2} />}
            <VideoForm position={position} initialVideo={videos[position]} showToast={showToast} />
          </View>
        ))}
      </ScrollView>
    </PageView>
  );
}

const styles = { page: Style({ p: 0 }), content: Style({ p: 16 }) };
