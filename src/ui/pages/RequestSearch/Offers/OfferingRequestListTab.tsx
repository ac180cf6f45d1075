/*
 * Lists the offers of the logged-in tutor, each drawn as the request it was made for. The offers
 * load page by page once the user's id is known, pass through `useWithoutBlocked`, and a press
 * opens the request's detail page. That page gets `removeUser`, so a user removed there also
 * leaves this list.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { LessonOffer } from '@/records/offer';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { usePages } from '@/state/queries/usePages';
import { offers } from '@/state/records';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { LessonListHeaderView } from '@/ui/components/search/LessonListHeaderView';
import { PagedList } from '@/ui/components/lists/PagedList';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useWithoutBlocked } from '@/ui/hooks/useWithoutBlocked';

import { LessonRequestListItem } from '../Rows/LessonRequestListItem';

/**
 * The user to check for a block is the one who made the request, not the tutor who made the offer;
 * it is undefined when the offer carries no request.
 */
const requesterOf = ({ request }: LessonOffer) => request?.user;
/**
 * `isConfirmed` belongs to the offer and follows the spread, so it wins over a value in the
 * request; `tagsOf` turns it into the tag '읽음'. An offer without a request draws nothing, and a
 * press on it does nothing.
 */
const renderOffer = ({ request, isConfirmed }: LessonOffer) =>
  request && <LessonRequestListItem {...request} isConfirmed={isConfirmed} />;

/** The requests on which the tutor has made an offer. */
export function OfferingRequestListTab({ showToast }: { showToast?: ShowToast }) {
  const navigation = useAppNavigation();
  const { user } = useLoginUser();
  const userId = user?.id;
  // The records kept are offers, unlike in the tab of bookmarks, which keeps members.
  const pages = usePages<LessonOffer>(
    ['OfferingRequestListTab', userId],
    async (page, signal) => {
      const query = { page, userId, isOffering: true, withLessonRequest: true };
      const answer = await LessonOfferApiService.GetList(query, signal);
      return { ...answer, list: answer.offers };
    },
    { records: offers, enabled: userId !== undefined },
  );
  // Passed on to the detail page as it is: with no total above this list, no reload has to follow.
  const { rows, removeUser } = useWithoutBlocked(pages.rows, showToast, requesterOf);
  return (
    <View style={[Layout.fit, Layout.bgWhite]}>
      <PagedList
        pages={{ ...pages, rows }}
        header={<LessonListHeaderView fromRequestList />}
        renderRow={renderOffer}
        onRowPress={({ request }) =>
          request &&
          navigation.navigate('LessonRequestDetailPage', { lessonRequest: request, removeUser })
        }
        empty={
          <EmptyView
            picture={AppAssets.images.illustration._80.no_request}
            title="제안한 공고가 없어요"
            text={'학생 목록에서 원하는 과외 모집공고에\n과외를 제안해보세요.'}
          />
        }
      />
    </View>
  );
}
