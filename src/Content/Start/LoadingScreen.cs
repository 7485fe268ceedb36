/*
 * Joins the moving road, a running hero and a tip plate into one stage.
 */
using static Content.Kit;

namespace Content;

/// Between two scenes a hero runs on along the road.
static class LoadingScreen
{
    /// <summary>
    /// The ground moves at this full pace; the sky at 0.05 of it, 26, plus its own drift.
    /// </summary>
    const float Pace = 520;

    [Template("Scenes/loadingScene")]
    static SceneObject LoadingScene()
    {
        var tip = Text(out var text, "", TextStyle.Body.Sized(24) with { Edge = 2.5f }, width: 860, height: 64);
        return Stage.Build("loadingScene", [.. DuskRoad.Build(Pace), DuskRoad.Hero(0, 0, "run")],
        [
            Sheet("plate", 960, 84, tip).AtScreen(0.5f, 0, 0, 66),
        ]).With(new Loading(), new LoadingTip { text = text });
    }
}
