import './LevelConfig';
