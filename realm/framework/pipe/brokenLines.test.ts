/*
 * Puts a small shop behind lines that break and checks that nothing is lost or done twice.
 * `shakyShop` starts a realm with two handlers, a client and a seeded source of chance, and hands
 * out the tools that both tests share. Each test signs packets with `begin`, which also notes them
 * in `sent`, then sends, drops or repeats them as chance has it. `judge` comes last: it waits for
 * an answer to every noted packet and compares what the realm did with what was asked.
 */
import { expect, test } from 'vitest';
import { RNG } from '../../../contract/RNG.ts';
import type { Messages } from '../../../contract/messages.ts';
import type { ClientPacket } from '../../../contract/packets.ts';
import { whole } from '../checks.ts';
import type { Handlers } from '../handlers.ts';
import { freshRealm } from '../../testing/freshRealm.ts';
import { TestClient } from '../../testing/TestClient.ts';

const TURNS = 400;

/** A realm that sells, keeps a pattern and tells of each sale, and a client whose line breaks as a seed has it. */
async function shakyShop(way: 'socket' | 'poll') {
  // A list and not a set, so that a purchase handled twice shows up as a second entry.
  const sold: number[] = [];
  const kept = { pattern: 0 };
  const handlers: Handlers<Pick<Messages, 'media.video.view' | 'profile.set.bgpattern'>> = {
    'media.video.view': {
      takes: { id: whole },
      withoutLogin: true,
      answer({ id }, call) {
        sold.push(id);
        call.tellAsker('receive.currency', { amount: id });
        return { c: id };
      },
    },
    'profile.set.bgpattern': {
      takes: { selectedPattern: whole },
      withoutLogin: true,
      answer({ selectedPattern }, call) {
        // A request that was held up must not undo a newer one: where the pattern of turn 5
        // arrives after that of turn 40, 40 has to stay.
        if (call.isLatest('pattern')) kept.pattern = selectedPattern;
      },
    },
  };
  const { port } = await freshRealm(handlers);
  const client = await TestClient.connect(port, way);
  // The fixed seed draws the same fates in each run.
  const chance = new RNG(7);
  const sent: ClientPacket[] = [];
  // Signs and notes a packet without sending it, as the tests decide whether and when it leaves. A
  // repeat sends the same object again and so carries the same number `s`.
  const begin = (turn: number): ClientPacket => {
    const packet = chance.nextRange(0, 2)
      ? client.sign('media.video.view', { id: turn })
      : client.sign('profile.set.bgpattern', { selectedPattern: turn });
    sent.push(packet);
    return packet;
  };
  const isOpen = ({ _: { s } }: ClientPacket) => !client.received.some(({ _ }) => _.r === s);

  /** All is answered: each purchase was made once, its news has come once, and the last pattern is the one that stays. */
  const judge = async () => {
    await Promise.all(sent.map((packet) => client.answerTo(packet)));
    const wanted = (name: string) => sent.filter(({ _ }) => _.h === name);
    const bought = wanted('media.video.view').map(({ id }) => id);
    // Turns are noted in rising order, so `bought` is sorted already; sales may happen in another
    // order and are sorted before they are compared.
    const inOrder = (numbers: unknown[]) => numbers.toSorted((a, b) => Number(a) - Number(b));
    expect(inOrder(sold)).toEqual(bought);
    // News carries no `r`, which marks answers. Keyed by its own number `s`, a push delivered
    // again counts once, while two pushes for one purchase would still show as two amounts.
    const news = new Map(client.received.filter(({ _ }) => !_.r).map((packet) => [packet._.s, packet['amount']]));
    expect(inOrder([...news.values()])).toEqual(bought);
    expect(kept.pattern).toBe(wanted('profile.set.bgpattern').at(-1)?.['selectedPattern']);
  };
  return { client, chance, sent, begin, isOpen, judge };
}

test('over sockets that break at any moment everything happens once', async () => {
  const { client, chance, sent, begin, isOpen, judge } = await shakyShop('socket');
  for (let turn = 1; turn <= TURNS; turn++) {
    const packet = begin(turn);
    client.send(packet);
    const fate = chance.nextRange(0, 20);
    if (fate > 1) continue;
    if (fate === 1) await client.answerTo(packet); // else it may be on its way, or not even that
    client.cut();
    await client.reconnect();
    // Some of these may have been handled with only the answer lost, so the realm has to tell a
    // repeat from a new request.
    client.send(...sent.filter(isOpen));
  }
  await judge();
});

test('over requests that break at any moment everything happens once, and what is newer stays', async () => {
  const { client, chance, begin, judge } = await shakyShop('poll');
  const broken: { packets: ClientPacket[]; until: number }[] = [];
  for (let turn = 1; turn <= TURNS; turn++) {
    const packets = [begin(turn)];
    const fate = chance.nextRange(0, 10);
    if (fate === 0) await client.sendUnheard(...packets);
    // Fate 0 has been sent without hearing the answer, fate 1 not at all; both come again later. A
    // packet of turn 10 that draws 30 is sent at turn 40, behind many newer ones.
    if (fate <= 1) broken.push({ packets, until: turn + chance.nextRange(1, 200) });
    else client.send(...packets);
    for (const again of broken.filter(({ until }) => until === turn)) client.send(...again.packets);
    if (turn % 20 === 0) await client.reconnect();
  }
  // Repeats that fall due after the last turn, such as turn 390 with 60 more, would otherwise stay
  // unsent and leave `judge` waiting.
  for (const { packets, until } of broken) if (until > TURNS) client.send(...packets);
  await client.reconnect();
  await judge();
});
