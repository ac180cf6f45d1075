/*
 * Shows the files ranked for a chosen period and, under them, the children. The code of the period
 * is state and part of the query key, so another period asks for a ranking of its own. A good
 * answer passes through toldToAnybody before it is listed, any other goes to refused.
 */
import { type ReactNode, useState } from 'react';

import { LearningContentApiService } from '@/services/LearningContentApiService';
import { refused } from '@/state/queries/refused';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { files } from '@/state/records';
import { Style } from '@/theme';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { Section } from '@/ui/components/layout/Section';
import { LabelSelectorItem } from '@/ui/components/selectors/LabelSelectorItem';
import { RadioButtonContainer } from '@/ui/components/selectors/RadioButtonContainer';
import { LearningContentRankingSearchTabItems } from '@/utils/labels';

import { LearningContentListItem } from '../shared/LearningContentListItem';
import { toldToAnybody } from '../shared/toldToAnybody';

/**
 * The first period is marked as selected, which has to agree with the initial searchTab below;
 * both rest on index 0.
 */
const periods = LearningContentRankingSearchTabItems.map((item, index) => ({
  ...item,
  selected: index === 0,
}));

/** What students and parents read most. What follows waits until it has its place. */
export function Ranking({ children }: { children: ReactNode }) {
  const [searchTab, setPeriod] = useState<string>(periods[0].code);
  const { data, missing } = useSyncQuery(
    ['learning_content_files', searchTab],
    async ({ signal }) => {
      const answer = await LearningContentApiService.GetRankingContents({ searchTab }, signal);
      return answer.isSuccess && answer.list ? toldToAnybody(answer.list) : refused(answer);
    },
    { records: files },
  );
  // True only while the list is missing and has not failed. The children then stay away, so that
  // an arriving list does not push them down; after a failure they appear all the same.
  const isComing = missing?.hasFailed === false;
  return (
    <>
      <Section title="학습자료에서 가장 인기 많아요" style={styles.section}>
        <RadioButtonContainer
          items={periods}
          itemProvider={LabelSelectorItem}
          itemContainerStyle={styles.periods}
          onItemSelected={({ code }) => setPeriod(code)}
        />
        {data?.map((content, index) => (
          <LearningContentListItem
            key={content.id}
            content={content}
            num={index + 1}
            style={styles.file}
          />
        ))}
        {missing && <NotLoaded {...missing} shape="picture" />}
      </Section>
      {!isComing && children}
    </>
  );
}

const styles = {
  section: Style({ pb: 8, g: 4 }),
  periods: Style({ layout: ['row'], mx: -5 }),
  file: Style({ mx: -16 }),
};
