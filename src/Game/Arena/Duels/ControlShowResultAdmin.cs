/*
 * Shows the pairs in DataResultDuelAdmin.All as a wrapped list, one row for each pair. Each
 * showing sizes the list to the current number of pairs and scrolls it back; the rows then read
 * All directly, so no copy has to be kept up to date.
 */
namespace Game;

/// <summary>Lists how heroes have fared in fights of teams.</summary>
public sealed class ControlShowResultAdmin : Component
{
    public DravikWrapContentInfo container = null!;

    readonly DravikWrap<ResultDuelAdmin> rows = new();

    /// <summary>
    /// Entries count downwards from 0, so entry -2 shows All[2]. Past the end the result is null,
    /// and SetInfo hides the row.
    /// </summary>
    protected override void OnCreated() =>
        rows.onInitializeItem = static (row, _, entry) => row.SetInfo(DataResultDuelAdmin.All.ElementAtOrDefault(-entry));

    protected override void OnShown()
    {
        // Three pairs give -2, for entries 0, -1 and -2. No pairs give 0, which leaves one entry
        // without a result.
        container.minIndex = 1 - Math.Max(1, DataResultDuelAdmin.All.Count);
        rows.StartWrap(container);
        rows.ResetScroll();
    }
}

/// <summary>A row of it: two heroes, and their wins between them.</summary>
public sealed class ResultDuelAdmin : Component
{
    const string FormatResult = "[6BFF84]{0} [FFFFFF]: [FFA1A1]{1}";

    public Picture iconHero = null!, iconOpponents = null!;
    public Label nameHero = null!, levelHero = null!, nameOpponents = null!, levelOpponents = null!;
    public Label resultFight = null!;

    public void SetInfo(DataResultDuelAdmin? result)
    {
        Object.On = result != null;
        if (result == null) return;
        SetInfoCharacter(result.player1, isRight: false);
        SetInfoCharacter(result.player2, isRight: true);
        resultFight.Text = UtilityGame.Format(FormatResult, result.score.win_1, result.score.win_2);
    }

    void SetInfoCharacter(DataPlayerInGamePlay hero, bool isRight)
    {
        var (icon, name, level) = isRight ? (iconOpponents, nameOpponents, levelOpponents) : (iconHero, nameHero, levelHero);
        icon.Sprite = UtilityGame.GetSpriteNameCharacter(hero.h);
        name.Text = hero.n;
        level.Text = NumberText.Level(hero.l);
    }
}
