export { nl } from '../nl';
