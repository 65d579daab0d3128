/*
 * Gives a test file its own running backend and one function, ask, that calls a bank endpoint over
 * HTTP as a seeded guest. setUpBank registers the hooks that start the servers once, reset the
 * world ahead of each test and stop the servers at the end. Each ask takes new tokens from
 * tokensOf, so none is carried over a reset.
 */
import { after, before, beforeEach } from 'node:test';
import {
  type Endpoint,
  HOST_TOKEN_HEADER,
  REQUEST_ID_HEADER,
} from '../../src/vq-fs-app/api/table/endpoint.ts';
import { type Backend, startBackend } from '../start.ts';
import type { World } from '../world/world.ts';
import { BASE } from './frame/server.ts';
import { MONEY_GUESTS } from './members/seededGuests.ts';

interface Input<Body> {
  params?: Record<string, string>;
  query?: Record<string, string>;
  body?: Body;
  requestId?: string;
  headers?: Record<string, string>;
}

/** The tokens of a guest who has signed in to the chain and, if known there, to the bank. */
export function tokensOf({ userPools: { host, financial } }: World, email: string) {
  const [hostToken, fsToken] = [host, financial].map((pool) => {
    const user = pool.find(email);
    // A guest missing from one pool still gets an answer, so a test can act as someone whom the
    // chain knows and the bank doesn't.
    return user ? pool.openSession(user).accessToken : '';
  });
  return { hostToken, fsToken };
}

/** Servers for one test file, with a fresh world for each test. */
export function setUpBank() {
  let backend: Backend;
  before(async () => {
    backend = await startBackend();
  });
  beforeEach(() => backend.world.reset());
  after(() => backend.stop());

  // NoInfer makes Body come from the endpoint alone, so a wrong body is a type error instead of
  // widening Body.
  async function ask<Body, Answer>(
    guest: keyof typeof MONEY_GUESTS,
    { method, path }: Endpoint<string, Body, Answer>,
    { params = {}, query, body, requestId, headers }: Input<NoInfer<Body>> = {},
  ) {
    const { hostToken, fsToken } = tokensOf(backend.world, MONEY_GUESTS[guest]);
    // With params { id: '7' }, '/cards/:id' becomes '/cards/7'. Each name in the path needs its
    // entry in params.
    const filled = path.replace(/:(\w+)/g, (_, name: string) => params[name]);
    const response = await fetch(
      `${backend.addresses.services}${BASE}${filled}?${new URLSearchParams(query)}`,
      {
        method,
        body: JSON.stringify(body),
        headers: {
          [HOST_TOKEN_HEADER]: hostToken,
          authorization: `Bearer ${fsToken}`,
          ...(requestId && { [REQUEST_ID_HEADER]: requestId }),
          ...headers,
        },
      },
    );
    // A 204 has no body to read; other answers that aren't JSON come as bytes.
    const isJson = response.headers.get('content-type')?.includes('json');
    const data = isJson
      ? await response.json()
      : response.status === 204
        ? undefined
        : await response.arrayBuffer();
    return { status: response.status, data: data as Answer };
  }

  // These are functions because backend is set only once the before hook has run.
  return { ask, world: () => backend.world, address: () => backend.addresses.services };
}
