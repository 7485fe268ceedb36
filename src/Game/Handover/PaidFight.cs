namespace Game;

/// <summary>
/// What the player has paid for a fight that he hasn't had yet. If the program ends while it loads, or in its first seconds, he has it
/// back at the next start. Until then it doesn't count as spent.
/// </summary>
public sealed class PaidFight
{
    public List<Item> price = [];

    /// <summary>The hero who set out, and a turn that it took.</summary>
    public int slot;
    public TypeMode turn = TypeMode.None;
    public int raid;

    /// <summary>The turn wasn't a free one.</summary>
    public bool isTurnBought;

    static PaidFight Now => Hub.dataAccount!.Of<PaidFight>();

    /// <summary>Notes all that `pay` takes, in the same save.</summary>
    /// <param name="turn">A mode with few turns, if it takes one.</param>
    public static bool Note(Func<bool> pay, TypeMode turn = TypeMode.None, int raid = 0, bool isTurnBought = false)
    {
        List<Item> price = [];
        if (!Ledger.Hold(price, pay)) return false;
        // Whoever pays for a new life has had the one before.
        Forget();
        var note = Now;
        (note.price, note.slot, note.turn, note.raid, note.isTurnBought) = (price, Hub.selectedSlotId, turn, raid, isTurnBought);
        return true;
    }

    /// <summary>He has had it, or has left it by himself: now it is spent.</summary>
    public static void Forget()
    {
        if (Hub.dataAccount is not { } account) return;
        var price = Now.price;
        account.Renew<PaidFight>();
        foreach (var part in price) Ledger.Count(part);
    }

    /// <summary>Runs when the game starts: what is still noted was never played.</summary>
    public static void GiveBack()
    {
        var note = Now;
        if (note.price.Count == 0 && note.turn == TypeMode.None) return;
        foreach (var part in note.price)
            if (part.type != TypeResources.PowerUp) Ledger.AddResource(part, ItemSources.FightGivenBack, $"{note.turn}", isBuy: false);
        if (Hub.dataCreatePlayer!.listPlayerCreated.Find(slot => slot.indexCreate == note.slot)?.dataPlayer is { } hero) note.GiveTurnBack(hero);
        var money = note.price.FindAll(static part => part.type == TypeResources.Resources);
        PopupManager.Instance.TellAlong(() =>
            money.Count > 0 ? Localize.Text("fight_given_back", Currencies.Amounts(money)) : Localize.Text("turn_given_back"));
        // It was never spent, so it isn't counted now.
        Hub.dataAccount!.Renew<PaidFight>();
    }

    void GiveTurnBack(DataPlayer hero)
    {
        var potions = price.Where(static part => part.type == TypeResources.PowerUp);
        switch (turn)
        {
            case TypeMode.RaidMode: new RaidTurns(raid).GiveBack(); break;
            case TypeMode.SurvivalMode: SurvivalTurns.GiveBack(hero, potions); break;
            case TypeMode.TrickMode: TrickRuns.GiveBack(hero, potions); break;
            case TypeMode.Ladder: hero.GiveBackTurnLadder(isTurnBought); break;
            case TypeMode.PVPMode: hero.SettlePVP(); break;
        }
    }
}
