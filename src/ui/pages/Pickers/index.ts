export {
  OpenAppealFormPage,
  OpenClassDescriptionFormPage,
  OpenDifferentiationFormPage,
  OpenOnlineClassDescriptionFormPage,
  OpenRequestCommentFormPage,
  OpenSimpleIntroductionFormPage,
  OpenSubjectDescriptionFormPage,
} from './longTexts';
