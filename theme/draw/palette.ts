/** The pigments of every picture. */
export const ink = '#1a100c';
export const soot = '#2a1a13';

export const cinnabar = '#c23a22';
export const cinnabarDark = '#84220f';
export const cinnabarLight = '#e0644a';
export const azurite = '#2d6a8e';
export const azuriteDark = '#1b4561';
export const azuriteLight = '#7db4d2';
export const malachite = '#3f8265';
export const malachiteDark = '#245443';
export const malachiteLight = '#86c3a0';
export const ochre = '#b0773a';
export const ochreDark = '#74481f';
export const orpiment = '#e3b14c';
export const gold = '#d8b26a';
export const goldLight = '#f0d79c';
export const murex = '#75467f';
export const murexLight = '#c198d3';
export const shell = '#f5ecd6';
export const silk = '#e7dabb';
export const silkDark = '#cdb98d';
export const iron = '#6f7478';
export const ironLight = '#a9afb0';
export const ironDark = '#3d4145';
export const wood = '#8a5a33';
export const woodDark = '#573519';
export const woodLight = '#b98550';
export const skin = '#e9bf94';

/** The same pigment with white (above 0) or black (below 0) in it; 1 and -1 are pure. */
export function tone(colour: string, amount: number): string {
  const mixed = [1, 3, 5].map((at) => {
    const value = parseInt(colour.slice(at, at + 2), 16);
    return Math.round(amount < 0 ? value * (1 + amount) : value + (255 - value) * amount);
  });
  return '#' + mixed.map((value) => value.toString(16).padStart(2, '0')).join('');
}
