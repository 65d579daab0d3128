import { createContext, use } from 'react';

/** Whether the area around a component shows placeholders in place of its content. */
export const SkeletonContext = createContext(false);

export const useIsSkeletonLoading = () => use(SkeletonContext);
