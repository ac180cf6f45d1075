export { CodeService } from './CodeService';
export { DateService } from './DateService';
export { LessonService } from './LessonService';
export { ModalService } from './ModalService';
export { checkSavedDateDifferenceDays } from './savedDates';
export { SearchFilterService } from './searchFilters/SearchFilterService';
export { DefaultSafePlaceAddress } from './searchFilters/safePlaceFilter';
export { TimerService } from './TimerService';
export { UserService, type DeviceUser } from './UserService';
