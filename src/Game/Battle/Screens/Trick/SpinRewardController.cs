namespace Game;

/// <summary>What the lucky wheel has made of the run. From here the only way is home.</summary>
public sealed class SpinRewardController : BattleWindow
{
    const int BadWords = 6;

    public Label title = null!;
    public ItemSpinRewardEndGame gold = null!, gem = null!;

    /// <summary>A chest, or a dark lamp.</summary>
    public SceneObject won = null!, lost = null!;

    public void Init(long gold, long gem, int bonus, bool lucky)
    {
        title.Text = Localize.GetLocalizedString(lucky ? $"win_{bonus}" : $"unlucky_{RandNumber.Random(1, BadWords + 1)}");
        this.gold.Init(gold, bonus, lucky);
        this.gem.Init(gem, bonus, lucky);
        won.On = lucky;
        lost.On = !lucky;
    }

    public override void Close()
    {
        base.Close();
        ManagerModeBase.Instance.BackMenu();
    }
}

/// <summary>One kind of it.</summary>
public sealed class ItemSpinRewardEndGame : Component
{
    public Label txtValue = null!, txtBonus = null!;

    public void Init(long value, int bonus, bool lucky)
    {
        txtValue.Text = lucky ? UtilityGame.ConvertKMT(value) : "0";
        txtBonus.Object.On = lucky;
        txtBonus.Text = $"x{bonus}";
    }
}
