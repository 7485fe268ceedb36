/*
 * Plays the mixer's sound through SDL. Open connects to the default output, and from then on SDL
 * asks for samples through OnWanted, which finds this object by its handle and lets Feed mix them.
 * Take must receive the device events, as they bring the sound back after a loss.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>The sound device. Without one there is silence.</summary>
sealed unsafe class Audio : IDisposable
{
    /// <summary>
    /// MostAtOnce counts single floats, not pairs: 4096 are 2048 moments of stereo.
    /// </summary>
    const int Channels = 2, MostAtOnce = 4096;

    readonly float[] mixed = new float[MostAtOnce];
    SDL_AudioStream* stream;
    GCHandle self;
    Mixer? mixer;
    bool isLost, resting;

    public void Open(Mixer source)
    {
        mixer = source;
        // Native code can't hold a managed reference. The handle stands for this object in the
        // callback and keeps it from being collected.
        self = GCHandle.Alloc(this);
        // Counts as lost until a stream opens, so that a device added later leads to Connect.
        isLost = true;
        if (OperatingSystem.IsLinux() && SDL_GetHint(SDL_HINT_AUDIO_DRIVER) == null) new Thread(ConnectLater) { IsBackground = true }.Start();
        else Connect();
    }

    static void ConnectLater()
    {
        PulseAudio.WaitForOutput();
        // The wait ends with an event instead of a call, so that Connect runs where events are
        // handled and not on this thread. Recording is false by default, so Take accepts it.
        var added = new SDL_Event { adevice = { type = SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED } };
        SDL_PushEvent(&added);
    }

    void Connect()
    {
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_AUDIO) == 0 && !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            Silent();
            return;
        }
        if (stream != null) SDL_DestroyAudioStream(stream);
        var wish = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Channels, freq = Sound.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &wish, &OnWanted, GCHandle.ToIntPtr(self));
        // SDL opens the stream paused. Rest starts it, or leaves it paused if the game is resting.
        isLost = stream == null;
        if (isLost) Silent();
        else Rest(resting);
    }

    /// <summary>Follows headphones and other devices that come or go.</summary>
    public void Take(in SDL_Event e)
    {
        if (mixer == null || e.adevice.recording) return;
        if (e.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED) isLost = true;
        else if (e.Type == SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED && isLost) Connect();
    }

    /// <summary>Silences a minimised game.</summary>
    public void Rest(bool paused)
    {
        // Remembered even without a stream, for Connect to apply later.
        resting = paused;
        if (stream == null) return;
        if (paused) SDL_PauseAudioStreamDevice(stream);
        else SDL_ResumeAudioStreamDevice(stream);
    }

    static void Silent() => Log.Info($"No sound: {SDL_GetError()}");

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnWanted(nint user, SDL_AudioStream* stream, int bytes, int total) =>
        ((Audio)GCHandle.FromIntPtr(user).Target!).Feed(stream, bytes / sizeof(float));

    void Feed(SDL_AudioStream* to, int samples)
    {
        // Requests larger than the buffer go in parts: 10000 samples become 4096, 4096 and 1808.
        while (samples > 0)
        {
            var part = mixed.AsSpan(0, Math.Min(samples, MostAtOnce));
            mixer!.Mix(part);
            fixed (float* start = part) SDL_PutAudioStreamData(to, (nint)start, part.Length * sizeof(float));
            samples -= part.Length;
        }
    }

    public void Dispose()
    {
        // The stream goes first, because its callback still needs the handle.
        if (stream != null) SDL_DestroyAudioStream(stream);
        if (self.IsAllocated) self.Free();
    }
}
