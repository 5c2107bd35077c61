import { readName, readNames } from '../names';
import { pick, shuffle, type Random } from '../random';
import type { LocalName } from '../types';

/** The words for street names: Dutch stems, and French words after "Rue". */
const THINGS = readNames(`
Kerk|de l'Église; Molen|du Moulin; Linden|des Tilleuls; Beuken|des Hêtres; Eiken|des Chênes
Wilgen|des Saules; Populieren|des Peupliers; Kastanje|du Marronnier; Berken|des Bouleaux
Notelaar|du Noyer; Kersen|des Cerisiers; Appel|des Pommiers; Rozen|des Roses; Tulpen|des Tulipes
Lelie|du Lys; Klaver|du Trèfle; Heide|de la Bruyère; Weide|de la Prairie; Veld|des Champs
Bron|de la Source; Beek|du Ruisseau; Vijver|de l'Étang; Brug|du Pont; Sluis|de l'Écluse; Haven|du Port
Vis|aux Poissons; Zout|au Sel; Boter|au Beurre; Kaas|au Fromage; Koren|au Blé; Hout|au Bois
Kolen|au Charbon; Smids|du Forgeron; Wevers|des Tisserands; Bakkers|des Boulangers
Brouwers|des Brasseurs; Kuipers|des Tonneliers; Leerlooiers|des Tanneurs; Klokken|des Cloches
Toren|de la Tour; Kasteel|du Château; Abdij|de l'Abbaye; Klooster|du Couvent; Kapel|de la Chapelle
School|de l'École; College|du Collège; Bibliotheek|de la Bibliothèque; Post|de la Poste
Station|de la Gare; Ster|de l'Étoile; Zonne|du Soleil; Maan|de la Lune; Wind|du Vent; Noorder|du Nord
Ooster|de l'Est; Wester|de l'Ouest; Leeuwerik|de l'Alouette; Merel|du Merle; Zwaluw|de l'Hirondelle
Nachtegaal|du Rossignol; Reiger|du Héron; Zwanen|des Cygnes; Vossen|du Renard; Herten|du Cerf
Hazen|du Lièvre; Egel|du Hérisson; Leeuwen|du Lion; Ever|du Sanglier; Vrede|de la Paix
Vrijheid|de la Liberté; Eendracht|de la Concorde; Toekomst|de l'Avenir; Arbeid|du Travail
Mei|du Premier Mai; Oogst|de la Moisson; Wijngaard|de la Vigne
`);
const FIRST = readNames(`
Adèle; Alfons; Alma; Arthur; Bertha; Camille; Clara; Constant; Edmond; Elisa; Emiel; Félix; Gabrielle
Gustaaf; Hélène; Henri; Irma; Jules; Laura; Léon; Lucie; Marcel; Maria; Nestor; Octaaf; Paula; Rosalie
Théo; Victorine; Willem
`);
const LAST = readNames(`
Aerdenhout; Baekelmans; Bastenier; Colpaert; Crombeke; Daelemans; Delvigne; Dewachter; Fontaine
Goethals; Grandjean; Haesebrouck; Hennebert; Jacquemin; Kerremans; Lambrecht; Lefranc; Maeterveld
Marissens; Nottebaert; Ooghe; Paternotte; Quintyn; Raskin; Renardeau; Sablon; Schoonjans; Stassart
Tavernier; Thibaut; Uytterhaegen; Vandamme; Verbrugghen; Vercauteren; Wauters; Willemot; Ysebaert
Zeebroek
`);

/** Dutch endings and French beginnings, for short and for long streets. */
const SHORT = readNames('straat|Rue; straat|Rue; straat|Rue; hof|Clos; weg|Chemin').map(readName);
const LONG = readNames('straat|Rue; straat|Rue; laan|Avenue; laan|Avenue; dreef|Drève').map(readName);

/** Creates unique street names for a town. */
export const createStreetNames = (random: Random): ((length: number) => LocalName) => {
  const people = shuffle(
    FIRST.flatMap(first => LAST.map(last => `${first} ${last}`)),
    random,
  );
  const taken = new Set<string>();
  return length => {
    for (let tries = 0; tries < 12; tries++) {
      const type = pick(length > 260 ? LONG : SHORT, random);
      const person = random() < 0.55 ? people.pop() : undefined;
      const { nl, fr } = readName(person ?? pick(THINGS, random));
      const name = { nl: `${nl}${type.nl}`, fr: `${type.fr} ${fr}` };
      if (taken.has(name.nl)) continue;
      taken.add(name.nl);
      return name;
    }
    return { nl: '', fr: '' };
  };
};
