/*
 * Shows a short help text with a link to the support page, and room for extra content below it.
 * Mounting it has a side effect: it sets showToast to false in the current route's parameters.
 */
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Header, Text, VStack } from '@/universal-components';

/** Points a guest whose order has gone wrong to support. */
export function OrderIssues({ children }: PropsWithChildren) {
  const { formatMessage } = useIntl();
  const { setParams } = useNavigation();
  const holdBackPointsToast = useEffectEvent(() => setParams({ showToast: false }));
  // Runs once on mount. The effect event supplies the latest setParams, so a new function identity
  // doesn't write the parameter again. The no-break space further down keeps the link on the same
  // line as the word before it.
  useEffect(() => holdBackPointsToast(), []);

  return (
    <VStack borderColor={Styles.color.grey.four} borderTopWidth={1} pt="6" space="1" width="full">
      <Header m="0" textAlign="center" variant="headerThree">
        {formatMessage({ id: 'needHelp' })}
      </Header>
      <Text textAlign="center" variant="copyTwo">
        {`${formatMessage({ id: 'issuesDuringExperience' })}\u00a0`}
        <LinkBase isInline isUnderlined to={routes.support} variant="copyTwo">
          {formatMessage({ id: 'visitSupport' })}
        </LinkBase>
      </Text>
      {children}
    </VStack>
  );
}
