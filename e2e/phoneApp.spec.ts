/*
 * Runs the same test once for each kind of phone, with the differences chosen by the device: the
 * events that pause and resume, the platform reported and the tokens sent with the session.
 */
import { control } from './control.ts';
import { expect, test } from './player.ts';

for (const device of ['ios', 'android']) {
  test(`the phone app starts on ${device}, tells its tokens, and pauses and resumes`, async ({ player }) => {
    const { origin, who } = player;
    const page = await player.sitDown('w320');
    const said: string[] = [];
    // Listens before the page is opened, so that lines written during the start are caught too.
    page.on('console', (message) => said.push(message.text()));
    await page.goto(`/app.html?/&device=${device}`);
    await player.expectChoice();
    await page.evaluate((event) => document.dispatchEvent(new Event(event)), device === 'ios' ? 'resign' : 'pause');
    await page.evaluate((event) => document.dispatchEvent(new Event(event)), device === 'ios' ? 'active' : 'resume');
    // Takes the values of the pause packets that came in to the realm, in their order: true for
    // the pause, then false for the return.
    const paused = async () => {
      const { packets } = await control(origin, 'log', { who });
      return packets.flatMap(({ packet, way }) =>
        packet._.h === 'app.paused' && way === 'in' ? [packet['value']] : [],
      );
    };
    await expect.poll(paused).toEqual([true, false]);
    const [session] = player.sessions;
    expect(session).toMatchObject({ pg_platform: device === 'ios' ? 'iOS' : 'Android' });
    if (device === 'ios') expect(session).toMatchObject({ uid: expect.any(String), asid: expect.any(String) });
    else {
      expect(session).toMatchObject({ push_token: expect.stringContaining('push-') });
      expect(said).toContain('Device: plays file:///android_asset/www/audio/jingle.mp3');
    }
  });
}
