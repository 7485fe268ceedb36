using static Game.TypeResources;

/// <summary>A player of level 50 in the main menu, with things in his bags.</summary>
static class InMenu
{
    public static Player With(params Item[] things)
    {
        var player = Player.InMenu(level: 50);
        foreach (var thing in things) player.Ledger.AddResource(thing.type, thing.id, thing.value);
        player.Game.Run(1);
        return player;
    }

    public static void Jewels(this Player player, Action page)
    {
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.Accessories);
        player.Game.Run(0.5);
        page();
        player.Game.Run(0.5);
    }

    /// <summary>As somebody does who wants all windows out of his way.</summary>
    public static void KeepPressingEnter(this Headless game, int presses = 20)
    {
        for (var press = 0; press < presses; press++)
        {
            game.Keys("!");
            game.Run(0.6);
        }
    }

    public static long Count(this Player player, TypeResources type, int id) => player.Ledger.GetCountItemByIdItem(type, id);
    public static int Gold => (int)TypeResourcesValue.Gold;
    public static int Gems => (int)TypeResourcesValue.Soul;
}
