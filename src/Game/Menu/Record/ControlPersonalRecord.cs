/*
 * Fills the lines of the player's record once at each opening, then shows one child of content at
 * a time. indexContent is the page in view: Next() and Back() move it through Turn(), and
 * OpenContent() derives from it which page and which arrows are on. The Simple… helpers turn raw
 * values into text, with DiaryLine.Nothing for what hasn't happened yet.
 */
using System.Globalization;

namespace Game;

/// <summary>What the player has done so far, on a few pages.</summary>
public sealed class ControlPersonalRecord : AnimatorPanel
{
    const float Turns = 0.25f;

    public SkinPlayer hero = null!;
    public Label title = null!, namePlayer = null!, level = null!;
    public DiaryLine timeCreate = null!, loginTime = null!;
    public DiaryLine highestMap = null!, stagePlayed = null!, starsGot = null!, monsterKilled = null!, highestCombo = null!;
    public DiaryLine highestElo = null!, battleJoined = null!, winBattles = null!, winBetTimes = null!, highestWinstreak = null!;

    /// <summary>Its children are the pages.</summary>
    public SceneObject content = null!;
    public SceneObject btnLeft = null!, btnRight = null!;
    public int indexContent;

    protected override void OnOpen()
    {
        indexContent = 0;
        // The lines are filled before OpenContent() looks for those that are on.
        UpdateData();
        OpenContent();
    }

    public void Next() => Turn(1);
    public void Back() => Turn(-1);

    void Turn(int step)
    {
        var before = indexContent;
        // Back() on page 0 asks for -1 and stays at 0. There must be at least one page, as
        // Math.Clamp throws when its upper bound is -1.
        indexContent = Math.Clamp(indexContent + step, 0, content.Children.Count - 1);
        OpenContent();
        // At either end the page stays the same, so it doesn't unfold again.
        if (indexContent == before) return;
        // The page opens from the fold outwards.
        var page = content.Children[indexContent];
        page.Scale = new(0, 1, 1);
        Glide.Scale(page, Vector3.One, Turns);
    }

    void OpenContent()
    {
        var pages = content.Children;
        btnLeft.On = indexContent > 0;
        // The right arrow needs a next page with at least one line that is on, so the player isn't
        // led to an empty one. Hidden objects are searched too, because that page is itself
        // switched off until it is turned to.
        btnRight.On = indexContent < pages.Count - 1 && pages[indexContent + 1].AllBelow<DiaryLine>(hidden: true).Any(line => line.Object.On);
        for (var page = 0; page < pages.Count; page++) pages[page].On = page == indexContent;
    }

    void UpdateData()
    {
        // Without a player the lines keep their former text, and OnOpen() still shows the first
        // page.
        if (Hub is not { currentDataPlayer: { } player } hub) return;
        var record = player.dataPersonalRecord;
        hero.Dress();
        title.Text = ObjectDataManager.Instance.GetHero(hub.selectedHeroId).Name;
        namePlayer.Text = player.Name;
        level.Text = NumberText.Level(player.Level);
        timeCreate.Tell(SimpleDatetime(record.CreateTime));
        loginTime.Tell(SimpleTime(record.TotalPlayedTimeMinutes));
        highestMap.Tell(record.HighestMapPassed);
        stagePlayed.Tell(SimpleInt(record.TotalStagePassed));
        starsGot.Tell(SimpleInt(record.StarGot));
        monsterKilled.Tell(SimpleInt(record.MonsterKilled));
        highestCombo.Tell(SimpleInt(record.HighestCombo));
        highestElo.Tell(SimpleInt(record.HighestElo));
        battleJoined.Tell(SimpleInt(record.JoinedBattesArena));
        winBattles.Tell(SimpleInt(record.WinBattlesArena));
        winBetTimes.Tell(SimpleInt(record.WinBetTimes));
        highestWinstreak.Tell(SimpleInt(record.HighestWinStreak));
    }

    static string SimpleInt(int value) => value == 0 ? DiaryLine.Nothing : value.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// 135 minutes become 2 and 15; 45 become 0 and 45.
    /// </summary>
    static string SimpleTime(int minutes) => minutes == 0 ? DiaryLine.Nothing : Localize.Text("hours_minutes", minutes / 60, minutes % 60);

    static string SimpleDatetime(TimeInGame time)
    {
        if (time.IsNever) return DiaryLine.Nothing;
        var day = time.DateTime;
        return time.IsSameDay(day) ? Writing.Day(day, "d/M/yyyy") : $"{time}";
    }
}
