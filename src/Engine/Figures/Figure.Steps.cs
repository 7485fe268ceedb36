namespace Engine;

/// <summary>Feet that keep to the ground.</summary>
public sealed partial class Figure
{
    const float Slowest = 0.4f, Quickest = 2.5f;

    /// <summary>Lets a clip for walking play as fast as its feet need, and backwards if it leads back.</summary>
    /// <param name="speed">To the right, in units of the scene a second.</param>
    public void KeepStep(int track, float speed)
    {
        ref var now = ref TrackOf(track).Now;
        if (now.Source is not { } clip || speed == 0 || Speed <= 0) return;
        var steps = (now.Fitted ??= Fit(clip)).Steps * ArtInScene;
        if (steps <= 0) return;
        var ahead = Object.Mirrored ? -speed : speed;
        now.Pace = MathF.CopySign(Math.Clamp(MathF.Abs(speed) / (steps * Speed), Slowest, Quickest), ahead);
    }
}
