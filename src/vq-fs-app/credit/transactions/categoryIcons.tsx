/*
 * Chooses the icon for a credit transaction and sets it in a frame. Banking categories use one
 * table; purchases try the reward table, then the merchant table, then a general shopping icon. A
 * merchant's logo, where its address is given, replaces the purchase icon at the same size.
 */
import type { ComponentProps } from 'react';
import { Box, Icons, Image } from '@/vq-design-system/src';
import { BankingCategory, RewardsMerchantCategory } from '../../api/table/banking/creditTransactions';
import { getTestID } from '../../components/getTestID';

/**
 * Ties the tables below to the icon set, so a misspelt icon name does not compile.
 */
type IconName = keyof typeof Icons;

interface FrameProps {
  borderRadius?: string;
  size?: string;
}

/**
 * The remaining props are spread last and can override the size and centring set here.
 */
const Frame = ({ borderRadius = 'full', size = '6', ...props }: FrameProps & ComponentProps<typeof Box>) => (
  <Box
    width={size}
    height={size}
    borderRadius={borderRadius}
    alignItems="center"
    justifyContent="center"
    {...props}
  />
);

/**
 * A complete Record: a category added to the enum does not compile until it has an icon here.
 */
const BANKING_ICONS: Record<BankingCategory, IconName> = {
  MONEY_TRANSFER: 'MoneyTransfer',
  FEES: 'Fee',
  INTEREST: 'Interest',
  ATM: 'Atmwithdrawl',
  GIVEAWAY_CREDIT: 'StatementCredit',
  FEE_ADJUSTMENT: 'FeeAdjustment',
};

export function getIconFromCategory({ bankingCategory }: { bankingCategory: BankingCategory }) {
  // The type promises a match, but the value comes from data. The fallback keeps an unlisted
  // category from yielding an undefined component, which React cannot draw.
  const Icon = Icons[BANKING_ICONS[bankingCategory] ?? 'FeeAdjustment'];
  return <Icon />;
}

export function BankingCategoryIconComponent({
  bankingCategory,
  ...frame
}: FrameProps & { bankingCategory: BankingCategory }) {
  // Spread after the caller's frame props, so the colours and border chosen here win.
  const look =
    bankingCategory === BankingCategory.GIVEAWAY_CREDIT
      ? { backgroundColor: 'warning_1' }
      : { borderWidth: 1, borderColor: 'secondary_4' };
  return (
    <Frame {...frame} {...look} testID={getTestID('banking-category-icon')}>
      {getIconFromCategory({ bankingCategory })}
    </Frame>
  );
}

const REWARD_ICONS: Partial<Record<RewardsMerchantCategory, IconName>> = {
  KELMS: 'Store',
  GAS: 'Gas',
  ELECTRIC_VEHICLE: 'EvCharging',
  TRANSIT: 'Transit',
  GROCERIES: 'Groceries',
};

/**
 * Keyed by plain strings, so a lookup can miss and the caller needs a fallback.
 */
const MERCHANT_ICONS: Partial<Record<string, IconName>> = {
  APPAREL: 'Apparel',
  BOOKS: 'Books',
  ELECTRONICS: 'Electronics',
  ENTERTAINMENT: 'Entertainment',
  FLIGHTS: 'Flights',
  GYM: 'Gym',
  HARDWARE: 'Hardware',
  HOTELS: 'HotelsResorts',
  MUSIC: 'Music',
  PARKING: 'Parking',
  PETS: 'Pets',
  PHARMACY: 'Pharmacy',
  RESTAURANT: 'Restaurant',
  SOFTWARE: 'Software',
  TAXI: 'Taxi',
};

interface MerchantProps extends FrameProps {
  rewardsMerchantCategory: RewardsMerchantCategory;
  merchantCategory?: string;
}

/** A category that earns a bonus has its own icon; elsewhere the merchant's trade decides. */
export function getMerchantIconFromCategory({
  rewardsMerchantCategory,
  merchantCategory = '',
  ...frame
}: MerchantProps) {
  // GAS gives the Gas icon whatever the merchant category is. A reward category without an entry
  // falls through: with PETS it gives Pets, and with an absent or unknown merchant category it
  // gives Shopping.
  const Icon = Icons[REWARD_ICONS[rewardsMerchantCategory] ?? MERCHANT_ICONS[merchantCategory] ?? 'Shopping'];
  const isOurs = rewardsMerchantCategory === RewardsMerchantCategory.KELMS;
  return (
    <Frame
      {...frame}
      backgroundColor={isOurs ? 'primary' : 'secondary_6'}
      testID={getTestID('reward-category-image')}
    >
      <Icon color={isOurs ? 'white' : 'secondary'} />
    </Frame>
  );
}

export function RewardCategoryImageComponent({
  merchantLogoURL,
  ...merchant
}: MerchantProps & { merchantLogoURL?: string }) {
  // The logo does not pass through Frame, so the same defaults are repeated here to keep logos and
  // icons equal in size and shape.
  const { borderRadius = 'full', size = '6' } = merchant;
  if (!merchantLogoURL) return getMerchantIconFromCategory(merchant);
  return (
    <Image source={{ uri: merchantLogoURL }} alt=" " width={size} height={size} borderRadius={borderRadius} />
  );
}
