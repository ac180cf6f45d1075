import { type ComponentProps, type ReactNode, useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Picture } from '@/records/user';
import { Color, Layout, Radius, Style } from '@/theme';
import { Parser } from '@/utils/Parser';
import { throttle } from '@/utils/throttle';

import { TextButton } from '../buttons/TextButton';
import { VectorIcon } from '../icons/VectorIcon';
import { Row } from '../layout/Row';
import { Text, TextInput } from '../native';
import { UploadedResource } from '../photos/UploadedResource';
import { usePhotoSheet } from '../photos/usePhotoSheet';

interface Props {
  /** What `useInput` gives. */
  input: { value: string; props: ComponentProps<typeof TextInput> };
  /** What is written, such as "댓글". */
  label: string;
  placeholder: string;
  /** At most one goes with the text, or alone. */
  picture?: Picture;
  /** Without it no picture can be added. */
  onChangePicture?: (picture?: Picture) => void;
  /** Stands before the field. */
  children?: ReactNode;
  sendTitle?: string;
  /** Nothing can be sent. */
  disabled?: boolean;
  onSend: () => void;
  /** Gives up the change of something that was sent before. */
  onCancel?: () => void;
}

/** Two presses in a hurry are one. */
const REST = 500;

function useThrottled(run: () => void) {
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  const throttled = useRef<() => void>(undefined);
  return useCallback(() => {
    throttled.current ??= throttle(() => latest.current(), REST);
    throttled.current();
  }, []);
}

const PictureButton = ({ onSelected }: { onSelected: (picture: Picture) => void }) => (
  <Row aria-label="사진 추가" hitSlop={8} style={styles.add} onPress={usePhotoSheet(onSelected)}>
    <VectorIcon name="image-outline" size={24} color={Color.Grayscale_6} />
  </Row>
);

/**
 * At the foot of a page: writes a message or a reply. What is under edit gives the bar its `key`.
 */
export function MessageBar({
  input,
  label,
  placeholder,
  picture,
  onChangePicture,
  children,
  sendTitle = '전송',
  disabled,
  onSend,
  onCancel,
}: Props) {
  const send = useThrottled(onSend);
  const isEmpty = !Parser.Trim(input.value) && !picture;
  return (
    <Row style={styles.bar}>
      {children}
      {onChangePicture && <PictureButton onSelected={onChangePicture} />}
      <View style={Layout.fit}>
        {picture && (
          <UploadedResource
            withPopupImage
            thumbnailImageUrl={picture.fileUrl}
            size={56}
            radius={Radius.sm}
            style={styles.picture}
            onClosed={onChangePicture && (() => onChangePicture())}
          />
        )}
        <View style={styles.field}>
          {/* The same text beneath gives the field its height. */}
          <Text aria-hidden style={[styles.text, styles.measure]}>
            {`${input.value || placeholder}\u200b`}
          </Text>
          <TextInput
            {...input.props}
            multiline
            aria-label={label}
            placeholder={placeholder}
            style={[styles.text, styles.input]}
          />
        </View>
      </View>
      {onCancel && (
        <TextButton
          isSmall
          title="취소"
          buttonColor={Color.Grayscale_2}
          textColor={Color.Grayscale_6}
          onPress={onCancel}
        />
      )}
      <TextButton isSmall title={sendTitle} disabled={disabled || isEmpty} onPress={send} />
    </Row>
  );
}

const styles = {
  bar: Style({ item: 'end', g: 8, px: 16, py: 8, bt: 1, bColor: Color.Grayscale_2 }),
  add: Style({ layout: ['center'], h: 36 }),
  picture: Style({ mb: 4 }),
  field: Style({ maxH: 112 }),
  text: Style({ t: 'b1-r', py: 7 }),
  measure: Style({ opacity: 0 }),
  input: StyleSheet.absoluteFill,
};
