import { testLevels } from './share';

testLevels(3, 3);
