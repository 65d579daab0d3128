import type { FsScreenTable } from '../navigation/routes';

export const diagnosticsScreens: FsScreenTable = {};
