/*
 * Ranks the names by their place in the list, the score falling from 1200 to 100 in steps of 100.
 */
import { table } from '../table.ts';

const titles = ['灵兽之王', '万兽至尊', '御兽天师', '驯兽宗师', '灵兽统领', '灵兽将军', '灵兽校尉', '灵兽都尉', '灵兽使', '灵兽卫', '灵兽师', '灵兽徒'];

export default table('tournament_title', {}, ['nRank', 'strName', 'nScore'], titles.map((name, i) => [i + 1, name, 1200 - 100 * i] as const));
