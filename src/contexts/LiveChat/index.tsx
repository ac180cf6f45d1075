import type { PropsWithChildren } from 'react';

export const LiveChatProvider = ({ children }: PropsWithChildren) => children;
