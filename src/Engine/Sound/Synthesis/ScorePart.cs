/*
 * Collects the rows of one part and writes them out as timed notes. ScoreReader calls Add for each
 * line of notes; Add cuts it into bars, and Row turns the words into notes. Positions and lengths
 * are counted in bars until WriteTo, because the seconds in a bar are known only after the whole
 * score is read. WriteTo leaves the rows as they are, so a part can be played several times.
 */
namespace Engine;

/// <summary>Some bars of a tune, one row for each instrument. Shorter rows begin again until the longest ends.</summary>
sealed class ScorePart
{
    const float Accent = 1.5f, Soft = 0.55f;
    const float OnBar = 1.12f, BetweenBeats = 0.88f;    // players breathe with the beat

    readonly Dictionary<Instrument, Row> rows = [];

    public int Bars => rows.Count == 0 ? 0 : rows.Values.Max(row => row.Bars);

    /// <summary>Reads "| C4 . E4 - | G4 |": each bar is shared equally among its words.</summary>
    public void Add(Instrument instrument, ReadOnlySpan<string> words, ScoreReader reader)
    {
        // A further line for the same instrument continues its row, behind the bars already there.
        if (!rows.TryGetValue(instrument, out var row)) rows[instrument] = row = new Row();
        words = words[1..];
        do
        {
            var bar = words.IndexOf("|") is >= 0 and var end ? words[..end] : words;
            // Skips the bar and the "|" behind it, which the last bar may lack. A line with
            // nothing after its first "|" still enters the loop, and is refused as a bar of 0
            // notes.
            words = words[Math.Min(words.Length, bar.Length + 1)..];
            if (bar.Length is not (1 or 2 or 3 or 4 or 6 or 8 or 12 or 16 or 24 or 32))
                throw reader.Wrong($"a bar can't be shared among {bar.Length} notes");
            var group = reader.Group(bar.Length);
            for (var i = 0; i < bar.Length; i++)
            {
                // With 4 beats, 8 words form groups of two, weighted 1.12, 0.88, 1, 0.88 and so
                // on; 12 words form groups of three.
                var pulse = i == 0 ? OnBar : bar.Length >= 8 && i % group != 0 ? BetweenBeats : 1;
                row.Add(new Note(instrument, row.Bars + (float)i / bar.Length, 1f / bar.Length, 0, pulse), bar[i], reader);
            }
            row.Bars++;
        }
        while (words.Length > 0);
    }

    /// <summary>
    /// Counts from in bars. In a part of 3 bars, a row of 2 starts at 0 and again at 2, where its
    /// second bar is left out.
    /// </summary>
    public void WriteTo(List<Note> notes, int from, float bar)
    {
        var bars = Bars;
        foreach (var row in rows.Values)
            for (var start = 0; start < bars; start += row.Bars)
                foreach (var note in row.Notes)
                    if (start + note.Start < bars)
                        notes.Add(note with { Start = (from + start + note.Start) * bar, Length = note.Length * bar });
    }

    /// <summary>Notes in bars instead of seconds.</summary>
    sealed class Row
    {
        public readonly List<Note> Notes = [];
        public int Bars;
        int sounding;       // how many notes at the end a "." makes longer

        public void Add(Note step, string word, ScoreReader reader)
        {
            if (word == ".")
            {
                // Lengthens the whole last chord, even across a bar line. After a rest no note is
                // sounding, so the rest goes on.
                for (var i = Notes.Count - sounding; i < Notes.Count; i++)
                    Notes[i] = Notes[i] with { Length = Notes[i].Length + step.Length };
                return;
            }
            sounding = 0;
            if (word == "-") return;
            // Commas share one step: "C4,E4" in a quarter of a bar makes two notes of an eighth,
            // and a following "." holds just the second.
            var quick = word.Split(',');
            var length = step.Length / quick.Length;
            for (var i = 0; i < quick.Length; i++)
            {
                var loudness = step.Loudness * quick[i] switch { [.., '!'] => Accent, [.., '?'] => Soft, _ => 1 };
                var chord = quick[i].TrimEnd('!', '?').Split('+');
                sounding = chord.Length;
                foreach (var name in chord)
                    Notes.Add(new Note(step.Instrument, step.Start + length * i, length,
                        name == "x" ? step.Instrument.Pitch : Pitch(name) ?? throw reader.Wrong($"{name} is no note"), loudness));
            }
        }
    }

    /// <summary>A letter, "#" or "b" if wanted, and the octave: C4 is the middle of the piano.</summary>
    public static float? Pitch(ReadOnlySpan<char> name)
    {
        if (name.Length is < 2 or > 3 || name[^1] is < '0' or > '9') return null;
        int? tone = name[0] switch { 'C' => 0, 'D' => 2, 'E' => 4, 'F' => 5, 'G' => 7, 'A' => 9, 'B' => 11, _ => null };
        int? shift = name.Length == 2 ? 0 : name[1] switch { '#' => 1, 'b' => -1, _ => null };
        // An unknown letter or sign is null and makes the sum null. C4 is 12 * 5 + 0 = 60, Bb3 is
        // 12 * 4 + 11 - 1 = 58.
        return 12 * (name[^1] - '0' + 1) + tone + shift;
    }
}
