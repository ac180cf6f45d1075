/*
 * Stacks the sections about the tutor in one scrolling tab and puts the tutor's authentication
 * documents into the shared tutor record. The sections get no props from here. The documents are
 * stored as `listAuthDoc`, the field `BusinessDocumentsSection` takes from the introduction.
 */
import { useEffect } from 'react';

import { useGetTutoringAuthMyInfo } from '@/state/hooks/useGetTutoringAuthMyInfo';
import { tutors } from '@/state/records';
import { Color, Style } from '@/theme';
import { TabScrollView } from '@/ui/layouts/TabView';

import { useIntroduction } from '../shared/introduction';
import { DocumentsOnRequestSection } from './DocumentsOnRequestSection';
import { BusinessDocumentsSection, IdentitySection } from './IdentitySections';
import { PassNoteSection } from './PassNoteSection';
import { PersonalitySection } from './PersonalitySection';
import { SchoolSection } from './SchoolSection';
import { UniversitySection } from './UniversitySection';

/** Who the tutor is, and what has been verified. Each change is saved at once. */
export function ProfileFormTab() {
  const { id } = useIntroduction();
  const { myTutoringAuthInfo: documents } = useGetTutoringAuthMyInfo();
  // Waits for both the id, without which no record can be addressed, and the loaded documents. It
  // runs again when either changes, and hands over no field but the list.
  useEffect(() => {
    if (id && documents) tutors.put({ id, listAuthDoc: documents.listAuthDoc });
  }, [id, documents]);

  return (
    <TabScrollView contentContainerStyle={styles.sections}>
      <IdentitySection />
      <BusinessDocumentsSection />
      <UniversitySection />
      <PassNoteSection />
      <SchoolSection />
      <PersonalitySection />
      <DocumentsOnRequestSection />
    </TabScrollView>
  );
}

const styles = { sections: Style({ g: 8, bgColor: Color.Grayscale_1 }) };
