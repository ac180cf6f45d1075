/*
 * Runs one video slot, which either takes a link or shows the video handed in. Registering opens
 * the consent dialog, whose answer starts the `add` mutation; removing starts `remove`. Both go
 * through `videoChanges`, which updates the shared record, and then set the slot's own `video`.
 * The review state derived from that video decides which flag, button and body are shown.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/platform/navigation';
import type { ClassInfoVideo } from '@/records/tutor';
import { useSyncMutation } from '@/state/queries/useSyncMutation';
import { Color, Layout, Style } from '@/theme';
import { outline } from '@/ui/components/buttons/looks';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { FormHeader } from '@/ui/components/forms/FormHeader';
import { Row } from '@/ui/components/layout/Row';
import { Text } from '@/ui/components/native';
import { UploadedResource } from '@/ui/components/photos/UploadedResource';
import { CTextInput } from '@/ui/components/text/CTextInput';
import type { ShowToast } from '@/ui/components/toast/useToast';
import { useInput } from '@/ui/components/forms/useInput';
import { GetClassInfoVideoState } from '@/utils/labels';

import { addVideo, removeVideo } from './videoChanges';
import { VideoFlag } from './VideoFlag';

interface Props {
  /** From 0. */
  position: number;
  /**
   * Read only when the slot mounts; after that the slot follows its own adds and removals.
   */
  initialVideo?: ClassInfoVideo;
  showToast: ShowToast;
}

/** One slot: a link to hand in, or the video with what has become of it. */
export function VideoForm({ position, initialVideo, showToast }: Props) {
  const navigation = useAppNavigation();
  const [video, setVideo] = useState(initialVideo);
  const { value: link, props } = useInput();
  // Undefined for an empty slot, which therefore has neither flag nor remove button.
  const state = video && GetClassInfoVideoState(video);

  // `isAgree` comes from the dialog, while the link is read from the input, so the text field
  // stays the one place that holds it until the video is there.
  const { mutate: add } = useSyncMutation<boolean>('addClassInfoVideo', async (isAgree) => {
    const added = await addVideo(link, isAgree);
    // Without a video the slot stays as it is: the link remains in the input and can be sent
    // again, and no success is announced.
    if (!added) return;
    setVideo(added);
    showToast('영상등록 심사를 요청했어요.');
  });
  const { mutate: remove } = useSyncMutation('removeClassInfoVideo', async () => {
    // The server finds a video by its id, so one without an id cannot be removed.
    if (!video?.id) return;
    const { isSuccess } = await removeVideo(video.id);
    // After a failure the video stays in its slot, since it may still exist on the server.
    if (!isSuccess) return;
    setVideo(undefined);
    showToast('영상이 삭제되었습니다.');
  });
  // Nothing is sent until the dialog is confirmed; leaving it without an answer keeps the link in
  // the input.
  const register = () =>
    navigation.navigate('ConfirmLinkUseModal', { onComplete: (isAgree) => void add(isAgree) });

  // A published video shows its picture and title. In any other state the slot shows the link as
  // plain text, preceded by the reviewer's comment if the video was rejected, and an empty slot
  // shows the input. Removal is offered in each state but 'checking'.
  return (
    <View style={styles.slot}>
      <FormHeader label={`영상${position + 1}`}>
        {state && <VideoFlag state={state} />}
        {state && state !== 'checking' && (
          <View style={styles.remove}>
            <TextButton
              {...(state === 'publish' ? removalRequest : removal)}
              isSmall
              onPress={() => void remove()}
            />
          </View>
        )}
      </FormHeader>
      {state === 'publish' ? (
        <Row style={styles.published}>
          <UploadedResource
            width={160}
            height={90}
            thumbnailImageUrl={video?.thumbnailImageUrl}
            resourceUrl={video?.videoUrl}
            style={styles.picture}
          />
          <Text style={styles.title}>{video?.title}</Text>
        </Row>
      ) : (
        <View style={styles.body}>
          {state === 'reject' && !!video?.rejectComment && (
            <Text style={styles.reason}>{video.rejectComment}</Text>
          )}
          <Text style={styles.caption}>구글 드라이브 링크</Text>
          {video ? (
            <View style={[styles.box, styles.sent]}>
              <Text numberOfLines={1} style={styles.link}>
                {video.storageUrl}
              </Text>
            </View>
          ) : (
            <Row style={styles.box}>
              <CTextInput
                {...props}
                aria-label={`영상${position + 1} 링크`}
                placeholder="https://"
                placeholderTextColor={Color.Grayscale_4}
                inputMode="url"
                autoCapitalize="none"
                style={styles.input}
              />
              <TextButton title="등록" disabled={!link} isSmall onPress={register} />
            </Row>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * These constants stand below the component but are set when the module loads, before the first
 * render reads them.
 */
const removal = { title: '삭제', buttonColor: Color.ZidudiVov_L3, textColor: Color.ZidudiVov };
/**
 * Differs from `removal` in wording and looks alone: pressing either runs the same mutation.
 */
const removalRequest = { title: '삭제요청', ...outline };

const styles = {
  slot: Style({ py: 20, g: 12 }),
  remove: [Layout.fit, Style({ item: 'end' })],
  published: Style({ g: 12 }),
  picture: Style({ m: 0 }),
  title: [Layout.fit, Style({ t: 'b1-r' })],
  body: Style({ g: 8 }),
  reason: Style({ t: 'b2-r', tColor: Color.ZidudiVov }),
  caption: Style({ t: 'b2-r', tColor: Color.Grayscale_6 }),
  box: Style({ g: 8, pl: 16, pr: 8, minH: 48, b: 1, r: 8, flex: 'center' }),
  sent: { backgroundColor: Color.Grayscale_1 },
  link: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
  input: [Layout.fit, Style({ t: 'b1-r' })],
};
