import { StyleSheet } from 'react-native';

import { Color, Style } from '@/theme';
import { Row } from '@/ui/components/layout/Row';

import { LoadingPicture } from '../loaders/LoadingPicture';

const styles = StyleSheet.create({
  row: Style({ layout: ['grow', 'center'], h: 50, bgColor: Color.White }),
});

/** Stands at the foot of a list while its next page loads. */
export const CommunityLoadingList = () => (
  <Row style={styles.row}>
    <LoadingPicture />
  </Row>
);
