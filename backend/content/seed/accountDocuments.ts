/*
 * Holds the fixed wording, pictures and settings of the account screens: the choices about
 * messages, the sign-up form's campaign, and the pages for deleting an account or asking for one's
 * information. It is plain data, built once on import, with `text` for short strings and `blocks`
 * for formatted passages, English first and French second. The resolvers match a document by its
 * `_type` with the first letter raised, so `featureAccountDeletePage` answers for
 * `FeatureAccountDeletePage`. They then read each member under the name of the requested field, so
 * a member renamed here no longer reaches the screen.
 */
import { blocks, type ContentDocument, localePicture, text } from '../documents.ts';

/**
 * The opt-in settings share one list but not one shape, and `_type` tells them apart. The first
 * two pair an `emailKey` with a `pushKey`, the boolean and enum settings have a single `key`, and
 * the privacy entry has no key, only a `view` label. Where the schema's field is abstract,
 * `__resolveType` builds the type name from `_type`, so an entry without it could not be resolved.
 * `enumStrings` are bare values without a translation, unlike the names beside them. In the
 * campaign text the line break parts the heading from the sentence below it.
 */
export const accountDocuments: readonly ContentDocument[] = [
  {
    _id: 'feature-account',
    _type: 'featureAccount',
    emailAndPushOptInSettings: [
      {
        _key: 'offers',
        _type: 'optInSettingEmailAndPush',
        emailKey: 'marketingEmail',
        pushKey: 'marketingPush',
        name: text('Offers and news', 'Offres et nouveautés'),
        description: text(
          'New flavours, and deals made for you.',
          'Nouvelles saveurs et offres choisies pour vous.',
        ),
      },
      {
        _key: 'points',
        _type: 'optInSettingEmailAndPush',
        emailKey: 'loyaltyEmail',
        pushKey: 'loyaltyPush',
        name: text('Points and rewards', 'Points et récompenses'),
        description: text(
          'When you can treat yourself, and before points expire.',
          'Quand vous pouvez vous gâter, et avant que vos points n’expirent.',
        ),
      },
      {
        _key: 'surveys',
        _type: 'optInSettingBoolean',
        key: 'surveyEmail',
        name: text('Surveys', 'Sondages'),
        description: text('Tell us how we did, now and then.', 'Donnez-nous votre avis, de temps à autre.'),
      },
      {
        _key: 'frequency',
        _type: 'optInSettingEnum',
        key: 'emailFrequency',
        enumStrings: ['weekly', 'monthly'],
        name: text('How often', 'Fréquence'),
        description: text('How often we may write to you.', 'Le rythme auquel nous pouvons vous écrire.'),
      },
      {
        _key: 'privacy',
        _type: 'optInPrivacyPreferences',
        name: text('Privacy', 'Confidentialité'),
        description: text('What we keep and why.', 'Ce que nous conservons et pourquoi.'),
        view: text('View', 'Consulter'),
      },
    ],
  },
  {
    _id: 'feature-account-form',
    _type: 'featureAccountForm',
    activeCampaigns: [
      {
        campaignId: 'campus',
        campaingBackgroundColor: { hex: '#f6d9b8' },
        shouldDisplayExtraFields: false,
        campaignImage: localePicture('scene-morning'),
        campaignImageAltText: text('Coffee and a breakfast muffin', 'Un café et un muffin déjeuner'),
        campaignText: blocks(
          '## Your first coffee is on us\nSign up during frosh week and find a free House Coffee in your offers.',
          '## Votre premier café est gratuit\nInscrivez-vous pendant la semaine d’accueil : un café maison vous attend dans vos offres.',
        ),
      },
    ],
  },
  {
    _id: 'feature-account-delete-page',
    _type: 'featureAccountDeletePage',
    headerText: text('Delete your account', 'Supprimer votre compte'),
    content: blocks(
      'We’ll delete your profile, saved cards and order history within 30 days. Points and offers are lost, and nobody can bring them back.\nSpend what is on your KelmCard first.',
      'Nous supprimerons votre profil, vos cartes enregistrées et vos commandes d’ici 30 jours. Vos points et vos offres seront perdus, sans retour possible.\nUtilisez d’abord le solde de votre KelmCard.',
    ),
    confirmButtonText: text('Delete my account', 'Supprimer mon compte'),
    cancelButtonText: text('Keep my account', 'Garder mon compte'),
    errorText: text(
      'We couldn’t delete your account. Please try again.',
      'Nous n’avons pas pu supprimer votre compte. Veuillez réessayer.',
    ),
  },
  {
    _id: 'feature-account-request-info-page',
    _type: 'featureAccountRequestInfoPage',
    headerText: text('Request your information', 'Demander vos renseignements'),
    content: blocks(
      'We’ll put together what we know about you and email you a link to it within 30 days.',
      'Nous rassemblerons ce que nous savons de vous et vous enverrons un lien par courriel d’ici 30 jours.',
    ),
    confirmButtonText: text('Request my information', 'Demander mes renseignements'),
    errorText: text(
      'We couldn’t send your request. Please try again.',
      'Nous n’avons pas pu envoyer votre demande. Veuillez réessayer.',
    ),
  },
];
