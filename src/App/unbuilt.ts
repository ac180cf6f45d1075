import type { RouteGroup, RouteOptions, RouteRow } from '@/platform/navigation';

/** Screens that are still to come: each opens a page that says so. */
const names = {
  standard: [
    'MyMembershipPage',
    'MembershipBenefitPage',
    'ApplyForNameCardPage',
    'ApplyForNameCardFormPage',
    'ApplyForBusAdvertisementPage',
    'BenefitDetailPage',
    'SafeTutoringPlaceDescriptionPage',
    'SafeTutoringPlaceDetailPage',
    'SafeTutoringPlaceReviewFormPage',
    'SafeTutoringPlaceSuggestPage',
    'SafeTutoringPlaceSearchPage',
    'SafeTutoringPlaceFilterPage',
    'MyProfilePage',
    'ModifyMyProfilePage',
    'NoticePage',
    'SettingPage',
    'NotificationSettingsPage',
    'ReportByTypePage',
  ],
  single: ['SafeTutoringPlaceGuidePage'],
  modal: [
    'SelectNameCardBottomSheetModal',
    'SimpleBottomSheetModal',
    'SelectHourRangeModal',
    'ReportTypeSelectBottomSheetModal',
  ],
} as const;

const options: Partial<Record<UnbuiltName, RouteOptions>> = {
  SafeTutoringPlaceFilterPage: { header: 'none' },
};

type UnbuiltName = (typeof names)[keyof typeof names][number];
type AnyParams = Record<string, unknown> | undefined;

export const unbuiltRoutes = Object.fromEntries(
  Object.entries(names).flatMap(([group, list]) =>
    list.map((name): [string, RouteRow] => [
      name,
      { group: group as RouteGroup, ...options[name] },
    ]),
  ),
) as Record<UnbuiltName, RouteRow<AnyParams>>;
