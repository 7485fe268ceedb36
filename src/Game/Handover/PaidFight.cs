namespace Game;

/// <summary>
/// What the player has paid for a fight that he hasn't had yet. If the program ends while it loads, or in its first seconds, he has it
/// back at the next start.
/// </summary>
public sealed class PaidFight
{
    public List<Item> price = [];

    /// <summary>The hero who set out, and a turn of the day that it took.</summary>
    public int slot;
    public TypeMode turn = TypeMode.None;
    public int raid;

    static PaidFight Now => Hub.dataAccount!.Of<PaidFight>();

    /// <summary>Notes all that `pay` takes, in the same save.</summary>
    /// <param name="turn">A mode with few turns a day, if it takes one.</param>
    public static bool Note(Func<bool> pay, TypeMode turn = TypeMode.None, int raid = 0)
    {
        List<Item> price = [];
        using (Ledger.Spent.Add(null, taken => price.Add(new(taken.Type, taken.Id, (int)taken.Amount))))
            if (!pay()) return false;
        var note = Now;
        (note.price, note.slot, note.turn, note.raid) = (price, Hub.selectedSlotId, turn, raid);
        return true;
    }

    public static void Note(Action pay) => Note(() =>
    {
        pay();
        return true;
    });

    /// <summary>He has had it, or has left it by himself.</summary>
    public static void Forget() => Hub.dataAccount?.Renew<PaidFight>();

    /// <summary>Runs when the game starts: what is still noted was never played.</summary>
    public static void GiveBack()
    {
        var note = Now;
        if (note.price.Count == 0 && note.turn == TypeMode.None) return;
        var hero = Hub.dataCreatePlayer!.listPlayerCreated.Find(slot => slot.indexCreate == note.slot)?.dataPlayer;
        foreach (var part in note.price)
            if (part.type != TypeResources.PowerUp) Ledger.AddResource(part, ItemSources.FightGivenBack, $"{note.turn}", isBuy: false);
            else if (hero != null) (note.turn == TypeMode.TrickMode ? hero.listDataPowerUpTrickMode : hero.listDataPowerUpServival)[part.id].total += part.value;
        if (note.turn == TypeMode.RaidMode) new RaidTurns(note.raid).GiveBack();
        else if (note.turn == TypeMode.SurvivalMode) hero?.turnSurvivalWasPlay = Math.Max(hero.turnSurvivalWasPlay - 1, 0);
        else if (note.turn == TypeMode.TrickMode) hero?.countPlayTrickMode = Math.Max(hero.countPlayTrickMode - 1, 0);
        else if (note.turn == TypeMode.Ladder && hero != null)
        {
            hero.numTurnBattleLadderBuyOnSeason++;
            hero.ladderFight = 0;
        }
        else if (note.turn == TypeMode.PVPMode && hero != null)
        {
            hero.isPlayingBattlePVP = false;
            hero.goldBet = hero.soulBet = 0;
        }
        var money = note.price.Where(static part => part.type == TypeResources.Resources);
        PopupManager.Instance.TellAlong(() => Localize.Text("fight_given_back", Currencies.Amounts(money)));
        Forget();
    }
}
