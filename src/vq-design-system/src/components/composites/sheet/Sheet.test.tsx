import { act, screen } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { Ground, GroundWithSheets } from '@/kit/device/ground';
import { renderWithProviders } from '../../../../../../tests/renderWithProviders';
import { Text } from '../../primitives/text/Text';
import { Sheet } from './Sheet';

interface PanelProps {
  children: ReactNode;
  footerComponent?: ComponentType;
  onChange: (index: number) => void;
}
let mockPanel: PanelProps;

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
}));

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
