/**
 * In a browser a link starts the app anew. To hand one to the running app, as a phone would:
 * `dispatchEvent(new CustomEvent('applink', { detail: link }))`.
 */
export function listenToLinks(onLink: (link: string) => void) {
  const hear = (event: Event) => onLink((event as CustomEvent<string>).detail);
  addEventListener('applink', hear);
  return () => removeEventListener('applink', hear);
}
