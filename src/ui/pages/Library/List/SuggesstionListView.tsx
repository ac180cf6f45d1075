/*
 * Shows the board of suggestions within the library; one call of useBoard feeds the list and gives
 * it the same write action as the floating button.
 */
import { View } from 'react-native';

import { Layout } from '@/theme';
import {
  CommunityGalleryWriteFloatingButton,
  CommunityListView,
  useBoard,
} from '@/ui/pages/Community';

/** What members wish for the library. */
export function SuggesstionListView() {
  const { type, query, write } = useBoard('learning_suggestion');
  return (
    <View style={Layout.fit}>
      <CommunityListView type={type} query={query} onWrite={write} />
      <CommunityGalleryWriteFloatingButton onPress={write} />
    </View>
  );
}
