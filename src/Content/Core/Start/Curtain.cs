/*
 * Build lays a dark picture over the scene, and once started the component fades it out within
 * Seconds.
 */
namespace Content;

/// <summary>Fades its scene in from black.</summary>
public class Curtain : Component
{
    const float Seconds = 0.35f;

    protected override void OnStarted() => Glide.Fade(Get<Picture>()!, 0, Seconds);

    public static SceneObject Build()
    {
        var curtain = Kit.Dim(0.8f).Named("Curtain").With(new Curtain());
        // Off, so that the curtain doesn't catch taps meant for what lies beneath.
        curtain.Get<TapArea>()!.On = false;
        return curtain;
    }
}
