export { askBeforeLeaving, leaveFor } from './leaving';
export {
  type AppNavigation,
  closeRoute,
  isLeaving,
  layMainPageBeneath,
  navigationRef,
  pageInFront,
  rootNavigation,
  type RouteName,
  useAppNavigation,
  usePageIdentity,
  useScreenParams,
} from './navigation';
export {
  type RouteGroup,
  type RouteHeader,
  type RouteOptions,
  type RouteParams,
  type RouteRow,
  screen,
} from './routes';
export { useAnswer } from './useAnswer';
export { useCheckedParams } from './useCheckedParams';
export { useGoesWith } from './useGoesWith';
export { lastChoices, useLastChoice } from './useLastChoice';
export { useOpenings } from './useOpenings';
export { forgetWritten, lastWritten, useWasInFront, useWritten } from './useWritten';
export { whenPageChanges } from './whenPageChanges';
export { useQuestionBeforeLeaving } from './useQuestionBeforeLeaving';
