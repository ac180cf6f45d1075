/** The tabs of one's own introduction, as `initialTabIndex` names them. */
export const introductionTab = {
  settings: 0,
  classInformation: 1,
  tutorInformation: 2,
  reviews: 3,
  careers: 4,
  otherCareers: 5,
} as const;
