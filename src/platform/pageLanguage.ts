/** Tells screen readers in which language to speak. On a phone they follow the system's. */
export function setPageLanguage(_locale: string) {}
