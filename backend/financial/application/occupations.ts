/*
 * Searches a fixed list of occupation types and job titles in English and French. The query picks
 * the language, filters whole lines by the words typed, and spreads each remaining line into one
 * entry per title. Options in the query can cut this to one sample per type or blank the titles.
 */
import type { OccupationCode } from '../../../src/vq-fs-app/api/table/customer/kyc.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { beginsWordsOf } from '../../services/places.ts';

/** Each line is an occupation type and its job titles. */
const occupations = {
  en: [
    ['Arts and media', 'Designer', 'Journalist', 'Musician'],
    ['Business and finance', 'Accountant', 'Financial adviser', 'Office administrator'],
    ['Construction and trades', 'Carpenter', 'Electrician', 'Plumber'],
    ['Education', 'Early childhood educator', 'Professor', 'Teacher'],
    ['Farming and natural resources', 'Farmer', 'Fisher', 'Forestry worker'],
    ['Food and hospitality', 'Baker', 'Cook', 'Server'],
    ['Health care', 'Nurse', 'Pharmacist', 'Physician'],
    ['Law and public service', 'Civil servant', 'Firefighter', 'Lawyer'],
    ['Retail and sales', 'Cashier', 'Sales representative', 'Store manager'],
    ['Science and technology', 'Engineer', 'Laboratory technician', 'Software developer'],
    ['Transport', 'Bus driver', 'Pilot', 'Truck driver'],
  ],
  fr: [
    ['Agriculture et ressources naturelles', 'Exploitation agricole', 'Foresterie', 'Pêche'],
    ['Arts et médias', 'Designer', 'Journaliste', 'Interprète'],
    ['Commerce et vente', 'Commis à la caisse', 'Gestionnaire de magasin', 'Responsable des ventes'],
    ['Construction et métiers', 'Charpenterie', 'Électricité', 'Plomberie'],
    ['Droit et fonction publique', 'Fonctionnaire', 'Juriste', 'Sécurité incendie'],
    ['Éducation', 'Enseignement scolaire', 'Enseignement supérieur', 'Petite enfance'],
    ['Finance et administration', 'Analyste', 'Comptable', 'Secrétaire'],
    ['Restauration et hôtellerie', 'Boulangerie', 'Cuisine', 'Service aux tables'],
    ['Santé', 'Médecin', 'Pharmacie', 'Soins infirmiers'],
    ['Sciences et technologies', 'Développement de logiciels', 'Génie', 'Technique de laboratoire'],
    ['Transport', 'Conduite d’autobus', 'Conduite de camion', 'Pilote'],
  ],
};

/**
 * This is added to each type while the results are built, so it isn't in the text that a search
 * looks through.
 */
const OTHER = { en: 'Other', fr: 'Autre' };

/** Finds types by their own words or those of a title. Titles come in the alphabet's order, "Other" among them. */
export function findOccupations(query: Record<string, string | undefined>): OccupationCode[] {
  // Every value but "fr", a missing one included, gives English.
  const language = query.language === 'fr' ? 'fr' : 'en';
  // A line matches as a whole: a search for "Teacher" returns all of Education, in the order Early
  // childhood educator, Other, Professor, Teacher. With `samplesOnly` just the first of these is
  // left. `typeOnly` empties the titles without merging entries, so it takes both options to get
  // one bare entry per type.
  const codes = occupations[language]
    .filter((line) => beginsWordsOf(line.join(' '), query.search ?? ''))
    .flatMap(([occupationType, ...titles]) =>
      [...titles, OTHER[language]]
        .sort((a, b) => a.localeCompare(b, language))
        .slice(0, query.samplesOnly ? 1 : undefined)
        .map((jobTitle) => ({ occupationType, jobTitle: query.typeOnly ? '' : jobTitle })),
    );
  // Finding nothing is an error for the caller, unlike in the address search, which returns an
  // empty list.
  if (codes.length === 0) throw new BadRequest('No occupation matches.', 404);
  return codes;
}
