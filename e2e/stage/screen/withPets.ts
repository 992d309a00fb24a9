import { pets } from '../../../client/screens/pets/feature.ts';
import type { Initialised } from '../../../client/framework/start/Feature.ts';
import type { RealmData } from '../../../contract/realmData.ts';
import { PET_LEVELS } from '../../../realm/pets/levels.ts';
import type { Answers } from './standIns.ts';

const load = async (address: string): Promise<unknown> => (await fetch(address)).json();

/** What the server says of pets and of the games with them; nobody has a pet yet. */
export async function petAnswers(): Promise<Answers> {
  const [petTypes, settings] = await Promise.all([load('/pets.json'), load('/realm.json')]);
  return {
    'realmData.get': () => ({ ...(settings as RealmData), realmName: 'EN', serverTime: Date.now() }),
    'petsystem.get': () => ({ petLevels: PET_LEVELS, petTypes }),
    'pets.get.treated.pets': () => ({ treatedPetIds: [] }),
    'pets.get.all': () => ({ pets: [] }),
  };
}

/** Lets the stage know all kinds of pets, so that figures have theirs beside them. */
export async function bringPets(): Promise<void> {
  const parts: Initialised[] = Object.values({ ...pets.beforeLogin, ...pets.afterLogin });
  for (const part of parts) {
    await new Promise<void>((resolve, reject) => part.init(resolve, () => reject(new Error('Pets did not come'))));
  }
}
