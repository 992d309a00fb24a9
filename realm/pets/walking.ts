import type { AvatarRecord } from '../../contract/accounts.ts';
import { accountChanged, accountOf } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';
import type { PetRow } from './pets.ts';

type Walker = Extract<AvatarRecord, { avatarString: string }>;

/** Pets stand in the figure's text, beside what it wears. */
function withPet(avatar: string, pet: Pick<PetRow, 'id' | 'kind' | 'points'> | undefined): string {
  const { petId: _id, petTypeId: _type, petPoints: _points, ...figure } = JSON.parse(avatar) as Walker;
  return JSON.stringify(pet ? { ...figure, petTypeId: pet.kind, petPoints: pet.points, petId: pet.id } : figure);
}

/** Without telling anybody: for what a new world begins with. */
export function keepWalking(store: Store, player: number, pet: PetRow | undefined): boolean {
  const { avatar } = accountOf(store, player);
  const changed = withPet(avatar, pet);
  if (changed !== avatar) store.run('update accounts set avatar = ? where id = ?', changed, player);
  return changed !== avatar;
}

/** From now on a player walks with this pet, or alone. */
export function walkWith(turn: Turn, player: number, pet: PetRow | undefined): void {
  if (keepWalking(turn.store, player, pet)) accountChanged(turn, player);
}

export function walkedBy(store: Store, player: number): number | undefined {
  return (JSON.parse(accountOf(store, player).avatar) as Walker).petId;
}

/** The pet that walks along has changed, or has gone: others see it so. */
export function showWalked(turn: Turn, player: number): void {
  const { store } = turn;
  const walked = walkedBy(store, player);
  if (walked === undefined) return;
  const pet = store.row<PetRow>('select * from pets where id = ? and owner = ?', walked, player);
  walkWith(turn, player, pet);
}
