import { act, screen } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { AccessibilityInfo, BackHandler, Keyboard } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { Ground, GroundWithSheets } from '@/kit/device/ground';
import { Text } from '../../primitives/text/Text';
import { Sheet } from './Sheet';

interface PanelProps {
  children: ReactNode;
  footerComponent?: ComponentType;
  onChange: (index: number) => void;
}
let mockPanel: PanelProps;
const mockClose = jest.fn();

jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...require('@gorhom/bottom-sheet/mock'),
  default: (props: PanelProps) => {
    mockPanel = props;
    const { children, footerComponent: Footer } = props;
    return (
      <>
        {children}
        {Footer && <Footer />}
      </>
    );
  },
  BottomSheetFooter: ({ children }: PanelProps) => children,
  useBottomSheet: () => ({ close: mockClose }),
}));

beforeEach(() => jest.clearAllMocks());

test('shows its elements and the last of its footers', async () => {
  await renderWithProviders(
    <Sheet>
      loose text
      <Sheet.Body>
        <Text>Body</Text>
      </Sheet.Body>
      <Sheet.Footer>
        <Text>First</Text>
      </Sheet.Footer>
      <Sheet.Footer>
        <Text>Last</Text>
      </Sheet.Footer>
    </Sheet>,
  );
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(['Body', 'Last']);
  expect(screen.getAllByTestId('sheet-footer')).toHaveLength(1);
});

test('puts the keyboard away when it closes, then tells its owner', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const onChange = jest.fn();
  await renderWithProviders(<Sheet onChange={onChange} />);
  await act(async () => mockPanel.onChange(1));
  expect(dismiss).not.toHaveBeenCalled();
  await act(async () => mockPanel.onChange(-1));
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(onChange.mock.calls).toEqual([[1], [-1]]);
});

test('takes a screen reader along when it has risen, also if it was open from the start', async () => {
  const move = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
  await renderWithProviders(
    <Sheet defaultDetent={0}>
      <Text>Offer</Text>
    </Sheet>,
  );
  expect(move).not.toHaveBeenCalled();
  await act(async () => mockPanel.onChange(0));
  expect(move.mock.calls).toEqual([[expect.anything(), 'focus']]);
});

test('keeps screen readers from what it covers', async () => {
  await renderWithProviders(
    <GroundWithSheets>
      <Ground>
        <Text>Menu</Text>
      </Ground>
      <Sheet>
        <Text>Offer</Text>
      </Sheet>
    </GroundWithSheets>,
  );
  const readable = () => ['Menu', 'Offer'].filter((text) => screen.queryByText(text));
  expect(readable()).toContain('Menu');
  await act(async () => mockPanel.onChange(0));
  expect(readable()).toEqual(['Offer']);
  await act(async () => mockPanel.onChange(-1));
  expect(readable()).toContain('Menu');
});

test.each([
  ['closes a sheet', {}, 1],
  [
    'leaves a sheet open that the guest can’t close',
    { closeOnOverlayClick: false, disableDragIndicator: true },
    0,
  ],
])('the phone’s back button %s, and never the screen beneath', async (_, props, closings) => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await renderWithProviders(<Sheet {...props} />);
  await act(async () => mockPanel.onChange(0));
  expect(listen.mock.calls.map(([, listener]) => listener({} as never))).toEqual([true]);
  expect(mockClose).toHaveBeenCalledTimes(closings);
});
