import type { AppNavigation } from '@/platform/navigation';
import { settings } from '@/settings';

import type { WebPageParams } from './params';

export const OpenCommonWebviewPage = (navigation: AppNavigation, params: WebPageParams) =>
  navigation.navigate('CommonWebView', params);

export const OpenControlledWebviewPage = (navigation: AppNavigation, params: WebPageParams) =>
  navigation.navigate('ControlledWebView', params);

export const OpenMatchingGuide = (navigation: AppNavigation) =>
  OpenCommonWebviewPage(navigation, { uri: settings.guides.matching, title: '성사등록 가이드' });
