/*
 * Shows a PDF in two stages: a query downloads the file to the cache, then the PDF view draws it
 * from there. A placeholder covers the view until it reports a load or an error. A failure in
 * either stage replaces the document with a retry that downloads it anew, and is reported to the
 * caller's `onError`, or to the log if there is none.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { downloadToCache } from '@/platform/files/download';
import { PdfView } from '@/platform/pdf-view/PdfView';
import { Box, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../analytics/logFsFailure';
import { FailedState } from '../components/content/FailedState';
import { Bar, Placeholder } from '../components/content/placeholders';
import { getTestID } from '../components/getTestID';

interface PdfDocumentProps {
  url: string;
  onLoad?: (pageCount: number) => void;
  onPageChanged?: (page: number) => void;
  onError?: (error: unknown) => void;
}

/**
 * Counts across all documents, so each download since the app started gets its own file name and a
 * retry doesn't reuse the last one.
 */
let downloads = 0;
const download = (url: string) => downloadToCache(url, `document-${++downloads}.pdf`);

const PagePlaceholder = () => (
  <Box position="absolute" top={0} left={0} right={0} pointerEvents="none">
    <Placeholder>
      <VStack space="3" p="4.5" backgroundColor="surface_2">
        <Bar width="55%" height={20} />
        {['100%', '95%', '98%', '70%', '96%', '40%'].map((width) => (
          <Bar key={width} width={width} height={10} />
        ))}
      </VStack>
    </Placeholder>
  </Box>
);

/** Fills its parent with the document at an address, which is downloaded once. */
export function PdfDocument({ url, onLoad, onPageChanged, onError }: PdfDocumentProps) {
  // The result doesn't go stale, so showing the same address again uses the cached query. With
  // `networkMode: 'always'` an offline attempt fails and offers the retry; the default mode would
  // pause it and leave the placeholder standing.
  const file = useQuery({
    queryKey: ['pdf', url],
    queryFn: () => download(url),
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
    networkMode: 'always',
  });
  const [drawn, setDrawn] = useState<{ uri: string; error?: unknown }>();
  const uri = file.data;
  // An outcome counts only for the file it came from. If document-1.pdf can't be drawn and the
  // retry yields document-2.pdf, the old error no longer matches, so the view is mounted again
  // under the placeholder.
  const outcome = drawn?.uri === uri ? drawn : undefined;
  const failure = file.error ?? outcome?.error;

  // An effect event calls the latest `onError` without being a dependency, so a new callback from
  // the parent doesn't report the same failure twice.
  const report = useEffectEvent(onError ?? logFsFailure('A document could not be shown'));
  useEffect(() => {
    if (failure) report(failure);
  }, [failure]);

  if (failure) return <FailedState onRetry={file.refetch} isRetrying={file.isFetching} />;
  return (
    <Box
      flex={1}
      borderWidth={0.5}
      borderRadius={5}
      borderColor="secondary_5"
      backgroundColor="secondary_6"
      overflow="hidden"
    >
      {uri && (
        <PdfView
          uri={uri}
          testID={getTestID('pdf-view')}
          onLoad={(pageCount) => {
            setDrawn({ uri });
            onLoad?.(pageCount);
          }}
          onPageChanged={onPageChanged}
          onError={(error) => setDrawn({ uri, error })}
        />
      )}
      {!outcome && <PagePlaceholder />}
    </Box>
  );
}
