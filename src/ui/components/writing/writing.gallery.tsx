/*
 * Shows the parts for writing in the gallery, each with state of its own so that it can be tried
 * out. Nothing is sent anywhere: the message bar only empties itself. The pictures, the text field
 * and the bar below them share one page, as they depend on each other in a form.
 */
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import type { Picture } from '@/records/user';
import { Style } from '@/theme';
import type { GallerySection } from '@/ui/gallery/types';

import { useInput } from '../forms/useInput';
import { Column } from '../layout/Column';
import { ScrollView } from '../native';
import { useToast } from '../toast/useToast';
import { AttachedPictures } from './AttachedPictures';
import { CommentBox } from './CommentBox';
import { MessageBar } from './MessageBar';
import { PictureBar } from './PictureBar';
import { ScoreField } from './ScoreField';
import { usePictures } from './usePictures';

/**
 * One bar for both cases: `onCancel` marks a change of an earlier reply, and it alone decides the
 * title of the button and whether there is a way to cancel.
 */
function Reply({ text, onCancel }: { text?: string; onCancel?: () => void }) {
  const input = useInput(text);
  const [picture, setPicture] = useState<Picture>();
  // Both must go, as a picture alone is enough to keep the button for sending enabled.
  const clear = () => {
    input.setValue('');
    setPicture(undefined);
  };
  return (
    <MessageBar
      input={input}
      label="댓글"
      placeholder="댓글을 입력해주세요"
      picture={picture}
      onChangePicture={setPicture}
      sendTitle={onCancel ? '수정' : '등록'}
      onCancel={onCancel}
      onSend={clear}
    />
  );
}

/** Another key takes what is under edit into the bar, and out again. */
function EditedReply() {
  // Starts under edit. Cancelling leaves neither key nor text, so React builds a new bar with an
  // empty field.
  const [edited, setEdited] = useState<string | undefined>('저도 궁금해요.');
  return (
    <Reply key={edited} text={edited} onCancel={edited ? () => setEdited(undefined) : undefined} />
  );
}

function Scores() {
  // Nine of ten makes 4.5 stars. Both fields show "4.5" here, but a score of 8 gives "4" in the
  // first and "4.0" in the second.
  const [score, setScore] = useState(9);
  // One score for both fields: a touch on either moves the other.
  const given = { score, onChange: setScore };
  return (
    <Column style={Style({ g: 8 })}>
      <ScoreField {...given} label="전문성" labelWidth={60} />
      <ScoreField {...given} label="도움" disableZero decimals={1} />
    </Column>
  );
}

function Text() {
  // `CommentBox` scrolls this view through the ref, so it has to be the one around the field.
  const page = useRef<ScrollViewInstance>(null);
  const [text, setText] = useState('');
  const { Toast, showToast } = useToast();
  // One picture without a file address is there from the start, so the bar begins at "1/2". One
  // more can be added, and the press after that brings the toast.
  const { pictures, setPictures, addPicture } = usePictures({
    limit: 2,
    showToast,
    first: [{}],
  });
  return (
    <ScrollView ref={page}>
      <AttachedPictures pictures={pictures} onChange={setPictures} />
      <CommentBox
        label="후기"
        placeholder="후기를 작성해주세요."
        page={page}
        value={text}
        onChange={setText}
      />
      <PictureBar count={`${pictures.length}/2`} onPress={addPicture} />
      <Toast />
    </ScrollView>
  );
}

/**
 * `satisfies` checks the section against the gallery's type and leaves its own narrower type as it
 * is.
 */
export default {
  title: '글쓰기',
  items: [
    { name: 'MessageBar', render: () => <Reply /> },
    { name: 'MessageBar, 수정', render: () => <EditedReply /> },
    { name: 'AttachedPictures, CommentBox, PictureBar', render: () => <Text /> },
    { name: 'ScoreField', render: () => <Scores /> },
  ],
} satisfies GallerySection;
