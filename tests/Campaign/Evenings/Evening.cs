using static Game.TypeWindowInMainMenu;

/// <summary>A player in the menu: he presses what has a dot, then Enter until the dot is gone.</summary>
sealed class Evening(Headless game)
{
    const int Patience = 30, Rounds = 3;
    const double Moment = 0.6;

    readonly HashSet<TypeWindowInMainMenu> untrue = [];

    public static bool IsInMenu => Scenes.Current == "mainMenu" && !SceneMainMenu.IsNull;
    static PopupManager Popups => PopupManager.Instance;

    public void TakeAll()
    {
        Leave();
        for (var round = 0; round < Rounds; round++)
            foreach (var window in Menu.controlPanelRight.buttons.Keys.ToList()) Take(window);
        Grow();
    }

    /// <summary>Skills and gear.</summary>
    public void Grow()
    {
        // The last thing that he took may have led him away, too.
        if (!IsInMenu) ComeBack();
        Raise(Menu.controlUIBottom.SkillOnClick, static () => Menu.controlUIBottom.notiSkill);
        Raise(Menu.controlUIBottom.UpgradeOnclick, static () => Menu.controlUIBottom.notiUpdate);
    }

    void Take(TypeWindowInMainMenu window)
    {
        // With coins for the other wheel left, Enter would go on buying some for this one.
        if (!IsMarked(window) || window == LuckyPrize) return;
        if (window == LimitedEvent)
        {
            Visits.All();
            game.Frames(2);
        }
        else
        {
            Menu.controlPanelRight.buttons[window].OnClickButton();
            Press(() => IsMarked(window));
        }
        if (!IsInMenu) ComeBack();
        if (IsMarked(window)) untrue.Add(window);
        else untrue.Remove(window);
    }

    static bool IsMarked(TypeWindowInMainMenu window) =>
        IsInMenu && Menu.controlPanelRight.buttons[window] is { Object.On: true, notification.On: true };

    /// <summary>What he has pressed led him to a fight.</summary>
    public void ComeBack()
    {
        // The fight may still be loading.
        do
        {
            game.Run(5);
            game.Load("mainMenu");
            game.Frames(2);
        }
        while (!IsInMenu);
    }

    void Raise(Action open, Func<SceneObject?> dot)
    {
        if (dot() is not { On: true }) return;
        open();
        Press(() => dot()!.On);
    }

    void Press(Func<bool> isMarked)
    {
        game.Run(Moment);
        for (var press = 0; press < Patience && isMarked(); press++)
        {
            Controls.Tap(Controls.Confirm);
            game.Run(Moment);
            if (IsInMenu && Menu.IsAllPopupClose && Popups.IsAllPopupClose()) return;
        }
        Leave();
    }

    /// <summary>Back to the signpost, whatever is open.</summary>
    public void Leave()
    {
        for (var press = 0; press < Patience && IsInMenu && !(Menu.IsAllPopupClose && Popups.IsAllPopupClose()); press++)
        {
            Controls.Tap(Popups.IsAllPopupClose() ? Controls.Back : Controls.Confirm);
            game.Run(Moment);
        }
    }

    /// <summary>With a silver key, and a ticket walks a stage.</summary>
    public void OpenChest()
    {
        var ledger = Ledger;
        Pay(new(TypeResources.KeyItem, 0, 1), () => QuestManager.AddValueToQuest(QuestType.OpenChest, 1, 0));
        Pay(new(TypeResourcesValue.Skip, 1), static () => { });

        void Pay(Item price, Action then)
        {
            if (!ledger.CheckResource(price)) return;
            ledger.SubResource(price, ItemSources.SkipPVE, "");
            then();
        }
    }

    /// <summary>The clock of the gifts for staying runs without the frames of so long a time.</summary>
    public void Stay(int minutes)
    {
        const int each = 5;
        for (var minute = 1; minute <= minutes; minute++)
        {
            Hub.dataAccount!.dataOnlineGift.timeInGameFromLastReceive += 60;
            QuestManager.AddValueToQuest(QuestType.OnlineNormal, 1, 0);
            if (minute % each == 0) TakeAll();
        }
    }

    /// <summary>Dots that promised something and stayed.</summary>
    public string Untrue() => untrue.Count == 0 ? "" : $"still marked: {string.Join(", ", untrue)}";
}
