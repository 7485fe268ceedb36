namespace Engine;

/// <summary>What the player holds in his hands.</summary>
public enum Device { Mouse, Keys, Pad, Touch }
