/*
 * Draws a gallery page of `Picture` under different sizing rules, using assets fetched from the
 * content service. `useAssets` holds the fetched list in state and returns a function that picks
 * images by format, which `Pictures` calls on every render. Until the response arrives, or when
 * the request fails, the list is empty: both rows are then empty and the single examples get an
 * undefined `image`.
 */
import { useEffect, useState } from 'react';
import { getServiceAddress } from '@/core/config/settings';
import { HStack, Text } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import type { ContentImage } from '../picture/imageAsset';
import Picture from '../picture/Picture';
import { Frame } from './Frame';

type Asset = NonNullable<ContentImage['asset']>;

const QUERY = '*[_type == "sanity.imageAsset"]{_id, metadata}';

/** The miniature content system's pictures; it has to run for this page. */
function useAssets() {
  const [assets, setAssets] = useState<Asset[]>([]);
  // The empty dependency list makes this run once per mount. `console.warn` takes a failed request
  // or unreadable JSON, and the list then stays empty.
  useEffect(() => {
    const address = `${getServiceAddress('content')}/v1/data/query/kelm_ca?query=${encodeURIComponent(QUERY)}`;
    fetch(address)
      .then((response) => response.json())
      .then(({ result }) => setAssets(result), console.warn);
  }, []);
  // Compares the end of the id, so `image-abc-800x600-jpg` counts as `jpg`; an asset without an id
  // is dropped. Each match is wrapped as `{ asset }`, the shape `Picture` takes.
  return (format: string) => assets.filter(({ _id }) => _id?.endsWith(format)).map((asset) => ({ asset }));
}

const Pictures = () => {
  const getImages = useAssets();
  // With a single jpg, `otherScene` is undefined.
  const [scene, otherScene] = getImages('jpg');
  const items = getImages('png').slice(0, 4);
  const drawings = getImages('svg').slice(0, 4);
  return (
    <>
      <Example title="As wide as its place">
        <Picture image={scene} alt="Breakfast" rounded="xl" />
      </Example>
      <Example title="Cut to its box">
        <Picture image={otherScene} height="120px" width="full" objectFitContain={false} rounded="xl" />
      </Example>
      <Example title="Of a given width">
        <HStack space="3">
          {items.map((image) => (
            <Picture key={image.asset._id} image={image} width="20" />
          ))}
        </HStack>
      </Example>
      <Example title="Drawings">
        <HStack space="3">
          {drawings.map((image) => (
            <Picture key={image.asset._id} image={image} width="12" />
          ))}
        </HStack>
      </Example>
      <Example title="As large as what lies on it">
        <Picture image={scene} sizedByChildren objectFitContain={false} rounded="xl">
          <Text color="coffeeBrown" variant="headerOne" p="6">
            Good morning
          </Text>
        </Picture>
      </Example>
    </>
  );
};

export const PictureExamples = () => (
  <Frame>
    <Pictures />
  </Frame>
);
