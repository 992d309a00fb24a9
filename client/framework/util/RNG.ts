export { RNG } from '../../../contract/RNG.ts';
