/*
 * Paints avatars in many sizes, poses and faces, one scene for each subject. Most scenes empty the
 * place with `begin` and hand their avatars to `paint`, which puts a canvas on the page and
 * resolves when it is painted; the scenes wait for these promises, so that no half-painted figure
 * is photographed. The stage and the pets are made ready before the scenes are set, as the avatars
 * may carry pets.
 */
import { Avatar } from '../../../client/players/avatars/Avatar.ts';
import { AvatarFaceAnimator } from '../../../client/players/avatars/AvatarFaceAnimator.ts';
import { AvatarItemFactory } from '../../../client/players/avatars/AvatarItemFactory.ts';
import { AvatarPaintCanvas } from '../../../client/players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintController } from '../../../client/players/avatars/AvatarPaintController.ts';
import { AvatarPaintTarget } from '../../../client/players/avatars/AvatarPaintTarget.ts';
import { AvatarPet } from '../../../client/players/avatars/AvatarPet.ts';
import type { PaintParams } from '../../../client/players/avatars/PaintParams.ts';
import { $, $new, type ElementSet } from '../../../client/framework/dom/ElementSet.ts';
import { PET_LEVELS } from '../../../realm/pets/levels.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';
import { bringPets, petAnswers } from './withPets.ts';

await setStage(await petAnswers());
await bringPets();

/**
 * The class may hold other static members too; only real targets pass, together with the names
 * they are shown under.
 */
const TARGETS = Object.entries(AvatarPaintTarget).filter(
  (entry): entry is [string, AvatarPaintTarget] => entry[1] instanceof AvatarPaintTarget,
);
const { IMG300x350, IMG600x700 } = AvatarPaintTarget;

const place = () => $('#pavrin_content');
const girl = (n: number) => Avatar.parseString(outfits.girls[n] ?? '');
const boy = (n: number) => Avatar.parseString(outfits.boys[n] ?? '');

const inPose = (avatar: Avatar, poseId: number) => new Avatar(avatar.getGender(), poseId, avatar.getItemIds());
/**
 * `level` is an index into PET_LEVELS, and the pet gets the points required there, or 0 beyond the
 * end of the table.
 */
const withPet = (avatar: Avatar, type: number, level: number) =>
  new Avatar(
    avatar.getGender(),
    avatar.getPoseId(),
    avatar.getItemIds(),
    new AvatarPet(type, PET_LEVELS[level]?.requiredPoints ?? 0, type),
  );

/**
 * The scenes share one place, so each clears what the last one left and sets zoom and outline
 * anew.
 */
function begin(zoom = 1, isOutlined = false): void {
  place().empty().css('--zoom', String(zoom)).toggleClass('outlined', isOutlined);
}

function show(picture: ElementSet, name = ''): void {
  $new('figure', 'smallText')
    .append(picture)
    .append($new('figcaption', '', name))
    .appendTo(place());
}

/**
 * A number is the id of a single item, which is painted without a figure. The canvas is put on the
 * page before it is painted, so the pictures stand in the order of the calls, whichever is
 * finished first.
 */
function paint(avatar: Avatar | number, target = IMG300x350, params: PaintParams = {}, name = ''): Promise<void> {
  const canvas = new AvatarPaintCanvas(target);
  if (typeof avatar === 'number') canvas.setItem(avatar);
  else canvas.setAvatar(avatar);
  show($(canvas.getHtmlCanvasElement()), name);
  return new Promise((resolve) => canvas.paint(params, resolve));
}

window.scenes = {
  async targets() {
    begin(0.5, true);
    // A target that zooms in on one item needs an item: the first of category 2 that this girl
    // wears, or else number 10.
    const jacket =
      girl(3)
        .getItemIds()
        .find((aiid) => AvatarItemFactory.get().getItem(aiid)?.getCategory() === 2) ?? 10;
    await Promise.all(
      TARGETS.map(([name, target], i) => {
        // Girls and boys take turns and the pet types go round from 1 to 6: at i = 7 a boy comes
        // with type 2.
        const avatar = i % 2 ? withPet(boy(i), 1 + (i % 6), i) : withPet(girl(i), 1 + (i % 6), i);
        return paint(target.mode === 'zoom' ? jacket : avatar, target, {}, name);
      }),
    );
  },
  async poses() {
    begin();
    // Two figures with six entries each make twelve pictures. Entry 0 keeps the avatar's own pose
    // and is painted as offline.
    const figures = [girl(1), boy(1)].flatMap((avatar) => [0, 1, 2, 3, 4, 5].map((pose) => [avatar, pose] as const));
    await Promise.all(
      figures.map(([avatar, pose]) =>
        pose ? paint(inPose(avatar, pose)) : paint(avatar, IMG300x350, { offline: true }),
      ),
    );
  },
  async faces() {
    begin();
    const faces: PaintParams[] = [
      ...[102, 103, 104, 105, 106, 107, 108].map((lipsId) => ({ lipsId })),
      { closedEyes: true },
      ...[0.01, 1.57, 3.14, 4.71].map((eyeAngle) => ({ eyeAngle })),
    ];
    const portrait = AvatarPaintTarget.FRIEND_BAR;
    // Twelve faces, each on a girl and a boy, make 24 portraits, with another outfit for each
    // face.
    await Promise.all(faces.flatMap((face, i) => [paint(girl(i), portrait, face), paint(boy(i), portrait, face)]));
  },
  async live() {
    begin(0.8);
    for (const avatar of [Avatar.parse(outfits.marel), Avatar.parse(outfits.toben)]) {
      const canvas = new AvatarPaintCanvas(IMG600x700).setAvatar(avatar);
      show($(canvas.getHtmlCanvasElement()));
      // The animator hands its faces to the same canvas, which is painted again for each; the
      // pause below gives it time to begin.
      new AvatarFaceAnimator(avatar, (face) => canvas.paint(face)).start();
    }
    await pause(1500);
  },
  async keepsakes() {
    begin();
    const background = new Image();
    background.src = 'img/scenes/landing_w768.jpg';
    // A canvas cannot draw a picture that has not been loaded, so painting waits for it.
    await background.decode();
    const params = { backgroundImg: background, noPetLevelStar: true };
    await Promise.all(
      [withPet(girl(8), 2, 12), withPet(boy(9), 3, 12)].map((avatar) => paint(avatar, IMG600x700, params)),
    );
  },
  async friends() {
    begin(0.5);
    const all = [...outfits.girls, ...outfits.boys];
    await Promise.all(
      all.map(
        (outfit) =>
          new Promise<void>((resolve) => {
            // The controller answers through a callback with the address of a picture. Each is
            // shown when it arrives, so the order may differ from that of the outfits.
            AvatarPaintController.get().paintAvatar(AvatarPaintTarget.ACCOUNT_THUMBNAIL, outfit, (src) => {
              show($new('img').attr('src', src));
              resolve();
            });
          }),
      ),
    );
  },
};
