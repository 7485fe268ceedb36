/*
 * Turns the text of a score into a Score. Read makes a reader for one score; ReadFile goes through
 * the lines, passing notes to the current ScorePart and the rest to Set, and Finish checks the
 * result and converts bars to seconds. Borrowed files are read by the same reader, so their
 * instruments, parts and settings join those of the borrower. Lines work from top to bottom: an
 * instrument must be defined before it is named, while the parts to play are looked up at the end.
 */
using System.Globalization;

namespace Engine;

/// <summary>Reads the notation that README.md in the folder of the tunes explains.</summary>
sealed class ScoreReader
{
    /// <summary>Begins each of several sounds in a file.</summary>
    public const string Several = "sound ";

    readonly Func<string, string?> open;
    /// <summary>
    /// A path is read once; naming it again does nothing, so files that borrow each other come to
    /// an end.
    /// </summary>
    readonly HashSet<string> files = [];
    readonly Dictionary<string, Instrument> instruments = [];
    readonly Dictionary<string, ScorePart> parts = [];
    readonly Dictionary<Instrument, Instrument> swapped = [];
    string[] order = [];
    /// <summary>
    /// Where an error is reported, as file and line; it has to be kept current while reading.
    /// </summary>
    string place = "";
    /// <summary>
    /// The one that settings such as "wave" change; null until an "instrument" line, and again
    /// after "use".
    /// </summary>
    Instrument? instrument;
    ScorePart part;
    float tempo, beats = 4, length, level = -20, vary, hush, shift;
    int takes = 1;

    ScoreReader(Func<string, string?> open)
    {
        this.open = open;
        // Takes the notes that come before any "part" line, and is what plays if there is no
        // "play".
        parts[""] = part = new ScorePart();
    }

    /// <param name="sound">Which of the file's sounds, if it has several.</param>
    /// <param name="open">Gives the text of a path, also of the instruments that the score borrows.</param>
    public static Score Read(string path, string sound, Func<string, string?> open)
    {
        var reader = new ScoreReader(open);
        reader.ReadFile(path, sound);
        return reader.Finish(path);
    }

    void ReadFile(string path, string sound)
    {
        if (!files.Add(path)) return;
        // The place isn't moved yet, so a missing borrowed file is reported at the "use" line that
        // asked for it.
        var text = open(path) ?? throw Wrong($"there is no {path}");
        var (number, skips) = (0, false);
        foreach (var line in text.Split('\n'))
        {
            place = $"{path}.txt:{++number}";
            // Splitting at white space also removes the "\r" of Windows line ends.
            var words = WithoutComment(line).Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            // Checked before skips, since a "sound" line is also what ends the skipping. Lines
            // above the first one count for all sounds of the file; a borrowed file is read with
            // an empty name, so it gives just those.
            if (words is ["sound", var name]) skips = name != sound;
            else if (skips || words.Length == 0) continue;
            else if (words.Length > 1 && words[1] == "|") part.Add(Known(words[0]), words.AsSpan(1), this);
            else Set(words[0], words[1..]);
        }
    }

    void Set(string setting, string[] values)
    {
        switch (setting, values)
        {
            case ("use", [var path]):
                // ReadFile moves the place into the other file, so it is put back for errors
                // further down.
                var here = place;
                ReadFile(path, "");
                place = here;
                // Otherwise a setting after "use" would change the last instrument of the borrowed
                // file.
                instrument = null;
                break;
            case ("instrument", [var name]): instruments[name] = instrument = new Instrument(name); break;
            // A copy, so later settings of one leave the other alone.
            case ("instrument", [var name, "like", var other]): instruments[name] = instrument = Known(other).Copy(name); break;
            // Both must be known here, but the exchange happens in Finish and so also reaches
            // notes above this line.
            case ("swap", [var old, var other]): swapped[Known(old)] = Known(other); break;
            case ("shift", [var value]): shift = Number(value); break;
            case ("part", [var name]): parts[name] = part = new ScorePart(); break;
            case ("play", [_, ..]): order = values; break;
            case ("tempo", [var value]): tempo = Above0(value); break;
            case ("beats", [var value]): beats = Above0(value); break;
            case ("length", [var value]): length = Above0(value); break;
            case ("level", [var value]): level = Number(value); break;
            case ("vary", [var value]): vary = Number(value); break;
            case ("takes", [var value]): takes = (int)Above0(value); break;
            case ("hush", [var value]): hush = Number(value); break;
            case ("wave", [var name]) when instrument != null:
                instrument.Wave = Enum.TryParse<Wave>(name, true, out var wave) ? wave : throw Wrong($"no wave is called {name}");
                break;
            case ("pitch", [var name]) when instrument != null:
                instrument.Pitch = ScorePart.Pitch(name) ?? throw Wrong($"{name} is no note");
                break;
            // Performance follows Also from instrument to instrument, so one that named itself
            // would never end.
            case ("also", [var name, ..]) when instrument != null && name != instrument.Name:
                instrument.Also = (Known(name), values.Length > 1 ? Number(values[1]) : 0);
                break;
            default:
                // Without a current instrument Set isn't called and the result is null, which
                // counts as unknown too.
                if (instrument?.Set(setting, Array.ConvertAll(values, Number)) != true)
                    throw Wrong($"\"{setting}\" isn't known here or has the wrong number of values");
                break;
        }
    }

    Score Finish(string path)
    {
        place = $"{path}.txt";
        // Equal means that both are given or neither is; just one of them may set the time.
        if (tempo > 0 == length > 0) throw Wrong("give a tempo (the sound loops) or a length (it ends)");
        var played = order.Length == 0
            ? [parts[""]]
            : Array.ConvertAll(order, name => parts.GetValueOrDefault(name) ?? throw Wrong($"there is no part {name}"));
        var bars = played.Sum(part => part.Bars);
        if (bars == 0) throw Wrong("there are no notes");

        // 4 beats at tempo 120 make a bar of 4 * 60 / 120 = 2 seconds; a length of 6 over 3 bars
        // gives 2 as well.
        var bar = tempo > 0 ? beats * 60 / tempo : length / bars;
        var notes = new List<Note>();
        var from = 0;
        foreach (var part in played)
        {
            part.WriteTo(notes, from, bar);
            from += part.Bars;
        }
        return new Score(bar * bars, tempo > 0, bar / beats, level, vary, hush, takes, notes.ConvertAll(Arranged));
    }

    /// <summary>
    /// Whether a note shifts depends on the instrument it was written for, not on the one swapped
    /// in. Swaps don't chain: with a to b and b to c, notes of a end at b.
    /// </summary>
    Note Arranged(Note note) => note with
    {
        Instrument = swapped.GetValueOrDefault(note.Instrument, note.Instrument),
        Pitch = note.Pitch + (note.Instrument.Tuned ? shift : 0),
    };

    /// <summary>How many of a bar's notes make a group whose first is stronger.</summary>
    internal int Group(int notes) => notes / beats % 3 == 0 ? 3 : 2;

    Instrument Known(string name) =>
        instruments.GetValueOrDefault(name) ?? throw Wrong($"no instrument is called {name}");

    float Above0(string text) => Number(text) is > 0 and var value ? value : throw Wrong($"{text} must be above 0");

    /// <summary>
    /// Reads "0.5" alike under any regional settings, and refuses infinity and NaN, which would
    /// spread through the samples.
    /// </summary>
    float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)
            ? value : throw Wrong($"{text} is no number");

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can write "?? throw".
    /// </summary>
    internal FormatException Wrong(string what) => new($"{place}: {what}");

    /// <summary>A comment begins with # after a blank; F#4 is a note.</summary>
    static string WithoutComment(string line)
    {
        // In "F#4 # high" the first # follows a letter and is passed over; the second cuts the
        // line.
        for (var at = line.IndexOf('#'); at >= 0; at = line.IndexOf('#', at + 1))
            if (at == 0 || char.IsWhiteSpace(line[at - 1])) return line[..at];
        return line;
    }
}
