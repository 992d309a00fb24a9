import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { RulesOverlayController } from '../../../client/rules/RulesOverlayController.ts';
import { pause } from './prepare.ts';
import { setStage } from './standIns.ts';

await setStage({});

const rules = RulesOverlayController.get();
const scenes: Record<string, () => unknown> = {
  rules: () => rules.openShort(),
  fullRules: () => rules.openFull(),
  support: () => rules.openSupport(),
  quiz: () => rules.openUploadQuiz('one by one', false, () => undefined),
  quizForAll: () => rules.openUploadQuiz('all at once', true, () => undefined),
};
window.scenes = Object.fromEntries(
  Object.entries(scenes).map(([name, open]) => [
    name,
    async () => {
      OverlayController.get().closeAll();
      await pause(900);
      await open();
      await pause(1800);
    },
  ]),
);
