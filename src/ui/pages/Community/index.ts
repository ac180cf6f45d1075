export { CommunityGalleryWriteFloatingButton } from './Boards/CommunityGalleryWriteFloatingButton';
export { useBoard } from './Boards/useBoard';
export { CommunityListView } from './List/CommunityListView';
export {
  goMentoringCommunity,
  goParentSalon,
  goTuteeSalon,
  goTutorCommunity,
  goTutorParentCommunity,
} from './openers';
export { default } from './Tab/CommunityTab';
