/*
 * Asks a tutor or a parent after a trial lesson whether regular lessons follow, and offers three
 * answers. trialTexts supplies the words and useTrialAnswers the actions, both chosen by isTutor.
 * A press doesn't run its action here but hands it to closeAndAnswer, so an action must not count
 * on this screen still being mounted. Going back without an answer takes a way of its own, through
 * onLeave.
 */
import { useLayoutEffect } from 'react';

import { useAnswer, useAppNavigation, useCheckedParams } from '@/platform/navigation';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { AppAssets } from '@/theme/assets';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { SizedImage } from '@/ui/components/images/SizedImage';
import { Column } from '@/ui/components/layout/Column';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';

import { trialTexts } from './trialTexts';
import { useTrialAnswers } from './useTrialAnswers';

const light = { buttonColor: Color.Grayscale_1, textColor: Color.Grayscale_6 };

/** After a trial: do the two go on? */
export default function ChangeEscrowLessonTypeModal() {
  const navigation = useAppNavigation();
  const params = useCheckedParams<'ChangeEscrowLessonTypeModal'>();
  const { targetUser, onLeave } = params;
  const { isTutor } = useLoginUser();
  const { closeAndAnswer } = useAnswer();
  const { finish, consider, goOn } = useTrialAnswers(params, isTutor);
  // trialTexts wants isParent, hence the negation. Without a targetUser the nickname is an empty
  // string, so the question is still built, merely without a name.
  const texts = trialTexts(targetUser?.nickname ?? '', !isTutor);

  // The options are touched just when the opener gave an onLeave; otherwise going back keeps its
  // usual behaviour.
  useLayoutEffect(() => {
    if (!onLeave) return;
    navigation.setOptions({
      onGoBack() {
        // goBack comes before onLeave: if onLeave navigates, a goBack after it could undo that new
        // step instead of closing this modal.
        navigation.goBack();
        onLeave();
        return false;
      },
    });
  }, [navigation, onLeave]);

  return (
    <PageView style={styles.page}>
      <ScrollView style={Layout.fit} contentContainerStyle={styles.content}>
        <SizedImage source={AppAssets.images.illustration.highfive} size={100} />
        <Text role="heading" aria-level={1} style={styles.question}>
          {texts.question}
        </Text>
        <Text style={styles.hint}>{texts.hint}</Text>
      </ScrollView>
      <Column style={styles.answers}>
        <TextButton title={texts.finish} {...light} onPress={() => closeAndAnswer(finish)} />
        <TextButton title={texts.consider} {...light} onPress={() => closeAndAnswer(consider)} />
        <TextButton title={texts.goOn} onPress={() => closeAndAnswer(goOn)} />
      </Column>
    </PageView>
  );
}

const styles = {
  page: Style({ p: 0 }),
  content: Style({ grow: 1, flex: 'center', item: 'center', px: 16, py: 24 }),
  question: Style({ t: 'h1-b', tx: 'center', mt: 16, tColor: Color.Grayscale_9 }),
  hint: Style({ t: 'b1-r', tx: 'center', mt: 12, tColor: Color.Grayscale_6 }),
  answers: Style({ px: 16, pt: 12, pb: 24, g: 8 }),
};
