/*
 * Gallery samples of the list components, with fixed Korean texts in place of loaded data. Entries
 * render directly, except for SettingMenuBox, whose switch needs state and so gets a component of
 * its own.
 */
import { useState } from 'react';

import { AppAssets } from '@/theme/assets';
import type { GallerySection } from '@/ui/gallery/types';

import { TextButton } from '../buttons/TextButton';
import { Label } from '../labels/Label';
import { EmptyView } from './EmptyView';
import { HistoryCaptions, HistoryRow } from './HistoryRow';
import { SettingMenuBox } from './SettingMenuBox';

function Settings() {
  // Starts as false, so the switch shows on. The first press hands true to setOff, isSwitch
  // becomes true and the switch shows off.
  const [isOff, setOff] = useState(false);
  // The first row ends in a switch, the second in a tag and a chevron, as its empty onPress is
  // enough to bring the chevron.
  return (
    <SettingMenuBox
      boxTitle="설정"
      menus={[
        {
          name: '채팅 알림',
          description: '새 메시지, 찜',
          isSwitch: isOff,
          onPressSwitch: setOff,
        },
        { name: '인증 관리', tag: <Label title="인증 완료" />, onPress() {} },
      ]}
    />
  );
}

export default {
  title: '목록',
  items: [
    {
      name: 'EmptyView',
      render: () => (
        <EmptyView
          picture={AppAssets.images.illustration._80.no_chat}
          title="아직 채팅이 없어요"
          text="선생님에게 상담을 요청해보세요."
        >
          <TextButton isSmall title="선생님 찾기" />
        </EmptyView>
      ),
    },
    {
      name: 'HistoryCaptions, HistoryRow',
      render: () => (
        <>
          <HistoryCaptions names={['적립일', '내용', '캐시']} />
          <HistoryRow createdAt="2024-05-03" amount="+ 2,500">
            과외 성사등록 적립
          </HistoryRow>
        </>
      ),
    },
    { name: 'SettingMenuBox', render: () => <Settings /> },
  ],
} satisfies GallerySection;
