import { Refusal, type Call, type Operations } from '../../call';
import { pageOf } from '../../page';
import type { FileMark, StudyFile } from '../../records/content';
import type { Town } from '../../town';
import { categories } from './categories';

const markOf = (town: Town, userId: string, fileId: number): FileMark => {
  const id = `${userId}-${fileId}`;
  const none = { id, userId, fileId, isPurchased: false, isBookmark: false, isCart: false };
  return town.fileMarks.get(id) ?? none;
};

const fileSeenBy = (town: Town, file: StudyFile, userId = '') => ({
  ...file,
  reviewCount: 0,
  previewImages: [],
  userFile: markOf(town, userId, file.id),
});

const balance = (town: Town, userId: string) =>
  town.cash.filter((entry) => entry.userId === userId).reduce((sum, { cash }) => sum + cash, 0);

function files({ town, query }: Call) {
  const userId = query.text('userId') ?? '';
  const searchType = query.text('searchType');
  const searchTab = query.text('searchTab');
  const wanted = query.list('categories').map(Number);
  const keyword = query.text('keyword')?.toLowerCase();
  const isWanted = (file: StudyFile) => {
    const mark = markOf(town, userId, file.id);
    if (searchType === 'cart' && !mark.isCart) return false;
    if (searchType === 'my' && !(searchTab === 'purchase' ? mark.isPurchased : mark.isBookmark)) {
      return false;
    }
    if (searchType === 'membership' && file.type !== 'membership') return false;
    if (wanted.length && !file.categoryIds.some((id) => wanted.includes(id))) return false;
    return !keyword || `${file.name} ${file.seriesName ?? ''}`.toLowerCase().includes(keyword);
  };
  const found = town.files.filter(isWanted);
  if (searchType === 'ranking' || searchType === 'popular') {
    found.sort((a, b) => b.downloadCount - a.downloadCount);
  }
  return {
    list: pageOf(found, query.page, 10).map((file) => fileSeenBy(town, file, userId)),
    totalCount: found.length,
  };
}

function fileOf(town: Town, id: string | undefined): StudyFile {
  const file = town.files.get(id);
  if (!file) throw new Refusal('자료를 찾을 수 없어요.');
  return file;
}

function content({ town, query }: Call) {
  const file = fileOf(town, query.text('fileId'));
  return { item: { ...fileSeenBy(town, file, query.text('userId')), reviews: [] } };
}

function mark({ town, query }: Call, fileIds: string[], change: Partial<FileMark>) {
  const { id: userId } = town.member(query.text('userId'));
  for (const { id } of fileIds.map((fileId) => fileOf(town, fileId))) {
    town.fileMarks.add({ ...markOf(town, userId, id), ...change });
  }
}

function purchase(call: Call) {
  const { town, query } = call;
  const { id: userId } = town.member(query.text('userId'));
  const fileIds = [...new Set(query.list('fileIds'))];
  const bought = fileIds
    .map((id) => fileOf(town, id))
    .filter((file) => !markOf(town, userId, file.id).isPurchased);
  const price = bought.reduce((sum, file) => sum + file.price, 0);
  if (price > balance(town, userId)) {
    throw new Refusal('캐시가 부족해요. 충전 후 다시 시도해주세요.');
  }
  for (const file of bought.filter((one) => one.price > 0)) {
    const createdAt = new Date().toISOString();
    town.cash.add({ id: town.nextId(), userId, ment: file.name, cash: -file.price, createdAt });
  }
  mark(call, fileIds, { isPurchased: true, isCart: false });
  return { systemMessage: '자료를 구매했어요' };
}

export const learningcontent: Operations = {
  'GET /api/learningcontent/category': () => ({ list: categories }),
  'GET /api/learningcontent/file': (call) =>
    call.query.text('fileId') ? content(call) : files(call),
  'POST /api/learningcontent/bookmark': (call) =>
    mark(call, [call.query.text('fileId') ?? ''], { isBookmark: call.query.flag('isBookmark') }),
  'POST /api/learningcontent/cart': (call) =>
    mark(call, call.query.list('fileIds'), { isCart: call.query.flag('isCart') }),
  'POST /api/learningcontent/purchase': purchase,
  'GET /api/learningcontent/membership/price': () => ({ price: 9900 }),
  'GET /api/learningcontent/cash': ({ town, query }) => {
    const userId = query.text('userId') ?? '';
    const type = query.text('type');
    const entries = town.cash
      .filter((entry) => entry.userId === userId && (type === 'use') === entry.cash < 0)
      .reverse();
    return {
      myCash: balance(town, userId),
      ...(type && { list: pageOf(entries, query.page, 10) }),
    };
  },
};
