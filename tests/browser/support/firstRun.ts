/** What the first run leaves on the phone. */
export function markFirstRunAsDone() {
  const name = 'ORX::APP_CACHE';
  if (localStorage.getItem(name)) return;
  localStorage.setItem(name, JSON.stringify({ onboardedLanguageRegion: { value: true } }));
}
