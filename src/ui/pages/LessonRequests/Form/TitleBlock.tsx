/*
 * Edits the request's title, passing each change of the text on to the form. The title is
 * optional: an empty one is replaced by a fixed text in `writtenForm`.
 */
import { FormSection } from '@/ui/components/forms/FormSection';
import { useInput } from '@/ui/components/forms/useInput';
import { FormTextInputWithDelete } from '@/ui/components/forms/FormTextInput';

import type { BlockProps } from './RequestFormView';

export function TitleBlock({ form, change }: BlockProps) {
  const { setValue, isFocused, props } = useInput(form.title ?? '', {
    onChangeText: (title) => change({ title }),
  });
  // The input's value and the form's title are set separately, so both are emptied here.
  const clear = () => {
    setValue('');
    change({ title: '' });
  };
  return (
    <FormSection title="공고 제목">
      <FormTextInputWithDelete
        inputProps={{ ...props, 'aria-label': '공고 제목' }}
        placeholder="제목을 입력하세요"
        showDeleteBtn={isFocused}
        onPressDeleteBtn={clear}
      />
    </FormSection>
  );
}
