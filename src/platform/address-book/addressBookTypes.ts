/** An entry of the address book, with numbers and addresses as its owner wrote them. */
export interface DeviceContact {
  name: string;
  phones: string[];
  emails: string[];
}

/** Why the app asks. iOS shows the text of the app's configuration in its place. */
export interface AccessExplanation {
  title: string;
  message: string;
  buttonNegative: string;
  buttonPositive: string;
}
