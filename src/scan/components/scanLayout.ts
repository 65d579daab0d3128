/*
 * Gathers the styled building blocks for the scan screens, as presets of the shared components
 * without state or logic. Sizes given with base and md depend on the screen width:
 * MobileOnlyContent, for example, is laid out at base and gone from md upwards.
 */
import { Box, Divider, Header, primitive, ScrollView } from '@/universal-components';

/**
 * Shared by the three headings, which spread it first, so a property they name themselves would
 * win over it.
 */
const brown = { color: primitive.vq.$coffeeBrown, m: '0', textAlign: 'center' } as const;

export const Container = ScrollView.withConfig({ flex: 1, px: '20px', mb: { base: '2', md: '0' } });
export const MobileOnlyContent = Box.withConfig({ width: 'full', display: { base: 'flex', md: 'none' } });
export const ContentBlock = Box.withConfig({ width: 'full', alignItems: 'center' });
export const HeaderContainer = Box.withConfig({ my: '$4', alignItems: 'center', maxWidth: 'full' });
export const TextButtonsWrapper = Box.withConfig({ width: 'full' });
export const FullLineSeparator = Divider.withConfig({ width: 'full', bg: 'token.border-color-default' });

export const Heading = Header.withConfig({ ...brown, variant: 'headerOne' });
export const SubHeading = Header.withConfig({ ...brown, variant: 'headerThree', fontWeight: 'normal' });
export const CardNumber = Header.withConfig({ ...brown, variant: 'headerTwo', fontFamily: 'heading' });

export const QRCodeWrapper = Box.withConfig({ alignSelf: 'center', bg: 'white', rounded: 6, mb: '$4' });
export const QRCodeContainer = Box.withConfig({ bg: 'white', rounded: 10, p: '0.5' });
