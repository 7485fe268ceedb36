/*
 * Checks that what an account saves is what comes back, from single records to a whole player who
 * leaves and returns. The record tests write and read through Records alone; the others change a
 * Player, call Return and compare what its Hub, Ledger and Device hold afterwards. Stored text
 * lies in Preferences under one key for the list of created heroes and one for each hero's slot,
 * so a test can damage either between saving and loading.
 */
using System.Text.Json.Nodes;
using static Game.UtilityGame;

public class SaveTests
{
    /// <summary>
    /// A type added here has its fields tested too, provided it has a parameterless constructor,
    /// which Activator.CreateInstance needs.
    /// </summary>
    static readonly Type[] SavedRecords = [typeof(DataCreatePlayer), typeof(DataPlayer), typeof(DataAccount)];

    [Fact]
    public void Every_field_of_a_full_account_comes_back()
    {
        using var player = new Player(heroes: 0);
        foreach (var type in SavedRecords)
        {
            var (full, read) = (FullRecord.Make(type), Activator.CreateInstance(type)!);
            // The callback fails the test with the name of the member that could not be read,
            // which says more than two unequal lists of values.
            Assert.True(Records.TryFill(read, Records.Write(full), damaged: member => Assert.Fail(member)));
            Assert.Equal(FullRecord.Values(full), FullRecord.Values(read));
        }
    }

    [Fact]
    public void What_an_older_save_lacks_starts_anew_and_the_rest_stays()
    {
        using var player = new Player(heroes: 0);
        var (saved, fresh) = (Json(FullRecord.Make(typeof(DataAccount))), Json(new DataAccount()));
        foreach (var (feature, start) in fresh)
        {
            var (older, expected) = (saved.DeepClone().AsObject(), saved.DeepClone());
            older.Remove(feature);
            // A JsonNode can have only one parent and start already belongs to fresh, hence the
            // clone. Setting an existing key keeps its position, which matters because the two
            // records are compared as text.
            expected[feature] = start!.DeepClone();
            Assert.Equal(expected.ToJsonString(), Json(Records.Read<DataAccount>(older.ToJsonString())).ToJsonString());
        }
    }

    static JsonObject Json(object record) => JsonNode.Parse(Records.Write(record))!.AsObject();

    [Fact]
    public void A_player_who_returns_finds_all_as_it_was()
    {
        using var player = new Player(heroes: 3);
        // Makes slot 2 the played one, so the survival time set on player.Hero must turn up in
        // GetDataPlayer(2) after the return.
        player.Hub.SelectPlayerStartGame(2);
        player.Ledger.AddResource(new("Resources:Gold:500"), "test", "", isBuy: false);
        player.Hero.timeBestSurvival = new(3, 25.5f);
        player.Return();
        Assert.Equal(2500, player.Ledger.GetResourceGold);
        Assert.Equal(["Hero 0", "Hero 1", "Hero 2"], player.Device.listPlayerCreated.Select(slot => slot.Name));
        Assert.Equal(new(3, 25.5f), player.Hub.GetDataPlayer(2)!.timeBestSurvival);
    }

    [Theory]
    [InlineData("\"_luckyPointVip\":0", "\"_luckyPointVip\":\"many\"", true)]
    [InlineData("\"listPlayerCreated\":[", "\"listPlayerCreated\":[17,", true)]
    [InlineData("\"indexCreate\":1", "\"indexCreate\":\"one\"", true)]
    [InlineData("{", "", false)]
    [InlineData("}", "", false)]
    public void A_damaged_record_loses_no_more_than_it_must(string whole, string damage, bool heroStays)
    {
        using var player = new Player(heroes: 2);
        player.Game.Frames(1);
        var text = Preferences.Text(DataCreatePlayerObscured);
        // Makes sure there is something to damage: if a member were renamed, Replace would change
        // nothing and the test would run on an intact record.
        Assert.Contains(whole, text);
        var damaged = text.Replace(whole, damage);
        Preferences.Set(DataCreatePlayerObscured, damaged);
        var log = player.Game.Listen();
        player.Return();
        Assert.Equal(heroStays, player.Device.listPlayerCreated.Exists(slot => slot.Name == "Hero 0"));
        Assert.Equal(2000, player.Ledger.GetResourceGold);
        // The unreadable text is kept under a key of its own, so the next save does not destroy
        // it.
        Assert.Equal(damaged, Preferences.Text(DataCreatePlayerObscured + ".damaged"));
        player.Hub.CreateHero(1, "Next");
        player.Return();
        Assert.Equal(heroStays ? ["Hero 0", "Hero 1", "Next"] : ["Next"], player.Device.listPlayerCreated.Select(slot => slot.dataPlayer!.Name));
        // The heroes' own records must outlive the damaged list: even where the list is lost,
        // creating "Next" may not overwrite slot 0 or 1.
        Assert.Equal(["Hero 0", "Hero 1"], new[] { 0, 1 }.Select(slot => LoadDataPlayer(slot).Name));
    }

    [Fact]
    public void A_hero_whose_record_is_lost_keeps_level_and_gear()
    {
        using var player = new Player();
        player.Hub.UpdateLevelPlayer(24, 7);
        player.Device.listPlayerCreated[0].LvWeapon = 9;
        player.Game.Frames(1);
        // Only the hero's own record is destroyed. Level, experience and weapon must therefore
        // come from his entry in the list of created heroes.
        Preferences.Set(DataPlayerObscured + 0, "no record");
        player.Return();
        var hero = player.Hub.GetDataPlayer(0)!;
        Assert.Equal("Hero 0, level 24, experience 7, weapon 9", $"{hero.Name}, level {hero.Level}, experience {hero.Exp}, weapon {hero.itemWeapon.level}");
    }

    [Fact]
    public void A_hero_from_an_earlier_version_moves_to_its_new_place()
    {
        using var player = new Player();
        Preferences.Set("dataPlayer3", """{"namePlayer":"Old","_lvPlayer":7}""");
        // The old text has no numTurnBattleLadder, so 50 is the value a new hero starts with. This
        // first load also moves the record and removes the old key.
        Assert.Equal(("Old", 7, 50), (LoadDataPlayer(3) is var hero ? hero.Name : "", hero.Level, hero.numTurnBattleLadder));
        Assert.False(Preferences.Has("dataPlayer3"));
        // The old key is gone by now, so this second load can only succeed from the new place.
        Assert.Equal("Old", LoadDataPlayer(3).Name);
    }

    [Fact]
    public void Before_a_hero_is_chosen_no_slot_is_the_played_one()
    {
        using var player = new Player();
        player.Hub.UpdateLevelPlayer(3, 40);
        foreach (var again in new Action[] { player.Return, () => player.Hub.Init() })
        {
            again();
            Assert.Null(player.Hub.currentDataPlayer);
            player.Hub.PostEvent(EventID.ChangeEXP);
            Assert.Equal((3, 40), (player.Hub.GetDataPlayer(0)!.Level, player.Hub.GetDataPlayer(0)!.Exp));
            // Chooses a hero again, so that the second way back, Init, also has a choice to
            // forget.
            player.Hub.SelectPlayerStartGame(0);
        }
    }
}
