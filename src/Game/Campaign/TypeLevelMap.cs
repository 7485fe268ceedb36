namespace Game;

/// How hard a campaign map is. The campaign offers `Normal` to `Hell`.
public enum TypeLevelMap { None, Easy, Normal, Hard, Extreme, Nightmare, Hell }
