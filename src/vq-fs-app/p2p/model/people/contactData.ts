/** A person who can be paid, asked for money, or take part in a split. */
export interface ContactData {
  /** A member's `kelmpayId`; for a person to invite, their ten digits or e-mail address. */
  id: string;
  name: string | null;
  /** Without the "@". */
  kelmPayUsername: string | null;
  email: string | null;
  tel: string | null;
  /** The address of a picture. */
  avatar: string | null;
  /** Not a member yet: a transfer invites them. */
  isNewUser: boolean;
  /** Addressed by e-mail or phone in place of `id`. */
  phoneBookContact: boolean;
  /** Their share of a split bill, in dollars. */
  portion?: number;
}
