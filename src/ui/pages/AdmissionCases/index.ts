/*
 * Gives callers one function that opens the university gallery page.
 */
import type { AppNavigation } from '@/platform/navigation';

export const goUniversityCommunity = (navigation: AppNavigation) =>
  navigation.navigate('UniversityGalleryPage');
