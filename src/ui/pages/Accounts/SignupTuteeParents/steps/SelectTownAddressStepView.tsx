import { useAppNavigation } from '@/platform/navigation';
import { Color, Style } from '@/theme';
import { VectorIcon } from '@/ui/components/icons/VectorIcon';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import type { StepProps } from '@/ui/components/steps/StepView';

import { StepPage } from '../../steps/StepPage';
import { useSignupData } from '../../steps/useSignupData';

export function SelectTownAddressStepView({ goNext }: StepProps) {
  const navigation = useAppNavigation();
  const [{ addressState, addressCity, addressTown }, change] = useSignupData();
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
      <Row style={styles.field} onPress={search}>
        <VectorIcon name="search" size={20} color={Color.Grayscale_5} />
        <Text style={[styles.text, !addressTown && { color: Color.Grayscale_4 }]}>
          {addressTown ? town.join(' ') : '읍/면/동으로 검색 / (예시 : 서초, 논현)'}
        </Text>
      </Row>
    </StepPage>
  );
}

const styles = {
  field: Style({ h: 48, g: 8, px: 14, mt: 24, r: 8, b: 1, bColor: Color.Grayscale_3 }),
  text: Style({ t: 'b1-r', layout: ['fit'], tColor: Color.Grayscale_8 }),
};
