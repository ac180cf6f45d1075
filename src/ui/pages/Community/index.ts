export { BoardPage } from './Boards/BoardPage';
export { useBoard } from './Boards/useBoard';
export {
  goMentoringCommunity,
  goParentSalon,
  goTuteeSalon,
  goTutorCommunity,
  goTutorParentCommunity,
} from './openers';
export { default } from './Tab/CommunityTab';
