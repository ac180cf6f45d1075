/*
 * Ties three partner page names to dynamic imports, so the module of a page is loaded only when
 * its import function is called.
 */
import { screen } from '@/platform/navigation';

export const partnerRoutes = {
  LearningContentIAPDetailPage: screen(
    'standard',
    () => import('./QuestionBank/LearningContentIAPDetailPage'),
  ),
  LearningContentVuduDetailPage: screen(
    'standard',
    () => import('./MathBank/LearningContentVuduDetailPage'),
  ),
  LearningContentResumeHelpDetailPage: screen(
    'standard',
    () => import('./ResumeHelp/LearningContentResumeHelpDetailPage'),
  ),
};
