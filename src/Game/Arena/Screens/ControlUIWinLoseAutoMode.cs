/*
 * Fills the result screen of a duel. UpdateUI finds the winner by his id, and each DuelSide draws
 * its own hero and keeps the numbers it has shown. Compare then colours them against the other
 * side's, so UpdateHero must have run on both sides before it.
 */
namespace Game;

/// <summary>The result of a duel: both heroes, and the score between them.</summary>
public sealed class ControlUIWinLoseAutoMode : VersusResult
{
    public DuelSide me = null!, friend = null!;

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLoseDuel)data;
        var (isWon, isLost) = (result.idWin == result.me.id, result.idWin == result.friend.id);
        // A draw, where idWin is neither hero's id, passes through Show as a defeat and has its
        // title replaced afterwards, so this order matters.
        Show(isWon);
        if (!isWon && !isLost) SetTitle("duel_draw");
        me.UpdateHero(result.me, result.winMe, isWon);
        friend.UpdateHero(result.friend, result.winFriend, isLost);
        me.Compare(friend);
        friend.Compare(me);
    }
}

/// <summary>One of the two heroes.</summary>
public sealed class DuelSide : Component
{
    public SkinPlayer skin = null!;
    public Label name = null!, level = null!, nameRebirth = null!, result = null!;
    public Label battlePoint = null!, attack = null!, defense = null!, health = null!, jewels = null!;

    /// <summary>Shines behind the winner. The other stands in the shade.</summary>
    public SceneObject light = null!;

    static readonly Colour Shade = Colour.Of(0x8e9cc8), Better = Colour.Of(0xffd95e), Less = Colour.Of(0xc8d6f5);

    /// <summary>In the order of the labels.</summary>
    long[] values = [];

    /// <summary>
    /// On a draw both sides come here with isWinner false, so both play the defeat and stand in the
    /// shade.
    /// </summary>
    public void UpdateHero(DataPlayerInGamePlay hero, int wins, bool isWinner)
    {
        skin.Show(hero);
        if (isWinner) skin.PlayVictory();
        else skin.PlayLose();
        light.On = isWinner;
        skin.Get<Figure>()!.Tint = isWinner ? Colour.White : Shade;
        name.Text = hero.n;
        level.Text = NumberText.Level(hero.l);
        ControlUIModeBase.UpdateRebirthData(nameRebirth, hero.lr);
        (result.Text, result.Colour) = ($"{wins}", isWinner ? Better : Colour.White);
        var stats = Hub.GetStatsByDataPlayerInGame(hero);
        values =
        [
            Hub.GetBattlePoint(hero), stats[StatType.PhysicalDamage], stats[StatType.PhysicalDefense], stats[StatType.Health], DefeatLesson.Jewels(hero),
        ];
        for (var i = 0; i < values.Length; i++) Labels[i].Text = UtilityGame.ConvertKMT(values[i]);
    }

    /// <summary>
    /// Runs parallel to `values`: a number added there needs its label at the same place here.
    /// </summary>
    Label[] Labels => [battlePoint, attack, defense, health, jewels];

    /// <summary>What is better than the other's is golden.</summary>
    public void Compare(DuelSide other)
    {
        // Strictly greater, so a tie is golden on neither side: 120 against 100 gives Better and
        // Less, 100 against 100 gives Less twice.
        for (var i = 0; i < values.Length; i++) Labels[i].Colour = values[i] > other.values[i] ? Better : Less;
    }
}
