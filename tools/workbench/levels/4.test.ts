import { testLevels } from './share';

testLevels(4);
