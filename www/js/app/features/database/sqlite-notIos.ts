/**
 * A small rules database for tests: one schedule rule a device, without the rules that the page app shares
 * with the devices. Its tables are named like theirs.
 */
import { isRemote, networkType } from '../../../common/constants/network.ts';
import { type SqlRow, type SqlValue, type Statement, transaction } from '../../../common/database.ts';
import { log } from '../../../common/log.ts';
import { downloadDBFromDevice, getNetworkType, isRemoteEnabled } from '../bridge/app.ts';

const VERSIONS = 'dalu-dbversions';

export interface DeviceRule {
  /** The kind of rule. */
  type: string;
  state: string;
  dayId: number;
  startTime: number;
  ruleDuration: number;
  /** Only the first counts. Its name becomes the rule's. */
  switchArray: [SwitchEntry, ...SwitchEntry[]];
}

interface SwitchEntry {
  FRIENDLYNAME: string;
  STARTACTION: number;
  ENDACTION: number;
}

export interface Result {
  length: number;
  attributes?: SqlRow[];
  noResults?: true;
}

export interface ReadOptions {
  /** The device's UDN. */
  id: string;
  callback?: ((rows: SqlRow[]) => void) | undefined;
  errorCallback?(text: string): void;
  /** Answers with the statement's result, whether there is a callback or not. */
  internal?: boolean;
}

export interface WriteOptions {
  /** The device's UDN. */
  id: string;
  rule: DeviceRule;
  callback?(): void;
}

const tables = [
  'RULES (RuleID UNIQUE, Name, Type, RuleOrder, StartDate, EndDate, State, Sync)',
  `RULEDEVICES (RuleDevicePK UNIQUE, RuleID INTEGER, DeviceID, GroupID, DayID INTEGER, StartTime, RuleDuration,
     StartAction INTEGER, EndAction INTEGER, SensorDuration, Type, Value, Level)`,
  'DEVICECOMBINATION (DeviceCombinationPK, RuleID, SensorID, SensorGroupID, DeviceID, DeviceGroupID)',
  'GROUPDEVICES (GroupDevicePK, GroupID, DeviceID)',
  'LOCATIONINFO (LocationPK, cityName, countryName, latitude, longitude, countryCode, region)',
  'BLOCKEDRULES (Primarykey, ruleId)',
];

/** The rule's number is found by the database itself, where no other rule can take it in the meantime. */
function insertion({ id, rule }: WriteOptions): Statement[] {
  const [{ FRIENDLYNAME, STARTACTION, ENDACTION }] = rule.switchArray;
  return [
    [
      `INSERT INTO RULES SELECT CAST(COALESCE(MAX(CAST(RuleID AS INTEGER)), 0) + 1 AS TEXT),
         ?, ?, '1', '12201983', '12201983', ?, 'NOSYNC' FROM RULES`,
      [FRIENDLYNAME, rule.type, rule.state],
    ],
    [
      `INSERT INTO RULEDEVICES SELECT NULL, MAX(CAST(RuleID AS INTEGER)), ?, '0', ?, ?, ?, ?, ?, '0', '-1', '0', '-1'
         FROM RULES`,
      [id, rule.dayId, rule.startTime, rule.ruleDuration, STARTACTION, ENDACTION],
    ],
  ];
}

const rulesOf = 'SELECT RuleID FROM RULEDEVICES WHERE DeviceID = ? AND DayID <> -1';

export class Database {
  readonly dbName = 'daluTestDB';
  dbVersion = '1.0';
  private opening?: Promise<void> | undefined;

  constructor() {
    this.open().catch(() => {});
  }

  /** Statements wait for this. A failed try doesn't count. */
  private open(): Promise<void> {
    this.opening ??= this.getVersionDB().catch(error => {
      this.opening = undefined;
      throw error;
    });
    return this.opening;
  }

  /** The file can't tell its version, so another database does. */
  async getVersionDB(): Promise<void> {
    const [row] = await this.run(VERSIONS, [
      ['CREATE TABLE IF NOT EXISTS DBVERSION (id INTEGER PRIMARY KEY ASC, name, version)'],
      [
        'INSERT INTO DBVERSION (name, version) SELECT ?, ? WHERE NOT EXISTS (SELECT 1 FROM DBVERSION WHERE name = ?)',
        [this.dbName, this.dbVersion, this.dbName],
      ],
      ['SELECT version FROM DBVERSION WHERE name = ?', [this.dbName]],
    ]);
    this.dbVersion = String(row?.['version'] ?? this.dbVersion);
    await this.getRulesDB();
  }

  async getRulesDB(): Promise<void> {
    await this.run(
      this.dbName,
      tables.map(table => [`CREATE TABLE IF NOT EXISTS ${table}`]),
    );
  }

  /** Fails with what stands between the phone and the devices. */
  async downloadDB(): Promise<unknown> {
    const [network, hasRemoteAccess] = await Promise.all([getNetworkType(), isRemoteEnabled()]);
    if (network === networkType.NO_NETWORK) throw network;
    if (isRemote(network) && !hasRemoteAccess) throw hasRemoteAccess;
    return downloadDBFromDevice();
  }

  /** One statement, or a list of which all take effect or none. The result is that of the last. */
  async transaction(given: string | Statement[], values: SqlValue[] = []): Promise<Result> {
    await this.open();
    const rows =
      typeof given === 'string'
        ? await this.run(given.includes('DBVERSION') ? VERSIONS : this.dbName, [[given, values]])
        : await this.run(this.dbName, given);
    return rows.length ? { length: rows.length, attributes: rows } : { length: 0, noResults: true };
  }

  private async run(name: string, statements: Statement[]): Promise<SqlRow[]> {
    try {
      await this.downloadDB();
      return (await transaction(name, statements)).at(-1) ?? [];
    } catch (error) {
      log('DATABASE ERROR', error);
      throw error;
    }
  }

  /** A callback gets the rows, and one empty row when there are none. */
  async getRules({ id, callback, errorCallback, internal }: ReadOptions): Promise<Result | SqlRow[]> {
    const result = await this.transaction(
      `SELECT * FROM RULES JOIN RULEDEVICES ON RULES.RuleID = RULEDEVICES.RuleID
         WHERE DayID <> -1 AND DeviceID = ? ORDER BY RULEDEVICES.RuleID`,
      [id],
    ).catch(error => {
      errorCallback?.('Database Error');
      throw error;
    });
    if (internal || !callback) return result;
    const rows = result.attributes ?? [{}];
    callback(rows);
    return rows;
  }

  async insertRule(options: WriteOptions): Promise<void> {
    await this.transaction(insertion(options));
    options.callback?.();
  }

  /** Here the id is the rule's. */
  async deleteRule({ id }: { id: number | string }): Promise<void> {
    await this.transaction([
      ['DELETE FROM RULES WHERE CAST(RuleID AS INTEGER) = ?', [Number(id)]],
      ['DELETE FROM RULEDEVICES WHERE RuleID = ?', [Number(id)]],
    ]);
  }

  /** Puts the rule in the place of all that the device has. */
  async updateRule(options: WriteOptions): Promise<void> {
    await this.transaction([
      [`DELETE FROM RULES WHERE CAST(RuleID AS INTEGER) IN (${rulesOf})`, [options.id]],
      [`DELETE FROM RULEDEVICES WHERE RuleID IN (${rulesOf})`, [options.id]],
      ...insertion(options),
    ]);
    options.callback?.();
  }
}
