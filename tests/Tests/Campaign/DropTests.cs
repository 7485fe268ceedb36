/// <summary>
/// Checks how rows of a drop table become groups with running rates, how often a group yields an
/// item, and which stages are named as sources of an accessory. Read turns rows of text into the
/// drop data of one stage, and the first two tests take their groups from it by difficulty.
/// </summary>
public class DropTests
{
    const string Item = "Resources:Soul:";

    static MapItemDropData Read(string rows) => new(0, 1, CSVReader.Read(new TextAsset("drops", "typeMap,group,reward_range,rate\n" + rows)));

    [Fact]
    public void Rows_make_groups_for_each_difficulty()
    {
        var drops = Read($"Normal,1,{Item}1,30\nNormal,1,{Item}2,20\nNormal,2,{Item}3,100\nHard,1,{Item}4,5");
        // The number from the row is added to 2000 for Normal and 3000 for Hard, and a group 0
        // comes first.
        Assert.Equal([0, 2001, 2002], drops.GetDataDropByTypeMap(TypeLevelMap.Normal)!.Select(group => group.group));
        // Rates are summed up within a group: 30, then 30 + 20 = 50.
        Assert.Equal([30, 50], drops.GetDataDropByTypeMap(TypeLevelMap.Normal)![1].reward.Select(item => item.rate));
        Assert.Equal(3001, Assert.Single(drops.GetDataDropByTypeMap(TypeLevelMap.Hard)!).group);
        Assert.Null(drops.GetDataDropByTypeMap(TypeLevelMap.Hell));
    }

    [Fact]
    public void A_group_drops_as_often_as_its_rates_say()
    {
        using var game = Headless.Start(1);
        var groups = Read($"Normal,1,{Item}1,30\nNormal,1,{Item}2,20\nNormal,2,{Item}3,100").GetDataDropByTypeMap(TypeLevelMap.Normal)!;
        // Rates of 30 and 20 leave half of the draws empty, counted here as 0. With 4000 draws the
        // shares stray by about 0.01, well within the rounding to one decimal.
        const int draws = 4000;
        var drawn = Enumerable.Range(0, draws).Select(_ => groups[1].GetItemRandom()?.value ?? 0).ToLookup(value => value);
        Assert.Equal([0.5, 0.3, 0.2], new[] { 0, 1, 2 }.Select(value => Math.Round((double)drawn[value].Count() / draws, 1)));
        Assert.All(Enumerable.Range(0, 100), _ => Assert.Equal(3, groups[2].GetItemRandom()!.value));
        Assert.Null(groups[0].GetItemRandom());
    }

    /// <summary>He wants a second one, and the stage that gave him the first won't give it again.</summary>
    [Fact]
    public void Where_from_leaves_out_a_gift_that_was_given()
    {
        using var player = Player.InMenu(20);
        player.Win(6);
        Assert.Equal([5, 6, 9, 12, 15], Stages());
        // Stage index 4 is shown as 5. Skipping it once hands out its gift, so 5 drops out of the
        // list.
        Assert.NotNull(new StageSkip(TypeLevelMap.Normal, 0, 4) { maxSkip = 1 }.Skip(1));
        Assert.Equal([6, 9, 12, 15], Stages());

        static IEnumerable<int> Stages() =>
            ObjectDataManager.Instance.CollectionAccessoryData.accessoryCollection[0].GetMapDropItem().Select(static place => place.stageId + 1);
    }
}
