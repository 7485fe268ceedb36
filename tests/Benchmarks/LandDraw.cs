/*
 * Draws a battle on each map from 0 to 5 into a picture recorder, and answers with the highest of
 * their median times. Each map gets a fresh game and hero, and 120 draws without a step warm it
 * up.
 */
using SkiaSharp;

/// <summary>The processor's part of drawing the costliest land: recorded, not painted.</summary>
static class LandDraw
{
    const int Lands = 6, Draws = 300, WarmUp = 120;

    public static double Milliseconds() => Enumerable.Range(0, Lands).Max(Milliseconds);

    static double Milliseconds(int map)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        Hub.CreateHero(0, "Alden");
        Hub.SelectPlayerStartGame(0);
        // The map number enters the game only here, so this comes before the scene loads.
        DataSceneManager.Instance.SaveDataPVE(TypeLevelMap.Normal, map, 0, []);
        game.Load(nameof(NameScene.gameplayPVEMode));
        using var recorder = new SKPictureRecorder();
        for (var i = 0; i < WarmUp; i++) Draw();
        return Median.Of(Draws, Draw, () => game.Application.Step());

        void Draw()
        {
            game.Application.Draw(recorder.BeginRecording(new(0, 0, Field.Width, Field.Height)), Field.Width, Field.Height);
            recorder.EndRecording().Dispose();
        }
    }
}
