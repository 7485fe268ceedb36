using System.Collections.Immutable;
using Window = Game.TypeWindowInMainMenu;

/// <summary>
/// Presses whatever there is in the menu. In the frame in which something of the player's changes the game is killed, and the next start
/// must have what the game has that went on.
/// </summary>
public static class Presser
{
    /// <summary>Windows that show what another one hands them.</summary>
    public static readonly ImmutableArray<Window> OpenedByOthers =
    [
        Window.InvestmentChoose, Window.InvestmentDaily, Window.PopupFullSlot, Window.SkinEquip, Window.Ladder, Window.PetSupportDetail,
        Window.LegendarySquadSelect, Window.PopupInfoItemInventory, Window.PopupOpenChest,
    ];

    const int UntilPaid = 60, UntilTold = 240, OneInWindow = 12, PressesEachGame = 400;

    static readonly Window[] windows = [.. Enum.GetValues<Window>().Except(OpenedByOthers)
        .Where(static window => Content.GameContent.Sources.Any(source => source.Paths.Contains($"UI/{window}")))];

    /// <summary>Answers with the number of deeds that were only half there.</summary>
    public static int Run(int presses) => Games.InFolder(folder =>
    {
        var (random, deeds, wrong, game, now, file) = (new Random(), 0, 0, default(Application), default(DateTime), "");
        for (var press = 0; press < presses; press++)
        {
            if (press % PressesEachGame == 0 || Scenes.Current != "mainMenu")
            {
                game?.Dispose();
                (file, now) = (Path.Combine(folder, $"{press}"), new DateTime(2026, 1, 5, 10, 0, 0, DateTimeKind.Utc).AddDays(random.Next(360)));
                game = Rich.Open(file, now);
            }
            if (random.Next(OneInWindow) == 0)
            {
                PopupManager.Instance.CloseNotificationPopUp(true);
                Navigator.OpenPopupAndCloseAllParentBefore(windows[random.Next(windows.Length)]);
            }
            var before = Rich.Owned();
            var button = Press(game!, random);
            var deed = "";
            for (var frame = 0; frame < UntilPaid && deed == "" && Scenes.Current == "mainMenu"; frame++)
            {
                game!.Step();
                deed = Rich.Difference(before, Rich.Owned());
            }
            if (deed == "" || Scenes.Current != "mainMenu") continue;
            deeds++;
            var killed = Rich.AfterKill(file, now.AddSeconds(Clock.Real));
            game!.Run(UntilTold);
            if (Scenes.Current != "mainMenu" || Rich.Difference(Rich.Owned(), killed) is not { Length: > 0 } gap) continue;
            wrong++;
            Console.WriteLine($"{button}: {deed}. The game that went on, and the killed one: {gap}");
        }
        game?.Dispose();
        Console.WriteLine($"{presses} presses, {deeds} deeds killed: {wrong} were only half there");
        return wrong;
    });

    /// <summary>Some button that can be seen, rather one that lies on top. Tells what it says.</summary>
    static string Press(Application game, Random random)
    {
        game.Run(random.Next(5, 30));
        var buttons = Scenes.FindAll<Button>().FindAll(static button => button is { On: true, Shown: true } && button.Get<Widget>() != null);
        if (buttons.Count == 0) return "nothing";
        var button = buttons[^(1 + random.Next(random.Next(4) == 0 ? buttons.Count : (buttons.Count + 1) / 2))];
        var name = string.Join('/', button.Object.AllBelow<Label>().Select(static label => label.Text).Where(static text => text != ""));
        var place = button.Get<Widget>()!.Middle;
        game.Input.PointerDown(Input.Mouse, place.X, place.Y);
        game.Input.PointerUp(Input.Mouse, place.X, place.Y);
        return name == "" ? button.Object.Name : name;
    }
}
