/**
 * Holds the English agreements as Markdown, each with a heading, the shared notice and a closing
 * link. The links are paths that start with a slash, which is how the agreements hook knows to
 * pass them to `financialSiteUrl`. A link without that slash is opened as it stands, so it would
 * have to be a full address.
 */
const SAMPLE = '**Sample text.** This stands in for the legal document, and binds nobody.';

/**
 * Serves the credit and the deposit list alike, so its wording has to suit cards and accounts.
 */
export const termsAndConditionsEnglish = `#### Kelms Financial Terms and Conditions

${SAMPLE}

These terms apply when you use Kelms Financial in the Kelm Dallowby app. Each card and account that you open has an agreement of its own, which you will see before you accept it.

You must live in Canada and have reached the age of majority in your province or territory. The details that you give us must be true, and you will keep them up to date.

Keep your password and your verification codes to yourself. Tell us at once if you think that someone else has used your account.

We will give you 30 days’ notice before these terms change. You can close your profile at any time, once nothing is owing.

Read the [full terms and conditions](/terms).`;

/**
 * Belongs to the credit list. It mentions applications and a credit bureau, which do not apply to
 * the deposit accounts.
 */
export const privacyPolicyEnglish = `#### Kelms Financial Privacy Policy

${SAMPLE}

We collect your name, contact details and date of birth, and a record of how you use your cards. We use them to confirm who you are, decide on your applications, run your accounts and prevent fraud.

With your permission, we ask a credit bureau for your credit report. We do not sell your information.

We keep it for as long as the law requires. You can ask to see it or to have it corrected.

Read the [full privacy policy](/privacy).`;

/**
 * Belongs to the credit list. The paragraph on what partners receive and where they work is
 * repeated word for word in the deposit version, so a change to it concerns both.
 */
export const acknowledgePartnersEnglish = `#### Our partners

${SAMPLE}

Kelm Dallowby is not a bank. Your credit card is issued by our partner financial institution, and other companies help us to check your identity, print your card and process your payments.

Each receives only the information that it needs for its part. Some of them work outside your province or outside Canada, where other laws apply.

See [who our partners are](/partners).`;

/**
 * Shown in both lists to English readers who are not Quebec residents.
 */
export const marketingOffersEnglish = `#### Personalized offers

${SAMPLE}

We would like to use your purchases and your Kelms Rewards activity to choose the offers that we show you in the app and send you by email.

You can withdraw your consent at any time in your Kelms Financial profile. Your accounts will work as before.

Read [how we use your information](/privacy).`;

/**
 * Takes the place of the general offers text for Quebec residents who read English, in both lists.
 * It adds the profiling, the automated choice and the privacy officer. The guest accepts it under
 * the same agreement name as the general text.
 */
export const marketingOffersQCEnglish = `#### Personalized offers for Quebec residents

${SAMPLE}

We would like to use your purchases and your Kelms Rewards activity to build a profile of your preferences, and to choose by automated means the offers that we show you and send you.

This profiling is off until you consent. You can withdraw your consent at any time in your Kelms Financial profile, and ask our privacy officer which information was used.

Read [how we use your information](/privacy).`;

/**
 * Takes the place of the privacy policy in the deposit list. It covers transfers and tax
 * reporting, and says that no credit check is made.
 */
export const depositPrivacyPolicyEnglish = `#### Privacy Policy for your accounts

${SAMPLE}

We collect your name, contact details and date of birth, and a record of your deposits, payments and transfers. We use them to confirm who you are, run your accounts, prevent fraud and report interest to the tax authorities.

Opening an account involves no credit check. We do not sell your information.

We keep it for as long as the law requires. You can ask to see it or to have it corrected.

Read the [full privacy policy](/privacy).`;

/**
 * Takes the place of the partners text in the deposit list: the partner holds the guest's money
 * here instead of issuing a card.
 */
export const depositAckPartnersEnglish = `#### Our partners

${SAMPLE}

Kelm Dallowby is not a bank. Your money is held by our partner financial institution, and other companies help us to check your identity, print your card and process your transfers.

Each receives only the information that it needs for its part. Some of them work outside your province or outside Canada, where other laws apply.

See [who our partners are](/partners).`;
