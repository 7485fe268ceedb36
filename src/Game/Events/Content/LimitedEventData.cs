namespace Game;

/// <summary>The content of the live events.</summary>
[Asset]
public sealed partial class LimitedEventData : ITable
{
    public List<EventLadderData> allDataEventLadder = [];
    public List<EventViralData> allDataEventViral = [];
    public List<EventViralAccumulationData> allDataEventViralAccumulationData = [];
    public List<EventStageReward> allDataEventStage = [];
    public List<EventLoginData> allDataEventLogin = [];
    public List<EventLogin2Data> allDataEventLogin2 = [];

    public List<Event7ChallengeDaysMission> listEvent7ChallengeDaysMission = [];
    public List<Event7ChallengeDaysReward> listEvent7ChallengeDaysReward = [];

    /// <summary>Several packs, one of them at a time.</summary>
    public List<List<EventExchangeData>> allDataEventExchange = [];
    public List<List<EventDynamicMission>> listEventDynamicPack = [];
    public List<List<DayEventSaleData>> allDataEventContinuousSpend = [];
    public List<List<EventSpendData>> eventSpendData = [];

    /// <summary>The patches of a quilt, and what those get who finish it first, by pack.</summary>
    public List<List<EventPuzzleMissionDetail>> listEventPuzzlePack = [];
    public List<List<EventPuzzleRank>> listEventPuzzleRank = [];

    /// <summary>What all buyers earn together, and each one's part in it, by pack.</summary>
    public List<List<EventBuyTogetherData>> listEventBuyTogether = [];
    public List<List<EventBuyTogetherRuleData>> listEventBuyTogetherRule = [];

    public List<List<Event7ChallengeDaysShopPack>> listEvent7ChallengeDaysShop = [];

    /// <summary>What earns points, and what they buy, by pack.</summary>
    public List<List<EventAmazingData>> listEventAmazingPack = [];
    public List<List<EventAmazingRewardsData>> listEventAmazingPackReward = [];

    /// <summary>By pack.</summary>
    public List<EventRaidBotData> allDataEventRaidBot = [];

    /// <summary>By kind of hero.</summary>
    public List<List<EventLevelChallengesRewardData>> allDataEventLevelChallenges = [];

    public EventWheelData eventWheelData = new(), eventSuperWheelData = new(), eventAlmightyKeyData = new();

    /// <summary>Boards of prizes, with what their turns and new ones cost, by pack.</summary>
    public List<List<EventGrayGachaData>> listEventGrayGacha = [];
    public List<List<BoardPrize>> listEventSpecial = [];
    public List<List<BoardPrice>> listEventGrayGachaRoll = [], listEventGrayGachaReset = [];
    public List<List<BoardPrice>> listEventSpecialRoll = [], listEventSpecialReset = [];
    public List<List<EventSpecialAccumulateData>> listEventSpecialAccumulate = [];
    public List<EventGrayGachaDataShop> listeventGrayGachaShop = [];

    /// <summary>One of them is offered, by pack; and what there is instead of them.</summary>
    public List<List<EventWeekendOfferData>> listEventWeekendPackOffer = [];
    public List<EventWeekendOfferData> eventWeenkendPackOfferOverride = [];

    public List<List<EventSaleItemData>> listEventSalePack = [];
    public List<List<EventLimitedSaleItemData>> listEventLimitedSalePackData = [];
    public List<EventSaleGemData> eventSaleGemData = [];
    public List<EventBonusGemData> eventBonusGemData = [];

    public List<BankData> bankNoelEventData = [];
    public List<AccumulateSpendData> spendNoelEventData = [];
    public List<EventShopData> shopNoelEventData = [];
    public List<EventSpinNoel> spinNoelEventData = [];
    public QuestData listNoelEventQuest = new();

    public List<EventStageReward> halloweenCampignReward = [];
    public List<HalloweenRewardData> halloweenTrickModeReward = [];

    /// <summary>What anybody in survival may leave while the feast runs, if there is such a thing.</summary>
    public ItemRate? rateSurvivalHalloween;

    public EventRaidBotData GetDataEventRaidBot(int package) => allDataEventRaidBot.ElementAtOrDefault(package) ?? allDataEventRaidBot[0];

    /// <summary>Players remember which one they have. When it isn't there any more, the first one is.</summary>
    public static List<T> Pack<T>(List<List<T>> packs, int id) => packs.ElementAtOrDefault(id) ?? packs.FirstOrDefault() ?? [];

    void ITable.Load(TableTexts texts)
    {
        allDataEventLadder = CSVReader.ReadRows(texts["Ladder"], row => new EventLadderData(row));
        allDataEventViral = CSVReader.ReadRows(texts["Viral0"], row => new EventViralData(row));
        allDataEventViralAccumulationData = CSVReader.ReadRows(texts["Viral1"], row => new EventViralAccumulationData(row));
        allDataEventStage = CSVReader.ReadRows(texts["Stage"], row => new EventStageReward(row));
        allDataEventLogin = CSVReader.ReadRows(texts["Login0"], row => new EventLoginData(row));
        allDataEventLogin2 = CSVReader.ReadRows(texts["Login1"], row => new EventLogin2Data(row));
        listEventDynamicPack = Packs(texts, "Dynamic", row => new EventDynamicMission(row));
        listEventPuzzlePack = Packs(texts, "Puzzle", row => new EventPuzzleMissionDetail(row));
        listEventPuzzleRank = Packs(texts, "PuzzleRank", row => new EventPuzzleRank(row));
        listEvent7ChallengeDaysMission = CSVReader.ReadRows(texts["Errands"], row => new Event7ChallengeDaysMission(row));
        listEvent7ChallengeDaysReward = CSVReader.ReadRows(texts["ErrandRewards"], row => new Event7ChallengeDaysReward(row));
        listEvent7ChallengeDaysShop = Packs(texts, "ErrandShop", row => new Event7ChallengeDaysShopPack(row));
        allDataEventExchange = Packs(texts, "Exchange", row => new EventExchangeData(row));
        listEventAmazingPack = Packs(texts, "Amazing", row => new EventAmazingData(row));
        listEventAmazingPackReward = Packs(texts, "AmazingReward", row => new EventAmazingRewardsData(row));
        eventWheelData = new(texts["WheelTurns"], texts["WheelPrizes"]);
        eventSuperWheelData = new(texts["SuperWheelTurns"], texts["SuperWheelPrizes"]);
        eventAlmightyKeyData = new(texts["KeyTurns"], texts["KeyPrizes"]);
        listEventSalePack = Packs(texts, "Sale", row => new EventSaleItemData(row));
        listEventLimitedSalePackData = Packs(texts, "LimitedSale", row => new EventLimitedSaleItemData(row));
        eventSaleGemData = CSVReader.ReadRows(texts["SaleGem"], row => new EventSaleGemData(row));
        eventBonusGemData = CSVReader.ReadRows(texts["BonusGem"], row => new EventBonusGemData(row));
        eventSpendData = Packs(texts, "Spend", row => new EventSpendData(row));
        listEventBuyTogether = Packs(texts, "BuyTogether", row => new EventBuyTogetherData(row));
        listEventBuyTogetherRule = Packs(texts, "BuyTogetherRule", row => new EventBuyTogetherRuleData(row));
        allDataEventContinuousSpend = Packs(texts, "ContinuousSpend", row => new DayEventSaleData(row));
        allDataEventRaidBot = [.. texts.Numbered("RaidBot").Select(static pack => new EventRaidBotData(pack))];
        allDataEventLevelChallenges = Packs(texts, "Level", row => new EventLevelChallengesRewardData(row));
        LoadBoards(texts);
        LoadLongNight(texts);
        LoadPumpkins(texts);
    }

    static List<List<T>> Packs<T>(TableTexts texts, string name, Func<TableRow, T> read) =>
        [.. texts.Numbered(name).Select(pack => CSVReader.ReadRows(pack, read))];

    void LoadLongNight(TableTexts texts)
    {
        var sum = 0;
        bankNoelEventData = CSVReader.ReadRows(texts["NoelBank"], row => new BankData(row));
        spendNoelEventData = CSVReader.ReadRows(texts["NoelSpend"], row => new AccumulateSpendData(row));
        shopNoelEventData = CSVReader.ReadRows(texts["NoelShop"], row => new EventShopData(row));
        spinNoelEventData = CSVReader.ReadRows(texts["NoelSpin"], row => new EventSpinNoel(row, sum += row.Int("rate")));
        listNoelEventQuest.LoadData(texts["NoelQuests"]);
    }

    void LoadPumpkins(TableTexts texts)
    {
        var round = 0;
        halloweenCampignReward = CSVReader.ReadRows(texts["HalloweenCampaign"], row => new EventStageReward(row));
        halloweenTrickModeReward = CSVReader.ReadRows(texts["HalloweenTrickMode"], row => new HalloweenRewardData(row, round++));
        rateSurvivalHalloween = CSVReader.ReadRows(texts["HalloweenSurvival"],
            row => new ItemRate(row.Read("reward", static cell => new Item(cell)), row.Float("rate"))).FirstOrDefault();
    }

    void LoadBoards(TableTexts texts)
    {
        listEventGrayGacha = Packs(texts, "Eggs", row => new EventGrayGachaData(row));
        listEventGrayGachaRoll = Packs(texts, "EggTurns", row => new BoardPrice(row));
        listEventGrayGachaReset = Packs(texts, "EggNests", row => new BoardPrice(row));
        listeventGrayGachaShop = CSVReader.ReadRows(texts["Coins"], row => new EventGrayGachaDataShop(row));
        listEventSpecial = Packs(texts, "Crosses", row => new BoardPrize(row));
        listEventSpecialRoll = Packs(texts, "CrossTurns", row => new BoardPrice(row));
        listEventSpecialReset = Packs(texts, "CrossBoards", row => new BoardPrice(row));
        listEventSpecialAccumulate = Packs(texts, "CrossSteps", row => new EventSpecialAccumulateData(row));
        listEventWeekendPackOffer = [.. texts.Numbered("Umbrella").Select(Offers)];
        eventWeenkendPackOfferOverride = Offers(texts["UmbrellaInstead"]);

        static List<EventWeekendOfferData> Offers(TextAsset pack)
        {
            var sum = 0f;
            return CSVReader.ReadRows(pack, row => new EventWeekendOfferData(row, sum += row.Float("rate")));
        }
    }
}
