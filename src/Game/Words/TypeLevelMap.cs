namespace Game;

/// <summary>How hard a campaign map is. The campaign offers `Normal` to `Hell`.</summary>
public enum TypeLevelMap { None, Easy, Normal, Hard, Extreme, Nightmare, Hell }
