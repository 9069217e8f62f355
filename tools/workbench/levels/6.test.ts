import { testLevels } from './share';

testLevels(6);
