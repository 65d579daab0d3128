/**
 * Keeps downloads in the browser's memory as blob URLs, and remembers them in `addresses` so that
 * `clearDownloads` can revoke every one.
 */
const TIME_LIMIT_MS = 30_000;

const addresses = new Set<string>();

/** The file stays in memory; its address ends in its name. */
export async function downloadToCache(url: string, fileName: string) {
  const response = await fetch(url, { signal: AbortSignal.timeout(TIME_LIMIT_MS) });
  if (!response.ok) throw new Error(`The download failed with status ${response.status}`);
  const address = URL.createObjectURL(await response.blob());
  addresses.add(address);
  // `shareFile` splits this at "#", so the name is encoded: "May #2.pdf" becomes "May%20%232.pdf"
  // and adds no second "#".
  return `${address}#${encodeURIComponent(fileName)}`;
}

export async function keepWithDownloads(address: string) {
  addresses.add(address);
  return address;
}

export async function clearDownloads() {
  for (const address of addresses) URL.revokeObjectURL(address);
  addresses.clear();
}
