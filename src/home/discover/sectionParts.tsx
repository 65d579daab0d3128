/*
 * Holds presentational parts for the page's sections: the frame around a section, a spacer between
 * blocks, and an alert box with an optional link. They keep no state and take all they show from
 * props.
 */
import type { PropsWithChildren } from 'react';
import { toLinkTarget } from '@/content/model/contentLink';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Box, Header, Text, VStack } from '@/universal-components';

interface SectionProps extends PropsWithChildren {
  /**
   * Raises the top padding from 4 to 7, but from md upwards only; smaller screens keep 4.
   */
  first?: boolean;
  /**
   * Gives the section a bottom padding of 7. Other sections have 0, so the space between two
   * sections comes from the top padding of the lower one.
   */
  last?: boolean;
  shouldRenderDefaultBackground?: boolean;
}

/** The frame of each of the page's sections. */
export const Section = ({ first, last, shouldRenderDefaultBackground, children }: SectionProps) => (
  <Box
    width="full"
    maxWidth={Styles.layout.sectionMaxWidth}
    alignSelf="center"
    bg={shouldRenderDefaultBackground ? 'token.background-default' : 'transparent'}
    pt={{ base: '4', md: first ? '7' : '4' }}
    pb={last ? '7' : '0'}
  >
    {children}
  </Box>
);

/**
 * Has no height below md. From there on it is 110px, or 78px when small.
 */
export const Spacer = ({ $isSmall }: { $isSmall?: boolean }) => (
  <Box height={{ base: '0', md: $isSmall ? '78px' : '110px' }} />
);

interface AlertProps {
  headline?: string | null;
  body?: string | null;
  /**
   * The link needs both this text and learnMoreUrl. If either is null or empty, the alert shows
   * without it.
   */
  learnMore?: string | null;
  learnMoreUrl?: string | null;
}

/**
 * The outer box adds side padding from md, where the inner box also gets rounded corners; below
 * that the alert runs edge to edge.
 */
export const Alert = ({ headline, body, learnMore, learnMoreUrl }: AlertProps) => (
  <Box bg={Styles.color.white} px={{ md: '4' }}>
    <VStack
      px="4"
      pt="4"
      pb="1"
      bg={Styles.color.grey.ten}
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor={Styles.color.grey.six}
      rounded={{ base: 0, md: 10 }}
    >
      <Header
        variant="headerTwo"
        fontSize="lg"
        bold
        color={Styles.color.black}
        textTransform={Styles.textTransform.headlines}
        mt="0"
        mb="1"
      >
        {headline}
      </Header>
      <Text color={Styles.color.black}>{body}</Text>
      {learnMore && learnMoreUrl ? (
        <LinkBase
          {...toLinkTarget(learnMoreUrl)}
          isUnderlined
          color={Styles.color.primary}
          alignSelf="flex-start"
          minHeight="44px"
          justifyContent="center"
        >
          {learnMore}
        </LinkBase>
      ) : null}
    </VStack>
  </Box>
);
