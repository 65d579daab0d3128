/** Whether the system opens the link, not the app: it names a scheme, such as "https:" or "tel:". */
export const isExternalLink = (link: string) => /^[a-z][a-z\d+.-]*:/i.test(link);
