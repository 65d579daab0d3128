import type { IntlShape } from 'react-intl';
import type { MessageId } from '../locale/messageId';

interface SchemaFailure<ErrorType extends string> {
  errors: { type: ErrorType /** Begins with the field. */; path: string[] }[];
}

export interface FormSchema<Values, ErrorType extends string> {
  validate: (values: Values) => SchemaFailure<ErrorType> | undefined;
}

/** Makes a form's check from a schema: the message of each field that fails it, or its bare id. */
export const getFormErrorsForStruct =
  <Values, ErrorType extends string>(
    schema: FormSchema<Values, ErrorType>,
    messageIds: Record<ErrorType, MessageId>,
    formatMessage?: IntlShape['formatMessage'],
  ) =>
  (values: Values): Record<string, string> =>
    Object.fromEntries(
      (schema.validate(values)?.errors ?? []).map(({ type, path: [field = ''] }) => {
        const id = messageIds[type];
        return [field, formatMessage ? formatMessage({ id }) : id];
      }),
    );
