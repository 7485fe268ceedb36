/*
 * Builds the loading scene and the cover that other scenes use, both with the same line of tips
 * from Tips. The loading scene adds the road, the running hero and a Loading component, whose
 * Begun event dresses the hero and fetches the land, while a tap anywhere calls its Hurry.
 */
using static Content.Kit;

namespace Content;

/// <summary>The screen between two scenes: a hero who runs along the road.</summary>
static class LoadingScreen
{
    const float Pace = 520;

    [Template("Scenes/loadingScene")]
    static SceneObject LoadingScene()
    {
        var hero = DuskRoad.Hero(0, 0, "run");
        var skin = new SkinPlayer();
        // The skin must sit on the figure inside the hero, which is the object that has the
        // Figure.
        hero.Child("Figure")!.With(skin);
        var loading = new Loading();
        loading.Begun.Add(skin.Dress);
        loading.Begun.Add(DataSceneManager.FetchLand);
        var anywhere = new TapArea { Control = Controls.Any };
        anywhere.Tapped.Add(loading.Hurry);
        // Made before the layer for taps and the tips, as both use this same label.
        loading.hint = Text("loading_hurry", TextStyle.Small, width: 900, height: 20).AtScreen(0.5f, 0, 0, 15);
        var hurry = new SceneObject("Hurry", loading.hint).With(new Widget(), new Anchor { ToScreen = true, Stretch = Vector2.One }, anywhere);
        // The ground is an empty object here, so the road stays in sight; Cover passes a full
        // dimming instead.
        var tips = Tips(new SceneObject("Open"), shown: true);
        tips.Get<ControlUILoading>()!.alone = loading.hint;
        SceneObject[] face = [Curtain.Build(), hurry, tips];
        return Stage.Build("loadingScene", [DuskRoad.Build(Pace), hero], face).With(loading);
    }

    /// <summary>The cover of a scene, for leaving it or making it ready.</summary>
    public static SceneObject Cover() => Tips(Dim(1), shown: false);

    /// <summary>
    /// The flag shown becomes showInAwake: true for the loading scene, false for a cover, which
    /// waits to be called.
    /// </summary>
    static SceneObject Tips(SceneObject ground, bool shown)
    {
        var panel = new Panel { Depth = 10 };
        var line = Sheet("plate", 560, 72, Text(out var tip, "", TextStyle.Body.Sized(34), width: 520, height: 52))
            .AtScreen(0.5f, 0, 0, 72);
        return new SceneObject("Cover", ground, line)
            .With(panel, new ControlUILoading
            {
                panelLoading = panel,
                backGround = ground,
                lbTip = tip,
                tipLine = line,
                showInAwake = shown,
            });
    }
}
