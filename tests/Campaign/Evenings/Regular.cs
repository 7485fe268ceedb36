using static Game.TypeWindowInMainMenu;

/// <summary>Somebody who comes evening after evening for a year: he closes what opens by itself, and takes all that waits for him.</summary>
/// <param name="tell">Hears of each window that opened by itself; one with "!" stood over a lesson.</param>
/// <param name="later">So long after the day on which all others begin.</param>
/// <param name="seed">Of his luck.</param>
sealed class Regular(Action<string> tell, TimeSpan later = default, int seed = 1) : IDisposable
{
    public const double Look = 0.25;
    const double Quiet = 2.3;

    /// <summary>Lessons open these.</summary>
    static readonly TypeWindowInMainMenu[] Taught =
    [
        None, MapSelect, MapRequest, Update, TypeWindowInMainMenu.Skill, DailyQuestAchievement, Accessories, SkinEquip, Mode, Survival,
        Shop, AdsRewardMain,
    ];

    /// <summary>All that stood between him and the road at this visit, window by window.</summary>
    public readonly List<string> Before = [];

    public readonly Traveller Traveller = new(later, seed);
    public readonly OpenHand Store = new();
    public readonly Takings Takings = new();

    public Evening Evening => new(Traveller.Game);

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
    static TypeWindowInMainMenu Window => Navigator.currentWindow;
    static bool IsInMenu => Evening.IsInMenu;
    static PopupManager Popups => PopupManager.Instance;

    public void Begin(bool isFirst)
    {
        if (!isFirst) Traveller.Game.Restart();
        Traveller.Begin();
        Store.Follow();
        Takings.Follow();
        Hub.isFirstGame = isFirst;
    }

    /// <summary>All that waits for him, also what money has brought.</summary>
    public void Take()
    {
        var evening = Evening;
        evening.OpenChest();
        evening.TakeAll();
        var level = Hub.currentDataPlayer!.Level;
        foreach (var video in ObjectDataManager.Instance.videorewardmainData.listDataVideoRewardMain)
            Ledger.ReceiveItem(new() { allItem = video.Roll(level) }, ItemSources.AdsReward, "", isBuy: false);
        foreach (var plan in Hub.KnownInvestments.ToList()) Hub.ClaimInvestment(plan);
        foreach (var step in SpendingRewards.Normal.Steps().Where(SpendingRewards.Normal.IsCanReceive).ToList()) SpendingRewards.Normal.Receive(step);
        Traveller.Game.Run(Look);
        evening.Leave();
    }

    /// <summary>Closes whatever comes, one after the other, until nothing has come for a while.</summary>
    public void Watch()
    {
        var known = None;
        Before.Clear();
        for (var quiet = 0.0; quiet < Quiet; quiet += Look)
        {
            Traveller.Game.Run(Look);
            if (InFront is { } front && front != Before.LastOrDefault()) Before.Add(front);
            if (!IsInMenu) Evening.ComeBack();
            else if (TutorialUiManager.Instance.isPlaying) Learn();
            else if (!Popups.IsAllPopupClose()) Controls.Tap(Controls.Confirm);
            else if (Window != None)
            {
                if (Window != known) tell($"{Window}");
                Controls.Tap(Window is Event or ShowItems ? Controls.Confirm : Controls.Back);
            }
            else
            {
                known = None;
                continue;
            }
            known = IsInMenu ? Window : None;
            quiet = 0;
        }
    }

    /// <summary>What has come is told in one window after the other, each with its title.</summary>
    static string? InFront =>
        !IsInMenu || TutorialUiManager.Instance.isPlaying ? null
        : !Popups.IsAllPopupClose() ? $"{Popups.currentPopup}"
        : Window == ShowItems ? Menu.rewardItems!.title.Text
        : Window != None ? $"{Window}"
        : null;

    void Learn()
    {
        var newcomer = new Newcomer(Traveller.Game);
        newcomer.Reads.Add(null, _ =>
        {
            if (IsInMenu && !Taught.Contains(Window)) tell($"{Window}!");
        });
        newcomer.UntilAlone(Look);
    }

    public void Dispose() => Traveller.Dispose();
}
