import type { ComponentType } from 'react';
import { AvatarExamples } from './examples/AvatarExamples';
import { BadgeExamples } from './examples/BadgeExamples';
import { ButtonExamples } from './examples/ButtonExamples';
import { CardExamples } from './examples/CardExamples';
import { ColorExamples } from './examples/ColorExamples';
import { ProgressExamples } from './examples/ProgressExamples';
import { SkeletonExamples } from './examples/SkeletonExamples';
import { TextExamples } from './examples/TextExamples';

/** The gallery's pages, by the name in their address. */
export const examples: Record<string, ComponentType> = {
  colors: ColorExamples,
  text: TextExamples,
  buttons: ButtonExamples,
  badges: BadgeExamples,
  cards: CardExamples,
  avatars: AvatarExamples,
  progress: ProgressExamples,
  skeleton: SkeletonExamples,
};
