import type { TextKey } from '#/core/translator';

/** Why a staff transfer cannot be sent. A balance that is not known covers nothing. */
export function refusalOf(amount: string, account: string | undefined, balance?: number | string | null) {
  const wanted = Number(amount.replaceAll(',', ''));
  const held = Number(balance ?? 0) || 0;
  const checks: [boolean, TextKey][] = [
    [!wanted, 'employee.enterAmount'],
    [!account, 'application.input_empty'],
    [!(wanted <= held), 'employee.enterValidAmount'],
  ];
  return checks.find(([refused]) => refused)?.[1];
}
