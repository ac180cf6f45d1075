/*
 * Lets the user write a long text and returns it through onComplete, either from the header action
 * or from a dialog that asks about saving when the page is left. The input hook holds the text,
 * and the guide page can replace it through the setter it is given. The recommended length goes to
 * the footer and does not limit what can be entered.
 */
import { StyleSheet } from 'react-native';

import {
  useAnswer,
  useAppNavigation,
  useCheckedParams,
  useQuestionBeforeLeaving,
} from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { quiet } from '@/ui/components/buttons/looks';
import { ShowDialog } from '@/ui/components/dialogs/ShowDialog';
import { FormFooter } from '@/ui/components/forms/FormFooter';
import { HeaderAction } from '@/ui/components/header/HeaderAction';
import { PageView } from '@/ui/components/layout/PageView';
import { CTextInput } from '@/ui/components/text/CTextInput';
import { useInput } from '@/ui/components/forms/useInput';

/**
 * Milliseconds between closing the dialog and leaving the page.
 */
const DIALOG_CLOSING = 100;

const styles = StyleSheet.create({
  page: { padding: 0 },
  input: {
    ...Style({ layout: ['fit'], mx: 15, my: 20, t: 'b1-r', tColor: Color.Grayscale_8 }),
    textAlignVertical: 'top',
  },
  footer: { margin: 16 },
});

export default function LongTextFormPage() {
  const {
    title,
    initialValue,
    placeholder,
    recommendedTextLength = 0,
    OpenGuidePage,
    isRequired,
    onComplete,
  } = useCheckedParams<'LongTextFormPage'>('title', 'initialValue', 'placeholder');
  const navigation = useAppNavigation();
  const { answerAndClose } = useAnswer();
  const { value, setValue, props } = useInput(initialValue, { focused: true });

  // With no text there is nothing to save, so false is returned and no dialog opens. Otherwise
  // true is returned at once, while goOn waits for one of the two buttons.
  useQuestionBeforeLeaving((goOn) => {
    if (!value) return false;
    // Both buttons end here: the dialog is told to close first, and the page is left 100 ms later.
    const close = (closeDialog: () => void) => {
      closeDialog();
      setTimeout(goOn, DIALOG_CLOSING);
    };
    ShowDialog(navigation, {
      title: '입력한 내용을 저장할까요?',
      description: '지금까지 입력한 내용을 저장하고 싶으시면\n저장버튼을 눌러주세요.',
      buttons: [
        { title: '저장안함', ...quiet, onPress: close },
        {
          title: '저장',
          // The caller gets the text before the delayed leaving starts. The other button skips
          // this step, so the caller hears nothing.
          onPress(closeDialog) {
            onComplete?.(value);
            close(closeDialog);
          },
        },
      ],
    });
    return true;
  });

  return (
    <PageView title={title} style={styles.page} withKeyboard keyboardAutoDismiss={false}>
      <HeaderAction
        disabled={isRequired && !value}
        onPress={() => answerAndClose(() => onComplete?.(value))}
      />
      <CTextInput
        {...props}
        multiline
        autoFocus
        aria-label={title}
        placeholder={placeholder}
        placeholderTextColor={Color.Grayscale_4}
        style={styles.input}
      />
      <FormFooter
        style={styles.footer}
        textLength={value.length}
        recommendedTextLength={recommendedTextLength}
        onGuidePress={OpenGuidePage && (() => OpenGuidePage(navigation, setValue))}
      />
    </PageView>
  );
}
