using System.Collections.Immutable;

namespace Game;

/// <summary>The way to the offerwall, and what it has brought.</summary>
public sealed partial class AdvertisementManager
{
    /// <summary>
    /// So much of all that was ever earned there lies in this save, for each name that the player has there: the note goes with him to
    /// another computer, where he may have another sum.
    /// </summary>
    string KeyPaid => "OfferwallPaid" + Offerwall?.Player;

    /// <summary>The service's names for the members of `OWPlacement`.</summary>
    static readonly ImmutableArray<string> OW_PLACE =
        ["ow_main", "ow_shop", "ow_endgame", "ow_powerup", "ow_revive", "ow_lucky_wheel", "ow_accessory_free"];

    /// <summary>Nothing when there is none.</summary>
    public IOfferwall? Offerwall;

    /// <summary>Called once, in place of the usual reward.</summary>
    Action<int>? offerwallCredit;
    Action? offerwallCreditfail;

    /// <summary>The player has just come from there.</summary>
    bool isAwaited;

    public bool HasOfferwall => Offerwall is { Ready: true };

    public void ShowOfferwall(OWPlacement owPlacement) => ShowOfferwall(owPlacement, null, null);

    public void ShowOfferwall(OWPlacement owPlacement, Action<int>? finished, Action? failed)
    {
        (offerwallCredit, offerwallCreditfail) = (finished, failed);
        if (HasOfferwall) Offerwall!.Show(OW_PLACE[(int)owPlacement], () =>
        {
            isAwaited = true;
            GetOfferwallCredits();
        });
    }

    /// <summary>Some tasks pay later, so each visit to the menu asks, too.</summary>
    public void GetOfferwallCredits() => Offerwall?.AskCredits(TakeCredits, why =>
    {
        Log.Warning($"The offerwall doesn't say what was earned there: {why}");
        isAwaited = false;
        Once(ref offerwallCreditfail)?.Invoke();
    });

    /// <summary>
    /// Gems and their note come into one save: an answer that comes again, or whose gems were lost with the program, is made good by the sum.
    /// </summary>
    void TakeCredits(int credits, int totalCredits)
    {
        // The first answer, or the wall has begun to count anew.
        if (!Preferences.Has(KeyPaid) || totalCredits < Preferences.Whole(KeyPaid)) Preferences.Set(KeyPaid, totalCredits - credits);
        var due = totalCredits - Preferences.Whole(KeyPaid);
        if (due > 0)
        {
            if (Once(ref offerwallCredit) is { } take) take(due);
            else if (!OfferwalReward(due)) return;
            Preferences.Set(KeyPaid, totalCredits);
        }
        isAwaited = false;
    }

    static T? Once<T>(ref T? callback) where T : class
    {
        var now = callback;
        callback = null;
        return now;
    }

    bool OfferwalReward(int value)
    {
        if (!Ledger.AddResource(new(TypeResourcesValue.Soul, value), ItemSources.Test, "", isBuy: false)) return false;
        var popups = PopupManager.Instance;
        if (!isAwaited || !popups.OpenNotification(Words())) popups.TellAlong(Words);
        return true;

        string Words() => Localize.Text("offerwall_reward", value, Localize.Text("soul_symbol"));
    }

    [Command("opens the offerwall as another place would, 0 to 6, and only tells what it brings")]
    void TryOfferwall(int place)
    {
        if (!HasOfferwall || !Enum.IsDefined((OWPlacement)place)) Log.Info("There is none. The one for practice takes test mode.");
        else ShowOfferwall((OWPlacement)place, static credits => Log.Info($"It brings {credits}."), static () => Log.Info("It doesn't answer."));
    }
}
