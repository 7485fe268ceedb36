/*
 * Mixes a score's notes into 16-bit stereo. Of splits the notes into voices, renders each distinct
 * one through InstrumentVoice and adds it wherever it occurs to three tracks: left, right and what
 * is sent to the room. AddRoom then turns the third track into echoes on the first two, and Finish
 * brings the mix to the score's level. Finish has to come last, since it measures the loudness
 * with the echoes in it. The tracks belong to the instance and are given back when Of returns.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Plays a score into samples: left and right in turn.</summary>
sealed class Performance : IDisposable
{
    const int RoomTail = 2;                 // seconds after which a room is silent again
    const float FadeOut = 0.25f;            // last share of what doesn't loop
    const float LoudestPart = 0.2f;         // seconds over which loudness is measured
    const float Deepness = 0.015f;          // follows tones up to about 100 Hz, which count less for the ear

    readonly Score score;
    readonly Slab<float> left, right, room;

    Performance(Score score)
    {
        this.score = score;
        // The count is made even because AddRoom reads frames in pairs: 48001 frames become 48000.
        var frames = (int)MathF.Round(score.Length * Sound.Rate / 2) * 2;
        left = new(frames);
        right = new(frames);
        room = new(frames);
    }

    public static short[] Of(Score score)
    {
        using var performance = new Performance(score);
        // Equal notes are made once, and no two at a time: a long tune has many.
        foreach (var equal in score.Notes.SelectMany(Voices).GroupBy(voice => (voice.Note.Instrument, voice.Note.Pitch, voice.Note.Length)))
        {
            using var samples = InstrumentVoice.Play(equal.Key.Instrument, equal.Key.Pitch, equal.Key.Length);
            foreach (var (note, pan) in equal) performance.Add(note, pan, samples.Span);
        }
        performance.AddRoom();
        return performance.Finish();
    }

    public void Dispose()
    {
        left.Dispose();
        right.Dispose();
        room.Dispose();
    }

    /// <summary>All that sounds when a note is played, and where between left and right.</summary>
    static IEnumerable<(Note Note, float Pan)> Voices(Note note)
    {
        var i = note.Instrument;
        if (i.Wide > 0)
        {
            // Wide is the whole distance in cents, so each copy moves by half of it: 20 puts them
            // 0.1 half tones below and above. Add clamps a pan that leaves -1 to 1.
            yield return (note with { Pitch = note.Pitch - i.Wide / 200 }, i.Pan - 0.7f);
            yield return (note with { Pitch = note.Pitch + i.Wide / 200 }, i.Pan + 0.7f);
        }
        else yield return (note, i.Pan);
        if (i.Also is not (var other, var shift)) yield break;
        foreach (var voice in Voices(note with { Instrument = other, Pitch = note.Pitch + shift })) yield return voice;
    }

    void Add(Note note, float pan, ReadOnlySpan<float> samples)
    {
        var gain = note.Loudness * Decibels.ToFactor(note.Instrument.Volume);
        pan = Math.Clamp(pan, -1, 1);
        // Rounding mustn't put a note behind the last frame, where Blend would slice outside the
        // track.
        var start = Math.Min((int)(note.Start * Sound.Rate), left.Length - 1);
        // The squares of both factors add up to 2 for any pan, so the power stays equal: a pan of
        // 0.5 gives 0.707 left and 1.225 right.
        Blend(left.Span, samples, start, gain * MathF.Sqrt(1 - pan));
        Blend(right.Span, samples, start, gain * MathF.Sqrt(1 + pan));
        if (note.Instrument.Room > 0) Blend(room.Span, samples, start, gain * note.Instrument.Room);
    }

    /// <summary>What rings on past the end sounds into the next round, or is cut where there is none.</summary>
    void Blend(Span<float> track, ReadOnlySpan<float> samples, int start, float gain)
    {
        // In a loop of 48000 frames, 20000 samples from frame 40000 put 8000 at the end and 12000
        // at the beginning; a longer note goes round several times.
        while (samples.Length > 0)
        {
            var part = samples[..Math.Min(samples.Length, track.Length - start)];
            AddScaled(track[start..], part, gain);
            samples = score.Loops ? samples[part.Length..] : [];
            start = 0;
        }
    }

    static void AddScaled(Span<float> track, ReadOnlySpan<float> samples, float gain)
    {
        // The cast drops what doesn't fill a whole vector, and the second loop adds those samples
        // singly. The track must be at least as long as the samples, which Blend's slices see to.
        var wide = MemoryMarshal.Cast<float, Vector<float>>(samples);
        var wideTrack = MemoryMarshal.Cast<float, Vector<float>>(track);
        for (var i = 0; i < wide.Length; i++) wideTrack[i] += wide[i] * gain;
        for (var i = wide.Length * Vector<float>.Count; i < samples.Length; i++) track[i] += samples[i] * gain;
    }

    void AddRoom()
    {
        if (!score.Notes.Any(note => note.Instrument.Room > 0)) return;
        var space = new Room();
        Span<float> left = this.left.Span, right = this.right.Span, room = this.room.Span;
        // A loop's beginning should already carry the echoes of its end, so the last two seconds
        // run through the room first, with their output thrown away.
        if (score.Loops)
            for (var i = Math.Max(0, room.Length - RoomTail * Sound.Rate); i < room.Length; i += 2)
                space.Next(room[i] + room[i + 1]);
        for (var i = 0; i < room.Length; i += 2)
        {
            // The room runs at half the rate, one step for two frames. Now must be read before
            // Next replaces it: the first frame gets the mean of both values, the second the new
            // one.
            var (before, now) = (space.Now, space.Next(room[i] + room[i + 1]));
            left[i] += (before.X + now.X) / 2;
            right[i] += (before.Y + now.Y) / 2;
            left[i + 1] += now.X;
            right[i + 1] += now.Y;
        }
    }

    short[] Finish()
    {
        Span<float> left = this.left.Span, right = this.right.Span;
        // The lower bound keeps a silent mix from dividing by zero.
        var gain = Decibels.ToFactor(score.Level) / Math.Max(1e-6f, Loudest());
        // In frames. Of 48000 the last 12000 fade, so frame 42000 is at half; for a loop, 1 keeps
        // the factor at 1 up to the last frame.
        var fade = score.Loops ? 1 : left.Length * FadeOut;
        var samples = new short[left.Length * 2];
        for (var i = 0; i < left.Length; i++)
        {
            var now = gain * Math.Min(1, (left.Length - i) / fade);
            samples[2 * i] = (short)(Limiter.Soften(left[i] * now) * short.MaxValue);
            samples[2 * i + 1] = (short)(Limiter.Soften(right[i] * now) * short.MaxValue);
        }
        return samples;
    }

    /// <summary>The mean level of the loudest moment.</summary>
    float Loudest()
    {
        var window = (int)(LoudestPart * Sound.Rate);
        float deep = 0, power = 0, loudest = 0;
        Span<float> left = this.left.Span, right = this.right.Span;
        for (var i = 0; i < left.Length; i++)
        {
            var both = (left[i] + right[i]) / 2;
            deep += (both - deep) * Deepness;
            power += (both - deep) * (both - deep);
            if ((i + 1) % window != 0 && i + 1 != left.Length) continue;
            loudest = Math.Max(loudest, power);
            power = 0;
        }
        // The sum is divided by a full window even if the sound is shorter: one of 0.05 seconds
        // measures half as loud as the same tone held for 0.2, and so gets twice the gain.
        return MathF.Sqrt(loudest / window);
    }
}
