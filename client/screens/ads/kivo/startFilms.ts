/*
 * Hands the server's answers to the controllers and fills the two slots through which other
 * screens reach films. Until it has run, those slots offer no film from here.
 */
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import type { AdAnswers } from '../AdStart.ts';
import { adBeforeClip, ads } from '../slot.ts';
import { AdKivoController } from './AdKivoController.ts';
import { playPreroll } from './playPreroll.ts';
import { SponsoredVideoController } from './SponsoredVideoController.ts';

/** From now on there are films: for Kivo and the buttons, before clips, and in Extras. */
export function startFilms(answers: AdAnswers): void {
  const { videoList = [], affiliateVastSources = [] } = answers['videos.get.sponsored'];
  SponsoredVideoController.start(videoList, affiliateVastSources);
  ads.current = AdKivoController.start(answers['adkivo.v4d.get'].viewStats, answers['adkivo.get.affiliatePriority']);
  adBeforeClip.current = playPreroll;
  // The test tool is loaded for employees alone. It comes after the controllers have started
  // because it reads from them, and if loading fails the films go on without it.
  if (ClientContext.get().getClientData()?.getAccount().isEmployee()) {
    import('./testSources.ts').then(
      ({ addTestSources }) => addTestSources(affiliateVastSources),
      (error: unknown) => console.warn('The video test tool has nothing to play', error),
    );
  }
}
