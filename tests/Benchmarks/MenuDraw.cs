using SkiaSharp;

/// <summary>A picture of the menu at rest where there is no graphics card, as coarse as the window draws then.</summary>
static class MenuDraw
{
    const int Draws = 300, Settled = 120, Coarseness = 2;

    public static double Milliseconds() => Take(static (draw, step) => Median.Of(Draws, draw, step));

    public static double Bytes() => Take(static (draw, step) => Garbage.Usual(Draws, _ => draw(), _ => step()));

    static double Take(Func<Action, Action, double> measure)
    {
        GameContent.Sources.OfType<ArtLibrary>().First().Density = 1f / Coarseness;
        using var game = Menu.AtTheSignpost();
        using var surface = SKSurface.Create(new SKImageInfo(Field.Width / Coarseness, Field.Height / Coarseness));
        surface.Canvas.Scale(1f / Coarseness);
        for (var i = 0; i < Settled; i++)
        {
            Step();
            Draw();
        }
        return measure(Draw, Step);

        void Step() => game.Application.Step();
        void Draw() => game.Application.Draw(surface.Canvas, Field.Width, Field.Height);
    }
}
