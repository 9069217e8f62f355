import { testLevels } from './share';

testLevels(2, 3);
