import { open } from './open';

void open({ control: process.env.CONTROL === 'true' });
