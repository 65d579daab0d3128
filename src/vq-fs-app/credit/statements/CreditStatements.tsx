/*
 * Screen that loads the cardholder's statements when it mounts and shows one of four bodies:
 * placeholder, failure with retry, list, or a text for an empty list. The hook holds the list and
 * the loading flag; this screen only starts the fetch and picks the body from them.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { Box, Text } from '@/vq-design-system/src';
import { FailedState } from '../../components/content/FailedState';
import { ListPlaceholder } from '../../components/content/placeholders';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { getCopy } from '../../copy/copy';
import { SPLASH } from '../../navigation/routes';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { CreditStatementList } from './CreditStatementList';
import { useCreditStatements } from './useCreditStatements';

export const CreditStatementsZeroState = () => (
  <Text color="secondary_1" mt="4">
    {getCopy().creditCardSettings.noStatementText}
  </Text>
);

export function CreditStatements() {
  const navigation = useFsNavigation();
  const copy = getCopy().creditCardSettings;
  const { statements, isLoading, fetchStatements } = useCreditStatements();
  // Lets the effect run once on mount with an empty dependency list while still calling the
  // `fetchStatements` of the latest render.
  const load = useEffectEvent(fetchStatements);
  // Before the first paint, which would show the failure.
  useLayoutEffect(() => void load(), []);

  // Opened from a link, the screen can sit directly on the splash route. Going back would land
  // there, so the screen is replaced by the credit account instead.
  const goBack = () => {
    const { routes, index } = navigation.getState();
    if (routes[index - 1]?.name === SPLASH) navigation.replace('creditAccount');
    else navigation.goBack();
  };

  // Order matters: an undefined list means nothing has loaded, which counts as failure only once
  // loading is ruled out. An empty array is a successful answer.
  function getBody() {
    if (isLoading) return <ListPlaceholder rows={6} />;
    if (!statements) return <FailedState onRetry={fetchStatements} />;
    return statements.length > 0 ? (
      <CreditStatementList statements={statements} />
    ) : (
      <CreditStatementsZeroState />
    );
  }

  return (
    <BaseScreen
      variant="standard"
      title={copy.statementHeadline}
      rightSlotDefaultClose={false}
      onBackPressed={goBack}
      noScrollView
    >
      <Box flex={1} px="4" pt="4.5">
        <Text variant="headingL" accessibilityRole="header">
          {copy.recentStatementHeading}
        </Text>
        {getBody()}
      </Box>
    </BaseScreen>
  );
}
