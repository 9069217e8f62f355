import { testLevels } from './share';

testLevels(7);
