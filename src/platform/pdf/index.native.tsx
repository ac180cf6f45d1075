/*
 * Draws the pages with the native PDF view, which reports a failure through onError; the title is
 * not used here.
 */
import Pdf from 'react-native-pdf';

import { Color, Layout } from '@/theme';

import type { PdfPages as Pages } from './types';

export const PdfPages = (({ address, onError }) => (
  <Pdf source={{ uri: address }} trustAllCerts={false} style={page} onError={onError} />
)) satisfies Pages as Pages;

/**
 * It may stand below the component, which reads it only when it is drawn.
 */
const page = [Layout.fit, { backgroundColor: Color.Grayscale_2 }];
