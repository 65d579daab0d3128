/** For tests that ask a running server. */
export const postJson = (address: string, body: unknown, headers?: Record<string, string>) =>
  fetch(address, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });
