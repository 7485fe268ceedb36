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

    public List<EventDynamicMission> listEventDynamic = [];
    public List<EventPuzzleMissionDetail> listEventPuzzle = [];
    public List<EventPuzzleRank> listEventPuzzleRank = [];
    public List<Event7ChallengeDaysMission> listEvent7ChallengeDaysMission = [];
    public List<Event7ChallengeDaysReward> listEvent7ChallengeDaysReward = [];

    /// <summary>Several packs, one of them at a time.</summary>
    public List<List<EventExchangeData>> allDataEventExchange = [];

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
    public List<EventLimitedSaleItemData> listEventLimitedSale = [];
    public List<EventSaleGemData> eventSaleGemData = [];
    public List<EventBonusGemData> eventBonusGemData = [];
    public List<EventSpendData> eventSpendData = [];
    public List<EventBuyTogetherData> listEventBuyTogether = [];
    public List<EventBuyTogetherRuleData> listEventBuyTogetherRule = [];
    public List<DayEventSaleData> allDataEventContinuousSpend = [];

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

    void ITable.Load(TableTexts texts)
    {
        allDataEventLadder = CSVReader.ReadRows(texts["Ladder"], row => new EventLadderData(row));
        allDataEventViral = CSVReader.ReadRows(texts["Viral0"], row => new EventViralData(row));
        allDataEventViralAccumulationData = CSVReader.ReadRows(texts["Viral1"], row => new EventViralAccumulationData(row));
        allDataEventStage = CSVReader.ReadRows(texts["Stage"], row => new EventStageReward(row));
        allDataEventLogin = CSVReader.ReadRows(texts["Login0"], row => new EventLoginData(row));
        allDataEventLogin2 = CSVReader.ReadRows(texts["Login1"], row => new EventLogin2Data(row));
        listEventDynamic = CSVReader.ReadRows(texts["Dynamic"], row => new EventDynamicMission(row));
        listEventPuzzle = CSVReader.ReadRows(texts["Puzzle"], row => new EventPuzzleMissionDetail(row));
        listEventPuzzleRank = CSVReader.ReadRows(texts["PuzzleRank"], row => new EventPuzzleRank(row));
        listEvent7ChallengeDaysMission = CSVReader.ReadRows(texts["Errands"], row => new Event7ChallengeDaysMission(row));
        listEvent7ChallengeDaysReward = CSVReader.ReadRows(texts["ErrandRewards"], row => new Event7ChallengeDaysReward(row));
        listEvent7ChallengeDaysShop =
            [.. texts.Numbered("ErrandShop").Select(static pack => CSVReader.ReadRows(pack, row => new Event7ChallengeDaysShopPack(row)))];
        allDataEventExchange = [.. texts.Numbered("Exchange").Select(static pack => CSVReader.ReadRows(pack, row => new EventExchangeData(row)))];
        listEventAmazingPack =
            [.. texts.Numbered("Amazing").Select(static pack => CSVReader.ReadRows(pack, row => new EventAmazingData(row)))];
        listEventAmazingPackReward =
            [.. texts.Numbered("AmazingReward").Select(static pack => CSVReader.ReadRows(pack, row => new EventAmazingRewardsData(row)))];
        eventWheelData = new(texts["WheelTurns"], texts["WheelPrizes"]);
        eventSuperWheelData = new(texts["SuperWheelTurns"], texts["SuperWheelPrizes"]);
        eventAlmightyKeyData = new(texts["KeyTurns"], texts["KeyPrizes"]);
        listEventSalePack = [.. texts.Numbered("Sale").Select(static pack => CSVReader.ReadRows(pack, row => new EventSaleItemData(row)))];
        listEventLimitedSale = CSVReader.ReadRows(texts["LimitedSale"], row => new EventLimitedSaleItemData(row));
        eventSaleGemData = CSVReader.ReadRows(texts["SaleGem"], row => new EventSaleGemData(row));
        eventBonusGemData = CSVReader.ReadRows(texts["BonusGem"], row => new EventBonusGemData(row));
        eventSpendData = CSVReader.ReadRows(texts["Spend"], row => new EventSpendData(row));
        listEventBuyTogether = CSVReader.ReadRows(texts["BuyTogether"], row => new EventBuyTogetherData(row));
        listEventBuyTogetherRule = CSVReader.ReadRows(texts["BuyTogetherRule"], row => new EventBuyTogetherRuleData(row));
        allDataEventContinuousSpend = CSVReader.ReadRows(texts["ContinuousSpend"], row => new DayEventSaleData(row));
        allDataEventRaidBot =
            [.. texts.Numbered("RaidBot").Select(static pack => new EventRaidBotData(pack))];
        allDataEventLevelChallenges =
            [.. texts.Numbered("Level").Select(static hero => CSVReader.ReadRows(hero, row => new EventLevelChallengesRewardData(row)))];
        LoadBoards(texts);
        LoadLongNight(texts);
        LoadPumpkins(texts);
    }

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
        listEventGrayGacha = Packs("Eggs", row => new EventGrayGachaData(row));
        listEventGrayGachaRoll = Packs("EggTurns", row => new BoardPrice(row));
        listEventGrayGachaReset = Packs("EggNests", row => new BoardPrice(row));
        listeventGrayGachaShop = CSVReader.ReadRows(texts["Coins"], row => new EventGrayGachaDataShop(row));
        listEventSpecial = Packs("Crosses", row => new BoardPrize(row));
        listEventSpecialRoll = Packs("CrossTurns", row => new BoardPrice(row));
        listEventSpecialReset = Packs("CrossBoards", row => new BoardPrice(row));
        listEventSpecialAccumulate = Packs("CrossSteps", row => new EventSpecialAccumulateData(row));
        listEventWeekendPackOffer = [.. texts.Numbered("Umbrella").Select(Offers)];
        eventWeenkendPackOfferOverride = Offers(texts["UmbrellaInstead"]);

        List<List<T>> Packs<T>(string name, Func<TableRow, T> read) =>
            [.. texts.Numbered(name).Select(pack => CSVReader.ReadRows(pack, read))];

        static List<EventWeekendOfferData> Offers(TextAsset pack)
        {
            var sum = 0f;
            return CSVReader.ReadRows(pack, row => new EventWeekendOfferData(row, sum += row.Float("rate")));
        }
    }
}
