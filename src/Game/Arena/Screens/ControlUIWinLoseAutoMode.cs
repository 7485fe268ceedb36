namespace Game;

/// <summary>The result of a duel: both heroes, and the score between them.</summary>
public sealed class ControlUIWinLoseAutoMode : VersusResult
{
    public DuelSide me = null!, friend = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseDuel)data;
        var (isWon, isLost) = (result.idWin == result.me.id, result.idWin == result.friend.id);
        Show(isWon);
        if (!isWon && !isLost) SetTitle("duel_draw");
        me.UpdateHero(result.me, result.winMe, isWon);
        friend.UpdateHero(result.friend, result.winFriend, isLost);
    }
}

/// <summary>One of the two heroes.</summary>
public sealed class DuelSide : Component
{
    public SkinPlayer skin = null!;
    public Label name = null!, level = null!, nameRebirth = null!, result = null!;
    public Label battlePoint = null!, attack = null!, defense = null!, health = null!, jewels = null!;

    public void UpdateHero(DataPlayerInGamePlay hero, int wins, bool isWinner)
    {
        skin.Show(hero);
        if (isWinner) skin.PlayVictory();
        else skin.PlayLose();
        name.Text = hero.n;
        level.Text = NumberText.Level(hero.l);
        ControlUIModeBase.UpdateRebirthData(nameRebirth, hero.lr);
        result.Text = $"{wins}";
        battlePoint.Text = UtilityGame.ConvertKMT(Hub.GetBattlePoint(hero));
        var stats = Hub.GetStatsByDataPlayerInGame(hero);
        attack.Text = UtilityGame.ConvertKMT(stats[StatType.PhysicalDamage]);
        defense.Text = UtilityGame.ConvertKMT(stats[StatType.PhysicalDefense]);
        health.Text = UtilityGame.ConvertKMT(stats[StatType.Health]);
        jewels.Text = $"{DefeatLesson.Jewels(hero)}";
    }
}
