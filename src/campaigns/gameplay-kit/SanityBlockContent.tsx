/*
 * Renders a campaign's rich text with its own paragraph, heading and link styles. The renderer
 * creates those components, so alignment, colour and the click callback reach them through
 * `LookContext`, which `SanityBlockContent` fills from its props. Remaining props go to the
 * renderer last and can replace the styles set here.
 */
import type { PortableTextMarkComponentProps } from '@portabletext/react';
import { createContext, use } from 'react';
import { Linking } from 'react-native';
import type { TextProps } from '@/content/block-content/serializerTypes';
import SanityBlockRenderer, {
  type BlockStyleProps,
  type SanityBlockRendererProps,
} from '@/content/SanityBlockRenderer';
import { logFailure } from '@/core/logging/logFailure';
import { outsidePath } from '@/core/navigation/destination';
import noop from '@/core/utils/noop';
import Styles from '@/ui/legacy-styles/styles';
import { SecondaryLink } from '@/ui/links/LinkBase';
import { addWithConfig, Header, Text } from '@/universal-components';

interface Look {
  centered?: boolean;
  /** White, for the campaign's red. */
  inverted?: boolean;
  /**
   * Gets the address as it stands in the content, for inner and outer links alike, before anything
   * is opened.
   */
  onLinkClick?: (address: string) => void;
}

/**
 * The empty default gives black text, no set alignment and a callback that does nothing.
 */
const LookContext = createContext<Look>({});

const inkOf = (inverted?: boolean) => (inverted ? Styles.color.white : Styles.color.black);

/**
 * A hook, since it reads the context: call it only while a component renders.
 */
function useInk() {
  const { centered, inverted } = use(LookContext);
  return {
    color: inkOf(inverted),
    textAlign: centered ? 'center' : undefined,
    fontFamily: 'heading',
  } as const;
}

export const LinkText = Text.withConfig({ underline: true });

function LinkMark({ text, value }: PortableTextMarkComponentProps) {
  const { inverted, onLinkClick = noop } = use(LookContext);
  const address: string | undefined = value?.href;
  // A mark that lacks its text or its address draws nothing.
  if (!text || !address) return null;
  if (address.startsWith('/')) {
    return (
      <SecondaryLink isInline to={outsidePath(address)} onPress={() => onLinkClick(address)}>
        <LinkText color={inkOf(inverted)}>{text}</LinkText>
      </SecondaryLink>
    );
  }
  const openOutside = () => {
    onLinkClick(address);
    // Opening can fail, for instance when no app handles the address. The failure is logged as a
    // warning and the guest stays on the page.
    Linking.openURL(address).catch(logFailure('A link of the campaign could not be opened', 'warn'));
  };
  return (
    <LinkText role="link" color={inkOf(inverted)} onPress={openOutside}>
      {text}
    </LinkText>
  );
}

function Paragraph({ children, textProps }: BlockStyleProps) {
  return (
    <Text variant="copyOne" {...useInk()} {...textProps}>
      {children}
    </Text>
  );
}

function Heading({ children, variant }: BlockStyleProps & Pick<TextProps, 'variant'>) {
  return (
    <Header variant={variant} {...useInk()}>
      {children}
    </Header>
  );
}

// In React Native a text doesn't inherit the colour of the box around it, so each style sets it.
const styles = {
  normal: Paragraph,
  h1: ({ children }: BlockStyleProps) => <Heading variant="headerOne">{children}</Heading>,
  h2: ({ children }: BlockStyleProps) => <Heading variant="headerTwo">{children}</Heading>,
  h3: ({ children }: BlockStyleProps) => <Heading variant="headerThree">{children}</Heading>,
  h4: ({ children }: BlockStyleProps) => <Heading variant="headerFour">{children}</Heading>,
};
/**
 * Kept outside the component, like `styles`, so that a new render doesn't make new component types
 * and mount the text again.
 */
const serializers = { marks: { link: LinkMark } };

export const TypographyContainer = SanityBlockRenderer.withConfig({ m: '0', p: '0', maxWidth: 'full' });

/**
 * One shared array, so that missing content is the same value on each render and not a fresh `[]`
 * that looks like a change.
 */
const noBlocks: unknown[] = [];

/** The campaign's rich text. Its links lead into the app when they begin with a slash, else out of it. */
export const SanityBlockContent = addWithConfig(
  ({
    centered = false,
    inverted = false,
    onLinkClick,
    content = noBlocks,
    ...props
  }: Look & SanityBlockRendererProps) => (
    <LookContext value={{ centered, inverted, onLinkClick }}>
      <TypographyContainer
        content={content}
        blockContentOverrides={styles}
        serializers={serializers}
        {...props}
      />
    </LookContext>
  ),
);
