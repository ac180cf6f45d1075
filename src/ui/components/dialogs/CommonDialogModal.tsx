/*
 * Renders the general question dialog from its screen parameters, with an optional tick box for an
 * agreement. The tick lives in local state, and the two default buttons report it through
 * `onCompleteAgree`; buttons passed by the caller replace both of them. Going back is blocked
 * while the caller forbids it or while a button's promise is still running.
 */
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation, useGoesWith, useScreenParams } from '@/platform/navigation';
import { useIsPageResting } from '@/platform/rest/pages';
import { Color, Style } from '@/theme';

import { quiet } from '../buttons/looks';
import { CustomIcon } from '../icons/CustomIcon';
import { CheckBoxOffIcon, CheckBoxOnIcon } from '../icons/pictures';
import { Row } from '../layout/Row';
import { Text } from '../native';
import { type DialogButton, DialogFrame } from './DialogFrame';
import * as styles from './dialogStyles';

export default function CommonDialogModal() {
  const navigation = useAppNavigation();
  const { title, description, body, buttons, onCompleteAgree, enableBackbutton, page } =
    useScreenParams<'CommonDialogModal'>();
  const [isAgreed, setAgreed] = useState(false);
  const isAnswered = useIsPageResting(navigation.key);
  // Only an explicit `false` forbids going back; a missing value allows it.
  const isBlocked = enableBackbutton === false || isAnswered;
  useGoesWith(page);

  // Sets the handler back to undefined once the block ends, so that the back key works again.
  useLayoutEffect(() => {
    navigation.setOptions({ onGoBack: isBlocked ? () => false : undefined });
  }, [navigation, isBlocked]);

  const cancel: DialogButton = {
    title: onCompleteAgree ? '닫기' : '취소',
    ...quiet,
    // Reports the refusal even if the box is ticked, and does so before closing.
    onPress(close) {
      onCompleteAgree?.(false);
      close();
    },
  };
  // Without `onCompleteAgree` there is nothing to wait for, so confirming closes at once.
  const isWaiting = onCompleteAgree !== undefined && !isAgreed;
  const confirm: DialogButton = {
    title: '확인',
    buttonColor: isWaiting ? Color.ZuzodiRizuz_L1 : Color.ZuzodiRizuz,
    textColor: Color.White,
    // With the box unticked this reports `false` and stays open; after the tick it reports `true`
    // and closes.
    onPress(close) {
      onCompleteAgree?.(isAgreed);
      if (!isWaiting) close();
    },
  };

  return (
    <DialogFrame buttons={buttons ?? [cancel, confirm]}>
      <View style={styles.content}>
        {!!title && <Text style={styles.title}>{title}</Text>}
        {!!description && (
          <Text style={[styles.description, !!title && styles.gap]}>{description}</Text>
        )}
        {body}
        {onCompleteAgree && (
          <Row
            role="checkbox"
            aria-checked={isAgreed}
            style={agreement}
            onPress={() => setAgreed(!isAgreed)}
          >
            <CustomIcon
              icon={isAgreed ? CheckBoxOnIcon : CheckBoxOffIcon}
              size={18}
              color={isAgreed ? Color.ZuzodiRizuz : Color.Grayscale_4}
            />
            <Text style={[styles.description, { marginLeft: 8 }]}>위 내용에 동의합니다.</Text>
          </Row>
        )}
      </View>
    </DialogFrame>
  );
}

const agreement = Style({ self: 'start', mt: 12 });
