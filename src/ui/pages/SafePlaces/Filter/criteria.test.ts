/*
 * Checks the texts that the criteria give for a filter, and the hours that the two pickers offer.
 * The texts go through the shared helpers for rows and chips, so the table covers the criteria and
 * those helpers together.
 */
import type { SafePlaceCommonCodes } from '@/records/safePlace';
import type { SafePlaceSearchFilter } from '@/records/searchFilters';
import { chipTexts, rowTexts } from '@/ui/components/search/criteria';

import { placeCriteria } from './criteria';
import { closingHours, openingHours } from './hours';

const codes: SafePlaceCommonCodes = {
  type: [
    { type: 'study', name: '스터디카페' },
    { type: 'cafe', name: '카페' },
  ],
  amenity: [{ id: 4, name: '주차' }],
  businessDay: ['mon', 'tue', 'wed'],
};
const criteria = placeCriteria(codes);
/**
 * Names are left empty, as on the device: the texts must come from the lists by code.
 */
const items = (...list: string[]) => list.map((code) => ({ code, name: '' }));
const seoul = { id: 's', name: '서울특별시', shortName: '서울' };

test.each<[SafePlaceSearchFilter, object]>([
  [{}, { address: '', businessType: '', operatingDays: '', businessHour: '', amenities: '' }],
  [{ address: { state: seoul } }, { address: '서울 전체' }],
  [{ address: { state: seoul, city: { id: 1, name: '강남구' } } }, { address: '서울 강남구 전체' }],
  [{ businessType: items('cafe') }, { businessType: '카페' }],
  [{ businessType: items('cafe', 'study') }, { businessType: '스터디카페 외 1' }],
  // The server no longer knows one of them.
  [{ businessType: items('cafe', 'gone') }, { businessType: '' }],
  [{ operatingDays: items('wed', 'mon') }, { operatingDays: '월요일 외 1' }],
  [{ amenities: items('4') }, { amenities: '주차' }],
  [{ businessHour: { end: 18 } }, { businessHour: '00:00 ~ 18:00' }],
  [{ businessHour: { start: 9, end: 18 } }, { businessHour: '9:00 ~ 18:00' }],
  [{ businessHour: { isOpen24Hours: true } }, { businessHour: '24시간 영업' }],
])('%j on the page of all filters', (filter, texts) => {
  // Compares just the criteria named in the case; the others may hold anything.
  expect(rowTexts(criteria, filter)).toMatchObject(texts);
  // Holds for each case, since a chip keeps its title even when something is chosen.
  expect(chipTexts(criteria, filter)).toMatchObject({ address: '지역', businessType: '업종' });
});

/**
 * First and last name are enough, as the hours between are consecutive; an empty list would give
 * two undefined.
 */
const ends = (hours: { name: string }[]) => [hours[0]?.name, hours.at(-1)?.name];

test('a place opens before it closes', () => {
  expect(ends(openingHours({}))).toEqual(['01:00', '23:00']);
  expect(ends(openingHours({ end: 10 }))).toEqual(['01:00', '09:00']);
  expect(openingHours({ end: 1 })).toEqual([]);
  expect(ends(closingHours({ start: 9 }))).toEqual(['10:00', '24:00']);
  expect(closingHours({ isOpen24Hours: true })).toEqual([]);
});
