/*
 * Keeps the bets in gold and gems between zero and a limit set for each opponent. ResetBet must
 * run once both heroes' data are filled in, as the gold limit comes from the difference of their
 * elo. The buttons then change a bet by one step, at once or repeatedly while held. Every change
 * ends in UpdateUIBet, which passes the bets on to the hero and the battle.
 */
namespace Game;

/// <summary>The bets before a fight: the winner gets his bet on top, the loser pays it.</summary>
public sealed partial class ControlUIVsPVP
{
    /// <summary>A held button repeats: after `TimeStartHold` seconds, then each `TimeStepHold`.</summary>
    public float TimeStartHold = 1, TimeStepHold = 0.1f;

    public Label lbBetGold = null!, lbBetSoul = null!;

    /// <summary>Beside a bet that can't grow.</summary>
    public Label lbBetMaxGold = null!, lbBetMaxSoul = null!;

    public Button btnAddBetGold = null!, btnSubBetGold = null!, btnAddBetSoul = null!, btnSubBetSoul = null!;

    /// <summary>The bets, or the level that opens them.</summary>
    public SceneObject bets = null!;
    public Label unlock = null!;

    /// <summary>Says what happens to the bets.</summary>
    public Label stakes = null!;

    /// <summary>
    /// Both limits are 0 until ResetBet runs, so adding does nothing before that.
    /// </summary>
    int maxGold, maxSoul, goldBet, soulBet;

    static int BetLevel => ObjectDataManager.Instance.createplayerData.dataCreatePlayer.betUnlockLevel;
    static float RatioBetLimit => Hub.dataCreatePlayer!.RatioBetLimit;

    public int MaxGold { get => maxGold; private set => maxGold = Limit(value, Rules.stepGold, Rules.goldMax); }
    public int MaxSoul { get => maxSoul; private set => maxSoul = Limit(value, Rules.stepSoul, Rules.soulMax); }

    /// <summary>
    /// The step wins over the upper limit, so one step can be bet even when value is zero or
    /// negative.
    /// </summary>
    static int Limit(int value, int step, int most) => Math.Max(step, Math.Min(value, (int)(RatioBetLimit * most)));

    /// <summary>
    /// With a BetLevel of 10, a Lv of 9 is enough.
    /// </summary>
    public static bool CanBet => Hub.HeroLv.Lv >= BetLevel - 1;

    protected override void OnCreated()
    {
        Hold(btnAddBetGold, AddBetGold);
        Hold(btnSubBetGold, SubBetGold);
        Hold(btnAddBetSoul, AddBetSoul);
        Hold(btnSubBetSoul, SubBetSoul);
    }

    /// <summary>
    /// The same step delegate starts and cancels the repeating, so releasing one button leaves the
    /// others alone.
    /// </summary>
    void Hold(Button button, Action step)
    {
        var area = button.Get<TapArea>()!;
        area.Pressed.Add(this, () => Every(TimeStartHold, TimeStepHold, step, real: true));
        area.Released.Add(this, () => Cancel(step));
    }

    /// <summary>The weaker the opponent, the lower is the highest bet in gold. That in gems is always one step.</summary>
    void ResetBet()
    {
        goldBet = soulBet = 0;
        // With a default of 1000, a step of 100, a ratio of 0.5, a goldMax of 5000 and a lead of 3
        // elo, this gives 700, and the next line makes it 350. A lead of 20 gives -1000, which the
        // setter raises to 100.
        MaxGold = Rules.goldDefault - (myData.elo - enemyData.elo) * Rules.stepGold;
        MaxGold = (int)(RatioBetLimit * maxGold);
        MaxSoul = 0;
        UpdateUIBet();
    }

    public void AddBetGold()
    {
        if (goldBet >= maxGold) return;
        if (Ledger.GetResourceGold < goldBet + Rules.stepGold)
            Menu.controlUIPvpMainMenu!.OpenShop();
        else BetGold(Math.Min(goldBet + Rules.stepGold, maxGold));
    }

    public void AddBetSoul()
    {
        if (soulBet >= maxSoul) return;
        if (Ledger.GetResourceSoul < soulBet + Rules.stepSoul)
            Menu.OpenNotificationLackResource(TypeTabShop.Soul, soulBet + Rules.stepSoul);
        else BetSoul(soulBet + Rules.stepSoul);
    }

    public void SubBetGold() => BetGold(Math.Max(0, goldBet - Rules.stepGold));
    public void SubBetSoul() => BetSoul(Math.Max(0, soulBet - Rules.stepSoul));

    void BetGold(int bet)
    {
        goldBet = bet;
        UpdateUIBet();
    }

    void BetSoul(int bet)
    {
        soulBet = bet;
        UpdateUIBet();
    }

    /// <summary>
    /// The hero and the battle hold copies of the bets, so a change that skipped this method would
    /// leave them with old ones.
    /// </summary>
    void UpdateUIBet()
    {
        (Hero.goldBet, Hero.soulBet) = (Battle.goldBet, Battle.soulBet) = (goldBet, soulBet);
        (lbBetGold.Text, lbBetSoul.Text) = (UtilityGame.ConvertKMT(goldBet), UtilityGame.ConvertKMT(soulBet));
        (btnAddBetGold.On, btnAddBetSoul.On) = (goldBet < maxGold, soulBet < maxSoul);
        (lbBetMaxGold.Object.On, lbBetMaxSoul.Object.On) = (goldBet >= maxGold, soulBet >= maxSoul);
        (btnSubBetGold.On, btnSubBetSoul.On) = (goldBet > 0, soulBet > 0);
    }

    /// <summary>Bets that were open once stay open on this device.</summary>
    public void UpdateCanBet()
    {
        if (CanBet) Hub.UnlockBetFeature();
        var isOpen = Preferences.Whole(UtilityGame.UnlockBetFeature) == UtilityGame.TRUE;
        (bets.On, unlock.Object.On) = (isOpen, !isOpen);
        unlock.Text = UtilityGame.Format(UtilityGame.RequireBet, BetLevel);
        // Rounded, as a float product can fall just below the whole number. A ratio of 0.8 gives
        // 80 and the member's text, 1 gives 100 and the plain one.
        var lost = (int)MathF.Round(Hub.dataCreatePlayer!.RatioBetLose * 100);
        stakes.Text = Localize.Text(lost < 100 ? "arena_bet_of_member" : "arena_bet", lost);
    }
}
