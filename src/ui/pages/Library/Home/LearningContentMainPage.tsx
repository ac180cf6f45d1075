/*
 * Shows the store's grid of categories and, below it, one of two bodies picked by the login: a
 * tutor gets the partner offers followed by the guides, another member gets the ranking with the
 * guides inside it. Without a logged-in user only the buttons and the grid are drawn.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView } from '@/ui/components/native';

import { CategorySelectorView } from '../shared/CategorySelectorView';
import { keyOf, home } from '../shared/entries';
import { StoreButtons } from '../shared/StoreButtons';
import { Guides } from './Guides';
import { PartnerOffers } from './PartnerOffers';
import { Ranking } from './Ranking';

/** The front page of the store of study files. */
export default function LearningContentMainPage() {
  const navigation = useAppNavigation();
  const { user, isTutor } = useLoginUser();
  return (
    <PageView title="학습자료 찾기" style={Layout.noPadding}>
      <StoreButtons />
      <ScrollView>
        <CategorySelectorView
          onSelectCategory={(category) => {
            // Home stands for this page itself, so choosing it must not open a list.
            if (keyOf(category) === keyOf(home)) return;
            navigation.navigate('LearningContentListPage', { category });
          }}
        />
        {user && isTutor && (
          <>
            <PartnerOffers user={user} />
            <Guides isTutor />
          </>
        )}
        {user && !isTutor && (
          <Ranking>
            <Guides />
          </Ranking>
        )}
      </ScrollView>
    </PageView>
  );
}
