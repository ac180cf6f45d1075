import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBusyWhile } from '@/state/queries/useBusyWhile';
import { Color } from '@/theme';

import { Header } from '../header/Header';

/** Most files come sooner, and a sign that flickers says nothing. */
const SHORT_WHILE = 300;

/** Stands in the place of a sheet or dialog whose file arrives: the page beneath stays visible. */
export function ComingSheet() {
  const isFocused = useIsFocused();
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), SHORT_WHILE);
    return () => clearTimeout(timer);
  }, []);
  useBusyWhile(isLate && isFocused);
  return null;
}

/** Stands in the place of a page or tab whose file arrives. */
export const ComingPage = () => (
  <View style={styles.page} accessibilityRole="none">
    <ComingSheet />
  </View>
);

/** The same for a page that draws a header of its own: one can leave before it is there. */
export const ComingWholePage = () => (
  <View style={styles.page} accessibilityRole="none">
    <Header options={{}} back={{}} />
    <ComingSheet />
  </View>
);

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: Color.White },
});
