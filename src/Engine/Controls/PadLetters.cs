namespace Engine;

/// <summary>What stands on a pad's four buttons: A below B, B below A, or a cross below a circle.</summary>
public enum PadLetters { Usual, Swapped, Shapes }
