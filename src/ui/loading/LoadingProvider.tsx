import { type PropsWithChildren, useMemo, useState } from 'react';
import { LoadingIndicatorBar } from './LoadingIndicatorBar';
import { LoadingContext } from './loadingContext';

export function LoadingProvider({ children }: PropsWithChildren) {
  const [loading, setLoading] = useState(false);
  // A component made anew would start the bar's sweep over.
  const LoadingIndicator = useMemo(() => () => <LoadingIndicatorBar show={loading} />, [loading]);
  return <LoadingContext value={{ loading, setLoading, LoadingIndicator }}>{children}</LoadingContext>;
}
