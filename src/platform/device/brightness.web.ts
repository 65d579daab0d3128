// A browser can't light the screen. The page's root element carries the value, so that it can be looked at.

const USUAL = 0.5;

export const getBrightnessAsync = async () => Number(document.documentElement.dataset.brightness ?? USUAL);

export async function setBrightnessAsync(brightness: number) {
  document.documentElement.dataset.brightness = String(brightness);
}

export const handBackBrightness = async () => undefined;
