namespace Engine;

/// What is played when. Times in seconds, pitch in half tones (A4 = 69), loudness as a factor.
sealed record Score(float Length, bool Loops, float Level, IReadOnlyList<Note> Notes);

readonly record struct Note(Instrument Instrument, float Start, float Length, float Pitch, float Loudness);
