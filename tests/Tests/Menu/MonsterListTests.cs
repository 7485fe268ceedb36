/// <summary>
/// Opens the list of monsters with one of them seen, and scrolls through it to prove that a few
/// reused rows cover all monsters and that the explanation stands at the first alone.
/// </summary>
public class MonsterListTests
{
    /// <summary>A few rows show them all, one after the other.</summary>
    [Fact]
    public void Each_monster_has_its_row_and_the_first_explains_the_points()
    {
        using var player = Player.InMenu();
        GameCounter.Instance.allTimeCounterData.sawEnemies.Add(2);
        Content.Developer.Open("UI/AllMonsters");
        player.Game.Run(0.5);
        var list = Scenes.Find<ControlUICollection>()!.wrapContent;
        Assert.Equal(["???", "???", "7 LP"], Shown(list).Take(3).Select(static row => row.txtScore.Text));
        // Rows change their monster while scrolling, so they are collected by its number. One met
        // again overwrites its entry.
        Dictionary<int, bool> rows = [];
        for (var place = 0; place < ObjectDataManager.Instance.listEnemiesName.Count; place++)
        {
            list.GoTo(place);
            player.Game.Frames(2);
            foreach (var row in Shown(list)) rows[row.picture.id] = row.objInfo.Object.On;
        }
        Assert.Equal(Enumerable.Range(0, ObjectDataManager.Instance.listEnemiesName.Count), rows.Keys.Order());
        Assert.Equal([0], rows.Where(static row => row.Value).Select(static row => row.Key));
    }

    /// <summary>
    /// Sorted from top to bottom, since reused rows need not stand in that order below the list.
    /// </summary>
    static IEnumerable<ItemCollection> Shown(RowList list) => list.Object.AllBelow<ItemCollection>().OrderByDescending(static row => row.Object.ScenePlace.Y);
}
