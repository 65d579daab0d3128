/*
 * Checks how the accordion and its owner agree on the open state. One owner stores what the
 * listener tells it, another passes a constant `isOpen`, and a third case has no children at all.
 * The item under test uses the real `useAccordionItem`, so the effect that follows the owner runs
 * as well.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { accordionItemTestIds } from '@/ui/accordion/accordionParts';
import type { AccordionListener } from '@/ui/accordion/useAccordionItem';
import { SignupAccordion } from './SignupAccordion';

const { accordionItemTestId, accordionActivatorButtonTestId, accordionItemTitleTestId } =
  accordionItemTestIds;
const press = () => userEvent.press(screen.getByTestId(accordionActivatorButtonTestId));
const content = <Text>Phone number</Text>;

/**
 * Closes the loop: a press reaches `listen`, which records the call and stores the state that
 * comes back as `isOpen`.
 */
function Owner({ told }: { told: AccordionListener }) {
  const [isOpen, setIsOpen] = useState(false);
  const listen: AccordionListener = (isActive, isFirstInteraction) => {
    told(isActive, isFirstInteraction);
    setIsOpen(isActive);
  };
  return (
    <SignupAccordion id="info" title="More" isOpen={isOpen} onInteract={listen}>
      {content}
    </SignupAccordion>
  );
}

it('opens for good when its owner keeps what it is told', async () => {
  const told = jest.fn();
  await render(<Owner told={told} />);
  // Mounting alone already reports once, because the effect passes the initial `isOpen` to
  // `handleToggle`.
  expect(told.mock.calls).toEqual([[false, true]]);
  await press();
  expect(told).toHaveBeenCalledWith(true, false);
  expect(screen.getByText('Phone number')).toBeTruthy();
  expect(screen.queryByTestId(accordionItemTitleTestId)).toBeNull();
});

it('follows an owner who keeps it closed', async () => {
  await render(
    <SignupAccordion id="info" title="More" isOpen={false}>
      {content}
    </SignupAccordion>,
  );
  // The press activates the item, then the effect sees `isOpen` still false and closes it.
  await press();
  expect(screen.queryByText('Phone number')).toBeNull();
});

it('draws nothing around nothing', async () => {
  await render(<SignupAccordion id="info" title="More" isOpen />);
  expect(screen.queryByTestId(accordionItemTestId)).toBeNull();
});
