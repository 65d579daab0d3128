/** The user as the flag service knows it. Rules for who sees what read these fields. */
export interface FlagUser {
  key: string;
  anonymous?: boolean;
  /** Attributes that the service uses but doesn't keep. */
  privateAttributeNames?: string[];
  custom?: Record<string, unknown>;
  country?: string;
  email?: string;
  [attribute: string]: unknown;
}
