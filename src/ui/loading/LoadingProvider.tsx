/*
 * Holds one loading flag for everything below it. It is a flag and not a count, so the last call
 * of `setLoading` decides, whichever screen makes it.
 */
import { type PropsWithChildren, useMemo, useState } from 'react';
import { LoadingIndicatorBar } from './LoadingIndicatorBar';
import { LoadingContext } from './loadingContext';

export function LoadingProvider({ children }: PropsWithChildren) {
  const [loading, setLoading] = useState(false);
  // Memoised, because a new component type would restart the animation.
  const LoadingIndicator = useMemo(() => () => <LoadingIndicatorBar show={loading} />, [loading]);
  return <LoadingContext value={{ loading, setLoading, LoadingIndicator }}>{children}</LoadingContext>;
}
