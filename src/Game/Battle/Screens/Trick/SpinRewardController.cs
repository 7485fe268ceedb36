namespace Game;

/// <summary>What the lucky wheel has made of the run. From here the only way is home.</summary>
public sealed class SpinRewardController : BattleWindow
{
    const int BadWords = 6;

    public Label title = null!;
    public ItemSpinRewardEndGame gold = null!, gem = null!;
    public LootCells things = null!;

    /// <summary>A chest, or a dark lamp and a comfort.</summary>
    public SceneObject won = null!, lost = null!, comfort = null!;

    /// <summary>All that was gathered, so many times.</summary>
    public void Init(long gold, long gem, Dictionary<TypeResources, Dictionary<int, int>> found, int bonus)
    {
        this.gold.Init(gold, bonus);
        this.gem.Init(gem, bonus);
        things.Object.On = things.Show(found, bonus - 1);
        Tell($"win_{bonus}", lucky: true);
    }

    public void InitUnlucky()
    {
        gold.Init(0, 0);
        gem.Init(0, 0);
        things.Object.On = false;
        Tell($"unlucky_{RandNumber.Random(1, BadWords + 1)}", lucky: false);
    }

    void Tell(string words, bool lucky)
    {
        title.Text = Localize.Text(words);
        won.On = lucky;
        lost.On = comfort.On = !lucky;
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

    /// <param name="bonus">0: nothing is left of it.</param>
    public void Init(long value, int bonus)
    {
        txtValue.Text = UtilityGame.ConvertKMT(value);
        txtBonus.Text = bonus > 0 ? $"x{bonus}" : "";
    }
}
