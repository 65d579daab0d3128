import { type PropsWithChildren, useMemo, useState } from 'react';
import { brand, ORXBrand } from '@/core/config/environment';
import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { LoadingIndicatorBar } from './LoadingIndicatorBar';
import { LoadingContext } from './loadingContext';

export function LoadingProvider({ children }: PropsWithChildren) {
  const [loading, setLoading] = useState(false);
  const { pathname } = useRoute();
  const show = loading && (brand() === ORXBrand.VQ || pathname !== routes.base);
  // A component made anew would start the bar's sweep over.
  const LoadingIndicator = useMemo(() => () => <LoadingIndicatorBar show={show} />, [show]);
  return <LoadingContext value={{ loading, setLoading, LoadingIndicator }}>{children}</LoadingContext>;
}
