import type { ByteBuffer } from '../platform/ByteBuffer';

const getString = (data: ByteBuffer): string => data.readUTF();
const getShort = (data: ByteBuffer): number => data.readShort();
const getInt = (data: ByteBuffer): number => data.readInt();
const getNumber = (data: ByteBuffer): number => data.readFloat();
const getDouble = (data: ByteBuffer): number => data.readDouble();
const readObject = (data: ByteBuffer): string => data.readText();

const pushString = (data: ByteBuffer, value: string): void => data.writeUTF(String(value ?? ''));
const pushShort = (data: ByteBuffer, value: number): void => data.writeShort(value);
const pushInt = (data: ByteBuffer, value: number): void => data.writeInt(value);
const pushNumber = (data: ByteBuffer, value: number): void => data.writeFloat(value);
const pushDouble = (data: ByteBuffer, value: number): void => data.writeDouble(value);

/** By the type number of a field. */
export const getRoutines = [getString, getShort, getInt, getNumber, getDouble, readObject];
export const pushRoutines = [pushString, pushShort, pushInt, pushNumber, pushDouble];

const protections = [
  'bCityDestory', 'bBuildingDestory', 'bGeneralDismiss', 'bSoldierDismiss', 'bHorseDrop', 'bUnionLeave', 'bEquipmentDrop',
  'bPropDrop', 'bTrade', 'bMarket', 'bReportDelect', 'bMailDelect', 'bSkillTieOff', 'bPetTieOff',
];

/** Fields whose reading depends on what was read before them. */
export const specialRoutines = {
  /** A general's adjutants: a value for each bit of the mask, −1 where there is none. */
  fun532_1(data: ByteBuffer, mask: number): number[] {
    return Array.from({ length: 10 }, (_, slot) => (mask !== -1 && mask & (1 << slot) ? data.readInt() : -1));
  },
  /** What only a general who garrisons carries. */
  fun532_2(data: ByteBuffer, state: number): number {
    return state === 3 ? data.readInt() : 0;
  },
  /** What the lock password protects; nothing, unless it is set and in force. */
  fun243(data: ByteBuffer, record: Record<string, number>): Record<string, boolean | number> {
    const { bSetted, 'bj.bProtected': bProtected } = record;
    const all = bSetted !== 0 && bProtected !== 0;
    return { bSetted, bProtected, ...Object.fromEntries(protections.map((name) => [name, all && data.readShort() !== 0])) };
  },
};
