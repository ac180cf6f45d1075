/*
 * Shows what a member loses by deleting the account and starts the exit when the notes are
 * accepted. The texts are fixed apart from one note that depends on the role, and they are drawn
 * from a list of sections, each a heading with dotted notes. The exit itself is left to the
 * function from useExit, which the button calls directly.
 */
import { Fragment } from 'react';

import { settings } from '@/settings';
import { useLoginUser } from '@/state/session/useLoginUser';
import { Color, Layout, Style } from '@/theme';
import { TextButton } from '@/ui/components/buttons/TextButton';
import { PageView } from '@/ui/components/layout/PageView';
import { ScrollView, Text } from '@/ui/components/native';
import { DotText } from '@/ui/components/text/DotText';
import { lightGreen } from '@/ui/components/buttons/looks';

import { useExit } from './useExit';

/**
 * Shown to tutors and other members alike. The name of the lectures service comes from the
 * settings, so it is not spelled out in the text.
 */
const whatGoes = [
  '회원 정보 및 개인 이용기록은 모두 삭제되며, 삭제된 데이터는 복구되지 않습니다. 삭제되는 내용을 확인하시고 필요한 데이터는 미리 백업하시길 추천해드립니다.',
  `계정정보, 과외 모집공고, 선생님 소개서, 채팅방, 학습자료실 자료구매내역, 학습자료실 캐시, ${settings.lectures.name} 쿠폰 등`,
  '다른 사용자에게 보낸 채팅 메시지, 후기, 평판 등 일부 정보는 계속 남아있을 수 있습니다.',
  '커뮤니티 등 게시판 서비스에 올린 게시글 및 댓글은 탈퇴 시 자동 삭제되지 않고 그대로 남아있습니다. 삭제를 원하는 게시글이 있다면 반드시 탈퇴 전 삭제하셔야 합니다. 단, 게시글에 댓글 또는 좋아요가 있는 게시글은 삭제가 불가합니다.',
  '탈퇴 후에는 회원 정보가 삭제되어 본인 여부를 확인할 방법이 없어, 게시글을 임의로 삭제해드릴 수 없습니다.',
  '계정을 삭제하는 경우 캐시 구매 기록을 확인할 수 없으므로 환불이 불가합니다. 반드시 탈퇴 전 환불 절차를 진행해주시길 바랍니다.',
];

/**
 * An element and not a string, because part of the sentence is coloured. The explicit space is
 * needed, as JSX drops the line break before the coloured part.
 */
const rest = (
  <Fragment key="rest">
    부정 이용을 방지하기 위하여 회원 탈퇴 후{' '}
    <Text style={{ color: Color.ZidudiVov }}>7일 이내로 재가입이 불가</Text>합니다.
  </Fragment>
);

export default function ExitUserNoticePage() {
  // Decides whether the note on signing up again within 7 days is added: a tutor sees one note in
  // the first section, others see two.
  const { isTutor } = useLoginUser();
  const exit = useExit();
  // The titles serve as React keys, so they must differ. Notes are keyed by their position, which
  // is enough for a list that is not reordered.
  const sections = [
    {
      title: '계정 복구 불가',
      notes: ['사용하고 계신 계정을 탈퇴하시면 복구가 불가합니다.', ...(isTutor ? [] : [rest])],
    },
    { title: '회원 정보 및 이용기록 삭제', notes: whatGoes },
  ];
  return (
    <PageView>
      <ScrollView style={Layout.fit}>
        <Text role="heading" aria-level={2} style={styles.heading}>
          {'회원 탈퇴를 하기 전에 아래의 안내 사항을\n꼭 확인해주세요!'}
        </Text>
        {sections.map(({ title, notes }) => (
          <Fragment key={title}>
            <Text role="heading" aria-level={3} style={styles.title}>
              {title}
            </Text>
            {notes.map((note, index) => (
              <DotText key={index} style={styles.note}>
                {note}
              </DotText>
            ))}
          </Fragment>
        ))}
      </ScrollView>
      <TextButton
        {...lightGreen}
        title="유의사항을 모두 확인했고 동의했어요"
        style={styles.button}
        onPress={exit}
      />
    </PageView>
  );
}

const styles = {
  heading: Style({ t: 'h2-b', mt: 8, tColor: Color.Grayscale_9 }),
  title: Style({ t: 'h3-m', mt: 28, mb: 4, tColor: Color.Grayscale_9 }),
  note: { marginTop: 8 },
  button: { marginTop: 12 },
};
