/** What a raid has cost its victim, or a war its loser, stands in bold above the report, a line each. */
export const headlinesOf = (report: string): string[] => /^(?:\t<b>.*<\/b>\n)*/.exec(report)![0].match(/(?<=<b>).*(?=<\/b>)/g) ?? [];
