/*
 * Lays out one step of typing a name: a heading, a field and the buttons below it. The text lives
 * here until the button is pressed, and only then goes to the step through `onNextPress`. The
 * button stays disabled while the field is empty, so the steps do not get an empty name from it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import { Color, Layout, Style } from '@/theme';
import { ButtonRow } from '@/ui/components/buttons/ButtonRow';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { useIsCramped } from '@/ui/components/layout/useIsCramped';
import { Text, TextInput } from '@/ui/components/native';

interface Props {
  step: number;
  title: string;
  placeholder: string;
  defaultValue?: string;
  onNextPress: (name: string) => void;
}

/**
 * On step 0 there is a second button that leaves the page, since no earlier step exists to return
 * to and the user may want to choose from the list after all.
 */
export function RegisterUniversityInfo({
  step,
  title,
  placeholder,
  defaultValue = '',
  onNextPress,
}: Props) {
  const navigation = useAppNavigation();
  // The default counts only when the component mounts; a later change of `defaultValue` does not
  // replace what is in the field.
  const [name, setName] = useState(defaultValue);
  return (
    <PageView withKeyboard>
      <View style={Layout.fit}>
        <Text role="heading" aria-level={2} style={[styles.title, useIsCramped() && styles.high]}>
          {title}
        </Text>
        <TextInput
          autoFocus
          // What was there before is mostly not what is meant.
          selectTextOnFocus
          aria-label={title}
          placeholder={placeholder}
          value={name}
          onChangeText={setName}
          style={styles.field}
        />
      </View>
      <ButtonRow>
        {step === 0 && (
          <TextButton
            title="재선택"
            buttonColor={Color.Grayscale_2}
            textColor={Color.Grayscale_7}
            onPress={navigation.goBack}
          />
        )}
        <TextButton
          title={step < 2 ? '다음' : '완료'}
          disabled={!name}
          style={Layout.fit}
          onPress={() => onNextPress(name)}
        />
      </ButtonRow>
    </PageView>
  );
}

/**
 * `high` follows `title` in the style list, so in a cramped layout its zero margin replaces the
 * 20% above the heading and leaves more room for the field.
 */
const styles = {
  title: Style({ t: 'h1-b', tx: 'center', mt: '20%', tColor: Color.Grayscale_9 }),
  high: Style({ mt: 0 }),
  field: Style({ t: 'h3-r', tx: 'center', h: 52, mt: 24, px: 16, r: 8, b: 1 }),
};
