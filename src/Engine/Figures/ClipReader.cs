/*
 * Turns the lines of a clip file into a ClipSet. Read makes one reader for the file and hands its
 * lines to Take in order; the first word picks the statement, and the fields pose and clip hold
 * the open block, to which lines without a keyword add. A pose has to stand above the lines that
 * name it, because Gather copies its values at once. A FormatException ends only its own line:
 * Read notes it in Faults and goes on.
 */
using System.Globalization;

namespace Engine;

using PoseKeys = Dictionary<(string Bone, BoneValue Kind), Amount>;

/// <summary>Reads poses and clips as an animator writes them; `Clips/humanoid.txt` shows how.</summary>
public sealed class ClipReader
{
    const string Swap = "swap", Like = "like";
    /// <summary>Before a value: counted from the drawing.</summary>
    const char Drawn = '~';

    /// <summary>
    /// The index of a word is cast to BoneValue, as that in Eases is to Ease, so the order must
    /// match the enum.
    /// </summary>
    static readonly string[] WholeBody = ["turn", "x", "y", "size", "stretch", "alpha"];
    static readonly string[] Eases = ["smooth", "linear", "in", "out", "back", "step"];

    readonly ClipSet set;
    PoseKeys? pose;
    Clip? clip;

    ClipReader(ClipSet set) => this.set = set;

    /// <param name="find">Gives the set that this one builds on.</param>
    public static ClipSet Read(string name, IReadOnlyList<string> lines, Func<string, ClipSet?> find)
    {
        // Only the first line with words can name a set to build on; Take passes over a later
        // "like".
        var first = Words(lines.FirstOrDefault(line => Words(line).Length > 0) ?? "");
        var like = first is [Like, var other] ? find(other) : null;
        var reader = new ClipReader(new(name, like));
        if (first is [Like, _] && like == null) reader.set.Faults.Add($"{name}.txt: there are no clips \"{first[1]}\"");
        for (var i = 0; i < lines.Count; i++)
            try { reader.Take(Words(lines[i])); }
            catch (FormatException fault) { reader.set.Faults.Add($"{name}.txt({i + 1}): {fault.Message}"); }
        return reader.set;
    }

    static string[] Words(string line) => line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    void Take(string[] words)
    {
        switch (words)
        {
            case [] or [Like, _]: break;
            case ["loose", var bone, var share]: set.Loose.Add((bone, Number(share))); break;
            case ["pose", var name, .. var rest]:
                (pose, clip) = ([], null);
                // Puts in a new dictionary instead of changing the old one, which the set built on
                // may share.
                if (!set.Poses.TryAdd(name, pose)) set.Poses[name] = pose;
                Gather(rest, pose);
                break;
            case ["clip", var name, var length, .. var rest]:
                (pose, clip) = (null, new(name, Number(length), rest is ["loop"]));
                // Only this set's own clips count, so an inherited clip may be replaced. After a
                // duplicate, the lines below go to the rejected clip, not into the first.
                if (!set.Add(clip)) throw new FormatException($"there are two clips \"{name}\"");
                if (rest is not ([] or ["loop"])) throw new FormatException($"\"{rest[0]}\" says nothing here");
                break;
            case ["mark", .. var marks]: TakeMarks(marks); break;
            case var rest when pose != null: Gather(rest, pose); break;
            default: TakeKeys(words); break;
        }
    }

    void TakeMarks(string[] words)
    {
        if (clip == null || words.Length % 2 != 0) throw new FormatException("marks are written below their clip as \"mark TIME NAME\"");
        for (var i = 0; i < words.Length; i += 2) clip.Add(new Mark(Time(words[i]), words[i + 1]));
    }

    void TakeKeys(string[] words)
    {
        if (clip == null) throw new FormatException("this belongs to no pose and no clip");
        var time = Time(words[0]);
        var ease = Ease.Smooth;
        // In "0.2 arm_l 30 out" the last word has index 3 and is cut off, which leaves "arm_l 30"
        // for Gather.
        var named = Array.IndexOf(Eases, words[^1]);
        if (words.Length > 1 && named >= 0)
        {
            ease = (Ease)named;
            words = words[..^1];
        }
        // Gathered apart first, so a fault in the line adds no keys, and a bone named twice gets
        // one key.
        var keys = new PoseKeys();
        Gather(words[1..], keys);
        foreach (var ((bone, kind), value) in keys) clip.Add(bone, kind, new(time, value, ease));
    }

    /// <summary>Poses by name and values of bones; later ones win.</summary>
    void Gather(string[] words, PoseKeys into)
    {
        for (var i = 0; i < words.Length; i++)
        {
            var swap = words[i] == Swap;
            if (swap && ++i == words.Length) throw new FormatException("which pose is to be swapped?");
            // Poses are looked up first: one named like a bone hides it.
            if (set.Poses.TryGetValue(words[i], out var known))
                foreach (var ((bone, kind), value) in known) into[(swap ? OtherSide(bone) : bone, kind)] = value;
            else if (!swap && i + 1 < words.Length && Value(words[i + 1]) is { } value)
                into[Target(words[i++])] = value;
            else throw new FormatException($"\"{words[i]}\" is neither a pose nor a bone with its value");
        }
    }

    /// <summary>
    /// "x" gives the root with kind 1, "arm_l" its turn (kind 0), "arm_l.size" kind 3.
    /// </summary>
    static (string, BoneValue) Target(string word)
    {
        var whole = Array.IndexOf(WholeBody, word);
        if (whole >= 0) return (PoseValues.Root, (BoneValue)whole);
        var parts = word.Split('.');
        var kind = parts.Length == 1 ? 0 : Array.IndexOf(WholeBody, parts[1]);
        return kind >= 0 ? (parts[0], (BoneValue)kind) : throw new FormatException($"a bone has no \"{parts[1]}\"");
    }

    static string OtherSide(string bone) =>
        bone.EndsWith("_l") ? bone[..^1] + "r" : bone.EndsWith("_r") ? bone[..^1] + "l" : bone;

    /// <summary>
    /// Both ends of the clip are allowed. Callers check first that a clip is open.
    /// </summary>
    float Time(string word)
    {
        var time = Number(word);
        return time >= 0 && time <= clip!.Length ? time : throw new FormatException($"{word} lies outside the clip");
    }

    /// <summary>
    /// "5" is taken as it is, "~5" is 5 from the drawing, "~" alone 0 from it; null lets Gather
    /// report the word.
    /// </summary>
    static Amount? Value(string word)
    {
        if (word == Drawn.ToString()) return new(0, true);
        return float.TryParse(word.TrimStart(Drawn), CultureInfo.InvariantCulture, out var value) ? new(value, word[0] == Drawn) : null;
    }

    static float Number(string word) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var value) ? value : throw new FormatException($"\"{word}\" is no number");
}
