/*
 * Shows two checkboxes over a pair of booleans in local state. Ticking and resetting change only
 * that pair; the footer button hands it over whole through onComplete and closes the sheet.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAnswer, useCheckedParams } from '@/platform/navigation';
import { Pressable } from '@/platform/pressable';
import { Style } from '@/theme';
import { DefaultCheckBoxItem } from '@/ui/components/checkboxes/CheckBoxItem';
import { Box } from '@/ui/components/layout/Box';
import { FilterButtonFooter } from '@/ui/components/search/FilterButtonFooter';
import { BottomSheet } from '@/ui/components/sheets/BottomSheet';

/**
 * Each code is also a key of the state and of the answer, so renaming one means renaming it in all
 * three places. The const assertion keeps the codes literal, which lets them index the state.
 */
const filters = [
  { code: 'authChild', name: '자녀 신원인증한 학부모님만' },
  { code: 'authSchool', name: '다니는 학교를 인증한 학생/학부모님만' },
] as const;
/**
 * Explicit false values, not missing keys: an answer merged into an earlier filter must overwrite
 * a true there.
 */
const none = { authChild: false, authSchool: false };

const body = Style({ px: 15, pb: 12 });
const notice = Style({ my: 12 });
const row = { paddingVertical: 12 };

export default function SelectLessonRequestAuthModal() {
  const { initialValue, onComplete } = useCheckedParams<'SelectLessonRequestAuthModal'>();
  const { answerAndClose } = useAnswer();
  // Missing flags become false, so the checkboxes get a definite state and the answer carries both
  // keys.
  const [value, setValue] = useState({
    authChild: !!initialValue?.authChild,
    authSchool: !!initialValue?.authSchool,
  });
  return (
    <BottomSheet
      title="인증 여부"
      footer={
        <FilterButtonFooter
          title="선택 완료"
          onReset={() => setValue(none)}
          onPress={() => answerAndClose(() => onComplete?.(value))}
        />
      }
    >
      <View style={body}>
        <Box style={notice}>
          아래의 항목 중 원하는 정보를 인증한 학생/학부모님만 보고 싶은 경우 선택해주세요.
        </Box>
        {filters.map(({ code, name }) => (
          <Pressable
            key={code}
            role="checkbox"
            aria-label={name}
            aria-checked={value[code]}
            style={row}
            onPress={() => setValue({ ...value, [code]: !value[code] })}
          >
            <DefaultCheckBoxItem name={name} selected={value[code]} />
          </Pressable>
        ))}
      </View>
    </BottomSheet>
  );
}
