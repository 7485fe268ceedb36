/// <summary>
/// Checks that hero slots, and what is saved with them, stay whole when heroes are removed, made,
/// switched or loaded again. The tests drive the hub of a Player, some of them through a restart,
/// so that the comparison sees what was really saved. RemovePlayer takes a slot's id,
/// SelectPlayerStartGame its position, and positions shift when a slot goes.
/// </summary>
public class HeroSlotTests
{
    /// <summary>
    /// With the third of three slots selected, removing the first moves the selection from index 2
    /// to 1, still on Hero 2. Removing the selected slot leaves -1 and no hero.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 1, "Hero 2")]
    [InlineData(2, 2, -1, "")]
    [InlineData(2, 0, 0, "Hero 0")]
    public void A_removed_slot_takes_no_other_with_it(int removed, int selected, int index, string name)
    {
        using var player = new Player(heroes: 3);
        player.Hub.SelectPlayerStartGame(selected);
        player.Hub.RemovePlayer(removed);
        Assert.Equal((index, name), (player.Hub.selectedSlotIndex, player.Hub.currentDataPlayer?.Name ?? ""));
        player.Hub.CreateHero(5, "New");
        player.Return();
        // After the restart, a new hero written over another's record would show as a slot whose
        // name differs from its hero's.
        Assert.Equal(player.Device.listPlayerCreated.Select(slot => slot.Name), player.Device.listPlayerCreated.Select(slot => slot.dataPlayer!.Name));
        Assert.DoesNotContain(player.Device.listPlayerCreated, slot => slot.Name == $"Hero {removed}");
    }

    /// <summary>Switched on for one, it went on in the fights of the others.</summary>
    [Fact]
    public void Each_hero_plays_by_himself_only_where_he_was_let()
    {
        using var player = new Player(heroes: 2);
        player.Hub.SelectPlayerStartGame(1);
        player.Hub.SetAutoAttack(TypeMode.PVEMode, true);
        foreach (var hero in (int[])[0, 1])
        {
            player.Hub.SelectPlayerStartGame(hero);
            Assert.Equal(hero == 1, player.Hub.IsActivedAutoAttack(TypeMode.PVEMode));
        }
    }

    /// <summary>The server knows him by his slot's id, with his rank.</summary>
    [Fact]
    public void Nobody_takes_the_place_of_a_hero_whom_others_have_met()
    {
        using var player = Player.InMenu(20);
        (player.Device.isLoggedGoogle, player.Device.idGoogle) = (true, "4711");
        player.Hero.namePVP = "Traveller";
        player.Hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        player.Game.Run(0.5);
        var known = player.Hero.GetPVPId();
        player.Hub.RemovePlayer(player.Hub.selectedSlotId);
        player.Hub.CreateHero(0, "New");
        player.Hub.SelectPlayerStartGame(0);
        Assert.NotEqual(known, player.Hero.GetPVPId());
        player.Hub.RemovePlayer(player.Hub.selectedSlotId);
        player.Hub.CreateHero(0, "Newer");
        // Two heroes were removed before him, yet he gets 1 and not 2: not every removed hero uses
        // up a number.
        Assert.Equal(1, player.Device.listPlayerCreated[0].indexCreate);
    }

    [Fact]
    public void Stages_that_stand_twice_in_the_campaign_are_cleaned_up_for_good()
    {
        using var player = new Player();
        // The star is the entry's position and tells doubles apart: stage 2 stands at 1, 2 and 4,
        // and star 1 stays, so the first entry wins.
        int[] stages = [1, 2, 2, 3, 2];
        player.Device.listDataMap = [new() { listDataStateHell = [.. stages.Select((stage, i) => new MapDataState { mapLevel = stage, star = i })] }];
        player.Hub.LoadDataMap();
        player.Return();
        Assert.Equal([(1, 0), (2, 1), (3, 3)], player.Device.listDataMap[0].listDataStateHell.Select(stage => (stage.mapLevel, stage.star)));
    }

    [Fact]
    public void Worn_accessories_have_three_places_whatever_an_earlier_version_left()
    {
        var slot = new DataCreatePlayerInfo { _idAccessory = [12, -1, 40] };
        Assert.Equal([12, -1, 40], slot.IdAccessory);
        slot.IdAccessoryBackup = [5];
        // A short list is filled up with -1, and nothing of the former 12 and 40 is left.
        Assert.Equal([5, -1, -1], slot.IdAccessory);
        Assert.Equal([7, -1, -1], new DataCreatePlayerInfo { _idAccessoryNew = [7] }.IdAccessory);
        slot.IdAccessoryBackup = [];
        Assert.Equal([-1, -1, -1], slot.IdAccessory);
    }
}
