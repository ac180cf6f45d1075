import type { PropsWithChildren } from 'react';

export const CodepushProvider = ({ children }: PropsWithChildren) => children;
