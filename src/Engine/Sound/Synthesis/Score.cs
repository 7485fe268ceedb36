namespace Engine;

/// <summary>What is played when. Times in seconds, pitch in half tones (A4 = 69), loudness as a factor.</summary>
/// <param name="Takes">How many performances there are of it.</param>
public sealed record Score(float Length, bool Loops, float Beat, float Level, float Vary, float Hush, int Takes, IReadOnlyList<Note> Notes)
{
    /// <summary>By how much a note of another take may differ: half tones, a share of its length, decibels.</summary>
    const float Higher = 2, Longer = 0.2f, Louder = 4;

    /// <summary>Throats and hands never do the same twice. Each take is always the same.</summary>
    public Score Take(int number)
    {
        var luck = new Random(number);
        return this with { Notes = [.. Notes.Select(Otherwise)] };

        Note Otherwise(Note note) => note with
        {
            Pitch = note.Pitch + Higher * Off(),
            Length = note.Length * (1 + Longer * Off()),
            Loudness = note.Loudness * Decibels.ToFactor(Louder * Off()),
        };

        float Off() => 2 * luck.NextSingle() - 1;
    }
}

public readonly record struct Note(Instrument Instrument, float Start, float Length, float Pitch, float Loudness);
