// biome-ignore-all lint/correctness/noReactNativeRawText: the controls set their text themselves
import ActionButton from '@/ui/buttons/ActionButton';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { Icon } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import { Frame } from './Frame';

const Dialogs = () => {
  const [Alert, openAlert] = useDialogModal();
  const [Question, ask] = useDialogModal({ showCancel: true });
  const [Notice, tell] = useDialogModal();
  return (
    <Example title="Dialogs">
      <ActionButton onPress={() => openAlert()}>One action</ActionButton>
      <ActionButton onPress={() => ask()}>Confirm or cancel</ActionButton>
      <ActionButton
        onPress={() =>
          tell({ title: 'Your store is closing', message: 'Order by 10 p.m. to pick up today.' })
        }
      >
        With an image and a way out
      </ActionButton>
      <Alert />
      <Question
        heading="Sign out?"
        body="Your cart stays on this phone."
        buttonLabel="Sign out"
        cancelLabel="Stay signed in"
      />
      <Notice
        image={<Icon variant="info" size="12" alignSelf="center" mt="6" />}
        buttonLabel="Order now"
        showCloseButton
      />
    </Example>
  );
};

export const DialogExamples = () => (
  <Frame>
    <Dialogs />
  </Frame>
);
