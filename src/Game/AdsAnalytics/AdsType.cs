namespace Game;

/// <summary>Kinds of videos. Analytics know these names, misspelt as they are.</summary>
public enum AdsType { Rewarded, Intersititial }
