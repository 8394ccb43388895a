/*
 * Sends the server what it must refuse or outlive: requests with the headers of a foreign page,
 * broken frames on the bridge socket, and a path that cannot be decoded. The first two tests then
 * look at what is left, the home's devices and the next calls on a socket that stayed open.
 */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { expect, test } from './fixtures.ts';

/**
 * Replacing the first "http" serves both schemes, since https turns into wss.
 */
const socketAt = (baseURL: string, headers = {}) =>
  new WebSocket(`${baseURL.replace('http', 'ws')}/home/bridge?home=guarded`, { headers });

const strangers: Record<string, Record<string, string>> = {
  'another site': { origin: 'https://foreign.example' },
  'another port of this machine': { origin: 'http://127.0.0.1:1' },
  'a sandboxed frame': { origin: 'null' },
  'a script tag on another site': { 'sec-fetch-site': 'cross-site', 'sec-fetch-dest': 'script' },
  'a name that points here': { host: 'foreign.example', origin: 'http://foreign.example' },
};

test('foreign pages get nothing from the home', async ({ context, baseURL, home }) => {
  for (const [who, headers] of Object.entries(strangers)) {
    const answer = await context.request.post('/home/reset', { headers, data: { seed: 'empty' } });
    expect(answer.status(), who).toBe(403);
    await expect(once(socketAt(baseURL!, headers), 'open'), who).rejects.toThrow('403');
  }
  // The refused resets asked for an empty home, so devices that are still there show that none of
  // them ran.
  expect((await home.state()).devices).not.toEqual([]);
});

test('bad frames end neither the server nor the next call', async ({ baseURL }) => {
  const [broken, socket] = [socketAt(baseURL!), socketAt(baseURL!)];
  await Promise.all([once(broken, 'open'), once(socket, 'open')]);
  // A lone 0xff sent as text is not valid UTF-8, which ends this connection but must leave the
  // other one open.
  broken.send(Buffer.from([0xff]), { binary: false });
  await once(broken, 'close');

  // Unparsable, not an object, and arguments that are no list. None may be answered, because ask
  // takes the next message as its own answer.
  for (const frame of ['{', 'null', '{"call":"1","service":"x","action":"y","args":7}']) socket.send(frame);
  const ask = async (service: string, action: string) => {
    socket.send(JSON.stringify({ call: String(Math.random()), service, action, args: [] }));
    const [answers] = await once(socket, 'message');
    return JSON.parse(String(answers));
  };
  // Every plain object inherits a constructor, and Object has a freeze, so a lookup that followed
  // inherited names would find something to call here.
  expect(await ask('constructor', 'freeze')).toMatchObject([
    { error: 'constructor has no operation freeze' },
  ]);
  expect(await ask('DevicePlugin', '2012')).toMatchObject([{ value: 'Home' }]);
  socket.close();
});

test('a malformed address ends nothing but its request', async ({ context }) => {
  expect((await context.request.get('/%E0%A4%A.html')).status()).toBe(400);
});
