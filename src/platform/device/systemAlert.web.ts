import { showStandInSheet } from '../standInSheet.web';

export const confirmInAlert = async (title: string, message: string, decline: string, accept: string) =>
  (await showStandInSheet(title, [message], [accept, decline])) === accept;
