import { escapeMarkup } from '../../platform/markup';
import { sentence } from '../../rules/LangPack2';
import { FightConst } from './FightConst';
import { battlesOf, whole, type BattleText, type BoutText, type Num } from './reportText';

interface Army {
  side: string;
  name: string;
  troops: string;
  soldiers: number;
}

const say = (word: number): string => sentence(`report_detail_${word}`);
const line = (text: string, color?: string): string => `\t${color ? `<font color='${color}'>${text}</font>` : text}\n`;

/** Tells a decoded report in words, round by round, with markup. */
export function discussFight(report: any): string {
  const { kind, battles } = battlesOf(report);
  return battles.map((battle) => formatToReport(battle) + (kind === undefined ? '' : '\n\n')).join('');
}

/** The same for one battle. */
export function formatToReport([[attacker, defender], sides, rounds]: BattleText): string {
  const { armyParam } = FightConst.getInstance();
  const armies = new Map(sides.flatMap((side, i) => side.map(([name, kind, soldiers, id]): [number, Army] => [
    whole(id), { side: escapeMarkup(i ? defender : attacker), name: escapeMarkup(name), troops: armyParam[`t${whole(kind)}`]?.name ?? '', soldiers: whole(soldiers) },
  ])));
  const title = `<b>${sentence('report_detail')}</b><font color='#ff0000'>(${escapeMarkup(attacker)}vs${escapeMarkup(defender)})</font>`;
  const tell = (bout: BoutText): string => (whole(bout[0][0]) ? tellBeast(bout, armies) : tellStrike(bout, armies));
  return `${line(title)}\n${rounds.map((bouts, i) => line(`<b>${sentence('report_detail_1', i + 1)}</b>`) + bouts.map(tell).join('')).join('')}`;
}

function tellStrike([, [attacker, defender], [attack, answer], [loss, ownLoss]]: BoutText, armies: Map<number, Army>): string {
  const [a, d] = [armies.get(whole(attacker))!, armies.get(whole(defender))!];
  const blow = tellBlow(a, d, attack, whole(loss?.[1]), say(2));
  return whole(ownLoss?.[1]) ? blow + tellBlow(d, a, answer, whole(ownLoss[1]), say(9)) : blow;
}

/** One army strikes another. What its skill gives it comes on top; what it takes is lost first. */
function tellBlow(actor: Army, target: Army, [, skill, param]: readonly Num[], loss: number, how: string): string {
  const extra = whole(param);
  let text = '';
  if (whole(skill) > 0) {
    text = line(`[${actor.side}]${say(4)}:${actor.name} ${say(6)}:${FightConst.getInstance().armyParam[`s_${whole(skill)}`]?.name ?? ''}`, '#0000ff');
    actor.soldiers += Math.max(extra, 0);
  }
  text += line(`[${actor.side}][${how}]${say(4)}:${actor.name} ${say(5)}:${actor.troops}`, '#ff0000');

  const hit = `[${target.side}][${say(3)}]`;
  if (loss <= 0) return text + line(`${hit}<b>${say(8)}.</b>${say(4)}:${target.name}`);
  const before = target.soldiers;
  const standing = before + Math.min(extra, 0);
  target.soldiers = Math.max(standing - loss, 0);
  const sum = `${before}${extra < 0 ? ` - ${-extra}` : ''} - ${Math.min(loss, standing)} = ${target.soldiers}`;
  return text + line(`${hit}${say(4)}:${target.name} ${say(5)}:${target.troops} ${say(7)}:${sum}`);
}

function tellBeast([, [caller], [[, beast], ...answers], amounts]: BoutText, armies: Map<number, Army>): string {
  const { armyParam } = FightConst.getInstance();
  const { name = '', god = -1 } = armyParam[`g_${whole(beast)}`] ?? {};
  const { side, name: general } = armies.get(whole(caller))!;
  return line(`[${side}]武将：${general}  召唤神兽：${name}`, '#cc66ff') + answers.map(([id, skill], i) => {
    const target = armies.get(whole(id))!;
    const amount = whole(amounts[i][1]);
    let text = `[${target.side}]武将：${target.name}`;
    if (whole(skill) > 0) text += `  发动技能：${armyParam[`s_${whole(skill)}`]?.name ?? ''}`;
    if (amount < 0) text += '<b>  闪避成功.</b>';
    if (amount > 0) {
      const before = target.soldiers;
      target.soldiers += god * amount;
      text += ` 士兵：${target.troops} 数量：${before} ${god > 0 ? '+' : '-'} ${amount} = ${target.soldiers}`;
    }
    return line(text);
  }).join('');
}
