import type { DocumentType } from '@/platform/identity-check/identityCheck';
import type { SubAccountType } from '../api/table/accounts';
import type { Application } from '../api/table/applications';
import type { FsScreenTable } from '../navigation/routes';
import type { KYCMethodFailure } from '../sign-up/model/signUpConstants';
import type { EmploymentStatus } from './model/applicationEnums';
import type {
  SignupCreditFinancialAutofocusField,
  SignupCreditQuebecAutofocusField,
  TellUsAboutYourselfAutofocusField,
} from './model/autofocusFields';
import type { Product } from './model/stepLists';

/** With `edit`, a step saves and returns to the confirmation. */
type Editable<Field = never> = { edit?: boolean; autofocus?: Field };
type CreditCard = { subAccountType?: SubAccountType };

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    productSelectionScreen: undefined;
    creditSelectionScreen: undefined;
    securedCreditCardPromo: undefined;
    accountPurpose: undefined;
    tellUsAboutYourself: Product & Editable<TellUsAboutYourselfAutofocusField>;
    residentialAddress: Product;
    AddressMismatch: undefined;
    employmentStatus: Product & Editable;
    whereDoYouWork: Product & Editable & { employmentStatus: EmploymentStatus };
    whatDoYouStudy: Product & Editable;
    SignupDebitTaxInformation: Editable | undefined;
    SignupCreditFinancial: Product & Editable<SignupCreditFinancialAutofocusField>;
    SignupCreditQuebec: CreditCard & Editable<SignupCreditQuebecAutofocusField>;
    confirmYourInformation: Product;
    SignupCreditCheck: CreditCard;
    SignupCreditDisclosure: Product;
    setYourCreditLimitDisclosureScreen: Partial<Product>;
    photoVerificationLegalAgreement: Product;
    photoVerificationMethods: Product;
    onfidoLoadingScreen: Product & { document: DocumentType };
    cameraVerificationFailed: undefined;
    accountPendingVerification: (Partial<Product> & { type?: 'pending' | 'expired' }) | undefined;
    accountPendingVerificationPostWaterfall: Product;
    accountApplicationSubmit: Product;
    accountPendingHardCheck: Product;
    accountPendingHardCheckSecured: Product;
    KYCFailureScreen: Partial<Product> & { flow: KYCMethodFailure };
    CreditApplicationInReview: undefined;
    CreditDenied: undefined;
    CreditApproved: CreditCard & { applicationInfo?: Application };
    ConfirmShippingAddress: undefined;
    CreditConfirmShippingAddress: CreditCard;
  }
}

export const applicationScreens: FsScreenTable = {};
