/*
 * Renders a centred note that the named document has been checked and is kept, or nothing at all
 * when the name is missing or empty.
 */
import { Color, Style } from '@/theme';
import { Box } from '@/ui/components/layout/Box';
import { Text } from '@/ui/components/native';

/** Says which proof of the tutor's studies the service holds. */
export const KeptDocument = ({ name }: { name?: string }) =>
  name ? (
    <Box>
      <Text style={styles.note}>
        벨모과외에서 <Text style={styles.name}>{name}</Text>
        {'를(을) 확실히 확인하고\n보관하고 있는 선생님입니다.'}
      </Text>
    </Box>
  ) : null;

const styles = {
  note: Style({ t: 'b2-r', tx: 'center', tColor: Color.Grayscale_7 }),
  name: Style({ t: 'b2-m', tColor: Color.ZuzodiRizuz_D1 }),
};
