/// <summary>One logic step of a fight: a hero who runs, jumps and strikes among 20 straw men.</summary>
static class HeroStep
{
    const int Steps = 3000, Dummies = 20, WarmUp = 4000;
    const float Apart = 1.1f, Ground = -0.8f;

    public static double Milliseconds()
    {
        using var game = Fight();
        var step = 0;
        return Median.Of(Steps, () => Step(game, step++));
    }

    /// <summary>Bytes of an ordinary step. Blows bring new clips and numbers; what happens between them must leave nothing.</summary>
    public static double Bytes()
    {
        using var game = Fight();
        return Garbage.Usual(Steps, step => Step(game, step));
    }

    static Headless Fight()
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        game.Load(PracticeGround.Name);
        game.Frames(1);
        var first = ManagerModeBase.Instance.listEnemies[0].Object;
        for (var i = ManagerModeBase.Instance.listEnemies.Count; i < Dummies; i++)
            SceneObject.Make(first, null, copy => copy.At((i - Dummies / 2) * Apart, Ground));
        for (var i = 0; i < WarmUp; i++) Step(game, i);
        return game;
    }

    /// <summary>To and fro, striking half of the time.</summary>
    static void Step(Headless game, int step)
    {
        switch (step % 240)
        {
            case 0: Controls.Release("Horizontal-"); Controls.Hold("Horizontal+"); break;
            case 40: Controls.Hold("Attack"); break;
            case 100: Controls.Release("Attack"); Controls.Tap("Jump"); break;
            case 120: Controls.Release("Horizontal+"); Controls.Hold("Horizontal-"); break;
            case 160: Controls.Hold("Attack"); break;
            case 220: Controls.Release("Attack"); break;
        }
        game.Application.Step();
    }
}
