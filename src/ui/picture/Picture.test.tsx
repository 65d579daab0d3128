/*
 * Checks how a picture moves from preview to full image, when it knows its width, and how remote
 * drawings are fetched and shared. `fetch` is replaced by promises that a test settles itself
 * through `answer`, which lets it choose the order of arrival. Fetched texts are kept by the
 * module while this file runs, so each drawing test uses addresses of its own.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { UIContext, type UIHelpers } from '../ui-helpers/uiHelperContext';
import type { ContentImage } from './imageAsset';
import Picture, { type PictureProps } from './Picture';
import { SvgUri } from './SvgUri';

const buildImageUrl = (image: ContentImage, options = {}) =>
  `https://images.example/${image.asset?._id}?${new URLSearchParams(options)}`;
const inApp = (element: React.ReactElement) => (
  <UIContext value={{ buildImageUrl } as UIHelpers}>{element}</UIContext>
);
const show = (props: PictureProps) => render(inApp(<Picture testID="box" {...props} />));

const lqip = 'data:image/png;base64,AAAA';
const image = { asset: { _id: 'image-soup-600x300-jpg', metadata: { lqip } } };
/**
 * Gives two entries for each picture: the address of the full image, then that of its preview.
 */
const addresses = () =>
  screen
    .queryAllByTestId('picture-img')
    .flatMap(({ props }) => [props.source?.[0]?.uri, props.placeholder?.[0]?.uri]);

const answers = new Map<string, (svg?: string) => void>();
const fetchMock = jest.spyOn(globalThis, 'fetch').mockImplementation(
  (address) =>
    new Promise((resolve) => {
      // Without a text the response is not ok, which `fetchText` turns into an error. A second
      // request for an address replaces the first one's resolver.
      answers.set(String(address), (svg) =>
        resolve({ ok: svg !== undefined, text: async () => svg } as Response),
      );
    }),
);
const answer = (address: string, svg?: string) => act(async () => answers.get(address)?.(svg));
const drawing = (id: string) => `<svg viewBox="0 0 1 1"><g testID="${id}"/></svg>`;

it('shows the preview until the picture is there', async () => {
  const onImageLoaded = jest.fn();
  await show({ image, width: 120, onImageLoaded });
  const [full] = addresses();
  expect(full).toContain('image-soup-600x300-jpg?fit=max&quality=80&width=');
  expect(addresses()).toEqual([full, lqip]);
  const picture = screen.getByTestId('picture-img');
  expect(picture).toHaveStyle({ opacity: 0.8 });
  await fireEvent(picture, 'load', { nativeEvent: {} });
  expect(picture).not.toHaveStyle({ opacity: 0.8 });
  expect(onImageLoaded).toHaveBeenCalledTimes(1);
});

it('asks for a picture of open width only once its box is measured', async () => {
  const onLayout = jest.fn();
  await show({ image, onLayout });
  expect(addresses()).toEqual([undefined, lqip]);
  // The asset is 600 by 300, so its ratio of 2 keeps the place free until the layout event brings
  // real sizes.
  expect(screen.getByTestId('box')).toHaveStyle({ width: '100%', aspectRatio: 2 });
  const layout = { width: 320, height: 160 };
  await fireEvent(screen.getByTestId('box'), 'layout', { nativeEvent: { layout } });
  expect(addresses()[0]).toContain('width=');
  expect(onLayout).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('box')).toHaveStyle({ width: 320, height: 160 });
});

it.each([
  ['no asset', {}, 1],
  ['an asset without id', { asset: {} }, 0],
])('with %s draws no picture', async (_, broken, childrenShown) => {
  // Without an asset the children stand alone; an asset that lacks an id draws nothing, children
  // included.
  await show({ image: broken, children: <Text>New</Text> });
  expect(addresses()).toEqual([]);
  expect(screen.queryAllByText('New')).toHaveLength(childrenShown);
});

it('fetches a drawing once, whoever wants it, and drops an answer that comes too late', async () => {
  const onLoad = jest.fn();
  const both = (uri: string) => (
    <>
      <SvgUri uri={uri} onLoad={() => onLoad()} />
      <SvgUri uri="b" />
    </>
  );
  await render(both('a'));
  await screen.rerender(both('b'));
  await answer('b', drawing('second'));
  // By now the first element wants 'b', so the answer for 'a' is dropped and doesn't call `onLoad`
  // a second time.
  await answer('a', drawing('first'));
  expect(screen.getAllByTestId('second')).toHaveLength(2);
  expect(screen.queryByTestId('first')).toBeNull();
  expect(onLoad).toHaveBeenCalledTimes(1);
  // The move to 'b' asks for nothing new, because the second element's request is already kept
  // under that address.
  expect(fetchMock.mock.calls).toEqual([['a'], ['b']]);
});

it('keeps no failed drawing', async () => {
  const onError = jest.fn();
  await render(<SvgUri uri="lost" onError={onError} />);
  await answer('lost');
  expect(onError).toHaveBeenCalledTimes(1);
  await screen.unmount();
  await render(<SvgUri uri="lost" />);
  // The failure removed the address from the kept texts, so mounting again makes a new request
  // that can succeed.
  await answer('lost', drawing('found'));
  expect(screen.getByTestId('found')).toBeOnTheScreen();
});
