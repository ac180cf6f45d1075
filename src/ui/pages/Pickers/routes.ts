import { screen } from '@/platform/navigation';

import type {
  BankListParams,
  CalendarParams,
  CitiesParams,
  FormSheetParams,
  LessonScheduleParams,
  LongTextFormParams,
  RequestAuthParams,
  SalaryTypesParams,
  SingleAddressParams,
  SingleTownParams,
  SubjectsParams,
  TownsParams,
} from './params';

export const pickerRoutes = {
  LessonScheduleFormPage: screen<LessonScheduleParams>(
    'standard',
    () => import('./LessonScheduleFormPage'),
  ),
  LongTextFormPage: screen<LongTextFormParams>('standard', () => import('./LongTextFormPage')),
  SelectSingleTownAddressPage: screen<SingleTownParams>(
    'standard',
    () => import('./SelectSingleTownAddressPage'),
  ),
  SelectSingleAddressPage: screen<SingleAddressParams>(
    'standard',
    () => import('./SelectSingleAddressPage'),
  ),
  SelectMultipleSubjectPage: screen<SubjectsParams>(
    'standard',
    () => import('./SelectMultipleSubjectPage'),
  ),
  SelectMultipleCityAddressPage: screen<CitiesParams>(
    'standard',
    () => import('./SelectMultipleCityAddressPage'),
  ),
  SelectMultipleTownAddressPage: screen<TownsParams>(
    'standard',
    () => import('./SelectMultipleTownAddressPage'),
  ),
  BankListBottomSheetModal: screen<BankListParams>(
    'modal',
    () => import('./sheets/BankListBottomSheetModal'),
  ),
  CalendarBottomSheetModal: screen<CalendarParams>(
    'modal',
    () => import('./sheets/CalendarBottomSheetModal'),
  ),
  FormBottomSheetModal: screen<FormSheetParams>(
    'modal',
    () => import('./sheets/FormBottomSheetModal'),
  ),
  SelectJobOfferSalaryTypeModal: screen<SalaryTypesParams>(
    'modal',
    () => import('./sheets/SelectJobOfferSalaryTypeModal'),
  ),
  SelectLessonRequestAuthModal: screen<RequestAuthParams>(
    'modal',
    () => import('./sheets/SelectLessonRequestAuthModal'),
  ),
};
