import './LevelConfig';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { levels } from 'virtual:bundles';

LevelManager.getInstance().setBuiltLevels(levels);
