/*
 * Shows the empty result of a subject search with a button that leads to the request page, taking
 * the keyword along so that it need not be typed again.
 */
import { useAppNavigation } from '@/platform/navigation';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { NothingFound } from '@/ui/components/search/NothingFound';

interface Props {
  keyword: string;
  /**
   * Not called on the press: it travels to `RegisterSubjectPage` as its `onComplete`.
   */
  onRequested: () => void;
}

/** Offers to ask for a subject that the search did not find. */
export function NoSubject({ keyword, onRequested }: Props) {
  const navigation = useAppNavigation();
  return (
    <NothingFound
      top={28}
      title="일치하는 과목이 없어요!"
      text={'입력하신 과목의 과외를 찾고 싶으시면\n벨모과외에게 과목 신설을 요청해주세요.'}
    >
      <TextButton
        {...outline}
        title="과목 신설 요청"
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
