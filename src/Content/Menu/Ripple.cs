/*
 * Shows a ring that swells and fades under a press. Build gives the TouchEffect a ring with a
 * Fading, which runs whenever the ring is shown.
 */
namespace Content;

/// <summary>The ripple under a press.</summary>
static class Ripple
{
    const float Size = 90, Seconds = 0.35f;

    public static SceneObject Build()
    {
        var ring = Kit.Image("shine_round", Size);
        (ring.Get<Picture>()!.Depth, ring.Get<Picture>()!.Colour) = (100, Colour.Of(0xffe9a8));
        return new SceneObject("Ripples").With(new TouchEffect { ripple = ring.With(new Fading()) });
    }

    /// <summary>Lets the ripple grow, fade and go.</summary>
    sealed class Fading : Component
    {
        /// <summary>
        /// Scale and alpha are set back first, since the last run left them at 1 and 0. Switching
        /// the ring off at the end lets the next showing start this again.
        /// </summary>
        protected override void OnShown()
        {
            Object.Scale = new(0.3f);
            Get<Widget>()!.Alpha = 0.8f;
            Glide.Scale(Object, 1, Seconds);
            Glide.Fade(Get<Widget>()!, 0, Seconds).Then(() => Object.On = false);
        }
    }
}
