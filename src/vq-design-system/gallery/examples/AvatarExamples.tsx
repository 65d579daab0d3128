/*
 * Samples of avatars: the five sizes, a picture in place of initials, and groups with and without
 * the compact variant. The same six people fill the groups, with a shorter one of three for
 * comparison.
 */
import { Avatar } from '../../src/components/primitives/avatar/Avatar';
import { AvatarGroup } from '../../src/components/primitives/avatar/AvatarGroup';
import { Example } from '../Example';

/**
 * An inline picture, so the page needs no network. It has to be encoded: a bare `#` in the fill
 * colours would start a URL fragment and cut the drawing off.
 */
const FACE = `data:image/svg+xml;utf8,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><rect width="48" height="48" fill="#F6B73C"/><circle cx="24" cy="19" r="8" fill="#3F2021"/><path d="M8 48a16 14 0 0 1 32 0z" fill="#3F2021"/></svg>',
)}`;

/**
 * The initials serve as keys, so they must differ from one another.
 */
const people = ['AB', 'CD', 'EF', 'GH', 'IJ', 'KL'].map((initials) => (
  <Avatar key={initials}>{initials}</Avatar>
));

export const AvatarExamples = () => (
  <>
    <Example title="xs, sm, md, lg, xl" isRow>
      {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((size) => (
        <Avatar key={size} size={size}>
          KD
        </Avatar>
      ))}
    </Example>
    <Example title="Picture" isRow>
      <Avatar source={{ uri: FACE }} />
      <Avatar source={{ uri: FACE }} size="xl" />
    </Example>
    <Example title="Groups">
      <AvatarGroup>{people}</AvatarGroup>
      <AvatarGroup>{people.slice(0, 3)}</AvatarGroup>
      <AvatarGroup size="xs">{people}</AvatarGroup>
      <AvatarGroup size="xs" variant="compact">
        {people}
      </AvatarGroup>
      <AvatarGroup variant="compact">{people}</AvatarGroup>
    </Example>
  </>
);
