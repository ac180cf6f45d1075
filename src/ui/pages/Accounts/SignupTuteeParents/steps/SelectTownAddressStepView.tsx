/*
 * Address step: the row opens a search page, whose answer stores state, city and town together and
 * moves on. The city also decides whether the payment step is offered.
 */
import { useAppNavigation } from '@/platform/navigation';
import type { StepProps } from '@/ui/components/steps/StepView';

import { SearchRow } from '../../steps/SearchRow';
import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

export function SelectTownAddressStepView({ goNext }: StepProps) {
  const navigation = useAppNavigation();
  const [{ addressState, addressCity, addressTown }, change] = useSignupData();
  // Names from the state down to the town, joined with spaces in the row only once a town is set.
  const town = [addressState, addressCity, addressTown].map((region) => region?.name);

  const search = () =>
    navigation.navigate('SelectSingleTownAddressPage', {
      onComplete: ({ state, city, town }) => {
        change({ addressState: state, addressCity: city, addressTown: town });
        goNext();
      },
    });
  return (
    <StepPage title="거주하시는 지역은 어디인가요?">
      <SearchRow
        placeholder="읍/면/동으로 검색 / (예시 : 서초, 논현)"
        value={addressTown && town.join(' ')}
        onPress={search}
      />
    </StepPage>
  );
}
