import { useEffect } from 'react';
import { useIntl } from 'react-intl';

/** What the wizard's button says and does. */
export interface ModalCta {
  children: [label: string, price: string];
  onClick: () => void;
}

/** What the wizard hands the body of a product, so that the body can set the button. */
export interface CtaProps {
  addToOrder: (item?: unknown) => void;
  addToOrderText: string;
  currentPrice: string;
  setModalCta: (cta: ModalCta) => void;
}

/** The button goes on to the next step, and on the last one adds to the order. */
export function useModalCta({
  addToOrder,
  addToOrderText,
  currentPrice,
  incrementStep,
  isFinalStep,
  setModalCta,
}: CtaProps & { incrementStep: () => void; isFinalStep: boolean }) {
  const continueText = useIntl().formatMessage({ id: 'continue' });
  useEffect(() => {
    setModalCta(
      isFinalStep
        ? { children: [addToOrderText, currentPrice], onClick: addToOrder }
        : { children: [continueText, currentPrice], onClick: incrementStep },
    );
  }, [addToOrder, addToOrderText, continueText, currentPrice, incrementStep, isFinalStep, setModalCta]);
}
