/*
 * Sends a typed gift code to the service and turns the answer into a gift or a message.
 * ClickGetItemInGiftCode asks, OnClaimGiftCode turns the answer into a text key, and Receive hands
 * out the gift or leaves it with WaitingCodes when it can't be given now. ReceiveLate hands out a
 * gift from the same data without needing the page. An empty text key means that there is nothing
 * to complain about.
 */
namespace Game;

/// <summary>The player types a code and gets what it brings.</summary>
public sealed class ControlUIGiftCode : ContentUIEvent
{
    public const int LongestCode = 32;

    const string NotValid = "skill_noti_gift_code_not_valid", Used = "skill_noti_gift_code_used", Failed = "gift_code_failed", Disconnected = "disconnect_server";
    public const string KeyDevice = "DeviceId";

    public TextBox txtGiftCode = null!;

    /// <summary>Says what became of the code.</summary>
    public Label txtNotification = null!;
    public Button btnGetGiftCode = null!;

    /// <summary>
    /// True while a claim is on its way, so that a second press can't send another.
    /// </summary>
    bool isWaitData;

    /// <summary>A random name for this machine. It tells nothing about it.</summary>
    static string Device
    {
        get
        {
            // Made at the first use and then kept, so the token of a player who isn't logged in
            // stays the same from claim to claim.
            if (!Preferences.Has(KeyDevice)) Preferences.Set(KeyDevice, Guid.NewGuid().ToString("N"));
            return Preferences.Text(KeyDevice);
        }
    }

    /// <summary>
    /// The prefix keeps the two kinds of name apart. Without player data the machine's name is used
    /// as well.
    /// </summary>
    static string Token => Hub.dataCreatePlayer is { isLoggedGoogle: true } player ? "1_" + player.GetSocialId() : "0_" + Device;

    public override void Init()
    {
        txtGiftCode.Entered.Add(this, ClickGetItemInGiftCode);
        PaidCostumes.Give();
    }

    protected override void OnShown() => ResetUIData();

    public void ResetUIData()
    {
        txtGiftCode.Value = "";
        txtNotification.Text = "";
    }

    public void ClickGetItemInGiftCode()
    {
        // Both are noted before asking, because another hero may be selected when the answer
        // comes.
        var (code, hero) = (txtGiftCode.Value, Hub.selectedSlotId);
        if (isWaitData) return;
        if (code.Trim() == "") ShowNotification(NotValid);
        else if (GiftCodeOption.Instance is not { } option) ShowNotification(Disconnected);
        else
        {
            // Set before the request goes out, so that even an immediate answer finds it set and
            // clears it.
            isWaitData = true;
            ShowNotification("waiting");
            // The answer counts even when the player has left the menu. What waits on the hub ends there.
            new GiftCodeService(ServerManager.Instance, option).ClaimGiftCode(
                new(AuthProvider.GOOGLE, Token, code),
                (answer, data) => OnClaimGiftCode(answer, data, code.Trim(), hero));
        }
    }

    [Command("asks what a gift code would bring. Nothing is paid, and the code isn't used up")]
    static void AskGiftCode(string code)
    {
        if (GiftCodeOption.Instance is { } option)
            new GiftCodeService(ServerManager.Instance, option).CheckGiftCode(new(AuthProvider.GOOGLE, Token, code), (answer, data) =>
                Log.Info($"{option.Host}:{option.Port} says: " + (answer == LogicCode.SUCCESS && Records.TryRead<GiftCode>(data, out var record)
                    ? new GiftCodeReward(record).Says
                    : $"no ({answer})")));
        else Log.Info("Nobody knows gift codes here.");
    }

    void OnClaimGiftCode(int answer, string data, string code, int hero)
    {
        isWaitData = false;
        // The gift is handed out here, before the page is checked, so closing the page doesn't
        // lose it.
        var result = answer switch
        {
            LogicCode.SUCCESS => Receive(data, code, hero),
            LogicCode.GIFT_CODE_IS_ALREADY_USED or LogicCode.ALREADY_CLAIMED => Used,
            LogicCode.GIFT_CODE_NOT_FOUND or LogicCode.GIFT_CODE_IS_EXPIRED or LogicCode.ALREADY_CLAIMED_OTHER_FROM_SAME_GROUP => NotValid,
            LogicCode.NO_ANSWER => Disconnected,
            _ => Failed,
        };
        // Only the texts below need the page.
        if (!this.IsAlive()) return;
        if (result == "") ResetUIData();
        else ShowNotification(result);
    }

    /// <summary>What is wrong; "" when the gift was handed out.</summary>
    static string Receive(string data, string code, int hero)
    {
        if (!Records.TryRead<GiftCode>(data, out var record)) return Failed;
        // A gift for the hero waits if he is no longer the selected one: claimed in slot 0 and
        // answered in slot 2, it is kept for slot 0. Other gifts are kept with null, bound to no
        // slot.
        if (WaitingCodes.AreNeeded || record.IsForHero && hero != Hub.selectedSlotId)
        {
            WaitingCodes.Add(code, data, record.IsForHero ? hero : null);
            return "";
        }
        // A renaming code ends here, before a reward is built from the other fields.
        if (record.change_name > 0)
        {
            Menu.controlUiNamePVP?.Ask(static () => { });
            return "";
        }
        GiftCodeReward reward = new(record);
        // Must come before Receive, so that a code which brings nothing is called not valid
        // instead of failed.
        if (reward.IsVoid) return NotValid;
        if (!reward.Receive(code)) return Failed;
        reward.Tell();
        return "";
    }

    /// <summary>Hands out the gift when the player has left the page.</summary>
    public static void ReceiveLate(string data, string code)
    {
        // Receive puts data aside only after reading it once, so here it is read without a check.
        var record = Records.Read<GiftCode>(data);
        // There may be no page to ask on, so the name is emptied instead of asking for a new one.
        if (record.change_name > 0) ForgetName();
        else if (new GiftCodeReward(record) is { IsVoid: false } reward && reward.Receive(code)) GiftCodeReward.TellLate();
    }

    /// <summary>The next way into the arena asks for a new name.</summary>
    static void ForgetName() => Hub.currentDataPlayer?.namePVP = "";

    void ShowNotification(string key) => txtNotification.Text = Localize.Text(key);
}
