import { useAppNavigation } from '@/platform/navigation';
import { HeaderButton } from '@/ui/components/header/HeaderButton';
import { HeaderRight } from '@/ui/components/header/HeaderRight';

interface Props {
  /** Instead of the search for files. */
  onSearch?: () => void;
}

export function StoreButtons({ onSearch }: Props) {
  const navigation = useAppNavigation();
  const search = onSearch ?? (() => navigation.navigate('SearchLearningContentPage'));
  return (
    <HeaderRight dependency={[onSearch]}>
      <HeaderButton iconName="search" label="검색" onPress={search} />
      <HeaderButton
        iconName="cart"
        label="장바구니"
        onPress={() => navigation.navigate('LearningContentCartPage')}
      />
    </HeaderRight>
  );
}
