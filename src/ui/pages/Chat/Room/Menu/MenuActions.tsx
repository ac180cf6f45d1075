/*
 * Draws three text rows, to block or unblock, to report and to leave, and passes each press on to
 * the matching function in actions. It keeps no state: isBlocked picks the wording of the first
 * row, while the function behind that row stays the same.
 */
import { Color, Style } from '@/theme';
import { ThrottledPressable } from '@/ui/components/buttons/ThrottledPressable';
import { Column } from '@/ui/components/layout/Column';
import { Text } from '@/ui/components/native';
import type { MemberActions } from '@/ui/hooks/useMemberActions';

interface Props {
  actions: MemberActions & { askToExit: () => void };
  isBlocked?: boolean;
  close: () => void;
}

/** The steps that end a talk. */
export function MenuActions({ actions, isBlocked, close }: Props) {
  const rows: [title: string, run: () => void][] = [
    [isBlocked ? '차단 해제하기' : '차단하기', actions.askToBlock],
    ['신고하기', actions.report],
    ['채팅방 나가기', actions.askToExit],
  ];
  return (
    <Column style={styles.list}>
      {rows.map(([title, run]) => (
        <ThrottledPressable
          key={title}
          style={styles.action}
          onPress={() => {
            // The menu is told to close first, since these functions go on to open a dialog or
            // page of their own.
            close();
            run();
          }}
        >
          <Text style={styles.title}>{title}</Text>
        </ThrottledPressable>
      ))}
    </Column>
  );
}

const styles = {
  list: Style({ pt: 8, bt: 1, bColor: Color.Grayscale_2 }),
  action: Style({ py: 8 }),
  title: Style({ t: 'b1-r', tColor: Color.Grayscale_6 }),
};
