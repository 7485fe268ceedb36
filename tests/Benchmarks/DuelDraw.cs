/*
 * Sets up a hero fight, runs it up to Begun, and hands a drawing action and a stepping action to
 * the measure it is given, so that time and bytes are taken from the same scene. Drawing goes to a
 * surface in memory, and the steps between draws stay uncounted.
 */
using SkiaSharp;

/// <summary>A picture of two heroes in the middle of their fight where there is no graphics card.</summary>
static class DuelDraw
{
    const int Draws = 300, Coarseness = 2;
    const double Begun = 3;

    public static double Milliseconds() => Take(static (draw, step) => Median.Of(Draws, draw, step));

    public static double Bytes() => Take(static (draw, step) => Garbage.Usual(Draws, _ => draw(), _ => step()));

    static double Take(Func<Action, Action, double> measure)
    {
        GameContent.Sources.OfType<ArtLibrary>().First().Density = 1f / Coarseness;
        using var fight = new HeroFight(TypeMode.PVPMode, 0, 5);
        HeroFight.Own.autoController.SetAutoPlayer(true);
        fight.Game.Run(Begun);
        using var surface = SKSurface.Create(new SKImageInfo(Field.Width / Coarseness, Field.Height / Coarseness));
        // The canvas shrinks as much as the surface, so the field's 1280 by 720 fill exactly 640
        // by 360 pixels.
        surface.Canvas.Scale(1f / Coarseness);
        return measure(Draw, () => fight.Game.Application.Step());

        void Draw() => fight.Game.Application.Draw(surface.Canvas, Field.Width, Field.Height);
    }
}
