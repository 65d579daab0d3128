/*
 * Fixed choices and names for the account menu; the language selector switch works together with a
 * flag in useAccountSections, so true here isn't enough by itself to show that row.
 */
import { CustomEventNames } from '@/core/analytics/eventVocabulary';
import Styles from '@/ui/legacy-styles/styles';

export const ACCOUNT_LINKS_BORDER_COLOR = Styles.color.grey.five;
export const ACCOUNT_LINKS_DISPLAY_SECTION_HEADINGS = false;
export const ACCOUNT_LINKS_DISPLAY_LANGUAGE_SELECTOR = true;
export const ACCOUNT_DISPLAY_SIGN_UP_HEADLINE = false;
export const SUBMIT_FEEDBACK_INTL_KEY = 'submitFeedback';
export const POINTS_TITLE = 'points';
export const STATIC_PAGE_EVENT_NAME = CustomEventNames.BUTTON_CLICK_STATIC_PAGES;

export const isAccountActionsEnabled = () => true;
