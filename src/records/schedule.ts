export type WeekCode = 'mon' | 'tue' | 'wed' | 'thu' | 'fri' | 'sat' | 'sun';

export type WeekSchedule = { [Day in `${WeekCode}Schedule`]?: boolean };
