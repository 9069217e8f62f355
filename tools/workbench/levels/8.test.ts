import { testLevels } from './share';

testLevels(8);
