/*
 * Serves the catalogue of study files and what members do with them: searching, bookmarking,
 * filling a cart, buying, and viewing covers, pages and PDFs. Bookmark, cart and purchase are
 * fields of a member's mark on a file, holding a number from town.nextId or nothing. That one
 * value tells both whether the file is marked and in which order. Lists are narrowed by search,
 * then cut into pages by files unless the kind of list is sent whole.
 */
import type { Id } from '@/utils/ids';
import { moveCash } from '../../cash';
import { Refusal, SentFile, type Call, type Operations } from '../../call';
import { pageOf } from '../../page';
import type { FileMark, StudyFile } from '../../records/content';
import { pdfOf, svgOf } from '../../sheet';
import type { Town } from '../../town';
import { fileSeenBy, markOf, wholeFileSeenBy } from '../../views/file';
import { coverOf, sheetOf, spreadOf } from '../../views/studySheets';

/**
 * Refuses an unknown id, so callers can use the file without checking.
 */
export function fileOf(town: Town, id: Id | undefined): StudyFile {
  const file = town.files.get(id);
  if (!file) throw new Refusal('자료를 찾을 수 없어요.');
  return file;
}

type Own = 'purchase' | 'bookmark' | 'cart';

/** What the member marked last comes first. */
function ownFiles(town: Town, userId: string, own: Own): StudyFile[] {
  // Marks without the wanted field are dropped first, which is what allows the assertions in the
  // sort.
  return town.fileMarks
    .filter((mark) => mark.userId === userId && !!mark[own])
    .sort((a, b) => b[own]! - a[own]!)
    .map(({ fileId }) => fileOf(town, fileId));
}

/** Of the last week and month; each file has its own good times. */
const sharesOf = { week: 89, month: 443 };
const downloadsIn = ({ id, downloadCount }: StudyFile, period = '') =>
  period in sharesOf
    ? (downloadCount + id * 31) % sharesOf[period as keyof typeof sharesOf]
    : downloadCount;

/**
 * The cut to 20 comes before search applies categories and keyword, so a narrowed ranking can be
 * shorter.
 */
const best = (files: StudyFile[], period?: string) =>
  files.sort((a, b) => downloadsIn(b, period) - downloadsIn(a, period)).slice(0, 20);

function search({ town, query }: Call) {
  const userId = query.text('userId') ?? '';
  const [searchType, searchTab] = [query.text('searchType'), query.text('searchTab')];
  const wanted = query.list('categories').map(Number);
  const keyword = query.text('keyword')?.trim().toLowerCase();
  // One matching category is enough, but categories and keyword must both fit. A keyword of blanks
  // alone is trimmed to nothing and does not filter.
  const isFound = ({ categoryIds, name, seriesName, companyName }: StudyFile) =>
    (!wanted.length || categoryIds.some((id) => wanted.includes(id))) &&
    (!keyword || `${name} ${seriesName} ${companyName}`.toLowerCase().includes(keyword));

  // Kept as functions so that only the list asked for is built. These lists skip paging. The cart
  // is reversed to show what was added first at the top, and popular splits into free and paid
  // files by searchTab.
  const whole: Record<string, () => StudyFile[]> = {
    ranking: () => best(town.files.all(), searchTab),
    popular: () =>
      best(
        town.files.filter(
          ({ price, type }) => type !== 'membership' && (searchTab === 'free') === !price,
        ),
      ),
    membership: () => town.files.filter(({ type }) => type === 'membership'),
    cart: () => ownFiles(town, userId, 'cart').reverse(),
  };
  if (searchType && searchType in whole) {
    return { list: whole[searchType]().filter(isFound), isWhole: true };
  }
  const among =
    searchType === 'my'
      ? ownFiles(town, userId, searchTab === 'purchase' ? 'purchase' : 'bookmark')
      : town.files.all();
  return { list: among.filter(isFound), isWhole: false };
}

function files(call: Call) {
  const { town, query } = call;
  const { list, isWhole } = search(call);
  // totalCount is the number found before paging, so it can exceed the length of the list.
  return {
    list: (isWhole ? list : pageOf(list, query.page, 10)).map((file) =>
      fileSeenBy(town, file, query.text('userId')),
    ),
    totalCount: list.length,
  };
}

function mark({ town, query }: Call, fileIds: string[], own: Own, isOn: boolean) {
  const { id: userId } = town.member(query.text('userId'));
  // All ids are looked up before the first mark changes, so one unknown file refuses the whole
  // call.
  for (const { id } of fileIds.map((fileId) => fileOf(town, fileId))) {
    const held = markOf(town, userId, id);
    // A file that is marked already keeps its number, so a repeated press does not move it to the
    // top. Switching off clears the number.
    const change: Partial<FileMark> = { [own]: isOn ? (held[own] ?? town.nextId()) : undefined };
    town.fileMarks.add({ ...held, ...change });
  }
}

/** What the member has already costs nothing: a purchase may come twice. */
export function buyFiles(town: Town, userId: string, fileIds: Id[], at?: string) {
  const isNew = ({ id }: StudyFile) => !markOf(town, userId, id).purchase;
  // The Set drops a file named twice, and isNew drops those bought earlier, so neither is paid for
  // or counted again.
  const bought = [...new Set(fileIds.map((id) => fileOf(town, id)))].filter(isNew);
  const price = bought.reduce((sum, file) => sum + file.price, 0);
  const [first, ...others] = bought;
  // Cash moves before any file is marked, so an error thrown there leaves nothing bought. Free
  // files make no cash entry. Three files are described as the first name followed by 외 2.
  if (price) {
    const ment = others.length ? `${first.name} 외 ${others.length}` : first.name;
    moveCash(town, userId, { ment, cash: -price, at });
  }
  for (const file of bought) {
    file.downloadCount++;
    const held = markOf(town, userId, file.id);
    // Buying also takes the file out of the cart, while a bookmark stays.
    town.fileMarks.add({ ...held, purchase: town.nextId(), cart: undefined });
  }
}

const drawing = (text: string) => new SentFile(text, 'image/svg+xml');

export const fileOperations: Operations = {
  'GET /api/learningcontent/file': (call) => {
    const { town, query } = call;
    const fileId = query.text('fileId');
    // The same route answers a list without fileId and a single file with it.
    if (!fileId) return files(call);
    return { item: wholeFileSeenBy(town, fileOf(town, fileId), query.text('userId')) };
  },
  'POST /api/learningcontent/bookmark': (call) =>
    mark(call, [call.query.text('fileId') ?? ''], 'bookmark', call.query.flag('isBookmark')),
  'POST /api/learningcontent/cart': (call) =>
    mark(call, call.query.list('fileIds'), 'cart', call.query.flag('isCart')),
  'POST /api/learningcontent/purchase': ({ town, query }) =>
    buyFiles(town, town.member(query.text('userId')).id, query.list('fileIds')),

  'GET /file/:id/cover.svg': ({ town, params }) => drawing(svgOf(coverOf(fileOf(town, params.id)))),
  'GET /file/:id/pages/:page': ({ town, params }) =>
    drawing(svgOf(spreadOf(fileOf(town, params.id), Number(params.page)))),
  'GET /file/:id/file.pdf': ({ town, params }) => {
    const file = fileOf(town, params.id);
    // Sheets are counted from 1, so a file of three pages asks for 1, 2 and 3.
    const sheets = Array.from({ length: file.pageCount }, (_, i) => sheetOf(file, i + 1));
    return new SentFile(pdfOf(sheets), 'application/pdf');
  },
};
