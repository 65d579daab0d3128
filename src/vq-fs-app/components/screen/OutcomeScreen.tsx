/*
 * Fits an `Outcome` into a `Screen`, with a header that has no back arrow and a footer for up to
 * two buttons. With neither action the footer is left out, and `Screen` then adds the bottom inset
 * to the body itself.
 */
import type { ComponentProps } from 'react';
import { Outcome } from '../content/Outcome';
import { CTAButton } from '../controls/CTAButton';
import { getTestID } from '../getTestID';
import { Footer } from './Footer';
import { Header, RightIconEnum } from './Header';
import { Screen } from './Screen';

/**
 * Spread after the defaults below, so an action can override its button's `variant` or `testID`.
 */
type Action = ComponentProps<typeof CTAButton>;

interface OutcomeScreenProps extends ComponentProps<typeof Outcome> {
  /**
   * Without a title the header takes the body's default colour and blends into it; with one it
   * falls back to the white of `HeaderBar`.
   */
  headerTitle?: string;
  primary?: Action;
  secondary?: Action;
  /** Shows a close button. */
  onClose?: () => void;
}

/** The end of a flow: what happened, and where to go from here. It has no way back. */
export const OutcomeScreen = ({
  headerTitle,
  primary,
  secondary,
  onClose,
  testID,
  ...outcome
}: OutcomeScreenProps) => (
  <Screen
    testID={testID}
    header={
      <Header
        title={headerTitle}
        isLeftIconVisible={false}
        backgroundColor={headerTitle ? undefined : 'base.donutLight'}
        rightIconType={onClose && RightIconEnum.Close}
        onRightIconPress={onClose}
      />
    }
    footer={
      (primary || secondary) && (
        <Footer>
          {secondary && <CTAButton variant="secondary" {...secondary} />}
          {primary && <CTAButton testID={getTestID('cta-button')} {...primary} />}
        </Footer>
      )
    }
  >
    <Outcome {...outcome} />
  </Screen>
);
