/*
 * Holds a running game with the crowded scene loaded, and warms it up with 1200 steps and draws in
 * turn before anyone can measure it. Start gives the same game without the warm-up, and its caller
 * must dispose of it.
 */
using SkiaSharp;

/// <summary>The field in the midst of a battle.</summary>
sealed class Field : IDisposable
{
    public const int Width = 1280, Height = 720;
    const int WarmUp = 1200;

    readonly Headless game = Start();
    readonly SKNoDrawCanvas nowhere = new(Width, Height);

    public Field()
    {
        for (var i = 0; i < WarmUp; i++)
        {
            Step();
            Draw();
        }
    }

    public static Headless Start()
    {
        var game = Headless.Start(1, [.. GameContent.Sources, new FieldScene()]);
        game.Load(FieldScene.Name);
        return game;
    }

    public void Step() => game.Application.Step();

    public void Draw() => Draw(nowhere);

    public void Draw(SKCanvas canvas) => game.Application.Draw(canvas, Width, Height);

    public void Dispose()
    {
        game.Dispose();
        nowhere.Dispose();
    }
}
