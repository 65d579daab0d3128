/*
 * Renders an editorial page from localised content in which nearly everything is optional.
 * Heading, picture, title and subtitle are left out when their content is missing. The texts,
 * picture and marketing tiles scroll, while the button stands below the scrolling area and so
 * stays in view on a long page.
 */
import { useWindowDimensions } from 'react-native';
import { MarketingTileList } from '@/content/MarketingTileList';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { outsidePath } from '@/core/navigation/destination';
import { useAuthContext } from '@/identity/authContext';
import ActionButton from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import Picture from '@/ui/picture/Picture';
import { Box, Header, ScrollView, useBreakpointValue } from '@/universal-components';
import type { useFeaturesLoyaltyNoReward } from '../../loyaltyUiContent';

/**
 * Derived from the content hook's result, so the type follows the query. `NonNullable` makes the
 * caller deal with loading and missing data before rendering the page.
 */
export type EmptyStateContent = NonNullable<ReturnType<typeof useFeaturesLoyaltyNoReward>['data']>;

const Centred = Header.withConfig({ textAlign: 'center', alignSelf: 'center' });
const bodyText = { fontFamily: 'body', fontSize: 'md' } as const;
const smallPrint = { fontSize: 'xs', textAlign: 'center' } as const;

/** A page written by editors, with a way to sign up for those who aren't signed in. */
export function EmptyState({ content }: { content: EmptyStateContent }) {
  const { headerText, image, title, subtitle, description, marketingTileList, terms, buttonAction } = content;
  const { isAuthenticated } = useAuthContext();
  // The height is a share of the window, 20% or from the `sm` breakpoint 28%. In a window 800 high
  // that gives 160 or 224 pixels. The width is a percentage of the parent, so the picture's
  // proportions vary with the device.
  const pictureHeight = useWindowDimensions().height * useBreakpointValue({ base: 0.2, sm: 0.28 });
  // This one value decides whether there is a button. It is undefined for a guest who is signed in
  // and also when editors gave no text, so a button without a label can't appear.
  const actionText = isAuthenticated ? undefined : buttonAction?.actionText?.locale;
  return (
    <Box flexShrink={1} mx="5%">
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box height="46px" mb="4" />
        {headerText && (
          <Centred variant="headerOne" fontSize="5xl" color={Styles.color.secondary}>
            {headerText.locale}
          </Centred>
        )}
        {image?.locale?.app && (
          <Picture
            image={image.locale.app}
            alt={image.locale.imageDescription ?? undefined}
            width="80%"
            height={`${pictureHeight}px`}
            alignSelf="center"
          />
        )}
        {title && <Centred variant="headerTwo">{title.locale}</Centred>}
        {subtitle && (
          <Centred variant="headerFour" {...bodyText} width="95%" mt="2" mb="4">
            {subtitle.locale}
          </Centred>
        )}
        <SanityBlockRenderer
          content={description?.locale}
          textProps={bodyText}
          maxWidth="95%"
          alignSelf="center"
        />
        <MarketingTileList tiles={marketingTileList?.tiles} />
        <SanityBlockRenderer content={terms?.locale} textProps={smallPrint} my="4" />
      </ScrollView>
      {Boolean(actionText) && (
        <ActionButton
          fullWidth
          to={outsidePath(buttonAction?.actionUrl?.locale ?? '')}
          _text={{ fontSize: 'lg' }}
        >
          {actionText}
        </ActionButton>
      )}
    </Box>
  );
}
