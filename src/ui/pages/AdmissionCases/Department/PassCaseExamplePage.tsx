/*
 * Shows one department's admission cases and stories in two tabs, with a bookmark heart in the
 * header. The route params name the department, while the heart's state comes from the shared
 * department record first. Both the open tab and the mark are noted through useLastChoice, so they
 * can be taken up again after a reload. The tab chips are built here but handed to the open tab,
 * which places them as its header. The tabs, the heart and the write button share one page toast.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useLastChoice, useScreenParams } from '@/platform/navigation';
import { departments, useRecord } from '@/state/records';
import { Color, Layout, Style } from '@/theme';
import { HeaderRight } from '@/ui/components/header/HeaderRight';
import { MissingPage } from '@/ui/components/layout/MissingPage';
import { PageView } from '@/ui/components/layout/PageView';
import { Text } from '@/ui/components/native';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { ChipTabBar } from '@/ui/layouts/TabView';

import { BookmarkHeart } from '../BookmarkHeart';
import { PassCaseWriteBtn } from '../PassCaseWriteBtn';
import { useBookmark } from '../useBookmark';
import { PassCaseDetailTab } from './PassCaseDetailTab';
import { PassNoteDetailTab } from './PassNoteDetailTab';

/**
 * The order is fixed by use: the index is what gets noted as the last tab, and index 0 is the one
 * that shows the write button.
 */
const tabs = [
  { name: '합격사례', contentTab: PassCaseDetailTab },
  { name: '합격수기', contentTab: PassNoteDetailTab },
];

/** What tutors tell of how they were admitted to one department. */
export default function PassCaseExamplePage() {
  const { univName, univId, campusId, univDept, deptId, isBookMark } =
    useScreenParams<'PassCaseExamplePage'>();
  const { toast, showToast } = usePageToast();
  const toggle = useBookmark(showToast);
  const [lastTab, noteTab] = useLastChoice<number>('tab', 0);
  const [tab, setTab] = useState(lastTab);
  // A reload of the browser leaves the page, and no list that knows the department.
  const [wasMarked, noteMark] = useLastChoice('isBookMark', Number(!!isBookMark));
  // A record that says false wins over a noted 1, since ?? passes on only null and undefined.
  // Without a record, a noted 1 turns the heart on.
  const isBookmark = useRecord(departments, deptId)?.isBookmark ?? wasMarked === 1;
  // Stands below the hooks, because React needs the same hooks in each render. A deptId of 0 ends
  // here too.
  if (!deptId) return <MissingPage />;

  const department = { id: deptId, name: univDept };
  const univInfo = { id: univId, name: univName, campus: { id: campusId, department } };
  const chips = (
    <View role="tablist" style={styles.chips}>
      <ChipTabBar
        tabItems={tabs}
        initialTabIndex={tab}
        onTabSelected={(index) => {
          setTab(index);
          noteTab(index);
        }}
      />
    </View>
  );
  // The capital letter makes JSX treat the variable as a component. A switch mounts the other tab
  // anew, so the chips need the current index as their initial one.
  const Tab = tabs[tab].contentTab;
  return (
    <PageView toast={toast} style={Layout.noPadding}>
      <HeaderRight dependency={[isBookmark, deptId]}>
        <BookmarkHeart
          isOn={isBookmark}
          onPress={() => {
            // The mark is turned here for the note, while toggle gets the state before the press
            // and turns it itself.
            noteMark(Number(!isBookmark));
            toggle({ univInfo, isBookmark });
          }}
        />
      </HeaderRight>
      <Text role="heading" aria-level={2} style={styles.title}>
        {[univName, univDept].filter(Boolean).join(' ')}
      </Text>
      <Tab deptId={Number(deptId)} tabHeader={chips} />
      {tab === 0 && (
        <PassCaseWriteBtn
          univName={univName}
          univId={univId}
          campusId={campusId}
          deptName={univDept}
          deptId={deptId}
          showToast={showToast}
        />
      )}
    </PageView>
  );
}

const styles = {
  title: Style({ t: 'h2-b', tx: 'center', px: 16, pt: 12, pb: 4, tColor: Color.Grayscale_9 }),
  chips: Style({ layout: ['row'], h: 48 }),
};
