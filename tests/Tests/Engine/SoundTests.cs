/// <summary>
/// Checks sound from the written tune to the mixed output. The first half writes notation into a
/// temporary folder, opens it through SoundLibrary and looks at errors, notes or finished samples.
/// The second half plays clips of constant loudness made by Steady, so that one sample tells how
/// loud the mix is. There Only sets up a scene with one speaker, and Heard draws samples from the
/// mixer, which is also what moves playback on. Game frames are run only where the mixer has to
/// learn of a change in the game.
/// </summary>
public class SoundTests : IDisposable
{
    /// <summary>
    /// Samples in one second of a clip: left and right take turns, so there are two to a frame.
    /// </summary>
    const int Second = 2 * Sound.Rate;

    readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    Sound Write(string text)
    {
        File.WriteAllText(Path.Combine(folder, "Tune.txt"), text);
        return new SoundLibrary(folder).Open("Tune");
    }

    /// <summary>
    /// Lines are counted from 1, comments and empty lines included. What concerns the tune as a
    /// whole names the file without a line. Only the start of the message is compared.
    /// </summary>
    [Theory]
    [InlineData("tempo 60\ninstrument a\na | C4 H4 |", "Tune.txt:3: H4 is no note")]
    [InlineData("tempo 60\ninstrument a\n\na | C4 C4 C4 C4 C4 |", "Tune.txt:4: a bar can't be shared among 5 notes")]
    [InlineData("tempo 60\ninstrument a\na |", "Tune.txt:3: a bar can't be shared among 0 notes")]
    [InlineData("tempo 60\nflute | C4 |", "Tune.txt:2: no instrument is called flute")]
    [InlineData("tempo fast", "Tune.txt:1: fast is no number")]
    [InlineData("# a comment\ntemp 60", "Tune.txt:2: \"temp\" isn't known here")]
    [InlineData("instrument a\nenvelope 1 2", "Tune.txt:2: \"envelope\" isn't known here or has the wrong number")]
    [InlineData("use Nothing", "Tune.txt:1: there is no Nothing")]
    [InlineData("use Tune\nplay B\ntempo 60", "Tune.txt: there is no part B")]
    [InlineData("tempo 60", "Tune.txt: there are no notes")]
    public void Bad_notation_is_told_with_its_place(string text, string message) =>
        Assert.StartsWith(message, Assert.Throws<FormatException>(() => Write(text)).Message);

    [Theory]
    [InlineData("string", "A3", 220)]
    [InlineData("string", "E5", 659.26)]
    [InlineData("saw", "Bb4", 466.16)]
    [InlineData("sine", "F#4", 369.99)]
    public async Task Instruments_are_in_tune(string wave, string note, double hertz)
    {
        var sound = Write($"length 1\ninstrument a\nwave {wave}\nenvelope 0.01 2 0.9 0.1\na | {note} |");
        Assert.Equal(hertz, Pitch(await sound.Prepare(), hertz), hertz * 0.003);
    }

    /// <summary>The shift near the expected one at which the wave is most like itself, over ten periods.</summary>
    static double Pitch(short[] samples, double near)
    {
        const int periods = 10;
        // Ten periods rather than one make the error of rounding to whole frames ten times
        // smaller.
        var expected = periods * Sound.Rate / near;
        // Tries shifts from 3% below to 3% above the expected one. A wave multiplied by itself
        // gives the greatest sum when it is shifted by whole periods.
        var best = Enumerable.Range((int)(expected * 0.97), (int)(expected * 0.06) + 2).MaxBy(shift =>
        {
            double likeness = 0;
            // Left samples only, hence steps of 2 and twice the shift. The first twentieth of a
            // second, with the note's onset, is left out.
            for (var i = Second / 10; i < Second / 2; i += 2) likeness += (double)samples[i] * samples[i + 2 * shift];
            return likeness;
        });
        return periods * (double)Sound.Rate / best;
    }

    [Fact]
    public async Task What_rings_past_the_end_of_a_tune_sounds_on_in_its_next_round()
    {
        // At tempo 240 four beats last one second. C5 begins at 0.75 and fades for 0.5 after its
        // end, so the fade runs past the clip and has to be laid over its beginning.
        var sound = Write("tempo 240\ninstrument a\nenvelope 0.01 1 0.8 0.5\na | - - - C5 |");
        var samples = await sound.Prepare();
        Assert.Equal(1, sound.Length);
        // The tune opens with rests, so sound in its first twentieth of a second can only be the
        // fade.
        Assert.True(samples.Take(Second / 20).Max() > 1000);
        // The step from the last left sample to the first may be no larger than the largest within
        // the clip, or each round would begin with a click.
        Assert.InRange(Math.Abs(samples[0] - samples[^2]), 0, samples.Zip(samples.Skip(2), (a, b) => Math.Abs(a - b)).Max());
    }

    [Fact]
    public void A_file_may_hold_several_sounds_that_share_what_stands_before_them()
    {
        File.WriteAllText(Path.Combine(folder, "Dog.txt"), "instrument a\nlength 1\nsound Bark\na | C4 |\nsound Growl\nlength 2\na | C3 |");
        File.WriteAllText(Path.Combine(folder, "Wolf.txt"), "use Dog\nsound Bark\na | C2 |");
        var library = new SoundLibrary(folder, "");
        Assert.Equal(["Dog/Bark", "Dog/Growl", "Wolf/Bark"], library.Paths);
        // Growl's own length replaces the shared 1, while Wolf's Bark takes 1 from Dog but plays
        // only its own note. An octave is 12 steps: C4 is 60, C3 48, C2 36.
        Assert.Equal([(1, 60), (2, 48), (1, 36)], library.Paths.Select(path => (library.Open(path).Length, library.ScoreOf(path).Notes.Single().Pitch)));
    }

    [Fact]
    public async Task Each_play_draws_one_of_several_takes()
    {
        var cry = Write("length 0.1\ntakes 3\ninstrument a\nenvelope 0.01 1 0.8 0.01\na | A4 |");
        // All takes are prepared first, so that whichever is drawn can be heard at once.
        await Task.WhenAll(cry.OtherTakes.Append(cry).Select(take => take.Prepare()));
        var speaker = Only(new Speaker { Clip = cry }, out var game);
        using var _ = game;
        var heard = new HashSet<float>();
        for (var play = 0; play < 40; play++)
        {
            speaker.Play();
            // A quarter of a second, longer than the cry, so no play runs into the next.
            var samples = new float[Sound.Rate / 2];
            Application.State<Mixer>().Mix(samples);
            // The rounded sum of loudness serves as a mark by which a take is known again.
            heard.Add(MathF.Round(samples.Sum(Math.Abs)));
        }
        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void A_tune_can_be_played_by_others_and_lower()
    {
        File.WriteAllText(Path.Combine(folder, "Boss.txt"), "tempo 60\ninstrument horn\ninstrument drum\nslide 9 1\nhorn | C4 |\ndrum | C4 |");
        File.WriteAllText(Path.Combine(folder, "Owl.txt"), "use Boss\ninstrument flute like horn\nswap horn flute\nshift -3");
        var notes = new SoundLibrary(folder, "").ScoreOf("Owl").Notes;
        // The horn's part goes to the flute and drops from 60 to 57; the drum, the one with a
        // slide, stays at 60.
        Assert.Equal([("flute", 57), ("drum", 60)], notes.Select(note => (note.Instrument.Name, note.Pitch)));
    }

    /// <summary>A clip that is the same loudness throughout.</summary>
    static Sound Steady(float seconds, float loudness = 0.25f, float vary = 0, float hush = 0)
    {
        var samples = new short[(int)(seconds * Sound.Rate) * 2];
        Array.Fill(samples, (short)(loudness * short.MaxValue));
        var sound = new Sound("steady", seconds, () => samples) { Vary = vary, Hush = hush };
        // Waits here, so that a play right afterwards finds the samples ready.
        sound.Prepare().Wait();
        return sound;
    }

    /// <summary>
    /// Mixes parts of 512 frames each and returns the very last sample. More parts let time pass,
    /// for a change to settle or a clip to end.
    /// </summary>
    static float Heard(int parts = 1)
    {
        var part = new float[1024];
        for (var i = 0; i < parts; i++) Application.State<Mixer>().Mix(part);
        return part[^1];
    }

    /// <summary>
    /// Returns the speaker found in the scene, which is the one to use from then on. The caller has
    /// to dispose the game.
    /// </summary>
    static Speaker Only(Speaker speaker, out Headless game)
    {
        game = Inline.Scene(new SceneObject("s").With(speaker));
        Heard();
        return Scenes.Root.Below<Speaker>(hidden: true)!;
    }

    /// <summary>
    /// Effects follow 10^(dB / 20): -6 gives 0.501. So does music under audioTrans, where -20 gives
    /// 0.1, but audioBGM counts half: 10^(-20 / 40) = 0.316. At -80 there is silence; by the
    /// formula audioBGM would still leave 0.01.
    /// </summary>
    [Theory]
    [InlineData(Bus.Music, "audioBGM", -20, 0.316)]
    [InlineData(Bus.Music, "audioBGM", -80, 0)]
    [InlineData(Bus.Music, "audioTrans", -20, 0.1)]
    [InlineData(Bus.Music, "audioTrans", -80, 0)]
    [InlineData(Bus.Music, "audioSE", -80, 1)]
    [InlineData(Bus.Effects, "audioSE", -6, 0.501)]
    [InlineData(Bus.Effects, "audioTrans", -80, 1)]
    [InlineData(Bus.Effects, "audioBGM", -300, 1)]
    public void Each_level_turns_down_its_own_sounds(Bus bus, string level, float decibels, float share)
    {
        var speaker = Only(new Speaker { Clip = Steady(1), Bus = bus }, out var game);
        using var _ = game;
        speaker.Play();
        Assert.Equal(0.25f, Heard(), 0.001f);
        Application.State<Mixer>()[level] = decibels;
        Assert.Equal(0.25f * share, Heard(2), 0.001f);
    }

    [Fact]
    public void A_speaker_is_heard_until_its_clip_ends_or_its_object_is_hidden()
    {
        var speaker = Only(new Speaker { Clip = Steady(0.1f), AutoPlay = true, Loop = true }, out var game);
        using var _ = game;
        // Already playing through AutoPlay, the speaker must start over and not sound twice, which
        // would give 0.5.
        speaker.Play();
        Assert.Equal(0.25f, Heard(100), 0.001f);
        speaker.Mute = true;
        Assert.Equal(0, Heard(2));
        speaker.Mute = false;
        speaker.Object.On = false;
        Assert.Equal(0, Heard(2));
        speaker.Loop = false;
        // Coming back on starts the clip through AutoPlay again, this time for a single round.
        speaker.Object.On = true;
        Assert.Equal(0.25f, Heard(), 0.001f);
        Assert.Equal(0, Heard(20));
    }

    [Theory]
    [InlineData(Bus.Effects, 0)]
    [InlineData(Bus.Music, 0.25)]
    public void While_the_game_stands_still_only_music_goes_on(Bus bus, float heard)
    {
        Only(new Speaker { Clip = Steady(1), Bus = bus, Loop = true, AutoPlay = true }, out var game);
        using var _ = game;
        Clock.Scale = 0;
        // The mixer learns only with a frame that the game stands still or goes on.
        game.Frames(1);
        Assert.Equal(heard, Heard(2), 0.001f);
        Clock.Scale = 1;
        game.Frames(1);
        Assert.Equal(0.25f, Heard(2), 0.001f);
    }

    [Fact]
    public void Without_a_device_a_clip_still_takes_its_time()
    {
        // Nothing asks the mixer for samples here, so the clip's half second has to pass with the
        // game's frames, even at a clock scale of 0: still playing after 0.4, over after 0.6.
        using var game = Inline.Scene(new SceneObject("s").With(new Speaker { Clip = Steady(0.5f), AutoPlay = true }));
        var speaker = Scenes.Root.Below<Speaker>()!;
        Clock.Scale = 0;
        game.Run(0.4);
        Assert.True(speaker.Playing);
        game.Run(0.2);
        Assert.False(speaker.Playing);
    }

    [Fact]
    public void Music_makes_way_for_a_great_sound_and_comes_back()
    {
        var speaker = Only(new Speaker { Clip = Steady(1), Bus = Bus.Music, Loop = true }, out var game);
        using var _ = game;
        speaker.Play();
        // Silences the effect itself, so that only the music is measured. The effect must hush it
        // all the same.
        Application.State<Mixer>()["audioSE"] = -80;
        var effects = new Speaker();
        Scenes.Root.Add(new SceneObject("Effects").With(effects));
        effects.PlayOnce(Steady(1, hush: 6));
        // A hush of 6 decibels halves the music, 0.25 to 0.125. A hundred parts later the effect
        // is over.
        Assert.Equal(0.125f, Heard(80), 0.002f);
        Assert.Equal(0.25f, Heard(100), 0.002f);
    }

    [Fact]
    public void A_sound_that_varies_ends_sooner_or_later_each_time()
    {
        var speaker = Only(new Speaker(), out var game);
        using var _ = game;
        var sound = Steady(0.5f, vary: 10);
        var lengths = Enumerable.Range(0, 8).Select(_ =>
        {
            speaker.PlayOnce(sound);
            // Counts parts until one ends in silence, which gives the clip's length in steps of
            // 512 frames.
            var parts = 1;
            while (Heard() > 0) parts++;
            game.Frames(2);
            return parts;
        }).ToList();
        Assert.True(lengths.Distinct().Count() > 1);
        Assert.All(lengths, parts => Assert.InRange(parts, 42, 54));
    }

    /// <summary>Ten at once, each of a hundredth.</summary>
    [Theory]
    [InlineData(0, 0.078)]
    [InlineData(3, 0.1)]
    public void A_crowd_shouts_over_nobody_but_what_hushes_the_music_is_spared(float hush, float heard)
    {
        var speaker = Only(new Speaker(), out var game);
        using var _ = game;
        // Added up plainly they make 0.1. Ordinary sounds are held down to 0.078, while those with
        // a hush keep the full sum.
        for (var i = 0; i < 10; i++) speaker.PlayOnce(Steady(1, 0.01f, hush: hush));
        Assert.Equal(heard, Heard(), 0.001f);
    }

    [Fact]
    public async Task No_two_rounds_of_what_varies_are_alike()
    {
        var samples = new short[Sound.Rate / 10 * 2];
        // Only the first 100 frames are loud, a tick that marks where each round begins.
        samples.AsSpan(0, 200).Fill(short.MaxValue / 2);
        var step = new Sound("step", 0.1f, () => samples) { Vary = 10 };
        await step.Prepare();
        var speaker = Only(new Speaker { Clip = step, Loop = true }, out var game);
        using var _ = game;
        speaker.Play();
        var heard = new float[Sound.Rate * 2];
        Application.State<Mixer>().Mix(heard);
        // Finds the frames where the left side rises above 0.1. The distance from one to the next
        // is the length of a round.
        var starts = Enumerable.Range(1, Sound.Rate - 1).Where(i => heard[2 * i] > 0.1f && heard[2 * i - 2] <= 0.1f).ToList();
        var rounds = starts.Zip(starts.Skip(1), (from, to) => to - from).ToList();
        Assert.True(rounds.Distinct().Count() > 3);
        Assert.All(rounds, length => Assert.InRange(length, 4300, 5400));
    }

    [Fact]
    public void Many_loud_sounds_at_once_never_clip()
    {
        var speaker = Only(new Speaker(), out var game);
        using var _ = game;
        for (var i = 0; i < 100; i++) speaker.PlayOnce(Steady(1, 0.9f));
        // The plain sum would be 100 × 0.9 = 90. The mix has to stay within 1 from the first part
        // on, yet must not be pressed down below 0.5.
        Assert.InRange(Heard(), 0.5f, 1);
        Assert.InRange(Heard(10), 0.5f, 1);
    }
}
