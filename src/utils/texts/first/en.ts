export { en } from '../en';
