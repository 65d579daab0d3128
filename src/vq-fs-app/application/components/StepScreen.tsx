import type { ComponentProps, PropsWithChildren } from 'react';
import { VStack } from '@/vq-design-system/src';
import { Intro } from '../../components/content/Intro';
import { Footer } from '../../components/onboarding/Footer';
import { Header, type HeaderProps } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';

export interface StepScreenProps extends PropsWithChildren, Pick<HeaderProps, 'accountType'> {
  title: string;
  text?: string;
  header?: HeaderProps;
  /** The main button. A step whose choices move on by themselves has none. */
  action?: ComponentProps<typeof Footer>;
  /** The guest changes an earlier answer, so the main button reads "Save". */
  edit?: boolean;
}

/** The frame of an application's step. */
export const StepScreen = ({ accountType, title, text, header, action, edit, children }: StepScreenProps) => (
  <Screen
    header={<Header accountType={accountType} showChatbotButton {...header} />}
    footer={action && <Footer label={edit ? getCopy().applicationSteps.save : undefined} {...action} />}
  >
    <VStack space="4.5" flexGrow={1}>
      <Intro title={title}>{text}</Intro>
      {children}
    </VStack>
  </Screen>
);
