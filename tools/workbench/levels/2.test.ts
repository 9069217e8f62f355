import { testLevels } from './share';

testLevels(2);
