using System.Globalization;

namespace Game;

/// <summary>What the player has done so far, on a few pages.</summary>
public sealed class ControlPersonalRecord : AnimatorPanel
{
    const string defaultValue = "-";

    public SkinPlayer hero = null!;
    public Label title = null!, namePlayer = null!, level = null!;
    public Label timeCreate = null!, loginTime = null!;
    public Label highestMap = null!, stagePlayed = null!, starsGot = null!, monsterKilled = null!, highestCombo = null!;

    /// <summary>They come with the arena.</summary>
    public Label? highestElo, battleJoined, winBattles, winBetTimes, highestWinstreak;

    /// <summary>Its children are the pages.</summary>
    public SceneObject content = null!;
    public SceneObject btnLeft = null!, btnRight = null!;
    public int indexContent;

    protected override void OnOpen()
    {
        indexContent = 0;
        OpenContent();
        UpdateData();
    }

    public void Next() => Turn(1);
    public void Back() => Turn(-1);

    void Turn(int step)
    {
        indexContent = Math.Clamp(indexContent + step, 0, content.Children.Count - 1);
        OpenContent();
    }

    void OpenContent()
    {
        var pages = content.Children;
        btnLeft.On = indexContent > 0;
        btnRight.On = indexContent < pages.Count - 1;
        for (var page = 0; page < pages.Count; page++) pages[page].On = page == indexContent;
    }

    void UpdateData()
    {
        if (GameManager.Instance is not { currentDataPlayer: { } player } hub) return;
        var record = player.dataPersonalRecord;
        hero.Dress();
        title.Text = ObjectDataManager.Instance.GetHero(hub.selectedHeroId).Name;
        namePlayer.Text = player.Name;
        level.Text = $"LV.{player.Level + 1}";
        timeCreate.Text = SimpleDatetime(record.CreateTime);
        loginTime.Text = SimpleInt(record.TotalPlayedTimeMinutes, " m");
        highestMap.Text = record.HighestMapPassed;
        stagePlayed.Text = SimpleInt(record.TotalStagePassed);
        starsGot.Text = SimpleInt(record.StarGot);
        monsterKilled.Text = SimpleInt(record.MonsterKilled);
        highestCombo.Text = SimpleInt(record.HighestCombo);
        highestElo?.Text = SimpleInt(record.HighestElo);
        battleJoined?.Text = SimpleInt(record.JoinedBattesArena);
        winBattles?.Text = SimpleInt(record.WinBattlesArena);
        winBetTimes?.Text = SimpleInt(record.WinBetTimes);
        highestWinstreak?.Text = SimpleInt(record.HighestWinStreak);
    }

    static string SimpleInt(int value, string unit = "") => value == 0 ? defaultValue : value.ToString(CultureInfo.InvariantCulture) + unit;

    static string SimpleDatetime(TimeInGame time) => time.IsNever || time.Year == DateTime.MaxValue.Year ? defaultValue : $"{time}";
}
