/*
 * Lists the applicant's answers for a last check, with an edit press that opens the step where
 * each was given. The product and the answers present decide which rows appear: tax residency is
 * for deposit accounts, finances for credit that is not secured. The helpers at the top turn
 * dates, amounts and gaps into text.
 */
import { Text } from '@/vq-design-system/src';
import { AccountType, type MonetaryValue, SubAccountType } from '../../api/table/banking/accounts';
import { Section } from '../../components/content/Section';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { formatMonetaryValue } from '../../format/money';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';
import {
  SignupCreditQuebecAutofocusField,
  TellUsAboutYourselfAutofocusField,
} from '../model/autofocusFields';
import { getLabelForValue } from '../model/countries';
import { CANADA, formatAddress } from '../model/kycAddress';
import type { Product } from '../model/stepLists';
import type { ShownApplication } from './confirmationRules';
import { Info } from './Info';

/**
 * Only the calendar day counts. '1990-05-01T04:00:00Z' is cut to '1990-05-01', read as midnight
 * UTC and formatted in UTC; in the device's own zone it would read April 30 anywhere west of
 * Greenwich.
 */
const formatBirthday = (birthday: string) =>
  new Date(`${birthday.split('T')[0]}T00:00:00Z`).toLocaleDateString(`${getLanguage()}-CA`, {
    year: 'numeric',
    month: 'long',
    day: 'numeric',
    timeZone: 'UTC',
  });

/**
 * A missing amount comes back as undefined, which lines then drops, so no sentence appears with a
 * gap in it.
 */
const withAmount = (text: string, value?: MonetaryValue) =>
  value &&
  interpolate(text, { amount: formatMonetaryValue(value, getLanguage(), { showCurrencySymbol: true }) });

/**
 * Empty parts are dropped and the rest go on lines of their own. Two parts of which one is
 * undefined give a single line, and if none is left the row says that nothing was given.
 */
const lines = (...texts: (string | undefined)[]) =>
  texts.filter(Boolean).join('\n') || getCopy().confirmYourInformationScreen.notGiven;

interface AnswerRowsProps {
  product: Product;
  application: ShownApplication;
  /** If true, name and date of birth are saved for good and can't be edited. */
  customerExists: boolean;
}

/**
 * The tax row needs a definite answer: false shows Canada, true shows the tax country, and
 * undefined hides the row. The loans row needs sourceOfIncome to be present, but an empty list is
 * enough to show it.
 */
export function AnswerRows({ product, application, customerExists }: AnswerRowsProps) {
  const navigation = useFsNavigation();
  const { openSheet } = useSheet();
  const all = getCopy();
  const copy = all.confirmYourInformationScreen;
  // In the employment row, occupationType replaces a job title that is null or undefined, not one
  // that is an empty text.
  const {
    firstName,
    lastName,
    birthday,
    previousAddress,
    employmentStatus,
    livingArrangement,
    sourceOfIncome,
  } = application;
  // Carries the product along, so the opened step knows which application it edits. The tax row
  // passes only the edit mark.
  const editing = { ...product, edit: true };
  // Only Secured is ruled out, so credit without a sub-type shows its finances too.
  const asksFinances =
    product.accountType === AccountType.credit && product.subAccountType !== SubAccountType.Secured;

  // Name and date of birth are edited on the same screen and locked together, so they share these
  // props and differ only in the field to focus. For an existing customer the row shows an info
  // icon, whose press explains the lock in a sheet.
  const personal = (autofocus: TellUsAboutYourselfAutofocusField) => ({
    showInfoIcon: customerExists,
    onEditPress: () => navigation.push('tellUsAboutYourself', { ...editing, autofocus }),
    onInfoIconPress: () =>
      openSheet({
        sheetContent: { bodyContent: <Text>{copy.lockedText}</Text> },
        sheetProps: { headerProps: { title: copy.lockedTitle, closeOnX: true } },
      }),
  });
  // One screen holds both the current and the previous address, so both rows use this press.
  const editAddress = () => navigation.push('residentialAddress', editing);

  return (
    <Section>
      <Info
        heading={copy.name}
        label={lines([firstName, lastName].join(' ').trim())}
        {...personal(TellUsAboutYourselfAutofocusField.Name)}
      />
      <Info
        heading={all.dateOfBirth.label}
        label={lines(birthday && formatBirthday(birthday))}
        {...personal(TellUsAboutYourselfAutofocusField.Dob)}
      />
      <Info
        heading={all.residentialAddressScreen.currentAddress}
        label={lines(formatAddress(application, true))}
        onEditPress={editAddress}
      />
      {previousAddress && (
        <Info
          heading={all.residentialAddressScreen.previousAddress}
          label={lines(formatAddress(previousAddress, true))}
          onEditPress={editAddress}
        />
      )}
      <Info
        heading={copy.employment}
        label={lines(
          employmentStatus && all.employmentStatusScreen.options[employmentStatus],
          [application.jobTitle ?? application.occupationType, application.employerName]
            .filter(Boolean)
            .join(', '),
        )}
        onEditPress={() => navigation.push('employmentStatus', editing)}
      />
      {product.accountType === AccountType.deposit && application.taxOutsideCa !== undefined && (
        <Info
          heading={copy.taxResidency}
          label={lines(getLabelForValue(application.taxOutsideCa ? application.taxCountry : CANADA))}
          onEditPress={() => navigation.push('SignupDebitTaxInformation', { edit: true })}
        />
      )}
      {asksFinances && (
        <Info
          heading={copy.finances}
          label={lines(
            withAmount(copy.yearlyIncome, application.yearlyIncome),
            withAmount(copy.monthlyExpenses, application.monthlyExpenses),
            livingArrangement && all.signupCreditFinancialScreen.livingArrangements[livingArrangement],
          )}
          onEditPress={() => navigation.push('SignupCreditFinancial', editing)}
        />
      )}
      {asksFinances && sourceOfIncome && (
        <Info
          heading={copy.loansAndIncome}
          label={lines(
            withAmount(copy.monthlyPayments, application.monthlyCreditLoanPayments),
            sourceOfIncome.map((source) => all.signupCreditQuebecScreen.sources[source]).join(', '),
          )}
          onEditPress={() =>
            navigation.push('SignupCreditQuebec', {
              ...editing,
              autofocus: SignupCreditQuebecAutofocusField.MonthlyPayments,
            })
          }
        />
      )}
    </Section>
  );
}
