export { CodeService } from './CodeService';
export { DateService } from './DateService';
export { LessonService } from './LessonService';
export { ModalService } from './ModalService';
export { checkSavedDateDifferenceDays } from './savedDates';
export { TimerService } from './TimerService';
export { TooltipService } from './TooltipService';
export { UserService, type DeviceUser } from './UserService';
