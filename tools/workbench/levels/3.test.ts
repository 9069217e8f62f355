import { testLevels } from './share';

testLevels(3);
