/*
 * Offers two card products as a row of radio buttons and reports the picked one through `handler`.
 */
import { CardProduct } from '../../api/table/banking/cards';
import { RadioRow } from './RadioRow';

/**
 * Each pair is the label shown and the value handed to `handler`.
 */
const OPTIONS = [
  ['CREDIT card', CardProduct.CREDIT],
  ['PREPAID card', CardProduct.PREPAID],
] as const;

interface CardRadioButtonsProps {
  cardProduct?: CardProduct;
  handler: (cardProduct: CardProduct) => void;
}

export const CardRadioButtons = ({ cardProduct, handler }: CardRadioButtonsProps) => (
  <RadioRow<CardProduct> options={OPTIONS} selected={cardProduct} onSelect={handler} />
);
