/** The chain's own colours. They look the same by day and by night. */
export const brandColors = {
  coffeeBrown: 'rgb(63,32,33)',
  alwaysRed: '#C8102E',
  alwaysRedDark: '#990C23',
  donutCream: 'rgb(221,203,164)',
  donutCreamLight: 'rgb(249,245,238)',
  white: '#FFFFFF',
  black: '#000000',
} as const;

/**
 * One colour scheme. `ink` is what things are written and drawn with, from strong to faint; `surface` is what they
 * lie on. Text is written in the first three inks: they keep a contrast of 4.5 on every surface.
 */
export interface Scheme {
  readonly ink: {
    readonly strong: string;
    readonly soft: string;
    readonly muted: string;
    /** For borders and marks, never for text that must be read. */
    readonly faint: string;
    /** Outlines of fields and boxes: a contrast of 3 on page and card. */
    readonly border: string;
    readonly hairline: string;
    readonly tint: string;
  };
  readonly surface: {
    readonly page: string;
    readonly raised: string;
    readonly card: string;
    readonly placeholder: string;
    readonly band: string;
  };
  /** `fill` lies under white text, `text` stands on a surface. */
  readonly accent: {
    readonly fill: string;
    readonly fillPressed: string;
    readonly text: string;
    readonly textPressed: string;
  };
  readonly success: string;
  readonly successTint: string;
  readonly warning: string;
  readonly warningTint: string;
  /** The warning's hue, written as text. */
  readonly warningText: string;
  readonly error: string;
  readonly errorTint: string;
  readonly focus: string;
  /** Two hues for decoration. */
  readonly glaze: string;
  readonly lake: string;
}

export const daylight: Scheme = {
  ink: {
    strong: '#3F2021',
    soft: '#65494A',
    muted: '#755E5C',
    faint: '#87746F',
    border: '#9A8780',
    hairline: '#E6DDD4',
    tint: '#EFE7DC',
  },
  surface: {
    page: '#F9F5EE',
    raised: '#FFFFFF',
    card: '#FFFFFF',
    placeholder: '#EBE3D9',
    band: '#F6EFE4',
  },
  accent: { fill: '#C8102E', fillPressed: '#990C23', text: '#C8102E', textPressed: '#990C23' },
  success: '#1B7446',
  successTint: '#E3F2E8',
  warning: '#F6B73C',
  warningTint: '#FDF1D8',
  warningText: '#855600',
  error: '#B42318',
  errorTint: '#FCE8E4',
  focus: '#0A66C2',
  glaze: '#E77A9B',
  lake: '#2B7F87',
};

export const night: Scheme = {
  ink: {
    strong: '#FAF3EA',
    soft: '#DFD2C8',
    muted: '#BEADA5',
    faint: '#9C8A84',
    border: '#88746E',
    hairline: '#4C3A36',
    tint: '#3B2B28',
  },
  surface: {
    page: '#1B1211',
    raised: '#281B19',
    card: '#322320',
    placeholder: '#46352F',
    band: '#3D2C28',
  },
  accent: { fill: '#D92B45', fillPressed: '#B81D36', text: '#FF929B', textPressed: '#FFB9BF' },
  success: '#62C792',
  successTint: '#20372A',
  warning: '#F6B73C',
  warningTint: '#44341A',
  warningText: '#F8C768',
  error: '#FF9184',
  errorTint: '#4A2520',
  focus: '#86BDFF',
  glaze: '#F09DB6',
  lake: '#74C2C9',
};
