/*
 * Hands on the kit's layout components, with Column and Row as second names for two stacks.
 */
import { kit } from '../../../kit';

export const { HStack, ScrollView, VStack, View } = kit;
export const Column = VStack;
export const Row = HStack;
