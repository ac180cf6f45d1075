import { Platform } from 'react-native';

/** iOS carries the searched words in the path, the other platforms among the query members. */
export function withKeyword(address: string, query: { keyword?: string }) {
  if (Platform.OS !== 'ios' || !query.keyword) return { address, query };
  const { keyword, ...others } = query;
  return { address: `${address}?keyword=${encodeURIComponent(keyword)}`, query: others };
}
