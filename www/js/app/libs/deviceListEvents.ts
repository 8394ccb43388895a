/**
 * Events that the page app's own device list shares with the widgets inside it. Only its page has them.
 *
 * Some names end in a device's UDN, without anything between.
 */
import type { EventEmitter2 } from 'eventemitter2';

declare global {
  interface Window {
    devicelistEvents?: Pick<EventEmitter2, 'on' | 'off' | 'emit'>;
  }
}
