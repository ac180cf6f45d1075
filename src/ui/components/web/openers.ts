/*
 * Opens the two screens that show web pages, by their route names and with typed parameters. The
 * caller hands in its navigation object, so these are plain functions that an event handler can
 * call. The guide and the help centre only fill in the parameters and go through the two general
 * openers.
 */
import { device } from '@/platform/device';
import type { AppNavigation } from '@/platform/navigation';
import type { UserRole } from '@/records/user';
import { settings } from '@/settings';
import { FAQ_WEB_URL } from '@/utils/webAddresses';

import type { WebPageParams } from './params';

export const OpenCommonWebviewPage = (navigation: AppNavigation, params: WebPageParams) =>
  navigation.navigate('CommonWebView', params);

export const OpenControlledWebviewPage = (navigation: AppNavigation, params: WebPageParams) =>
  navigation.navigate('ControlledWebView', params);

/**
 * Gives no `headerShown`, so the page keeps the header that its screen shows by default, with this
 * title.
 */
export const OpenMatchingGuide = (navigation: AppNavigation) =>
  OpenCommonWebviewPage(navigation, { uri: settings.guides.matching, title: '성사등록 가이드' });

/** The answers that the service gives to what members of a role often ask. */
export const OpenHelpCentre = (navigation: AppNavigation, userRole: UserRole | undefined) =>
  OpenControlledWebviewPage(navigation, {
    title: '',
    uri: `${FAQ_WEB_URL}userRole=${userRole}&device=${device.systemName}`,
    headerShown: false,
  });
