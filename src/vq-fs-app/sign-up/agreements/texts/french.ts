/**
 * Holds the French agreements as Markdown, built like the English ones: a heading, the shared
 * notice, the paragraphs and a closing link. The paths start with /fr/, so they lead to French
 * pages and still have the leading slash that the agreements hook looks for. The notice uses curly
 * apostrophes, whereas a straight one would end its single-quoted string.
 */
const SAMPLE =
  '**Texte fourni à titre d’exemple.** Il tient lieu de document juridique et n’engage personne.';

/**
 * Used by both lists, like its English counterpart, so it speaks of cards and accounts together.
 * The 30 days of notice appear in both languages and have to agree.
 */
export const termsAndConditionsFrench = `#### Modalités de Finances Kelms

${SAMPLE}

Les présentes modalités s’appliquent lorsque vous utilisez Finances Kelms dans l’application Kelm Dallowby. Chaque carte et chaque compte font l’objet d’une convention distincte, que vous pourrez lire avant de l’accepter.

Vous devez résider au Canada et avoir atteint l’âge de la majorité dans votre province ou territoire. Les renseignements que vous nous donnez doivent être exacts et tenus à jour.

Ne communiquez à personne votre mot de passe ni vos codes de vérification. Avisez-nous sans tarder si vous croyez qu’une autre personne a utilisé votre compte.

Nous vous préviendrons 30 jours avant toute modification. Vous pouvez fermer votre profil en tout temps, une fois votre solde réglé.

Lisez les [modalités complètes](/fr/terms).`;

/**
 * Belongs to the credit list, since it covers card use, the study of applications and the credit
 * file. The deposit list has a policy of its own below.
 */
export const privacyPolicyFrench = `#### Politique de confidentialité de Finances Kelms

${SAMPLE}

Nous recueillons votre nom, vos coordonnées, votre date de naissance et l’historique d’utilisation de vos cartes. Ces renseignements servent à confirmer votre identité, à étudier vos demandes, à gérer vos comptes et à prévenir la fraude.

Avec votre permission, nous obtenons votre dossier auprès d’une agence d’évaluation du crédit. Nous ne vendons pas vos renseignements.

Nous les conservons aussi longtemps que la loi l’exige. Vous pouvez demander à les consulter ou à les faire corriger.

Lisez la [politique de confidentialité complète](/fr/privacy).`;

/**
 * Belongs to the credit list and names the partner as the card's issuer. Its paragraph on the
 * information shared is the same as in the deposit version.
 */
export const acknowledgePartnersFrench = `#### Nos partenaires

${SAMPLE}

Kelm Dallowby n’est pas une banque. Votre carte de crédit est émise par notre institution financière partenaire, et d’autres entreprises nous aident à vérifier votre identité, à produire votre carte et à traiter vos paiements.

Chacune ne reçoit que les renseignements dont elle a besoin. Certaines exercent leurs activités hors de votre province ou du Canada, où d’autres lois s’appliquent.

Consultez la [liste de nos partenaires](/fr/partners).`;

/**
 * The only French offers text, so it is shown to residents of Quebec and of other provinces, in
 * both lists. It already says that offers are chosen by automated means, which in English only the
 * Quebec version does.
 */
export const marketingOffersFrench = `#### Offres personnalisées

${SAMPLE}

Nous aimerions nous servir de vos achats et de votre participation au programme de récompenses pour choisir, de façon automatisée, les offres que nous vous présentons dans l’application et par courriel.

Vous pouvez retirer votre consentement en tout temps dans votre profil. Vos comptes fonctionneront comme avant.

Voyez [comment nous utilisons vos renseignements](/fr/privacy).`;

/**
 * Takes the place of the credit policy in the deposit list. Transfers and the reporting of
 * interest come in, and the credit file gives way to a statement that no credit check is made.
 */
export const depositPrivacyPolicyFrench = `#### Politique de confidentialité de vos comptes

${SAMPLE}

Nous recueillons votre nom, vos coordonnées, votre date de naissance et l’historique de vos dépôts, paiements et virements. Ces renseignements servent à confirmer votre identité, à gérer vos comptes, à prévenir la fraude et à déclarer vos intérêts aux autorités fiscales.

L’ouverture d’un compte n’entraîne aucune enquête de crédit. Nous ne vendons pas vos renseignements.

Nous les conservons aussi longtemps que la loi l’exige. Vous pouvez demander à les consulter ou à les faire corriger.

Lisez la [politique de confidentialité complète](/fr/privacy).`;

/**
 * Takes the place of the partners text in the deposit list, where the partner holds the money and
 * other companies process transfers.
 */
export const depositAckPartnersFrench = `#### Nos partenaires

${SAMPLE}

Kelm Dallowby n’est pas une banque. Votre argent est détenu par notre institution financière partenaire, et d’autres entreprises nous aident à vérifier votre identité, à produire votre carte et à traiter vos virements.

Chacune ne reçoit que les renseignements dont elle a besoin. Certaines exercent leurs activités hors de votre province ou du Canada, où d’autres lois s’appliquent.

Consultez la [liste de nos partenaires](/fr/partners).`;
