/*
 * Loads one kind of benefit list for the logged-in user and shows its items as cards or posters.
 * The query can end in items, in a refusal, whose own words become the title of the empty view, or
 * in another missing state, which goes to NotLoaded. Tutors on the event list also get a button,
 * which stands outside the scrolling part and so stays in view.
 */
import { View } from 'react-native';

import type { MembershipBenefitListItem } from '@/records/membership';
import {
  type BenefitListType,
  MembershipBenefitApiService,
} from '@/services/MembershipBenefitApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { Column } from '@/ui/components/layout/Column';
import { EmptyView } from '@/ui/components/lists/EmptyView';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { type HeaderTabBodyProps, TabScrollView } from '@/ui/layouts/TabView';
import { Utility } from '@/utils/Utility';

import { EventButton } from './EventButton';
import { ListNote } from './ListNote';
import { NewsCard } from './NewsCard';
import { Poster } from './Poster';

interface Props extends HeaderTabBodyProps {
  /**
   * Set through tabProps in benefitTabs, so it stays the same for a given tab.
   */
  type: BenefitListType;
}

/**
 * Photos without an address drop out, since flatMap flattens their empty array away: the addresses
 * a, undefined, b give [a, b]. An item without photos gives an empty list.
 */
const urlsOf = ({ photos = [] }: MembershipBenefitListItem) =>
  photos.flatMap(({ fileUrl }) => fileUrl || []);

/** Events, contents or cashback for members. */
export function MembershipBenefitListTab({ type, showToast = Utility.NormalToast }: Props) {
  const { user, isTutor } = useLoginUser();
  const userId = user?.id;
  // User and type are both in the key, so the lists of different users and tabs are kept apart.
  const { data: items, missing } = useSyncQuery(
    ['membership-benefit', userId, type],
    async ({ signal }) => {
      // The `!` holds because `enabled` keeps the query back until there is an id.
      const answer = await MembershipBenefitApiService.List(type, userId!, signal);
      // An unsuccessful answer goes through `refused` and so does not pass for an empty list.
      return answer.isSuccess ? answer.list : refused(answer);
    },
    { enabled: userId !== undefined },
  );
  // A parent on the cashback tab gets the cashback note, a tutor there gets none, and events have
  // none for anyone. Ruling events out here also narrows the type to what ListNote accepts.
  const note = type === 'event' || (type === 'cashback' && isTutor) ? undefined : type;
  // Goes by the item's own type, not by that of the tab; members who are not tutors get news cards
  // for events too.
  const isPoster = (item: MembershipBenefitListItem) => item.type === 'event' && isTutor;

  // The note sticks to the top because it is the first child, index 0; anything placed before it
  // would stick in its stead.
  return (
    <View style={Layout.fit}>
      <TabScrollView stickyHeaderIndices={note && [0]}>
        {note && <ListNote about={note} />}
        {missing && !missing.refusal && <NotLoaded {...missing} shape="card" />}
        {(missing?.refusal || items?.length === 0) && (
          <EmptyView
            picture={AppAssets.images.illustration._100.present}
            title={missing?.refusal ?? '서비스 준비중입니다.'}
            text={
              '벨모과외 멤버십 레벨이 높을수록 더 많이 응모 가능한\n<레어이벤트> 기능이 곧 준비중입니다!'
            }
          />
        )}
        {!!items?.length && (
          <Column style={styles.list}>
            {items.map((item, index) =>
              isPoster(item) ? (
                <Poster key={index} urls={urlsOf(item)} />
              ) : (
                <NewsCard key={index} item={item} type={type} />
              ),
            )}
          </Column>
        )}
      </TabScrollView>
      {type === 'event' && isTutor && <EventButton showToast={showToast} />}
    </View>
  );
}

const styles = { list: Style({ p: 16, g: 20 }) };
