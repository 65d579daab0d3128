/*
 * Lays out a promotional card with an optional picture link above a text and a button. A press on
 * the picture or the button goes through one handler, which adds the marketing id before it calls
 * the owner's callback; the terms link does the same with its own callback. The card itself
 * navigates only through its links, so whatever the button should do has to happen in onPress. The
 * variant decides whether colours come from the theme or from the props.
 */
import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { outsidePath } from '@/core/navigation/destination';
import { Box, Button, Header, HStack, Text, theme, View } from '@/universal-components';
import LinkBase from '../links/LinkBase';

/**
 * The id is undefined in the details when the card was given none.
 */
type CardPress = (event: GestureResponderEvent, details: { marketingId?: string }) => void;

export interface CardProps {
  image?: ReactNode;
  header?: ReactNode;
  description?: ReactNode;
  callToAction?: ReactNode;
  /** Opened by a press on the picture, but not by the button. A path in the app or a web address. */
  href?: string;
  /**
   * The terms link shows only if this is set; an address alone shows nothing.
   */
  termsLinkText?: string;
  termsLinkHref?: string;
  marketingId?: string;
  /** "campaign" takes the four colours below. */
  variant?: 'default' | 'campaign';
  /**
   * Nothing from the theme fills in for a campaign colour that is left out. In the default variant
   * these four are ignored.
   */
  bgColor?: string;
  textColor?: string;
  buttonBgColor?: string;
  buttonTextColor?: string;
  onPress?: CardPress;
  onPressTermsLink?: CardPress;
}

/**
 * Hiding the overflow clips the picture to the rounded corners.
 */
const Wrapper = Box.withConfig({ rounded: 16, flexGrow: 1, overflow: 'hidden' });
const ImageLink = LinkBase.withConfig({ width: 'full' });
/**
 * Grows to fill a card that is stretched, and spreads its two children, so the button stays at the
 * bottom when cards of unequal text stand side by side.
 */
const TextWrapper = Box.withConfig({
  width: 'full',
  flexGrow: 1,
  justifyContent: 'space-between',
  p: { base: '4', sm: '5' },
});
const Description = Text.withConfig({ variant: 'copyTwo' });
/**
 * Inline, because it sits inside the description's text and has to flow on from its last word.
 */
const Terms = LinkBase.withConfig({ isInline: true, isUnderlined: true, variant: 'copyTwo' });
const ButtonWrapper = HStack.withConfig({ mt: '4', justifyContent: { base: 'flex-start', sm: 'flex-end' } });

/** Promotes one thing, with a picture, a text and a button. */
export function Card({
  image,
  header,
  description,
  callToAction,
  href = '',
  termsLinkText,
  termsLinkHref = '',
  marketingId,
  variant = 'default',
  bgColor,
  textColor,
  buttonBgColor,
  buttonTextColor,
  onPress,
  onPressTermsLink,
}: CardProps) {
  const isCampaign = variant === 'campaign';
  const color = isCampaign ? textColor : theme.token('text-default');
  // Optional, so a card without a callback still works as a link.
  const press = (event: GestureResponderEvent) => onPress?.(event, { marketingId });
  return (
    <Wrapper bg={isCampaign ? bgColor : theme.token('background-pattern')}>
      {image ? (
        <ImageLink
          to={outsidePath(href)}
          onPress={press}
          accessibilityLabel={typeof header === 'string' ? header : undefined}
        >
          {image}
        </ImageLink>
      ) : null}
      <TextWrapper>
        <View>
          <Header variant="headerTwo" mb="2" color={color}>
            {header}
          </Header>
          <Description color={color}>
            {description}{' '}
            {termsLinkText ? (
              <Terms
                to={outsidePath(termsLinkHref)}
                color={color}
                onPress={(event) => onPressTermsLink?.(event, { marketingId })}
              >
                {termsLinkText}
              </Terms>
            ) : null}
          </Description>
        </View>
        <ButtonWrapper>
          <Button
            size="md"
            variant={variant === 'default' ? 'outline' : 'solid'}
            onPress={press}
            {...(isCampaign && { bg: buttonBgColor, _text: { color: buttonTextColor } })}
          >
            {callToAction}
          </Button>
        </ButtonWrapper>
      </TextWrapper>
    </Wrapper>
  );
}
