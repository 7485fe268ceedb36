using Content;

static class CampLook
{
    const float Ground = -2.75f;

    /// <summary>The heroes' camp on a wide screen, with all that may live there.</summary>
    [Look("camp")]
    static Image Camp() => Show.Scene(() => Stage.Build("Camp",
    [
        Backdrops.Camp(Ground),
        .. Enumerable.Range(0, 6).Select(id => new SceneObject("Hero" + id).At(id * 3 - 8.4f, Ground).With(new Figure { Art = "Figures/hero" + id })),
    ], [])).CaptureAndEnd(1680, 720);
}
