import { createContext, type PropsWithChildren } from 'react';

export interface Notice {
  title: string;
  description: string;
  link?: string;
}

export const NotificationContext = createContext({ showNotification: (_notice: Notice) => {} });

export const NotificationProvider = ({ children }: PropsWithChildren) => children;
