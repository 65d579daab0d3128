/**
 * Marks the label of a required input with an asterisk: 'Card' becomes 'Card *'.
 */
interface RequiredLabel {
  label?: string;
  required?: boolean;
}

export const getRequiredLabel = (label = '', required = false) => (required ? `${label} *` : label);

export const getDateInputLabel = ({ label, required }: RequiredLabel) => getRequiredLabel(label, required);
