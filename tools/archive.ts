/*
 * Checks the rule tables against each other and packs them, one JSON document for each, into a
 * zip. findFaults goes over the tables twice: it first gathers their keys, then looks up what the
 * rows name among them. buildArchive throws when a fault is found, so faulty tables yield no
 * archive. Run as a program, this builds the archive in memory and prints its size and counts, but
 * writes no file.
 */
import { pathToFileURL } from 'node:url';
import { strToU8, zipSync } from 'fflate';
import { rules } from '../data/rules/index.ts';
import { ruleTables, type RuleTable } from '../src/rules/ruleTables.ts';

type Row = Record<string, unknown>;
/**
 * A table is either a list of rows or one single object, hence the unknown.
 */
type Tables = Record<string, unknown>;

/** Fields that name a row of another table; 0 and less name none. Costs in items and needed buildings and sciences are found by their form. */
const references: Partial<Record<RuleTable, Record<string, RuleTable[]>>> = {
  general_condition: { nFly: ['general_condition'], nEvil: ['general_condition'], nSky: ['general_condition'], nArms: ['arms'] },
  general_task: { nGen: ['general_condition'] },
  battlealliance_task: { nGenID: ['general_condition'] },
  skill_condition: { nPic: ['prop'] },
  unique_skill_condition: { nPtype: ['prop'] },
  pet_condition: { nPic: ['prop'], nFlyType: ['pet_condition'] },
  pet_skill: { nType: ['prop'] },
  pet_adopt_condition: { nNextType: ['pet_adopt_condition'] },
  god_beast_condition: { nPropType: ['prop'] },
  union_attack_upgrade: { nPropType: ['prop'] },
  equip: { nType: ['prop'] },
  equip_upgrade: { nPropType: ['prop'] },
  horse_equip: { nType: ['prop'] },
  horse_equip_upgrade: { nPropType: ['prop'] },
  wing_condition: { nType: ['prop'] },
  god_equip_condition: { nType: ['prop'] },
  skill_merge: { nSkill: ['prop'], nType2: ['prop'], nRes: ['prop'] },
  pet_merge: { nPet: ['prop'], nType2: ['prop'], nRes: ['prop'] },
  secret_merge: { nType: ['prop'], nPType: ['prop'] },
  material: { nType: ['prop'], nBuilding: ['building_condition'] },
  material_forge: { nType: ['prop'] },
  material_merge: { nType1: ['material'], nType3: ['prop'] },
  equip_merge: { nBook: ['material'], nMat: ['material'], nTreasure: ['material'], nBuilding: ['building_condition'] },
  treasure: { nType: ['prop'] },
  vip: { nType: ['prop'] },
  hot_prop: { nType: ['prop'] },
  exchange_prop: { nType: ['prop'] },
  exchange_evil_prop: { nType: ['prop'] },
  store_prop: { nType: ['prop', 'horse_condition'] },
  god_evil_npc: { nGen: ['general_condition'], nEquip: ['prop'] },
  princess: { nSkill: ['princess_skill'] },
  earlymorning_events: { officerId: ['earlymorning_officers'] },
};

/** Everything wrong with the tables, each line with its table and row. */
export function findFaults(tables: Tables): string[] {
  const faults: string[] = [];
  const keys = new Map<string, Set<string>>();
  // Several key fields are joined by an underscore, so the values 3 and 5 give 3_5. A table
  // without key fields gives the empty string, which the messages below replace by the row's
  // position.
  const keyOf = (name: RuleTable, row: Row) => ruleTables[name].key?.map((field) => row[field]).join('_') ?? '';

  // All keys must be known before the first reference is looked up, since a row may name one in a
  // table that comes later.
  for (const [name, rows] of Object.entries(tables) as [RuleTable, Row[]][]) {
    if (!Array.isArray(rows)) continue;
    const seen = new Set<string>();
    for (const [i, row] of rows.entries()) {
      const key = keyOf(name, row);
      if (ruleTables[name].key && seen.has(key)) faults.push(`${name}: row ${i + 1} has the key ${key} of an earlier row`);
      seen.add(key);
    }
    keys.set(name, seen);
  }

  // An absent field becomes NaN, which is not above 0, and so counts as naming nothing. Keys are
  // kept as strings, so the number 101 is looked up as '101'. With several targets it is enough
  // that one of them has the key.
  const missing = (id: unknown, targets: RuleTable[]) => Number(id) > 0 && !targets.some((target) => keys.get(target)?.has(String(id)));
  // Goes down through nested objects and lists, and the place grows with each step: from
  // building_condition: row 0 to building_condition: row 0.arrRule.0.nProp.
  const check = (value: unknown, place: string, field: string): void => {
    if (typeof value === 'number' && !Number.isFinite(value)) faults.push(`${place} is no number`);
    if (typeof value !== 'object' || !value) return;
    const { _: id, $: attributes } = value as { _?: unknown; $?: Row };
    // The attributes tell what is named: lv points to a building, or to a science in the field
    // nScience, while num or id points to an item. In { _: 31000, $: { num: 1 } } the item is
    // 31000; where there is no _, the id attribute names it.
    const target = !attributes ? undefined : 'lv' in attributes ? (field === 'nScience' ? 'science_condition' : 'building_condition') : 'num' in attributes || 'id' in attributes ? 'prop' : undefined;
    const named = id ?? attributes?.id;
    if (target && missing(named, [target])) faults.push(`${place} names ${named}, which ${target} lacks`);
    for (const [inner, content] of Object.entries(value)) check(content, `${place}.${inner}`, inner);
  };
  for (const [name, rows] of Object.entries(tables) as [RuleTable, Row | Row[]][]) {
    // A single object is wrapped into a list of one row, while a list of rows stays as it is.
    for (const [i, row] of [rows].flat().entries()) {
      const place = `${name}: row ${keyOf(name, row) || i + 1}`;
      check(row, place, '');
      for (const [field, targets] of Object.entries(references[name] ?? {})) {
        if (missing(row[field], targets)) faults.push(`${place}.${field} names ${row[field]}, which ${targets.join(' and ')} lack${targets.length > 1 ? '' : 's'}`);
      }
    }
  }
  return faults;
}

/** The documents of the archive, by the name of their entry. */
export function documents(): Record<string, object> {
  return Object.fromEntries(
    Object.entries(rules).map(([name, content]) => {
      // With an item name the rows lie one level deeper: the table prop is read as props.prop.
      // Without one the content stands directly under the root.
      const { root, item } = ruleTables[name as RuleTable];
      return [name, { [root]: item ? { [item]: content } : content }];
    }),
  );
}

/** The configuration archive that the client loads at its start. */
export function buildArchive(): Uint8Array {
  const faults = findFaults(rules);
  if (faults.length) throw new Error(`The rule tables have faults:\n${faults.join('\n')}`);
  const entries = Object.entries(documents()).map(([name, document]) => [`configs/${name}.json`, strToU8(JSON.stringify(document))]);
  // The fixed time keeps the moment of the build out of the entries, which would otherwise differ
  // from one run to the next.
  return zipSync(Object.fromEntries(entries), { level: 9, mtime: '2020-01-01' });
}

// Holds only when this module is the program that was started, so importing it builds and prints
// nothing.
if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  const archive = buildArchive();
  // A table that is a single object counts as one row.
  const rows = Object.values(rules).map((table) => (Array.isArray(table) ? table.length : 1));
  console.log(`${rows.length} tables with ${rows.reduce((sum, n) => sum + n, 0)} rows are sound: ${Math.round(archive.length / 1024)} KB`);
  if (process.argv.includes('--list')) Object.keys(rules).forEach((name, i) => console.log(`${String(rows[i]).padStart(5)} ${name}`));
}
