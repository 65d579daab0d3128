/*
 * Shows a titled button that gives way to its children once active. A press calls `handleToggle`
 * from `useAccordionItem`, which changes `isActive` and reports to `onInteract`. The owner may
 * answer with a new `isOpen`, and the effect then brings the item in line with that prop. So
 * `isActive` decides what is drawn, but `isOpen` has the last word.
 */
import { type ComponentProps, type ReactNode, useEffect, useEffectEvent } from 'react';
import { accordionItemTestIds } from '@/ui/accordion/accordionParts';
import { type AccordionListener, useAccordionItem } from '@/ui/accordion/useAccordionItem';
import { type Box, Icon } from '@/universal-components';
import {
  ContentContainer,
  SignupAccordionActivatorButton,
  SignupAccordionItem,
  SignupAccordionListItemContainer,
  SignupAccordionTitle,
} from './accordionParts';

interface SignupAccordionProps extends ComponentProps<typeof Box> {
  id: string;
  title: string;
  /** Reports a press. The parent decides and passes the new state as `isOpen`. */
  onInteract?: AccordionListener;
  isOpen: boolean;
  disabled?: boolean;
  children?: ReactNode;
}

/** A heading that is replaced by its content when pressed. It can't be closed again. */
export function SignupAccordion({
  id,
  title,
  onInteract,
  isOpen,
  disabled = false,
  children,
  ...props
}: SignupAccordionProps) {
  const { handleToggle, isActive } = useAccordionItem({ onInteract });
  // As an effect event it reads the latest `isOpen` and `handleToggle` without making the effect
  // run again when only the function changes.
  const followOwner = useEffectEvent(() => handleToggle(isOpen));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the owner has the last word after each change
  useEffect(() => {
    // Needs `isActive` as a trigger too: if a press opens the item while `isOpen` stays false,
    // only that change brings the effect back to close it.
    followOwner();
  }, [isOpen, isActive]);

  // Must stay below the hooks, which have to run in the same order on each render.
  if (!children) return null;
  const region = { 'aria-controls': `${id}-section` };
  return (
    <SignupAccordionItem testID={accordionItemTestIds.accordionItemTestId} {...props}>
      <SignupAccordionActivatorButton
        nativeID={id}
        role="button"
        aria-expanded={isActive}
        {...region}
        disabled={disabled}
        display={isActive ? 'none' : 'flex'}
        onPress={() => handleToggle()}
        testID={accordionItemTestIds.accordionActivatorButtonTestId}
      >
        {!isActive && (
          <SignupAccordionListItemContainer isActive={isActive}>
            <SignupAccordionTitle testID={accordionItemTestIds.accordionItemTitleTestId}>
              {title}
            </SignupAccordionTitle>
            <Icon variant="select" />
          </SignupAccordionListItemContainer>
        )}
      </SignupAccordionActivatorButton>
      {isActive && (
        <ContentContainer
          nativeID={`${id}-section`}
          aria-labelledby={id}
          testID={accordionItemTestIds.accordionItemContentTestId}
        >
          {children}
        </ContentContainer>
      )}
    </SignupAccordionItem>
  );
}
