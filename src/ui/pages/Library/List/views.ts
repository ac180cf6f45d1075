/*
 * Maps the type of an entry to the view that lists it and, where needed, to a search of its own.
 * Each view is given the same props and takes from them what it needs. An entry with a missing or
 * unknown type is shown as an ordinary category.
 */
import type { ComponentType } from 'react';

import type { AppNavigation } from '@/platform/navigation';
import type { ShowToast } from '@/ui/components/toast/useToast';

import type { LibraryEntry } from '../params';
import { ReviewListView } from '../Reviews/ReviewListView';
import { DefaultListView, MembershipListView } from './CategoryTabs';
import { MyListView } from './MyListView';
import { PopularListView } from './PopularListView';
import { SuggesstionListView } from './SuggesstionListView';

interface ViewProps {
  category: LibraryEntry;
  initialTabIndex?: number;
  showToast: ShowToast;
}

interface Kind {
  View: ComponentType<ViewProps>;
  /** Instead of the search for files. */
  search?: (navigation: AppNavigation) => void;
}

/**
 * Looked up with Object.hasOwn, so an inherited name such as toString is not taken for a kind.
 */
const kinds: Record<string, Kind> = {
  my: { View: MyListView },
  popular: { View: PopularListView },
  membership: { View: MembershipListView },
  review: { View: ReviewListView },
  suggestion: {
    View: SuggesstionListView,
    search: ({ navigate }) =>
      navigate('CommunityGallerySearch', { communityType: 'learning_suggestion' }),
  },
};

/** How each kind of entry is shown; an ordinary category has no type. */
export const viewOf = (type = ''): Kind =>
  Object.hasOwn(kinds, type) ? kinds[type] : { View: DefaultListView };
