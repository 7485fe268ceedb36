/*
 * Tests the window shown when the last stage of a land is won: its words, the gate to the next
 * land, the lamps that light up and the ways to leave it. Free makes a player with the needed
 * wins, enters the menu and shows the window for one difficulty and land. The tests then read the
 * gate at once or let the game run until the animation has come far enough.
 */
using static Game.TypeLevelMap;

/// <summary>The thief of a land has fallen, and the light comes back.</summary>
public class LandEndTests
{
    static LandEnd End => PopupManager.Instance.GetPoup<LandEnd>(PopupType.LandEnd)!;

    /// <summary>
    /// Wins 15 stages for each land up to the given one, on the given road and on the easier ones
    /// before it. Land 5 thus means 90 stages a road.
    /// </summary>
    static Player Free(TypeLevelMap difficulty, int land, int stars = 3)
    {
        var player = new Player();
        foreach (var road in UtilityGame.listTypeMap.Where(road => road <= difficulty))
            player.Win(15 * (land + 1), road, stars);
        LanguageManager.Instance.InitLanguage();
        player.EnterMenu();
        End.Show(difficulty, land);
        return player;
    }

    [Theory]
    [InlineData(Normal, 0, "The Horned Rider", "Moon Wood")]
    [InlineData(Normal, 5, "The sun is up.", "Dusk Road Hard")]
    [InlineData(Hard, 0, "The thief had practised.", "Moon Wood")]
    [InlineData(Extreme, 5, "The sun stands higher than ever. The road begins anew on Nightmare", "Dusk Road Nightmare")]
    [InlineData(Hell, 4, "It was dark", "Night Citadel")]
    [InlineData(Hell, 5, "The hardest road has an end", "")]
    public void Each_end_has_its_own_line_and_its_way_on(TypeLevelMap difficulty, int land, string words, string next)
    {
        using var player = Free(difficulty, land);
        Assert.StartsWith(words, End.words.Text);
        var gate = End.gate;
        // An empty text stands for a gate that leads nowhere, as after the last land on Hell. Trim
        // removes the gap when the road's name is empty.
        Assert.Equal(next, gate.leads.On ? $"{gate.land.Text} {gate.road.Text}".Trim() : "");
    }

    [Theory]
    [InlineData(Normal, 5, "Hard")]
    [InlineData(Hard, 0, "Hard")]
    public void The_gate_shows_the_land_to_which_the_signpost_leads(TypeLevelMap difficulty, int land, string road)
    {
        using var player = Free(Normal, 5);
        if (difficulty > Normal) player.Win(15 * (land + 1), difficulty);
        // The level is raised so far that it can't be what keeps the gate closed.
        player.Hub.HeroLv.SetLevel(250);
        End.Show(difficulty, land);
        var ahead = MapLevelManager.Instance.WhereHeGoesOn();
        Assert.Equal((StageNames.Land(ahead.Map), road, false), (End.gate.land.Text, End.gate.road.Text, End.gate.closed.On));
    }

    [Fact]
    public void Behind_the_gate_lies_the_land_whose_lamp_a_star_opens()
    {
        using var player = Free(Normal, 5);
        player.Win(15, Hard);
        // With two stars on the first Hard stage the signpost sends him back there for the third.
        // The gate shows what that star opens, the first land on Extreme, and not the stage to be
        // replayed.
        MapLevelManager.Instance.GetDataStage(Hard, 0, 0)!.star = 2;
        player.SetLevel(70);
        End.Show(Hard, 0);
        Assert.Equal(("Hard 1-1: opens Extreme", "Dusk Road", "Extreme"), (MapLevelManager.Instance.WhereHeGoesOn().Sign, End.gate.land.Text, End.gate.road.Text));
    }

    /// <summary>A stage opens on a harder road after three stars on the one before.</summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(2, false)]
    public void The_gate_opens_where_the_way_is_open(int stars, bool opens)
    {
        using var player = Free(Normal, 5, stars);
        player.Game.Run(6);
        // The wing narrows as it opens, so a scale below 0.5 means open. The closed sign must say
        // the opposite.
        Assert.Equal((opens, !opens), (End.gate.left.Scale.X < 0.5f, End.gate.closed.On));
    }

    [Theory]
    [InlineData(0.3)]
    [InlineData(2)]
    [InlineData(6)]
    public void A_key_leads_on_at_any_time_and_all_is_dark_when_it_comes_again(double after)
    {
        // The three times fall early in the show, in its midst and after its end, which comes
        // within 6 seconds.
        using var player = Free(Normal, 1);
        player.Game.Run(after);
        player.Game.Keys("!");
        Assert.False(End.IsOpen);
        player.Game.Run(1);
        End.Show(Normal, 1);
        player.Game.Run(0.2);
        // Show has to reset what an earlier, perhaps broken off run left behind: no lamp lit and
        // full night. Six seconds later all 15 lamps burn and the night is gone.
        Assert.Equal((0, 1), (End.lamps.Count(static lamp => lamp.light.On), End.night.Alpha));
        player.Game.Run(6);
        Assert.Equal((15, 0), (End.lamps.Count(static lamp => lamp.light.On), End.night.Alpha));
    }

    [Fact]
    public void A_click_anywhere_leads_on_too()
    {
        using var player = Free(Normal, 0);
        player.Game.Run(0.5);
        var input = player.Game.Application.Input;
        // Press and release come in different frames, as with a real mouse, so the window can see
        // both.
        input.PointerDown(Input.Mouse, 640, 360);
        player.Game.Frames(1);
        input.PointerUp(Input.Mouse, 640, 360);
        player.Game.Frames(2);
        Assert.False(End.IsOpen);
    }
}
