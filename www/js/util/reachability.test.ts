/*
 * Checks how pages react to a lost network, and how the banner changes when states follow each
 * other quickly. The banner's state and its one pending timer live in the module, so they carry
 * over from test to test and are reset before each. Fake timers let a test stop in the middle of a
 * change.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { networkConnect } from '../common/constants/network.ts';
import { session } from '../common/storage.ts';
import { networkConnection, reach } from './reachability.ts';
import { reactionOf } from './redirects.ts';

// A page with hub "none" has nowhere to go back to. Without a banner and not undisturbed, as in
// the last row, it starts over.
test.each([
  ['rules/when', { hub: 'rules/enabled_rules.html', banner: false }],
  ['rules/enabled_rules', { hub: 'none', banner: true }],
  ['more/legal', { hub: 'more/more_menu.html', marksNoNetwork: true }],
  ['more/demo_setup_device', { undisturbed: true }],
  ['led/device/reset_device', { hub: 'devices.html', marksNoNetwork: true }],
  ['led/setup/led_setup', { undisturbed: true }],
  ['device/data_export', { hub: 'devices.html', marksNoNetwork: false }],
  ['setup/setup_wifi', { hub: 'none', banner: false, undisturbed: false }],
])('%s reacts to a lost network', (page, expected) => expect(reactionOf(page)).toMatchObject(expected));

test('pages in the root folder look after the network themselves', () => {
  expect(reactionOf('no_network')).toBeNull();
});

const banners = () =>
  [...document.querySelectorAll('.reachabilityMsgOverlay')].map(banner => banner.textContent?.trim());
const box = () => document.querySelector<HTMLElement>('#reachabilityMsgBox');
const button = () => document.querySelector<HTMLElement>('.headerBtns')!;

beforeEach(() => {
  vi.useFakeTimers();
  // This must come before the new markup: without the old container the call would return early
  // and keep the last state. Running the timers then finishes the removal.
  networkConnection.showReachabilityMsg(reach.Back, 0);
  vi.runAllTimers();
  document.body.innerHTML = `
    <button class="headerBtns"></button><button class="reachabilityIcon" hidden></button>
    <div class="networkMsgContainer"></div>`;
});

test('one banner tells why by now, can be put away and brought back, and goes with the return', () => {
  // No time passes between the three, so each banner replaces the one before it and only the last
  // one's timer is left.
  for (const state of [reach.NoRemoteAccess, reach.Lost, reach.AirplaneMode])
    networkConnection.showReachabilityMsg(state, 20);
  expect(banners()).toEqual(['Turn off airplane mode so you can use Dalu.']);
  expect(session.noWifiPageMsg.get()).toContain('airplane');

  vi.advanceTimersByTime(20);
  expect(box()?.className).toBe('slideIn');
  expect(button().hidden).toBe(true);
  box()!.click();
  // The same state again changes nothing, so the banner stays put away until the icon is tapped.
  networkConnection.showReachabilityMsg(reach.AirplaneMode, 20);
  vi.advanceTimersByTime(20);
  expect(box()?.className).toBe('');
  document.querySelector<HTMLElement>('.reachabilityIcon')!.click();
  expect(box()?.className).toBe('slideIn');

  networkConnection.showReachabilityMsg(reach.Back, 20);
  // The banner gets 400 ms to slide out; only then is it removed and are the header buttons shown
  // again.
  vi.advanceTimersByTime(400);
  expect(banners()).toEqual([]);
  expect(button().hidden).toBe(false);
});

test('a loss right after a return keeps its banner', () => {
  networkConnection.showReachabilityMsg(reach.Lost, 20);
  vi.advanceTimersByTime(20);
  networkConnection.showReachabilityMsg(reach.Back, 20);
  // Halfway through those 400 ms the new loss replaces the pending removal, which would otherwise
  // take the new banner away.
  vi.advanceTimersByTime(200);
  networkConnection.showReachabilityMsg(reach.Lost, 20);
  vi.advanceTimersByTime(1000);
  expect(banners()).toHaveLength(1);
  expect(box()?.className).toBe('slideIn');
  expect(button().hidden).toBe(true);
});

// The hint cancels the timer that would have released the page after the return, so showing it has
// to release the page itself.
test('the hint at remote access, right after a return, leaves the page free to scroll', () => {
  networkConnection.showReachabilityMsg(reach.Lost, 20);
  networkConnection.showReachabilityMsg(reach.Back, 20);
  networkConnection.initializeRemoteModeMsg();
  vi.advanceTimersByTime(1000);
  expect(document.querySelector('.preventScrolling')).toBeNull();
  expect(box()?.className).toBe('slideIn');
});

test('a hub that opens in airplane mode says so, whatever else it has to say', () => {
  session.networkEnabled.set('false');
  session.networkLoss.set(networkConnect.TYPE_AirPlaneMode);
  networkConnection.initializeNetworkMsg();
  // The hint is put in at once but slides in only after 800 ms. The airplane banner is built
  // before that, and replaces both the hint and its timer.
  networkConnection.initializeRemoteModeMsg();
  vi.advanceTimersByTime(1000);
  expect(banners()).toEqual(['Turn off airplane mode so you can use Dalu.']);
});
