namespace Engine;

public enum Wave { Sine, Triangle, Saw, Square, Noise, String }

public enum Pass { All, Low, Band, High }

/// <summary>How a note sounds. Times are in seconds, pitches in half tones, volumes in decibels.</summary>
public sealed class Instrument(string name)
{
    public string Name { get; private set; } = name;
    public Wave Wave;
    public float Pitch = 60;                              // of a note written as "x"
    public float Volume, Pan, Room;
    public float Attack = 0.002f, Decay = 0.2f, Sustain, Release = 0.05f;
    public Pass Pass;
    public float FilterFrom, FilterTo, FilterTime, Resonance;
    public bool FilterFollows;                            // the pitch: as given for C4
    public float SlideFrom, SlideTime;                    // begins that much higher
    public float VibratoRate, VibratoDepth, VibratoDelay; // depth in cents
    public float RingRatio, RingDepth, RingTime;          // a second wave that bends the first: bells, brass
    public float Drive;
    public float Wide;                                    // cents between a left and a right copy
    public (Instrument Instrument, float Shift)? Also;    // sounds along with it

    /// <summary>Noise has no pitch, and a drum's only sinks.</summary>
    public bool Tuned => Wave != Wave.Noise && SlideFrom == 0;

    public Instrument Copy(string name)
    {
        var copy = (Instrument)MemberwiseClone();
        copy.Name = name;
        return copy;
    }

    /// <summary>False for an unknown setting or too few values.</summary>
    public bool Set(string setting, ReadOnlySpan<float> v)
    {
        var known = (setting, v.Length) switch
        {
            ("volume" or "pan" or "room" or "resonance" or "drive" or "wide", 1) => true,
            ("envelope", 4) or ("slide", 2) or ("vibrato", 3) or ("ring", 3) => true,
            ("lowpass" or "bandpass" or "highpass", 1 or 3) => true,
            ("follow", 0) => true,
            _ => false,
        };
        if (!known) return false;
        switch (setting)
        {
            case "volume": Volume = v[0]; break;
            case "pan": Pan = v[0]; break;
            case "room": Room = v[0]; break;
            case "resonance": Resonance = v[0]; break;
            case "follow": FilterFollows = true; break;
            case "drive": Drive = v[0]; break;
            case "wide": Wide = v[0]; break;
            case "envelope": (Attack, Decay, Sustain, Release) = (v[0], Time(v[1]), v[2], Time(v[3])); break;
            case "slide": (SlideFrom, SlideTime) = (v[0], v[1]); break;
            case "vibrato": (VibratoRate, VibratoDepth, VibratoDelay) = (v[0], v[1], v[2]); break;
            case "ring": (RingRatio, RingDepth, RingTime) = (v[0], v[1], v[2]); break;
            default:
                Pass = setting switch { "lowpass" => Pass.Low, "bandpass" => Pass.Band, _ => Pass.High };
                (FilterFrom, FilterTo, FilterTime) = v.Length == 1 ? (Tone(v[0]), Tone(v[0]), 0) : (Tone(v[0]), Tone(v[1]), v[2]);
                break;
        }
        return true;
    }

    static float Time(float seconds) => Math.Max(0.001f, seconds);

    static float Tone(float hertz) => Math.Max(20, hertz);
}
