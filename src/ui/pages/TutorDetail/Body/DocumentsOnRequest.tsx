/*
 * Lists the papers a tutor can show on request: the standard ones the tutor has ticked, then any
 * others in the tutor's own words. It reads the tutor from useShownTutor, so it must be rendered
 * inside ShownTutor.
 */
import { Color, Style } from '@/theme';
import { documentsOnRequest } from '@/ui/components/labels/documentTexts';
import { Section } from '@/ui/components/layout/Section';
import { Text } from '@/ui/components/native';
import { Written } from '@/ui/components/text/Written';
import { ExplainedTitle } from '@/ui/components/tooltip/ExplainedTitle';

import { useShownTutor } from './shownTutor';

/** What the tutor brings to the first meeting if asked to. */
export function DocumentsOnRequest() {
  const tutor = useShownTutor();
  // Each code is also the name of a field on the tutor, and a truthy field keeps the document in
  // the list.
  const offered = documentsOnRequest.filter(({ code }) => tutor[code]);
  const { availableDocument } = tutor;
  // Either kind is enough to show the section; with neither, even the title is left out.
  if (!offered.length && !availableDocument) return null;
  return (
    <Section style={styles.section}>
      <ExplainedTitle
        title="요청시 제공가능 서류"
        icon="alert-circle-outline"
        explanation={
          '선생님이 미팅 시 제공할 수 있는 서류에요.\n필요한 서류가 있다면 선생님에게 요청해보세요.'
        }
      />
      {offered.map(({ name }) => (
        <Written key={name}>{name}</Written>
      ))}
      {!!availableDocument && (
        <>
          <Text style={styles.subtitle}>추가 제공가능 서류</Text>
          <Written>{availableDocument}</Written>
        </>
      )}
    </Section>
  );
}

const styles = {
  section: Style({ minH: 160 }),
  subtitle: Style({ t: 'b1-m', mt: 4, tColor: Color.Grayscale_7 }),
};
