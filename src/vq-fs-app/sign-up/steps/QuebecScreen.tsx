/*
 * Draws the Quebec residency question as a radio group inside the common sign-up step. It keeps no
 * state: the caller owns the selected option, learns of a new one through didSelectOption, and
 * decides when the footer button works.
 */
import type { ReactNode } from 'react';
import { Radio } from '@/vq-design-system/src';
import { Intro } from '../../components/content/Intro';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { SignUpStep } from '../components/SignUpStep';
import { SignUpStepIndex } from '../components/SignUpStepIndex';
import { QuebecResidencyOptions } from '../model/signUpConstants';

interface QuebecScreenProps {
  copy: { heading: string; description: string };
  headerCopy: string;
  buttonCopy: string;
  /**
   * Undefined until the guest chooses, and then no radio is marked as selected.
   */
  selectedOption?: QuebecResidencyOptions;
  didSelectOption: (option: QuebecResidencyOptions) => void;
  isFooterButtonEnabled: boolean;
  onFooterButtonPress: () => void;
  /**
   * Also disables the radios, so the answer can't change while it is being saved.
   */
  isLoading: boolean;
  onPressClose: () => void;
  /** Stands in place of the step counter. */
  useStepIndex?: ReactNode;
}

/**
 * The useStepIndex prop is renamed here because it holds a node to render and isn't a hook.
 */
export function QuebecScreen({
  copy,
  selectedOption,
  isLoading,
  useStepIndex: stepIndex,
  ...props
}: QuebecScreenProps) {
  // Undefined or null brings up the default counter at step 5. Each option's value doubles as the
  // key of its label in Global.Button, so a new option needs a label there too.
  return (
    <SignUpStep
      testID={getTestID('signup-step-quebec')}
      title={props.headerCopy}
      footerButtonText={props.buttonCopy}
      disableFooterButton={!props.isFooterButtonEnabled}
      isLoading={isLoading}
      onFooterButtonPress={props.onFooterButtonPress}
      onPressClose={props.onPressClose}
    >
      {stepIndex ?? <SignUpStepIndex index={5} />}
      <Intro title={copy.heading}>{copy.description}</Intro>
      <Radio.Group
        nativeID="quebecResidencyOptions"
        accessibilityLabel={copy.heading}
        value={selectedOption}
        rowGap="3"
      >
        {Object.values(QuebecResidencyOptions).map((option) => (
          <Radio
            key={option}
            testID={getTestID(`quebec-residency-option-${option.toLowerCase()}`)}
            value={option}
            selectedValue={selectedOption}
            onPress={props.didSelectOption}
            isDisabled={isLoading}
            p="4"
            bg="surface_2"
            borderRadius="md"
            borderWidth={1}
            borderColor={option === selectedOption ? 'secondary' : 'secondary_5'}
          >
            {getCopy().Global.Button[option]}
          </Radio>
        ))}
      </Radio.Group>
    </SignUpStep>
  );
}
