const textsByAddress = new Map<string, Promise<string>>();

async function request(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new Error();
  return response.text();
}

/** An SVG picture's text, asked for once per address. A failure isn't kept. */
export function fetchText(address: string): Promise<string> {
  const known = textsByAddress.get(address);
  if (known) return known;
  const text = request(address);
  textsByAddress.set(address, text);
  text.catch(() => textsByAddress.delete(address));
  return text;
}
