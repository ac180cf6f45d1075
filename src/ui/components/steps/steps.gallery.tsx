/*
 * Puts both step components into the gallery: a header alone, and a working wizard of four steps
 * that share one body.
 */
import { View } from 'react-native';

import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { StepHeader } from './StepHeader';
import { type StepProps, StepView } from './StepView';

/**
 * `completeStep` is the last index, 3 here, hence the 1 added to read `1/4`.
 */
function Step({ step, completeStep, goBack, goNext }: StepProps) {
  return (
    <View style={Style({ p: 16, g: 12 })}>
      <Text style={Style({ t: 'h2-m' })}>{`${step + 1}/${completeStep + 1} 단계`}</Text>
      <Row style={Style({ g: 8 })}>
        <TextButton title="이전" isOutline onPress={goBack} />
        <TextButton title="다음" onPress={goNext} />
      </Row>
    </View>
  );
}

const items = ['학년', '과목', '지역', '일정'].map((name) => ({ name, component: Step }));

export default {
  title: '단계',
  items: [
    {
      name: 'StepHeader',
      render: () => (
        <StepHeader
          step={1}
          stepSize={4}
          title="과목을 선택해주세요"
          description="3개까지 고를 수 있어요"
        />
      ),
    },
    {
      name: 'StepView',
      // StepView fills its parent, so the box around it needs a height. The page keeps its own way
      // back, since the wizard is told not to take it over.
      render: () => (
        <View style={Style({ h: 140, b: 1 })}>
          <StepView items={items} canNavigationBack={false} />
        </View>
      ),
    },
  ],
} satisfies GallerySection as GallerySection;
