import { readName, readNames } from '../names';
import { shuffle, type Random } from '../random';
import type { LocalName } from '../types';

const IN_TOWN = readNames(`
Oude Markt|Vieux Marché; Vismarkt|Marché aux Poissons; Justitiepaleis|Palais de Justice
Stadhuis|Hôtel de Ville; Stadsschouwburg|Théâtre communal; Bibliotheek|Bibliothèque
Sint-Annakerk|Église Sainte-Anne; Academie|Académie; Conservatorium|Conservatoire
Kruidtuin|Jardin des Plantes; Zwembad|Piscine; Sportpaleis|Palais des Sports
Ziekenhuis Sint-Lucas|Hôpital Saint-Luc; Begijnhof|Béguinage; Waterpoort|Porte d'Eau; Arsenaal|Arsenal
Tramstelplaats|Dépôt des trams; Gasfabriek|Usine à Gaz; Brouwerij De Haan|Brasserie du Coq
Oude Slachthuizen|Anciens Abattoirs; Boerenkrijg|Guerre des Paysans; Zavelput|Sablière
Hoge Brug|Haut Pont; Ketelbrug|Pont de la Chaudière; Jachthaven|Port de Plaisance
Containerhaven|Port à conteneurs; Veiling|Criée; Campus Noord|Campus Nord
Technische School|École technique; Tuinwijk|Cité-Jardin; Kapelleke|Petite Chapelle
Drie Linden|Trois Tilleuls; Vier Winden|Quatre Vents; De Zwaan|Le Cygne; De Gouden Leeuw|Le Lion d'Or
Kerkhof|Cimetière; Watertoren|Château d'Eau; Molenhoek|Coin du Moulin; Heuvelrug|Crête; Kazerne|Caserne
Vliegplein|Champ d'Aviation; Rozengaard|Roseraie; Hof ter Eiken|Clos des Chênes
Oude Statie|Ancienne Gare; Steenbakkerij|Briqueterie; Papiermolen|Moulin à Papier; Glasblazerij|Verrerie
Weverij|Tissage; IJskelder|Glacière; Hippodroom|Hippodrome; Velodroom|Vélodrome; Sint-Jozef|Saint-Joseph
Sint-Godelieve|Sainte-Godelieve; Vogelenzang|Chant d'Oiseau; Lange Haag|Longue Haie
Zeven Bunder|Sept Bonniers; Koekoek|Coucou; Kattenberg|Mont aux Chats; Wolvenhoek|Coin du Loup
Bosrand|Orée du Bois; Beekdal|Vallée du Ruisseau; Hazenveld|Champ du Lièvre
Nieuwe Wijk|Nouveau Quartier; Ambachtszone|Zone artisanale; Wetenschapspark|Parc scientifique
Parking Zuid|Parking Sud; Parking Noord|Parking Nord; Ringwinkels|Galeries du Ring
Expohal|Halle des Expositions; Melkerij|Laiterie; Koningsmolen|Moulin Royal; Hopveld|Houblonnière
Kastanjedal|Val des Marronniers; Lindeplein|Place des Tilleuls; Oude Tol|Ancien Octroi
Zandpoort|Porte de Sable; Vestingmuur|Remparts; Sint-Elooi|Saint-Éloi; Oude Post|Ancienne Poste
Blekerij|Blanchisserie; Muziekplein|Place de la Musique; Zonnebloem|Tournesol; Rode Poort|Porte Rouge
Witte Brug|Pont Blanc; Lakenhal|Halle aux Draps; Kaaimuur|Mur du Quai; Duivenhoek|Coin des Pigeons
Hopmarkt|Marché au Houblon; Kruisveld|Champ de la Croix
`);

const IN_THE_COUNTRY = readNames(`
Place; Église; École; Pont; Carrefour; Cimetière; Ferme du Try; Calvaire; Terrain de football
Salle communale; Moulin; Chapelle; Quatre Bras; Château; Vieux Tilleul; Lavoir; Scierie; Étang; Fontaine
Haut du Village
`);

interface StopNames {
  inTown(): LocalName;
  inVillage(village: string): LocalName;
}

/** Creates stop names that are unique in the city and in each village. */
export const createStopNames = (random: Random): StopNames => {
  const town = shuffle(IN_TOWN, random);
  const country = new Map<string, string[]>();
  let spare = 0;
  return {
    inTown: () => readName(town.pop() ?? `Halte ${++spare}|Arrêt ${spare}`),
    inVillage(village) {
      const names = country.get(village) ?? IN_THE_COUNTRY.toReversed();
      country.set(village, names);
      return readName(`${village} ${names.pop() ?? `Arrêt ${++spare}`}`);
    },
  };
};
