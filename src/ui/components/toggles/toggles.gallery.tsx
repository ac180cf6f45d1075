/*
 * Lists the toggles and the partly colored toast as gallery examples, each with a render function.
 * Components that hold their own state are drawn directly, while the switch and the toast that a
 * caller must drive get small wrappers with `useState`. The floating button is drawn in both its
 * shapes, side by side.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Color, Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { Column } from '../layout/Column';
import { Row } from '../layout/Row';
import { Accordian } from './Accordian';
import { DynamicWidthBottomFloatingButton } from './DynamicWidthBottomFloatingButton';
import { PartialColoredToast } from './PartialColoredToast';
import { SimpleToggleSwitch } from './SimpleToggleSwitch';
import { ToggleSwitch } from './ToggleSwitch';

const row = Style({ g: 16 });

/**
 * `onPress` hands over the drawn state, so the next one is its opposite; without this `setOn` the
 * switch would stay on.
 */
function Driven() {
  const [isOn, setOn] = useState(true);
  return <SimpleToggleSwitch toggleState={isOn} onPress={(drawn) => setOn(!drawn)} />;
}

/**
 * The toast is placed absolutely, 110 above the bottom of its parent, so a wrapper of height 170
 * leaves 60 for it. It stays until its second text is pressed.
 */
function ToastButton() {
  const [isVisible, setVisible] = useState(false);
  return (
    <View style={Style({ h: 170 })}>
      <TextButton title="알림 띄우기" isOutline onPress={() => setVisible(true)} />
      <PartialColoredToast
        isVisible={isVisible}
        text1="과외 모집공고에 상세조건을 추가했어요"
        text2="내 공고 보기"
        text2Style={Style({ t: 'b2-b', tColor: Color.ZuzodiRizuz })}
        onText2Press={() => setVisible(false)}
      />
    </View>
  );
}

export default {
  title: '여닫기',
  items: [
    {
      name: 'Accordian',
      render: () => (
        <Column>
          <Accordian title="인증은 왜 필요한가요?" content="서로 믿고 수업할 수 있기 때문이에요." />
          <Accordian title="얼마나 걸리나요?" content="보통 하루가 걸려요." isOpened />
        </Column>
      ),
    },
    {
      name: 'ToggleSwitch, SimpleToggleSwitch',
      // `isActive` never changes here, so it is just a starting value, and each `ToggleSwitch`
      // flips itself.
      render: () => (
        <Row style={row}>
          <ToggleSwitch aria-label="채팅 알림" />
          <ToggleSwitch aria-label="즐겨찾기" isActive />
          <Driven />
        </Row>
      ),
    },
    {
      name: 'DynamicWidthBottomFloatingButton',
      render: () => (
        <Row style={row}>
          <DynamicWidthBottomFloatingButton title="안심결제 가이드" isAtTop />
          <DynamicWidthBottomFloatingButton title="안심결제 가이드" />
        </Row>
      ),
    },
    { name: 'PartialColoredToast', render: () => <ToastButton /> },
  ],
} satisfies GallerySection;
