/*
 * Builds a tab's key; the index keeps equal names apart.
 */
import type { TabItem } from '../types';

export const tabKey = ({ id, name }: TabItem, index: number) => `${id ?? name}-${index}`;
