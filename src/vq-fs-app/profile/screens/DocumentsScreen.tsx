/*
 * Lists the agreements that go with the guest's accounts and opens the chosen one as a PDF.
 * `useDocuments` loads accounts and customer where needed and has `documentsOf` turn them into
 * groups by product. Pressing a row looks up the document's address in the current language, then
 * moves to the PDF screen with sharing allowed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Card, Text, VStack } from '@/vq-design-system/src';
import { useAccounts } from '../../accounts/accountSelectors';
import { useCustomerContext, useFetchCustomer } from '../../accounts/useFetchCustomer';
import { useReadAccounts } from '../../accounts/useReadAccounts';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getAgreement } from '../../api/customer/agreement';
import type { AgreementType } from '../../api/table/customer/agreement';
import { FailedState } from '../../components/content/FailedState';
import { Outcome } from '../../components/content/Outcome';
import { ListPlaceholder } from '../../components/content/placeholders';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { useSubAccountTypeContext } from '../../contexts/subAccountTypeContext';
import { getCopy, getLanguage } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { PreferencesContent } from '../components/PreferencesContent';
import { SettingsScreen } from '../components/SettingsScreen';
import { documentsOf } from '../model/documents';

/**
 * The back end answers with one entry per language. Its codes may be in capitals, so "FR" is
 * lowered before it is compared with "fr". A missing language throws, which the caller handles
 * like a failed request.
 */
async function findAddress(type: AgreementType) {
  const { list } = await accepted(getAgreement(type));
  const document = list.find(({ language }) => language.toLowerCase() === getLanguage());
  if (!document) throw new Error(`There is no ${type} in "${getLanguage()}"`);
  return document.agreementUrl;
}

/** A link opens this screen before home has loaded anything. */
function useDocuments() {
  const { accounts } = useAccounts();
  const { readAccounts } = useReadAccounts();
  const { customer } = useCustomerContext();
  const { fetchCustomer } = useFetchCustomer();
  const { subAccountType } = useSubAccountTypeContext();
  const [hasFailed, setHasFailed] = useState(false);

  const load = () => {
    // Cleared first, so that a retry shows the placeholder again instead of the old failure.
    setHasFailed(false);
    readAccounts().catch(() => setHasFailed(true));
  };
  // Has three states: undefined while the accounts are unread, false for an empty list, true
  // otherwise.
  const hasAccount = accounts && accounts.length > 0;
  // An effect event sees the latest `load` and `fetchCustomer` without making them dependencies of
  // the effect. Unread accounts are loaded; once there is one, the customer is fetched for
  // `isQuebecUser`; an empty list needs neither.
  const loadWhatIsMissing = useEffectEvent((isCustomer?: boolean) => {
    if (isCustomer === undefined) load();
    else if (isCustomer) fetchCustomer(false);
  });
  // Depends on the state, not the array, so reading the same accounts again doesn't fetch the
  // customer again. A failed read leaves the state undefined, so nothing loops and the next try is
  // the guest's.
  useEffect(() => loadWhatIsMissing(hasAccount), [hasAccount]);

  const groups = accounts && documentsOf({ accounts, isQuebecUser: customer?.isQuebecUser, subAccountType });
  return { groups, hasFailed, load };
}

export function DocumentsScreen() {
  const { documentsScreen: copy, Global } = getCopy();
  const navigation = useFsNavigation();
  const toast = useToast();
  const { groups, hasFailed, load } = useDocuments();

  // The address is looked up at each press, not with the list, so a failure concerns one document
  // and leaves the others usable.
  const open = (type: AgreementType) =>
    findAddress(type).then(
      (url) => navigation.navigate('pdfDisplayScreen', { url, title: copy.titles[type], shareable: true }),
      (error: unknown) => {
        logFsFailure('A document could not be opened')(error);
        toast.caution({ message: copy.failed });
      },
    );

  // An empty `groups` is still truthy, so a guest without documents gets the neutral message,
  // while the placeholder and the retry are kept for accounts that haven't been read.
  return (
    <SettingsScreen
      title={copy.headerTitle}
      testID={getTestID('documents-screen')}
      onBackPressed={() => navigation.popTo('ProfilePreferences')}
    >
      {!groups && (hasFailed ? <FailedState onRetry={load} /> : <ListPlaceholder />)}
      {groups?.length === 0 && (
        <Outcome tone="neutral" icon="Legal" title={copy.noneTitle} message={copy.none} />
      )}
      <VStack space="4.5">
        {groups?.map(({ product, types }) => (
          <VStack key={product} space="3">
            <Text variant="headingS" accessibilityRole="header">
              {Global.Titles[product]}
            </Text>
            <Card px="4">
              {types.map((type, index) => (
                <PreferencesContent
                  key={type}
                  testID={`document-${type}`}
                  title={copy.titles[type]}
                  hasUnderline={index < types.length - 1}
                  onPress={() => open(type)}
                />
              ))}
            </Card>
          </VStack>
        ))}
      </VStack>
    </SettingsScreen>
  );
}
