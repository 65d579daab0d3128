/*
 * Turns compact strings into the level sets of the events. Each call of event splits its sizes at
 * the spaces, and a size's place in the string becomes its level number, counted from 1. That
 * number also picks the extra demands for a level, if there are any. The theme is split in the
 * same way into the words for the anchors, and the language follows from the start of the path.
 * The finished sets stand in events in the order of the calls.
 */
import { type LevelSet, size, type Target } from '../target.ts';

/** A size with a star has a second word that uses the whole wheel. */
function event(
  path: string,
  sizes: string,
  theme: string,
  more: Record<number, Partial<Target>> = {},
): LevelSet {
  // The ninth size of the first event, 6/10/10x8*, becomes 6 letters, 10 words, 10 rows, 8 columns
  // and hasAnagram true. The star has to go before size reads the text, or the columns would be
  // NaN. Without a star hasAnagram is false, not left open. Extras are spread last and so win, and
  // a level without extras spreads undefined, which adds nothing. Sizes need exactly one space
  // between them, as a second one would yield an empty text and a target of 0 letters and 0 words.
  return {
    path: `events/${path}`,
    language: path.startsWith('fr') ? 'fr' : 'en',
    targets: sizes
      .split(' ')
      .map((text, index) =>
        size(text.replace('*', ''), { hasAnagram: text.endsWith('*'), ...more[index + 1] }),
      ),
    theme: theme.toUpperCase().split(' '),
  };
}

/**
 * An anchor uses the whole wheel and comes from the theme, so a theme needs words as long as each
 * wheel in its sizes: the wheel of four that opens en_CA/pumpkin_spice_2023 has pear, leaf, corn
 * and pies. Themes are merely put in capitals, so French words stand here without accents, as
 * toCapitals in vocabulary.ts would spell them. Numbered extras must move with their size: in
 * back_to_school_2023 the 10 belongs to 5/5/8x5*, which thus asks for both an anagram and a nested
 * word.
 */
export const events: readonly LevelSet[] = [
  event(
    'en_CA/halloween_2023',
    '5/7/9x6 6/4/6x4 5/9/8x8 5/4/5x6 7/7/8x8 7/6/6x7 6/4/6x7 7/10/10x7 6/10/10x8* 5/4/5x5 7/8/8x7 7/10/10x9 7/12/10x10 7/5/7x6 7/12/10x8',
    'ghost scare treat witch broom masks candy raven beast spider scream goblin treats sweets potion spirit scared fright costume monster haunted lantern spiders vampire phantom candies potions pirates screams goblins pumpkin',
  ),
  event(
    'en_CA/hockey_season_2023',
    '7/7/9x8 6/5/5x6 6/9/9x6 5/6 7/9 6/11/9x10 7/8/8x7 5/7/7x6 6/12/10x10*',
    'skate score blade arena coach teams goalie helmet player skates skater scores trophy assist league period blades titles medals penalty players skaters captain periods defence playoff helmets',
  ),
  event(
    'en_CA/hearty_bowls_2023',
    '5/5 6/7 7/8/6x9 7/9/8x10 7/7/9x9 7/12/10x10 7/10/10x9 5/3/5x4 7/12',
    'beans broth spoon grain onion sauce grains carrot hearty simmer tomato flavour lentils noodles chicken carrots roasted steamed spinach savoury protein grilled recipes',
  ),
  event(
    'en_CA/national_coffee_day_2023',
    '6/6/6x8 7/6/6x7 7/7/7x10',
    'filter brewed aromas coffee roasts barista roasted grinder brewing morning',
  ),
  event(
    'en_CA/pumpkin_spice_2023',
    '4/3/5x4 6/6/8x6 7/10/6x9 5/3/5x4 7/7/9x7 7/9/9x9 5/7/8x8* 6/8 6/10/9x7 5/3/4x5 7/8/8x9 7/9/9x9 6/10/8x9 5/6/7x6 7/11/9x9',
    'pear leaf corn pies spice apple maple pecan clove cider pears acorn gourd tarts dates nutmeg ginger cloves spices apples pecans leaves pastry acorns grapes spiced harvest pumpkin orchard caramel sweater dessert walnuts berries carrots seasons custard roasted turnips',
  ),
  event(
    'en_CA/xmas_2023',
    '7/9/9x9 6/5/6x8 5/4/6x4 6/7/8x8 6/9/8x9 7/11/10x10 7/7/10x7 6/10/9x8 7/11/9x8 5/7/8x7 6/9/10x9 7/12/9x9',
    'carol angel bells feast stars gifts scarf tinsel wreath sleigh carols candle winter lights angels present garland mittens candles sweater snowman holiday festive cookies wreaths parties',
  ),
  event(
    'en_US/back_to_school_2023',
    '4/3/5x4 7/5/6x9 7/5/5x7 5/4/5x6 7/11/9x9 7/9/7x9 7/6/8x5 7/12/10x10 6/8 5/5/8x5* 7/5/7x7 7/11/8x9 6/11/9x8 7/4/7x5 7/12/9x10',
    'desk math read team notes teams learn ruler class grade study teach paper pencil lesson eraser grades campus course teacher student history science reading lecture lessons pencils diploma algebra library subject chapter project courses erasers markers',
    {
      5: { nested: { length: 3, at: 'end', across: false } },
      8: { nested: { length: 3, at: 'start', across: false } },
      10: { nested: { length: 4, at: 'start', across: true } },
      13: { nested: { length: 3, at: 'start', across: false } },
    },
  ),
  event(
    'fr_CA/halloween_2023',
    '5/7/6x9 7/8/10x9 7/9/6x9 6/4/7x8 7/9/10x8 7/5/9x6 7/4/7x7 7/7/6x9 6/10/8x10* 6/3/5x6 7/10/8x9 7/10/10x8 7/11/9x10 6/6/7x8 7/11/9x9',
    'balai ombre sorts toile magie crane ogres masque potion bonbon courge pirate esprit ombres toiles cranes manoir minuit fantome monstre costume sorcier vampire potions pirates courges spectre octobre esprits masques frisson deguise mystere corbeau',
  ),
  event(
    'fr_CA/hockey_season_2023',
    '6/9/8x8 5/7/8x5 6/11/10x9 6/10/10x9 6/5/7x7* 7/12/10x9 7/10/9x10 6/4/5x6 7/12/9x10*',
    'glace patin coupe filet arena baton patins equipe casque joueur saison lancer partie centre series points glaces filets coupes ailier gardien arbitre patiner trophee periode parties lancers centres joueurs',
  ),
  event(
    'fr_CA/hearty_bowls_2023',
    '6/8/8x7 5/4/5x5 7/10/9x8 7/11/10x9 7/4/6x7 6/12/10x10 6/12/10x10 6/3/5x6 7/12/9x10',
    'soupe sauce repas feves cuire poulet tomate legume saveur potage salade soupes sauces grains poivre persil navets carotte legumes mijoter epinard haricot tomates recette portion poulets potages',
  ),
  event(
    'fr_CA/national_coffee_day_2023',
    '6/8/6x9 7/6/8x6 6/9/6x9',
    'grains filtre aromes tasses sucres matins mouture infuser barista',
  ),
  event(
    'fr_CA/pumpkin_spice_2023',
    '5/5/7x6 7/9/8x9 7/10/9x8 5/7/8x7 7/8/9x8 7/9/9x8 5/9/9x8 7/7/9x6 7/8/10x8 5/7/5x8 6/9/9x7* 7/10/10x10 7/9/9x9 6/7/8x6 7/11/9x9',
    'tarte poire sucre epice pomme sirop cidre pates dorer creme tartes poires erable verger courge farine epices gateau recolte automne muscade caramel erables dessert courges vergers compote biscuit moisson galette praline raisins saveurs feuille',
  ),
  event(
    'fr_CA/xmas_2023',
    '7/6/8x5 7/8/10x8 4/3/4x4 6/12/10x8 7/8/6x9 7/9/10x9 6/9/8x9 7/9/7x10 7/12/10x9 6/10/8x10 6/10/8x10 7/10/9x9*',
    'fete ange amis etoile sapins cadeau lutins festin chants boules rubans decors patins etoiles cadeaux chorale mitaine famille lumiere flocons dessert present parents decorer foulard invites souper soirees',
  ),
];
