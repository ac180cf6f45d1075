/*
 * Lists the salons and opens the lounge of the one that is pressed. When the screen's parameters
 * already name a salon, an effect goes on to that lounge by itself and hands over the post's id.
 */
import { useEffect, useEffectEvent } from 'react';

import { useAppNavigation, useOpenings, useScreenParams } from '@/platform/navigation';
import { Layout, Style } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { ScrollView } from '@/ui/components/native';

import { CommunitySalonListItem } from './CommunitySalonListItem';
import { useGetCommmunitySalonListData } from './useGetCommmunitySalonListData';

/** Where parents choose the salon of a region. */
export default function CommunitySalonPage() {
  const { themeId, themeTitle, communityId } = useScreenParams<'CommunitySalonPage'>();
  const openings = useOpenings();
  const navigation = useAppNavigation();
  const { data: salons, missing } = useGetCommmunitySalonListData();

  // A notice about a post leads on to its salon.
  const enter = useEffectEvent(() => {
    // Without both id and title the page stays with its list.
    if (!themeId || !themeTitle) return;
    navigation.navigate('CommunitySalonLounge', {
      salonId: themeId,
      salonTitle: themeTitle,
      communityId,
    });
  });
  // Bound to `openings`, not to the parameters: other renders do not lead on again, while a change
  // of `openings` does, even with the same salon. The effect event still reads the latest
  // parameters.
  useEffect(() => enter(), [openings]);

  return (
    <PageView style={Layout.noPadding}>
      {missing && <NotLoaded {...missing} />}
      <ScrollView contentContainerStyle={list}>
        {salons?.map((salon) => (
          <CommunitySalonListItem
            key={salon.id}
            communitySalonItem={salon}
            onPressItem={() =>
              navigation.navigate('CommunitySalonLounge', {
                salonId: salon.id,
                salonTitle: salon.title,
              })
            }
          />
        ))}
      </ScrollView>
    </PageView>
  );
}

const list = Style({ py: 8 });
