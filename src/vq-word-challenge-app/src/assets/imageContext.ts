/*
 * Lets components look up a loaded picture by name, and picks the names that depend on a power-up
 * or the language.
 */
import { createContext, use } from 'react';
import { type Locale, LocaleEnum, type PowerUpType } from '../model/enums';
import type { ImageName } from './imageFiles';

/** Each picture's address on the phone. */
export type LoadedImages = Partial<Record<ImageName, string>>;

/**
 * `satisfies` makes the compiler demand an icon for each `PowerUpType`.
 */
const powerUpIcons = {
  powerupSingleLetter: 'MagnifyingGlassIcon',
  powerupMultiLetter: 'PaintbrushIcon',
  powerupFullWord: 'TargetIcon',
  kelmsRewardsPoints: 'MapleLeafIcon',
} as const satisfies Record<PowerUpType, ImageName>;

export const getPowerUpIcon = (type: PowerUpType) => powerUpIcons[type];
export const getGameLogo = (locale: Locale) => (locale === LocaleEnum.frCA ? 'GameLogoFr' : 'GameLogoEn');

export const lookUpImages = (loadedImages: LoadedImages) => ({
  loadedImages,
  // Gives `undefined` for a picture that isn't loaded, as in the default context.
  getImageUri: (name: ImageName) => loadedImages[name],
});

export const ImageContext = createContext(lookUpImages({}));

export const useImageContext = () => use(ImageContext);
