/// <summary>Two heroes who play by themselves, each in one of the ways to fight.</summary>
static class DuelLooks
{
    [Look("duel-bold")]
    static Image Bold() => Strip(0, 5, way: 0);

    [Look("duel-leaping")]
    static Image Leaping() => Strip(0, 5, way: 1);

    [Look("duel-wary")]
    static Image Wary() => Strip(0, 5, way: 2);

    [Look("duel-shooters")]
    static Image Shooters() => Strip(3, 2, way: 2);

    static Image Strip(int own, int rival, int way)
    {
        using var duel = new Duel(own, rival, way, way);
        return Sheet.Of([.. Enumerable.Range(0, 16).Select(_ =>
        {
            duel.Run(0.4);
            return duel.Game.Application.Told().Capture(480, 270);
        })], 4);
    }
}
