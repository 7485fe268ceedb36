/*
 * Plays the same scripted fight in a hundred games in parallel, drawing the first five, and
 * expects one and the same end from all. Fight turns that end into text through Write, which walks
 * the scene tree. Anything shared between games, or changed by drawing, would make the texts
 * differ.
 */
using System.Collections.Concurrent;

/// <summary>Nothing that changes is shared between games.</summary>
public class SideBySideTests
{
    const int Games = 100, Drawn = 5;

    [Fact]
    public void A_hundred_games_at_once_end_alike_drawn_or_not()
    {
        var ends = new ConcurrentBag<string>();
        Parallel.For(0, Games, game => ends.Add(Fight(game < Drawn)));
        Assert.Equal(Games, ends.Count);
        Assert.Single(ends.Distinct());
    }

    static string Fight(bool drawn)
    {
        using var fight = new PracticeFight();
        foreach (var word in "90 +Horizontal+ 60 Jump 20 Attack 30 -Horizontal+ +Attack 60 60 -Attack Dash 9 50 Skill1 20 40".Split(' '))
        {
            fight.Play(word);
            if (drawn) fight.Game.Application.Capture(64, 36);
        }
        var places = new List<string>();
        Write(Scenes.Root, places);
        // One more roll shows whether the dice were used equally often.
        return string.Join('\n', places.Append($"{Dice.Roll()}"));
    }

    static void Write(SceneObject target, List<string> places)
    {
        places.Add($"{target} {target.Shown} {target.ScenePlace} {target.SceneTurn}");
        foreach (var child in target.Children) Write(child, places);
    }
}
