/*
 * Shows two cards of the introduction: gender and age as known from the identity check, and the
 * business documents that have been approved. Both read the introduction through `useIntroduction`
 * and keep no state of their own. Nothing is edited here: the edit buttons lead to the
 * authentication page, the first without naming a tab, the second straight to the documents tab.
 * The first card also reads the signed-in user, whose `isAuth` decides whether its facts and its
 * edit button appear.
 */
import { useAppNavigation } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Style } from '@/theme';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { AuthFlag } from '@/ui/components/labels/AuthFlag';
import { TutoringDocRow } from '@/ui/components/labels/TutoringDocRow';
import { Column } from '@/ui/components/layout/Column';
import { Section } from '@/ui/components/layout/Section';
import { AskedFact, Value } from '@/ui/components/text/Fact';
import { goAuthenticationPage } from '@/ui/pages/Authentication';
import { GetGender } from '@/utils/labels';
import { Parser } from '@/utils/Parser';
import { authenticationTab } from '@/utils/tabs';

import { useIntroduction } from '../shared/introduction';

/** Gender and age come from the identity check alone. */
export function IdentitySection() {
  const navigation = useAppNavigation();
  const { user: viewer } = useLoginUser({ required: false });
  const { user } = useIntroduction();
  // The strict comparison turns a missing user or a missing flag into false, so gender and age
  // stay blank and the edit button is offered.
  const isKnown = viewer?.isAuth === true;
  return (
    <Section>
      <FormHeader
        label="선생님 정보"
        isRequired={!isKnown}
        onEditPress={isKnown ? undefined : () => goAuthenticationPage(navigation, {})}
      >
        <AuthFlag isAuth={user?.isAuth === true} style={styles.flag} />
      </FormHeader>
      <Column style={styles.facts}>
        <AskedFact label="성별">{isKnown && GetGender(user?.gender)}</AskedFact>
        <AskedFact label="나이">
          {isKnown && Parser.convertBirthdayToAge(viewer.birthday)}
        </AskedFact>
      </Column>
    </Section>
  );
}

export function BusinessDocumentsSection() {
  const navigation = useAppNavigation();
  const { listAuthDoc } = useIntroduction();
  // Stays undefined as long as there is no list, which hides the column altogether. A list without
  // an approved document gives an empty array instead, and the column then holds a single blank
  // `Value`.
  const approved = listAuthDoc?.filter(({ state }) => state === 'approved');
  const open = () =>
    goAuthenticationPage(navigation, { initialTabIndex: authenticationTab.documents });
  return (
    <Section>
      <FormHeader label="과외 영업에 필요한 서류 인증" onEditPress={open} />
      {approved && (
        <Column style={styles.facts} onPress={open}>
          {approved.map((document, index) => (
            <TutoringDocRow key={document.id ?? index} {...document} />
          ))}
          {approved.length === 0 && <Value />}
        </Column>
      )}
    </Section>
  );
}

const styles = {
  flag: Style({ layout: ['fit'], flex: 'end' }),
  facts: Style({ g: 8 }),
};
