using System.Collections.Concurrent;

/// Nothing that changes is shared between games.
public class SideBySideTests
{
    const int Games = 100;

    [Fact]
    public void A_hundred_games_at_once_end_alike()
    {
        var ends = new ConcurrentBag<string>();
        Parallel.For(0, Games, _ => ends.Add(Fight()));
        Assert.Equal(Games, ends.Count);
        Assert.Single(ends.Distinct());
    }

    static string Fight()
    {
        using var fight = new PracticeFight();
        fight.Play("90 +Horizontal+ 60 Jump 20 Attack 30 -Horizontal+ +Attack 120 -Attack Dash 60 Skill1 60");
        var places = new List<string>();
        Write(Scenes.Root, places);
        return string.Join('\n', places.Append($"{Dice.Roll()}"));
    }

    static void Write(SceneObject target, List<string> places)
    {
        places.Add($"{target} {target.Shown} {target.ScenePlace} {target.SceneTurn}");
        foreach (var child in target.Children) Write(child, places);
    }
}
