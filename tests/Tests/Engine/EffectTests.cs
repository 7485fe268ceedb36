/// <summary>
/// Shows that Play and Stop on one particle source also reach the sources on objects anywhere below
/// it.
/// </summary>
public class EffectTests
{
    [Fact]
    public void Particles_play_and_stop_with_all_below_them()
    {
        static Particles Sparks(int burst) => new() { Burst = burst, Rate = 60, Life = 9 };
        using var game = Inline.Scene(new SceneObject("fire", new SceneObject("above", new SceneObject("smoke").With(Sparks(2)))).With(Sparks(3)));
        var (fire, smoke) = (Scenes.FindAll<Particles>()[0], Scenes.FindAll<Particles>()[1]);
        Assert.Equal((4, 3), (fire.Living.Length, smoke.Living.Length));
        fire.Stop();
        game.Run(1);
        Assert.Equal((4, 3), (fire.Living.Length, smoke.Living.Length));
        fire.Play();
        // Play adds the bursts at once, without a frame: 4 + 3 and 3 + 2.
        Assert.Equal((7, 5), (fire.Living.Length, smoke.Living.Length));
    }
}
