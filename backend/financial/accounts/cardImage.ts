/*
 * Lays a bank card's details out as an SVG and has sharp rasterise it, so the number, expiry and
 * security code leave as pixels, not as text.
 */
import sharp from 'sharp';
import { html } from '../../services/pages/page.ts';
import type { BankCard } from '../frame/bank.ts';

/** The back of the card, with its number, as a PNG. */
export function drawCard({ cardProduct, number, expiry, securityCode }: BankCard, holder: string) {
  // The drawing uses a 506 by 319 grid rendered at 1012 by 638, two pixels to the unit, so the
  // number's font size of 30 becomes 60 pixels.
  const { text } =
    html`<svg xmlns="http://www.w3.org/2000/svg" width="1012" height="638" viewBox="0 0 506 319">
    <rect width="506" height="319" rx="20" fill="${cardProduct === 'CREDIT' ? '#2b211c' : '#a3262a'}" />
    <rect y="34" width="506" height="52" fill="#000" opacity="0.45" />
    <g fill="#fff" font-family="DejaVu Sans, Helvetica, Arial, sans-serif">
      <text x="32" y="156" font-size="30" letter-spacing="2">${number}</text>
      <text x="32" y="198" font-size="13" opacity="0.8">EXP</text>
      <text x="32" y="224" font-size="22">${expiry}</text>
      <text x="150" y="198" font-size="13" opacity="0.8">CVC</text>
      <text x="150" y="224" font-size="22">${securityCode}</text>
      <text x="32" y="286" font-size="20">${holder.toUpperCase()}</text>
    </g>
  </svg>`;
  return sharp(Buffer.from(text)).png().toBuffer();
}
