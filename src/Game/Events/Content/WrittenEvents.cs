using System.Text.Json;

namespace Game;

/// <summary>
/// Content of the live events as other servers write it: an object by field names, with records in it. Here it becomes the
/// tables that the game reads.
/// </summary>
public static class WrittenEvents
{
    /// <summary>
    /// Where a list is written, its table, and for each column where its cell comes from, if that has another name.
    /// A table with "+" has one file for each pack; of the others the first pack counts. A column with "+" spreads its goods.
    /// "#" counts the rows, "." is the whole row, "-" nothing, "^" asks the pack, "~" undoes running sums.
    /// </summary>
    const string Form = """
        allDataEventLadder                   Ladder             id winRequired reward_+=rewards
        allDataEventViral                    Viral0             idDay idOnDay timeStart timeEnd reward_+=rewardItems
        allDataEventViralAccumulationData    Viral1             id idDay time=totalTime reward_+=rewardItems
        allDataEventStage                    Stage              id typeMap map stage reward_+=rewardItems
        allDataEventLogin                    Login0             id reward_+=rewardItems
        allDataEventLogin2                   Login1             id day reward_+=rewardItems random_+=rewardsItemsRandomBox
        allDataEventExchange/allDataExchange Exchange+          id maxClaim price_+=prices reward_+=rewards
        allDataEventLevelChallenges/dataEvent Level+            id levelRequired reward_+=rewards overideSkin=overrideSkin
        allDataEventContinuousSpend/daysSaleData ContinuousSpend+ id reward_+=dataItem
        allDataEventRaidBot/listEventRow     RaidBot+           id stamina level_required=levelRequired name=heroData.n hero=heroData.h level=heroData.l weapon_level=heroData.w armor_level=heroData.a ring_level=heroData.r amulet_level=heroData.v skin=heroData.sn rebirth_level=heroData.lr pet_support=heroData.ps accessory_1=heroData.al accessory_2=- accessory_3=- skill=heroData.sl reward_+=reward
        halloweenCampignReward               HalloweenCampaign  id typeMap map stage reward_+=rewardItems
        halloweenTrickModeReward             HalloweenTrickMode roundRequired reward_+=rewards
        rateSurvivalHalloween                HalloweenSurvival  reward=. rate
        eventWheelData/listFreeTurnData      WheelTurns         id type freeTurn
        eventWheelData/listRollPrizeData     WheelPrizes        id=# roll reward_+=listItems
        eventSuperWheelData/listFreeTurnData SuperWheelTurns    id type freeTurn
        eventSuperWheelData/listRollPrizeData SuperWheelPrizes  id=# roll reward_+=listItems
        eventAlmightyKeyData/listFreeTurnData KeyTurns          id type freeTurn
        eventAlmightyKeyData/listRollPrizeData KeyPrizes        id=# roll reward_+=listItems type
        listEventSalePack/packList           Sale+              id maxBuy price originPrice=originalPrice idStoreAndroid=keyAndroid reward_+=rewards
        listEventLimitedSalePackData/packList LimitedSale+      id maxBuy totalQuantity cost=cost.value originalCost=originalCost.value price originPrice=originalPrice idStoreAndroid=keyAndroid reward_+=rewards
        eventSpendData/data                  Spend+             keyRewarded=id slot=require pu idStoreAndroid=idAndroid override=overrideItem reward_+=allItem
        listEventWeekendPackOffer/packList   Umbrella+          id id_override=idOverride price originPrice=originalPrice rate=~rate idStoreAndroid=keyAndroid reward_+=bunldeBuy
        eventWeenkendPackOfferOverride/packList UmbrellaInstead id id_override=idOverride price originPrice=originalPrice rate=~rate idStoreAndroid=keyAndroid reward_+=bunldeBuy
        listEventGrayGacha/packList          Eggs+              id=# rate=~rate color_id=colorId lock=lockTurn reward_+=bundleRoll
        listEventGrayGachaRoll/packList      EggTurns+          id price money_price idStoreAndroid
        listEventGrayGachaReset/packList     EggNests+          id price money_price count idStoreAndroid
        listeventGrayGachaShop               Coins              id reward price money_price idStoreAndroid
        listEventSpecial/packList            Crosses+           id=# rate=~rate lock=lockTurn reward_+=bundleRoll
        listEventSpecialRoll/packList        CrossTurns+        id price
        listEventSpecialReset/packList       CrossBoards+       id price
        listEventSpecialAccumulate/packList  CrossSteps+        id reward_+=bundleRoll
        listEventAmazingPack/packList        Amazing+           id amount amountMax maxDay=max
        listEventAmazingPackReward/packList  AmazingReward+     id max score reward_+=reward
        listEventBuyTogether/packList        BuyTogether+       id count reward_+=bundle
        listEventBuyTogether/rule            BuyTogetherRule+   count_max count_min reward_+=bundle
        listEvent7ChallengeDaysPack/listEvent7ChallengeDaysMission Errands id pointReward rate mission=errand
        listEvent7ChallengeDaysPack/listEvent7ChallengeDaysReward ErrandRewards id pointReward rate reward_+=itemReward
        listEvent7ChallengeDaysPack/listEvent7ChallengeDaysShop ErrandShop+ id pointExchange maxBuy reward_+=listItem
        listEventDynamicPack/listMission     Dynamic+           id mission=. fakeData reward_+=missionRewards finalReward_+=^doneRewards random_+=^rewardsItemsRandomBox
        listEventPuzzlePack/missionsInPuzzle Puzzle+            id=# mission_+=allMission reward_+=donePuzzleRewards finalReward_+=^doneAllPuzzleRewards random_+=^randomDoneRewards
        listEventPuzzlePack/rankRewards      PuzzleRank+        id=# reward_+=.
        eventSaleGemData                     SaleGem            id sale
        eventBonusGemData                    BonusGem           id bonus first_purchase
        bankNoelEventData                    NoelBank           id from to exchangeRate profitPerExchangeRate
        spendNoelEventData                   NoelSpend          keyRewarded=id slot=require pu idStoreAndroid=idAndroid override=overrideItem reward_+=allItem
        shopNoelEventData                    NoelShop           id reward price maxBuyTimes
        spinNoelEventData                    NoelSpin           id reward=item rate=~rate
        listNoelEventQuest                   NoelQuests         id type required rewardRange_+=rewards
        """;

    /// <summary>Nothing when it isn't in this form. What isn't in it is an empty table: such an event doesn't run.</summary>
    public static List<DynamicTable>? Tables(string content, string folder)
    {
        using var file = JsonDocument.Parse(content);
        if (!file.RootElement.TryGetProperty("limitedEventData", out var events) || events.ValueKind != JsonValueKind.Object) return null;
        var tables = new List<DynamicTable>();
        foreach (var line in Form.Split('\n'))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var (path, table, columns) = (words[0].Split('/'), words[1], words[2..]);
            var packs = events.TryGetProperty(path[0], out var written) ? path.Length > 1 ? Each(written) : [written] : [];
            var texts = packs.Select(pack => Written(pack, path.Length > 1 ? Find(pack, path[1]) : pack, columns));
            if (table.EndsWith('+')) tables.AddRange(texts.Select((text, pack) => New($"{table[..^1]}{pack}", text)));
            else tables.Add(New(table, texts.FirstOrDefault("id")));
        }
        return tables;

        DynamicTable New(string name, string text) => new() { name = $"{folder}/{name}", text = text };
    }

    /// <summary>As a table: a line of columns, and one for each record.</summary>
    static string Written(JsonElement pack, JsonElement list, string[] columns)
    {
        var rows = new List<Dictionary<string, string>>();
        var sums = new Dictionary<string, double>();
        foreach (var (number, record) in Each(list).Index())
        {
            var row = new Dictionary<string, string>();
            foreach (var column in columns)
            {
                var (name, from) = column.Split('=') is [var left, var right] ? (left, right) : (column, column);
                if (from == "#") row[name] = $"{number}";
                else if (from == "errand") row[name] = WrittenCells.Errand(record);
                else if (from[0] == '~') row[name] = Less(from[1..], record);
                else if (!name.EndsWith('+')) row[name] = WrittenCells.Of(Find(record, from));
                else if (from[0] != '^' || number == 0)
                    foreach (var (place, thing) in WrittenCells.Goods(from[0] == '^' ? Find(pack, from[1..]) : Find(record, from)).Index())
                        row[$"{name[..^1]}{place}"] = thing;
            }
            rows.Add(row);
        }
        string[] header = [.. rows.SelectMany(static row => row.Keys).Distinct()];
        return string.Join('\n', rows.Select(row => string.Join(',', header.Select(name => row.GetValueOrDefault(name, "")))).Prepend(string.Join(',', header)));

        // The game adds them up again.
        string Less(string field, JsonElement record)
        {
            var (sum, before) = (Find(record, field) is { ValueKind: JsonValueKind.Number } rate ? rate.GetDouble() : 0, sums.GetValueOrDefault(field));
            sums[field] = sum;
            return WrittenCells.Number(sum - before);
        }
    }

    static IEnumerable<JsonElement> Each(JsonElement list) => list.ValueKind switch
    {
        JsonValueKind.Array => list.EnumerateArray(),
        JsonValueKind.Object => [list],
        _ => [],
    };

    static JsonElement Find(JsonElement record, string path)
    {
        if (path == ".") return record;
        foreach (var field in path.Split('.'))
            if (record.ValueKind != JsonValueKind.Object || !record.TryGetProperty(field, out record)) return default;
        return record;
    }
}
