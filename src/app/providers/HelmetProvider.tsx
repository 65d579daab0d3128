import type { PropsWithChildren } from 'react';

/** Only web pages have a document head. */
export const HelmetProvider = ({ children }: PropsWithChildren) => children;
