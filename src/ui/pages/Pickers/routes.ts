import { screen } from '@/platform/navigation';

import type {
  CitiesParams,
  TownsParams,
  LessonScheduleParams,
  LongTextFormParams,
  SingleAddressParams,
  SingleTownParams,
  SubjectsParams,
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
};
