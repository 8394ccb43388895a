import { deviceServices } from '../../www/js/common/constants/services.ts';
import { type ApplianceRules, rulesOf, type Trouble } from '../devices/appliance_rules.ts';
import { pause, Refusal, silence } from '../faults.ts';
import { textIn } from '../xml.ts';
import { callStateAction, deviceActions, updateWeeklyCalendar } from './device_actions.ts';
import type { Service } from './service.ts';

/** What the rules service does, each with the elements that it answers. */
const ruleActions: Record<string, (rules: ApplianceRules, data: Record<string, string>) => string> = {
  GetRules: (rules, { ruleList }) => `<rules>${rules.getRules(ruleList)}</rules>`,
  GetTemplates: rules => `<templates>${rules.getTemplates()}</templates>`,
  SetRules: (rules, { ruleList = '' }) => {
    rules.setRules(ruleList);
    return '';
  },
  SetTemplates: (rules, { templateList = '' }) => {
    rules.setTemplates(templateList);
    return '';
  },
};

/** Seconds. The app has stopped waiting for a read by then, but not for a save. */
const LATE = 10;

const nonsense: Partial<Record<Trouble, string>> = {
  error: 'ERROR',
  exception: 'java.lang.NullPointerException',
  garbled: '<ruleList><rules><rule><id>',
};

type CallAction = [udn: string, service: string, action: string, sent: { data: Record<string, string> }];

export const daluSmartDevice: Service = {
  ...deviceActions,

  getAllDevices: home => home.devices.records,

  /** Whatever happens is an answer: the app has to read it. A lost or late one doesn't undo what was done. */
  callAction: async (home, [udn, service, action, sent]: CallAction) => {
    if (action === 'UpdateWeeklyCalendar') return updateWeeklyCalendar(home, udn, String(sent));
    const { data } = sent;
    if (service === deviceServices.EVENTS) return callStateAction(home, udn, action, data);
    if (!home.phone.reachesDevices) return silence();
    const device = home.devices.get(udn);
    const rules = device && rulesOf(device);
    const act = service === deviceServices.RULES ? ruleActions[action] : undefined;
    if (!rules || !act || device.record.properties['isDiscovered'] !== 'true') return 'ERROR';
    const { fault } = device;
    const trouble = rules.troubleWith(action);
    const isReached = !trouble || trouble === 'lost' || trouble === 'late';
    const isDone = isReached && fault !== 'refuse' && fault !== 'unplugged';
    const content = isDone ? act(rules, data) : '';
    const report = `${content}<errorCode>${Number(!isDone)}</errorCode><errorString></errorString>`;
    await pause(fault);
    if (trouble === 'late') await home.clock.pass(LATE);
    if (device.isSilent || trouble === 'silent' || trouble === 'lost') return silence();
    if (trouble && trouble in nonsense) return nonsense[trouble];
    if (home.phone.settings.network.startsWith('Remote'))
      return `<?xml version="1.0"?><plugins><plugin>${report}</plugin></plugins>`;
    if (action === 'GetTemplates' && isDone) return content;
    if (action === 'GetRules' && isDone && !rules.ids.length && rules.emptyAnswer !== 'list')
      return rules.emptyAnswer === 'text' ? '' : report.replace(content, '');
    return action === 'GetRules' ? `<ruleList>${report}</ruleList>` : report;
  },

  /** The service side knows where to buy filters for a device, if it is told its serial number. */
  callActionRemote: (home, [_udn, _service, action, sent]: CallAction) => {
    if (action !== 'GetRetailerDetails') throw new Refusal(`The cloud service has no action ${action}`);
    const serial = textIn(sent.data['deviceDetails'] ?? '', 'serialNumber');
    if (!home.devices.all.some(device => device.serial === serial)) return '<error><code>404</code></error>';
    const retailer = '<retailer><url>https://shop.example/filters</url><partnerUrl></partnerUrl></retailer>';
    return `<pluginDetails><pluginDetail>${retailer}</pluginDetail></pluginDetails>`;
  },

  /** The shell keeps the rules beside its other preferences. */
  syncRulesToNative: (home, [udn, rules]: [string, unknown]) => {
    home.phone.preferences.set(`rules ${udn}`, rules);
  },
};
