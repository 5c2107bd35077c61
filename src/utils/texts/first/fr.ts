export { fr } from '../fr';
