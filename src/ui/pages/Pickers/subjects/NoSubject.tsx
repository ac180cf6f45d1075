import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { Text } from '@/ui/components/native';
import { NothingFound } from '@/ui/components/search/NothingFound';

interface Props {
  keyword: string;
  onRequested: () => void;
}

const title = Style({ t: 'h3-m', tColor: Color.Grayscale_7 });
const text = Style({ t: 'b1-r', tx: 'center', tColor: Color.Grayscale_6 });
const button = Style({ mt: 16 });

/** Offers to ask for a subject that the search did not find. */
export function NoSubject({ keyword, onRequested }: Props) {
  const navigation = useAppNavigation();
  return (
    <NothingFound top={28}>
      <Text style={title}>일치하는 과목이 없어요!</Text>
      <Text style={text}>
        {'입력하신 과목의 과외를 찾고 싶으시면\n벨모과외에게 과목 신설을 요청해주세요.'}
      </Text>
      <TextButton
        {...outline}
        title="과목 신설 요청"
        style={button}
        onPress={() =>
          navigation.navigate('RegisterSubjectPage', {
            searchKeyword: keyword,
            onComplete: onRequested,
          })
        }
      />
    </NothingFound>
  );
}
