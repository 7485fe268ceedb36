/*
 * Steps a menu and a practice fight frame by frame and renders each frame twice: once captured as
 * a fresh image, once drawn by the application onto a bitmap that lives as long as its Screen. The
 * tests drive the game between calls of Watch, which steps, draws and compares. One pixel that is
 * off by more than Rounding fails the frame.
 */
using SkiaSharp;

/// <summary>What stands still on the screen is kept as a picture, and nobody can tell.</summary>
public class StillPartsTests
{
    const int Width = 240, Height = 135, UntilKept = 20;
    /// <summary>Two half clear layers in one differ from one after the other by a rounding.</summary>
    const int Rounding = 12;

    [Fact]
    public void The_menu_and_its_windows_look_as_if_drawn_anew()
    {
        using var player = Player.InMenu(level: 30);
        using var screen = new Screen(player.Game);
        screen.Watch(UntilKept);
        foreach (var window in (TypeWindowInMainMenu[])[TypeWindowInMainMenu.Collection, TypeWindowInMainMenu.Skill, TypeWindowInMainMenu.Setting])
        {
            Navigator.OpenPopupAndKeepParent(window);
            screen.Watch(3 * UntilKept);
            Navigator.BackGlobalWindow();
            screen.Watch(UntilKept);
        }
    }

    [Fact]
    public void A_fight_looks_as_if_drawn_anew()
    {
        using var fight = PracticeFight.InControl();
        using var screen = new Screen(fight.Game);
        // A word that parses as a number is a count of frames to watch; any other word is an input
        // to play.
        foreach (var word in "20 +Horizontal 30 -Horizontal 20 Attack 10 Skill1 30".Split(' '))
            if (int.TryParse(word, out var frames)) screen.Watch(frames);
            else fight.Play(word);
    }

    /// <summary>Shows picture after picture, as a window does.</summary>
    sealed class Screen(Headless game) : IDisposable
    {
        readonly SKBitmap shown = new(Width, Height);

        public void Watch(int frames)
        {
            using var canvas = new SKCanvas(shown);
            for (var i = 0; i < frames; i++)
            {
                game.Frames(1);
                using var anew = SKBitmap.FromImage(game.Application.Capture(Width, Height).Pixels);
                // The bitmap serves for frame after frame, so what the last one left would show
                // wherever the new one draws nothing.
                canvas.Clear(SKColors.Black);
                game.Application.Draw(canvas, Width, Height);
                Assert.InRange(Difference(shown.Pixels, anew.Pixels), 0, Rounding);
            }
        }

        /// <summary>
        /// Gives the worst pixel, not a sum over the picture: channels off by 4, 4 and 4 make 12
        /// and pass, 5, 4 and 4 make 13 and fail. Alpha is left out.
        /// </summary>
        static int Difference(SKColor[] a, SKColor[] b)
        {
            var most = 0;
            for (var i = 0; i < a.Length; i++)
                most = Math.Max(most, Math.Abs(a[i].Red - b[i].Red) + Math.Abs(a[i].Green - b[i].Green) + Math.Abs(a[i].Blue - b[i].Blue));
            return most;
        }

        public void Dispose() => shown.Dispose();
    }
}
