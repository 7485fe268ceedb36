/// <summary>What a defeat says.</summary>
public class DefeatLessonTests
{
    /// <summary>
    /// A hero fights with one gear number for all four pieces. Jewels are laid out flat as pairs of
    /// an id and 0, so three of them give 0, 0, 1, 0, 2, 0.
    /// </summary>
    static DataPlayerInGamePlay Hero(int gear = 30, int level = 30, int skill = 5, int jewels = 0) => new()
    {
        h = 0, l = level, w = gear, a = gear, r = gear, v = gear,
        sl = [100, skill, 200, skill, 400, skill],
        al = [.. Enumerable.Range(0, jewels).SelectMany(id => new[] { id, 0 })],
    };

    /// <summary>
    /// Own hero, other hero and the expected way. Apart from what a row names, both are alike, so
    /// the difference decides; in the last row the loser was ahead and nothing is advised.
    /// </summary>
    public static TheoryData<DataPlayerInGamePlay, DataPlayerInGamePlay, TypeEventScene> Defeats => new()
    {
        { Hero(gear: 20), Hero(), TypeEventScene.OpenUpdateChar },
        { Hero(skill: 1), Hero(), TypeEventScene.OpenUpgradeSkill },
        { Hero(), Hero(jewels: 3), TypeEventScene.OpenAccessories },
        // His gear can't be bought before he has come as far.
        { Hero(), Hero(gear: 40, level: 40), TypeEventScene.OpenRoad },
        { Hero(), Hero(), TypeEventScene.None },
        { Hero(gear: 40, jewels: 3), Hero(), TypeEventScene.None },
    };

    [Theory, MemberData(nameof(Defeats))]
    public void A_defeat_leads_to_what_would_have_helped_most(DataPlayerInGamePlay own, DataPlayerInGamePlay other, TypeEventScene way)
    {
        using var player = new Player();
        player.SetLevel(30);
        player.Win(stages: 30);
        var lesson = DefeatLesson.Of(own, other);
        // A door is named exactly when there is a way to go.
        Assert.Equal((way, way != TypeEventScene.None), (lesson.Way, lesson.Door != ""));
    }
}
