import type { WebSocket } from 'ws';
import type { Home } from '../home.ts';
import { readCall } from '../phone/page.ts';
import { carryOut } from '../services/index.ts';

/** Joins an open page to its home. What the home says in one go reaches the page in one task. */
export function attend(home: Home, socket: WebSocket): void {
  const outbox: string[] = [];
  const page = home.phone.open(message => {
    if (!outbox.length) setImmediate(() => socket.send(`[${outbox.splice(0).join()}]`));
    outbox.push(JSON.stringify(message));
  });
  socket.on('message', async frame => {
    try {
      await carryOut(home, page, readCall(String(frame)));
    } catch (error) {
      console.warn(`The simulated home passes over a frame: ${error}`);
    }
  });
  socket.on('error', () => socket.terminate());
  socket.on('close', () => home.phone.close(page));
}
