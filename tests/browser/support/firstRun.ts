/** What the first run leaves on the phone. */
export function markFirstRunAsDone() {
  // A blank page and a sandboxed frame have no storage.
  if (origin === 'null') return;
  const name = 'ORX::APP_CACHE';
  if (localStorage.getItem(name)) return;
  localStorage.setItem(
    name,
    JSON.stringify({ onboardedLanguageRegion: { value: true }, onboardedSignedOut: { value: true } }),
  );
}
