/*
 * Renders two kinds of page section that lead elsewhere: centred calls to action with a button,
 * and preview rows with a picture beside a text and a link. Both go through a list from the
 * content system and leave out the parts that an entry lacks. Addresses pass through
 * `toLinkTarget`, whose result is spread onto the button or link as its props.
 */
import type { CallToActionWidgetFragment, PreviewWidgetFragment } from '@/api/content/generated/staticPages';
import ActionButton from '@/ui/buttons/ActionButton';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import Picture from '@/ui/picture/Picture';
import { Box, Header, HStack, Text, VStack } from '@/universal-components';
import { toLinkTarget } from '../model/contentLink';

/**
 * The button needs both a text and a link, so an entry with only one of them shows its other parts
 * without a button. The picture has an empty `alt`, which marks it as decoration. A missing list
 * leaves an empty stack.
 */
export const CallToActionWidget = ({ callToActionContent }: CallToActionWidgetFragment) => (
  <VStack space="$16" width="90%" maxWidth="920px" alignSelf="center" mb="$16">
    {callToActionContent?.map(({ image, heading, subheading, body, buttonText, link }, index) => (
      <Box key={index}>
        {image && <Picture image={image.locale} alt="" width="66%" alignSelf="center" objectFitContain />}
        {heading && (
          <Header variant="headerTwo" textAlign="center">
            {heading.locale}
          </Header>
        )}
        {subheading?.locale ? (
          <Header variant="headerThree" textAlign="center" color={Styles.color.primary} fontWeight="normal">
            {subheading.locale}
          </Header>
        ) : null}
        {body && (
          <Text mb="$8" textAlign="center">
            {body.locale}
          </Text>
        )}
        {buttonText?.locale && link?.locale ? (
          <ActionButton fullWidth wrapText {...toLinkTarget(link.locale)}>
            {buttonText.locale}
          </ActionButton>
        ) : null}
      </Box>
    ))}
  </VStack>
);

/**
 * Keys are list positions, which suffices because the rows hold no state here.
 */
export const PreviewWidget = ({ previewContent }: PreviewWidgetFragment) => (
  <VStack space="$6" width="90%" maxWidth="920px" alignSelf="center" my="$6">
    {previewContent?.map(
      (
        { titleText, bodyText, linkText, localizedLinkURL, linkURL, previewImage, imageDescription },
        index,
      ) => {
        // The localised address wins. `||` rather than `??` lets an empty localised text fall
        // through to `linkURL`; if that is empty too, the row is shown without its link.
        const path = localizedLinkURL?.locale || linkURL || '';
        // The reversed direction puts the picture, first in the tree, on the right and the text on
        // the left. They share the width 30 to 70. The grey background appears only from the `md`
        // breakpoint up.
        return (
          <HStack
            key={index}
            flexDirection="row-reverse"
            alignItems="center"
            bg={{ md: Styles.color.grey.five }}
          >
            <Box width="30%">
              <Picture image={previewImage?.locale} alt={imageDescription?.locale ?? ''} rounded="md" />
            </Box>
            <VStack width="70%" pr="$3" p={{ md: '$6' }} space="$1">
              {titleText && (
                <Text variant="headerTwo" bold>
                  {titleText.locale}
                </Text>
              )}
              {bodyText && <Text>{bodyText.locale}</Text>}
              {linkText?.locale && path ? (
                <LinkBase {...toLinkTarget(path)} minHeight="44px" justifyContent="center">
                  <Text variant="headerThree" color={Styles.color.primary} bold>
                    {linkText.locale}
                  </Text>
                </LinkBase>
              ) : null}
            </VStack>
          </HStack>
        );
      },
    )}
  </VStack>
);
