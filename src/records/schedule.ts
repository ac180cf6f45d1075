export type WeekCode = 'mon' | 'tue' | 'wed' | 'thu' | 'fri' | 'sat' | 'sun';

export type WeekSchedule = { [Day in `${WeekCode}Schedule`]?: boolean };

/** The days and the free text of a lesson schedule. All seven days mean any day. */
export interface LessonScheduleValue {
  weekSchedule: WeekCode[];
  extraSchedule: string;
}
