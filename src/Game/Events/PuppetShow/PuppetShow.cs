namespace Game;

/// <summary>Fights against puppets, each stronger than the one before. The player's hero fights by himself, and each puppet pays once.</summary>
public static class PuppetShow
{
    const LimitedEventType Kind = LimitedEventType.EventRaidBot;

    [LiveEvent]
    public static LiveEvent Row => new(Kind,
        static account => account.dataEventRaidBot,
        static account => account.dataEventRaidBot.ClearData(
            ServerManager.Instance.ModuleEvent.GetIdEvent(Kind, Data.allDataEventRaidBot.Count)))
    {
        Title = "raid_bot_event_title",
        HasGift = static _ => Pack.listEventRow.Exists(CanClaim),
        Prizes = static () => Pack.listEventRow.Where(static bot => CanClaim(bot) || CanFight(bot)).Select(static bot => bot.rewardItems),
        TakeRest = static () => Pack.listEventRow.Select(Claim).OfType<ItemGroup>(),
        Rows = static () => Data.allDataEventRaidBot.Max(static pack => pack.listEventRow.Count),
        Fault = static () => Data.allDataEventRaidBot.Select(static pack => EventSteps.FaultOf(pack.listEventRow))
            .FirstOrDefault(static fault => fault != "", Data.allDataEventRaidBot.Count == 0 ? "it has no packs" : ""),
    };

    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    static UserDataEventRaidBot Progress => Hub.dataAccount!.dataEventRaidBot;
    static EventRaidBotData Pack => Data.GetDataEventRaidBot(Progress.eventPackage);

    /// <summary>Puppets whose reward was taken go to the end.</summary>
    public static IEnumerable<EventRaidBotRow> Puppets => Pack.listEventRow.OrderBy(IsClaimed).ThenBy(static bot => bot.id);

    /// <summary>The puppet of the last fight.</summary>
    public static EventRaidBotRow? Last => Pack.GetEventData(ManagerEventRaidBotMode.rewardId);

    public static bool IsPassed(EventRaidBotRow bot) => Progress.passList.Contains(bot.id);
    public static bool IsClaimed(EventRaidBotRow bot) => Progress.rewardedList.Contains(bot.id);
    public static bool CanClaim(EventRaidBotRow bot) => IsPassed(bot) && !IsClaimed(bot);

    public static bool CanFight(EventRaidBotRow bot) =>
        !IsPassed(bot) && Hub.HeroLv.IsUnlockRequiredLevel(bot.levelRequired);

    public static void Fight(EventRaidBotRow bot)
    {
        // The event may have ended while the player looked at the puppet.
        if (!Row.IsHere) Navigator.CloseToNonePopup();
        else Pay(bot, () =>
        {
            ModeManager.Instance.CurrentModePlay = TypeMode.AutoEventRaid;
            ManagerEventRaidBotMode.rewardId = bot.id;
            DataSceneManager.Instance.SaveDataAutoBattle(bot.heroData, scoreData: null);
            DataSceneManager.Instance.mapId = Dice.Between(0, ManagerMapPVP.Count);
            SceneController.Instance.LoadScence(NameScene.gameplayAutoMode, true);
            // The cover hides the button, so that nobody pays twice.
            Menu.TurnOnLoading();
        });
    }

    /// <summary>Pays the stamina for one fight and begins it.</summary>
    public static void Pay(EventRaidBotRow bot, Action begin) =>
        PaidFight.Note(() => Purchase.Try(new(TypeResourcesValue.Stamina, bot.stamina), ItemSources.EventRaidBot, $"{bot.id}", begin));

    /// <summary>Takes the reward. Returns what the player has got, or nothing.</summary>
    public static ItemGroup? Claim(EventRaidBotRow bot)
    {
        if (!CanClaim(bot)) return null;
        var gift = AccessoriesHelper.Drawn(Gift.Of(bot.rewardItems.allItem));
        return Gift.Take(gift, ItemSources.EventRaidBot, $"{bot.id}", () => Progress.rewardedList.Add(bot.id)) ? gift : null;
    }
}
