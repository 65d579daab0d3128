// A browser can't change the brightness. The value is written to the page's root element, so that tests can read it.

const USUAL = 0.5;

export const getBrightnessAsync = async () => Number(document.documentElement.dataset.brightness ?? USUAL);

export async function setBrightnessAsync(brightness: number) {
  document.documentElement.dataset.brightness = String(brightness);
}

export const handBackBrightness = async () => undefined;
