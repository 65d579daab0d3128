/*
 * Adds the PDF screen to the app's routes: its params by declaration merging, its component by a
 * lazy import.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    pdfDisplayScreen: { title: string; url: string; shareable?: boolean };
  }
}

export const pdfScreens: FsScreenTable = {
  pdfDisplayScreen: lazyScreen(() => import('./screens/PdfDisplayScreen'), 'PdfDisplayScreen'),
};
