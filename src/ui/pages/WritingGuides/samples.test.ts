/*
 * Checks the sample texts as data: templates are compared with their samples line by line, and
 * stated fees are recalculated. Every export of the samples module is taken as a list of guides,
 * so an export of another shape would break the flattening.
 */
import * as samples from './samples';

const guides = Object.entries(samples).flatMap(([field, list]) =>
  list.map((guide) => ({ field, ...guide })),
);

/**
 * '- 듣기 : 매일 …' is reduced to '- 듣기', and a line without a label only to whether it is filled.
 */
const frameOf = (text: string) =>
  text
    .split('\n')
    .map((line) => (line.includes(' :') ? line.slice(0, line.indexOf(' :')) : !!line));

test.each(guides.filter(({ template }) => template))(
  'the template of $field, $name has the lines of its sample, and none of its facts',
  ({ description, template = '' }) => {
    expect(frameOf(template)).toEqual(frameOf(description));
    expect(template.replaceAll('4주', '')).not.toMatch(/[1-9]/);
  },
);

test.each(guides.filter(({ field }) => field === 'payDescription'))(
  'the fees of $name fit their hours',
  ({ description }) => {
    const [, hours, minutes = '0'] = /회당 (\d)시간(?: (\d+)분)?/.exec(description)!;
    const perLesson = Number(hours) + Number(minutes) / 60;
    const fees = [...description.matchAll(/\((\d+)회\) (\d+)만원 \(시급 ([\d,]+)원\)/g)];
    expect(fees).toHaveLength(2);
    for (const [, lessons, fee, perHour] of fees) {
      // For 48만원 this is 480,000 / (8 × 2) = 30,000 an hour.
      const expected = (Number(fee) * 10_000) / (Number(lessons) * perLesson);
      expect(Number(perHour.replace(',', ''))).toBe(expected);
    }
  },
);
