import { useField } from 'formik';
import type { ReactNode } from 'react';
import { FormikCheckbox, FormikFormControl, HStack, Pressable } from '@/universal-components';
import { FieldContainer } from './signUpParts';

interface OptInProps {
  name: string;
  /** What a screen reader says at the checkbox. */
  accessibilityLabel: string;
  /** The label. It stands beside the checkbox because it may contain links, which couldn't be reached inside one. */
  children: ReactNode;
}

export function OptIn({ name, accessibilityLabel, children }: OptInProps) {
  const [{ value }, , { setValue, setTouched }] = useField<boolean>(name);
  const toggle = () => {
    setTouched(true, false);
    setValue(!value);
  };
  return (
    <FieldContainer>
      <FormikFormControl name={name}>
        <HStack alignItems="center" minHeight={44}>
          <FormikCheckbox accessibilityLabel={accessibilityLabel} testID={`signup-${name}`} />
          <Pressable
            flex={1}
            alignSelf="stretch"
            justifyContent="center"
            accessibilityRole="none"
            accessible={false}
            tabIndex={-1}
            onPress={toggle}
          >
            {children}
          </Pressable>
        </HStack>
      </FormikFormControl>
    </FieldContainer>
  );
}
