/*
 * Registers the picker screens under their route names. An entry ties a route to the type of its
 * params, a way of presenting it and a loader. The loaders are functions around a dynamic
 * `import()`, so a picker's module is not asked for until its loader runs. Full pages are
 * 'standard' and also pass `needsOpener`; the bottom sheets are 'modal' and pass no options.
 */
import { screen } from '@/platform/navigation';

import type {
  BankListParams,
  CalendarParams,
  CitiesParams,
  FormSheetParams,
  LessonScheduleParams,
  LongTextFormParams,
  SingleAddressParams,
  SingleTownParams,
  SubjectsParams,
  TownsParams,
} from './params';

/**
 * The keys are the names under which the screens ask for their params, as in
 * `useCheckedParams<'BankListBottomSheetModal'>`, so a key and its uses must change together.
 */
export const pickerRoutes = {
  LessonScheduleFormPage: screen<LessonScheduleParams>(
    'standard',
    () => import('./LessonScheduleFormPage'),
    { needsOpener: true },
  ),
  LongTextFormPage: screen<LongTextFormParams>('standard', () => import('./LongTextFormPage'), {
    needsOpener: true,
  }),
  SelectSingleTownAddressPage: screen<SingleTownParams>(
    'standard',
    () => import('./SelectSingleTownAddressPage'),
    { needsOpener: true },
  ),
  SelectSingleAddressPage: screen<SingleAddressParams>(
    'standard',
    () => import('./SelectSingleAddressPage'),
    { needsOpener: true },
  ),
  SelectMultipleSubjectPage: screen<SubjectsParams>(
    'standard',
    () => import('./SelectMultipleSubjectPage'),
    { needsOpener: true },
  ),
  SelectMultipleCityAddressPage: screen<CitiesParams>(
    'standard',
    () => import('./SelectMultipleCityAddressPage'),
    { needsOpener: true },
  ),
  SelectMultipleTownAddressPage: screen<TownsParams>(
    'standard',
    () => import('./SelectMultipleTownAddressPage'),
    { needsOpener: true },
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
};
