/*
 * Takes a profile photo as base64 and serves it back as a JPEG from a page of its own. The bytes
 * stay in a book of the world, one photo per user, and `photoUrlOf` gives the address that the
 * page answers to.
 */
import { randomUUID } from 'node:crypto';
import { photoTable } from '../../../src/vq-fs-app/api/table/customer/profile.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { defineBook, type User } from '../frame/bank.ts';
import { found } from '../frame/fields.ts';
import { type Flow, serve } from '../frame/flow.ts';

export const LARGEST_PHOTO_BYTES = 4 * 2 ** 20;

const PATH = '/financial-photo';

const photosOf = defineBook(() => new Map<User, { id: string; bytes: Buffer<ArrayBuffer> }>());

/** Can't be guessed, so only those who may see the profile get to see the photo. */
export function photoUrlOf(world: World, user: User) {
  const photo = photosOf(world).get(user);
  return photo && `${world.servicesAddress}${PATH}?id=${photo.id}`;
}

export const photoFlow: Flow = {
  endpoints: serve(photoTable, {
    putProfilePhoto({ world, user, body }) {
      // `Buffer.from` skips characters that aren't base64 instead of throwing, so only an input
      // that yields no bytes is refused.
      const bytes = Buffer.from(typeof body.base64 === 'string' ? body.base64 : '', 'base64');
      if (bytes.length === 0) throw new BadRequest('"base64" is missing or malformed.');
      // Each upload gets a new id, so the address of the photo it replaces no longer finds
      // anything.
      photosOf(world).set(user, { id: randomUUID(), bytes });
    },
  }),
  pages: (world) => [
    {
      path: PATH,
      handle(request) {
        const sought = new URL(request.url).searchParams.get('id');
        // Without an `id` the search compares with null, which no photo has.
        const photo = [...photosOf(world).values()].find(({ id }) => id === sought);
        return new Response(found(photo, 'photo').bytes, { headers: { 'content-type': 'image/jpeg' } });
      },
    },
  ],
};
