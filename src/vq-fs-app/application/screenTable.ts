/*
 * Registers the screens of the application flow in two parts that meet at the route name. The
 * merged interface gives each route the type of its params, and the table maps the same names to
 * lazily loaded components. The other imports are types, which vanish at run time, so the screens'
 * modules are reached only through the import functions handed to lazyScreen.
 */
import type { DocumentType } from '@/platform/identity-check/identityCheck';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { SubAccountType } from '../api/table/banking/accounts';
import type { Application } from '../api/table/customer/applications';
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
/**
 * For routes where the product is already known to be a credit card, so only its sub-account type
 * can vary, and even that may be missing.
 */
type CreditCard = { subAccountType?: SubAccountType };

/**
 * Declaration merging adds these entries to the interface in the routes module, so that module
 * needs no import of the application's types. The module path and the interface name must match
 * the originals, or the entries don't join them.
 */
declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    /**
     * A route typed undefined takes no params.
     */
    productSelectionScreen: undefined;
    creditSelectionScreen: undefined;
    securedCreditCardPromo: undefined;
    accountPurpose: undefined;
    /**
     * The type argument limits autofocus to the fields of this screen.
     */
    tellUsAboutYourself: Product & Editable<TellUsAboutYourselfAutofocusField>;
    /**
     * Without a type argument Field is never, so no autofocus value can be passed.
     */
    residentialAddress: Product & Editable;
    AddressMismatch: undefined;
    employmentStatus: Product & Editable;
    /**
     * The status is required, so a caller must already know it before opening this route.
     */
    whereDoYouWork: Product & Editable & { employmentStatus: EmploymentStatus };
    whatDoYouStudy: Product & Editable;
    /**
     * The params can be absent altogether: chooseNextScreen opens this route by name alone.
     */
    SignupDebitTaxInformation: Editable | undefined;
    SignupCreditFinancial: Product & Editable<SignupCreditFinancialAutofocusField>;
    /**
     * Has no account type, because the screen itself passes credit when it saves.
     */
    SignupCreditQuebec: CreditCard & Editable<SignupCreditQuebecAutofocusField>;
    confirmYourInformation: Product;
    SignupCreditCheck: CreditCard;
    /**
     * Product doesn't need a sub-account type: the next-step logic opens this route with the
     * account type alone.
     */
    SignupCreditDisclosure: Product;
    /**
     * Partial, because the secured path opens it with a sub-account type and no account type.
     */
    setYourCreditLimitDisclosureScreen: Partial<Product>;
    photoVerificationLegalAgreement: Product;
    photoVerificationMethods: Product;
    /**
     * The document type is required on top of the product, so it has to be chosen before this
     * screen opens.
     */
    onfidoLoadingScreen: Product & { document: DocumentType };
    cameraVerificationFailed: undefined;
    /**
     * Both the params and each field in them can be missing, so a reader must cope with no product
     * and no type.
     */
    accountPendingVerification: (Partial<Product> & { type?: 'pending' | 'expired' }) | undefined;
    accountPendingVerificationPostWaterfall: Product;
    accountApplicationSubmit: Product;
    accountPendingHardCheck: Product;
    accountPendingHardCheckSecured: Product;
    /**
     * The flow is the one required param. The product may be unknown when this opens.
     */
    KYCFailureScreen: Partial<Product> & { flow: KYCMethodFailure };
    CreditApplicationInReview: undefined;
    CreditDenied: undefined;
    /**
     * applicationInfo is optional: the secured path opens this screen with only the sub-account
     * type.
     */
    CreditApproved: CreditCard & { applicationInfo?: Application };
    ConfirmShippingAddress: undefined;
    /**
     * Unlike ConfirmShippingAddress, this route carries the card's sub-account type.
     */
    CreditConfirmShippingAddress: CreditCard;
  }
}

/**
 * Each entry pairs an import function with the name of the export to show. A route name need not
 * match its component: SignupCreditCheck opens CreditCheckScreen. The two hard check routes share
 * one module, as do the two shipping routes, so there the export name alone tells them apart.
 * Renaming a component means changing its name here, while renaming a route also touches the
 * params above and the callers that navigate to it.
 */
export const applicationScreens: FsScreenTable = {
  productSelectionScreen: lazyScreen(
    () => import('./products/ProductSelectionScreen'),
    'ProductSelectionScreen',
  ),
  creditSelectionScreen: lazyScreen(
    () => import('./products/credit-choice/CreditSelectionScreen'),
    'CreditSelectionScreen',
  ),
  securedCreditCardPromo: lazyScreen(
    () => import('./products/credit-choice/SecuredCreditCardPromoScreen'),
    'SecuredCreditCardPromoScreen',
  ),
  accountPurpose: lazyScreen(() => import('./about/AccountPurposeScreen'), 'AccountPurposeScreen'),
  tellUsAboutYourself: lazyScreen(
    () => import('./about/TellUsAboutYourselfScreen'),
    'TellUsAboutYourselfScreen',
  ),
  residentialAddress: lazyScreen(
    () => import('./address/ResidentialAddressScreen'),
    'ResidentialAddressScreen',
  ),
  AddressMismatch: lazyScreen(() => import('./address/AddressMismatchScreen'), 'AddressMismatchScreen'),
  employmentStatus: lazyScreen(() => import('./employment/EmploymentStatusScreen'), 'EmploymentStatusScreen'),
  whereDoYouWork: lazyScreen(() => import('./employment/WhereDoYouWorkScreen'), 'WhereDoYouWorkScreen'),
  whatDoYouStudy: lazyScreen(() => import('./employment/WhatDoYouStudyScreen'), 'WhatDoYouStudyScreen'),
  SignupDebitTaxInformation: lazyScreen(
    () => import('./tax/SignupDebitTaxInformationScreen'),
    'SignupDebitTaxInformationScreen',
  ),
  SignupCreditFinancial: lazyScreen(
    () => import('./questions/SignupCreditFinancial'),
    'SignupCreditFinancial',
  ),
  SignupCreditQuebec: lazyScreen(() => import('./questions/SignupCreditQuebec'), 'SignupCreditQuebec'),
  confirmYourInformation: lazyScreen(
    () => import('./confirmation/ConfirmYourInformationScreen'),
    'ConfirmYourInformationScreen',
  ),
  SignupCreditCheck: lazyScreen(() => import('./agreements/CreditCheckScreen'), 'CreditCheckScreen'),
  SignupCreditDisclosure: lazyScreen(
    () => import('./agreements/SignupCreditDisclosure'),
    'SignupCreditDisclosure',
  ),
  setYourCreditLimitDisclosureScreen: lazyScreen(
    () => import('./agreements/SetYourCreditLimitDisclosureScreen'),
    'SetYourCreditLimitDisclosureScreen',
  ),
  photoVerificationLegalAgreement: lazyScreen(
    () => import('./verification/PhotoVerificationLegalAgreementScreen'),
    'PhotoVerificationLegalAgreementScreen',
  ),
  photoVerificationMethods: lazyScreen(
    () => import('./verification/PhotoVerificationMethodsScreen'),
    'PhotoVerificationMethodsScreen',
  ),
  onfidoLoadingScreen: lazyScreen(() => import('./verification/OnfidoLoadingScreen'), 'OnfidoLoadingScreen'),
  cameraVerificationFailed: lazyScreen(
    () => import('./verification/CameraVerificationFailedScreen'),
    'CameraVerificationFailedScreen',
  ),
  KYCFailureScreen: lazyScreen(() => import('./verification/KYCFailureScreen'), 'KYCFailureScreen'),
  accountPendingVerification: lazyScreen(
    () => import('./decisions/waiting/AccountPendingVerificationScreen'),
    'AccountPendingVerificationScreen',
  ),
  accountPendingVerificationPostWaterfall: lazyScreen(
    () => import('./decisions/waiting/AccountPendingVerificationPostWaterfallScreen'),
    'AccountPendingVerificationPostWaterfallScreen',
  ),
  accountApplicationSubmit: lazyScreen(
    () => import('./decisions/waiting/AccountApplicationSubmitScreen'),
    'AccountApplicationSubmitScreen',
  ),
  accountPendingHardCheck: lazyScreen(
    () => import('./decisions/waiting/hardCheckScreens'),
    'AccountPendingHardCheckScreen',
  ),
  accountPendingHardCheckSecured: lazyScreen(
    () => import('./decisions/waiting/hardCheckScreens'),
    'AccountPendingHardCheckSecuredScreen',
  ),
  CreditApplicationInReview: lazyScreen(
    () => import('./decisions/CreditApplicationInReviewScreen'),
    'CreditApplicationInReviewScreen',
  ),
  CreditDenied: lazyScreen(() => import('./decisions/CreditDeniedScreen'), 'CreditDeniedScreen'),
  CreditApproved: lazyScreen(() => import('./decisions/CreditApprovedScreen'), 'CreditApprovedScreen'),
  ConfirmShippingAddress: lazyScreen(
    () => import('./decisions/shippingScreens'),
    'ConfirmShippingAddressScreen',
  ),
  CreditConfirmShippingAddress: lazyScreen(
    () => import('./decisions/shippingScreens'),
    'CreditConfirmShippingAddressScreen',
  ),
};
