export interface PdfViewProps {
  /** A file on the device. */
  uri: string;
  onLoad?: (pageCount: number) => void;
  /** Counted from 1. */
  onPageChanged?: (page: number) => void;
  onError: (error: unknown) => void;
  testID?: string;
}
