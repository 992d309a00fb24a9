/*
 * Makes one ControlDoor, sets it up as the realm's meddler and returns the address that takes
 * commands. Since all requests share this door, a rule ordered by one applies to the traffic that
 * follows.
 */
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import type { Addresses } from '../framework/web/WebServer.ts';
import type { Realm } from '../framework/Realm.ts';
import type { Command } from './commands.ts';
import { ControlDoor } from './ControlDoor.ts';
import { obey } from './obey.ts';

const LARGEST_COMMAND = 1024 * 1024;

/** Lets whoever runs the realm meddle with it, by `POST /control`. */
export function openControlDoor(realm: Realm): Addresses {
  const door = new ControlDoor();
  realm.meddler = door;

  async function control(exchange: Exchange): Promise<void> {
    exchange.refuseStrangers();
    const command = (await exchange.json(LARGEST_COMMAND)) as Command;
    let result: object;
    try {
      result = realm.act((turn) => obey(door, turn, command));
    } catch (error) {
      // What a command throws becomes the reply, such as "Error: Nobody is called x".
      throw new HttpError(400, String(error));
    }
    await exchange.sendJson(result);
  }
  return { '/control': { post: control } };
}
