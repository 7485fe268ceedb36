namespace Engine;

/// <summary>What is played when. Times in seconds, pitch in half tones (A4 = 69), loudness as a factor.</summary>
public sealed record Score(float Length, bool Loops, float Beat, float Level, float Vary, float Hush, IReadOnlyList<Note> Notes);

public readonly record struct Note(Instrument Instrument, float Start, float Length, float Pitch, float Loudness);
