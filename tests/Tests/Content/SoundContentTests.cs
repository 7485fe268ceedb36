/// <summary>
/// Measures the game's effects and tunes against fixed limits and finds effects that nothing asks
/// for. The shared Library lists the paths from which the test data is drawn: what lies under
/// Music/ is a tune, the rest are effects. Sounds are prepared and then measured by Hearing, while
/// the search for clashing notes reads the score and needs no audio. The last test starts a game
/// with a Listener in the place of the sound library and compares what was asked for with the list.
/// </summary>
public class SoundContentTests
{
    /// <summary>Even breath and flames, which swell.</summary>
    const double LatestBlow = 0.055;

    static readonly SoundLibrary Library = new(AppContext.BaseDirectory, "Sounds", "Music");

    public static TheoryData<string> Effects => [.. Library.Paths.Where(path => !IsTune(path))];
    public static TheoryData<string> Tunes => [.. Library.Paths.Where(IsTune)];

    /// <summary>"DuskRoad2" plays the parts of "DuskRoad" in another order.</summary>
    public static TheoryData<string> Rounds => [.. Library.Paths.Where(path => IsTune(path) && !char.IsDigit(path[^1]))];

    static bool IsTune(string path) => path.StartsWith("Music/", StringComparison.Ordinal);

    [Theory, MemberData(nameof(Effects))]
    public async Task Effect_is_short_and_heard_on_small_speakers(string path)
    {
        var sound = Library.Open(path);
        // An effect not named here may last up to 1, so a longer one needs an arm of its own.
        var longest = path switch
        {
            "Sounds/ClickButton" => 0.1f,
            "Sounds/Victory" or "Sounds/Defeat" => 3,
            _ => 1,
        };
        // Only the sound's own length is checked; the loop below doesn't measure how long the
        // other takes last.
        Assert.InRange(sound.Length, 0.05f, longest);

        foreach (var take in sound.OtherTakes.Prepend(sound))
        {
            var heard = new Hearing(await take.Prepare());
            Assert.InRange(heard.Rest, -0.002, 0.002);
            Assert.InRange(heard.Loudness, -38, -22);
            Assert.InRange(heard.Peak, -30, -4);
            Assert.InRange(heard.InTheDeep, 0, 6);
            // The hurt cry out in the frame after the strike.
            if (path.EndsWith("/Blow", StringComparison.Ordinal)) Assert.InRange(heard.UntilPeak, 0, LatestBlow);
        }
    }

    [Theory, MemberData(nameof(Rounds))]
    public async Task Tune_is_as_loud_and_as_bright_as_the_others(string path)
    {
        var sound = Library.Open(path);
        var heard = new Hearing(await sound.Prepare());
        Assert.InRange(heard.Rest, -0.002, 0.002);
        // Nobody fights in the menus: without effects they would be soft.
        var level = path is "Music/Menu" or "Music/Camp" ? -15.5 : -18.5;
        Assert.InRange(heard.Loudness, level - 1, level + 1);
        Assert.InRange(heard.Range, 2, 7);
        // The upper limit moves with the level: 1 for the menu and the camp, -2 for the other
        // tunes.
        Assert.InRange(heard.Peak, -12, level + 16.5);
        Assert.InRange(heard.InTheDeep, 0, 2.5);
        Assert.InRange(heard.Dullness, 10, 16);
    }

    /// <summary>Two notes a half tone apart hurt when they stay.</summary>
    [Theory, MemberData(nameof(Tunes))]
    public void Tune_lasts_a_minute_without_notes_that_rub(string path)
    {
        var score = Library.ScoreOf(path);
        Assert.InRange(score.Length, 30, 60);
        // Short notes may rub, so only tuned ones longer than a beat are kept. The order by start
        // lets the inner loop stop at the first note that begins after this one has ended.
        var notes = score.Notes.Where(note => note.Instrument.Tuned && note.Length > score.Beat).OrderBy(note => note.Start).ToList();
        for (var i = 0; i < notes.Count; i++)
            foreach (var other in notes.Skip(i + 1).TakeWhile(other => other.Start < notes[i].Start + notes[i].Length))
            {
                // The other note starts no earlier, so they sound together from its start to the
                // earlier end: notes from 0 to 4 and from 3 to 6 share 1. With a beat of 1 that
                // passes, as only more than 1.01 beats count, which leaves room for rounding. 13
                // and 25 are the same half tone, one and two octaves wider.
                var together = Math.Min(notes[i].Start + notes[i].Length, other.Start + other.Length) - other.Start;
                var apart = Math.Abs(notes[i].Pitch - other.Pitch);
                Assert.False(together > score.Beat * 1.01f && apart is 1 or 13 or 25,
                    $"{notes[i].Instrument.Name} and {other.Instrument.Name} after {other.Start:0.0} s");
            }
    }

    [Fact]
    public void Every_effect_is_played_by_somebody()
    {
        var library = new Listener();
        using var game = Headless.Start(1, [.. PracticeGround.Sources.Select(source => source is SoundLibrary ? library : source)]);
        // What is fetched here is thrown away; fetching it makes the game ask for its sounds. A
        // new way of playing effects must be exercised here too, or its sounds count as unheard.
        foreach (var path in Parts.Templates.Append("Scenes/" + PracticeGround.Name)) Assets.Get<SceneObject>(path);
        foreach (var skill in ObjectDataManager.Instance.skillCollection.ListSkill.OfType<SkillActive>()) _ = skill.Audio;
        string[] unheard = [.. Library.Paths.Where(path => !IsTune(path)).Except(library.Asked)];
        Assert.True(unheard.Length == 0, "Nothing plays " + string.Join(", ", unheard));
    }

    /// <summary>Notes what the game asks for.</summary>
    sealed class Listener : IAssetSource
    {
        public readonly HashSet<string> Asked = [];

        public IEnumerable<string> Paths => Library.Paths;

        /// <summary>
        /// Hands out the real sounds, so the game runs as usual, and notes a path only when the
        /// library had something for it.
        /// </summary>
        public object? Load(string path, Type type)
        {
            if (Library.Load(path, type) is not { } sound) return null;
            Asked.Add(path);
            return sound;
        }
    }
}
