/**
 * A small rules database for tests: one schedule rule a device, without the rules that the page app shares
 * with the devices. Its tables are named like theirs.
 */

import { isRemote, networkType } from '../../../common/constants/network.ts';
import { type SqlRow, type Statement, transaction as transact } from '../../../common/database.ts';
import { downloadDBFromDevice, getNetworkType, isRemoteEnabled } from '../bridge/app.ts';

const DB_NAME = 'daluTestDB';

export interface DeviceRule {
  /** The kind of rule. */
  type: string;
  state: string;
  dayId: number;
  startTime: number;
  ruleDuration: number;
  /** The device's name becomes the rule's. */
  name: string;
  startAction: number;
  endAction: number;
}

const tables: Statement[] = [
  [
    'CREATE TABLE IF NOT EXISTS RULES (RuleID UNIQUE, Name, Type, RuleOrder, StartDate, EndDate, State, Sync)',
  ],
  [
    `CREATE TABLE IF NOT EXISTS RULEDEVICES (RuleDevicePK UNIQUE, RuleID INTEGER, DeviceID, GroupID, DayID INTEGER,
       StartTime, RuleDuration, StartAction INTEGER, EndAction INTEGER, SensorDuration, Type, Value, Level)`,
  ],
];

/** Answers with the rows of the last statement. */
async function transaction(statements: Statement[]): Promise<SqlRow[]> {
  const [network, hasRemoteAccess] = await Promise.all([getNetworkType(), isRemoteEnabled()]);
  if (network === networkType.NO_NETWORK || (isRemote(network) && !hasRemoteAccess)) throw new Error(network);
  await downloadDBFromDevice().catch(() => {});
  return (await transact(DB_NAME, [...tables, ...statements])).at(-1) ?? [];
}

/** The rule's number is found by the database itself, where no other rule can take it in the meantime. */
const insertion = (udn: string, rule: DeviceRule): Statement[] => [
  [
    `INSERT INTO RULES SELECT CAST(COALESCE(MAX(CAST(RuleID AS INTEGER)), 0) + 1 AS TEXT),
       ?, ?, '1', '12201983', '12201983', ?, 'NOSYNC' FROM RULES`,
    [rule.name, rule.type, rule.state],
  ],
  [
    `INSERT INTO RULEDEVICES SELECT NULL, MAX(CAST(RuleID AS INTEGER)), ?, '0', ?, ?, ?, ?, ?, '0', '-1', '0', '-1'
       FROM RULES`,
    [udn, rule.dayId, rule.startTime, rule.ruleDuration, rule.startAction, rule.endAction],
  ],
];

const rulesOf = 'SELECT RuleID FROM RULEDEVICES WHERE DeviceID = ? AND DayID <> -1';

export const database = {
  getRules: (udn: string): Promise<SqlRow[]> =>
    transaction([
      [
        `SELECT * FROM RULES JOIN RULEDEVICES ON RULES.RuleID = RULEDEVICES.RuleID
           WHERE DayID <> -1 AND DeviceID = ? ORDER BY RULEDEVICES.RuleID`,
        [udn],
      ],
    ]),

  insertRule: async (udn: string, rule: DeviceRule): Promise<void> => {
    await transaction(insertion(udn, rule));
  },

  deleteRule: async (ruleId: number): Promise<void> => {
    await transaction([
      ['DELETE FROM RULES WHERE CAST(RuleID AS INTEGER) = ?', [ruleId]],
      ['DELETE FROM RULEDEVICES WHERE RuleID = ?', [ruleId]],
    ]);
  },

  /** Puts the rule in the place of all that the device has. */
  updateRule: async (udn: string, rule: DeviceRule): Promise<void> => {
    await transaction([
      [`DELETE FROM RULES WHERE CAST(RuleID AS INTEGER) IN (${rulesOf})`, [udn]],
      [`DELETE FROM RULEDEVICES WHERE RuleID IN (${rulesOf})`, [udn]],
      ...insertion(udn, rule),
    ]);
  },
};
