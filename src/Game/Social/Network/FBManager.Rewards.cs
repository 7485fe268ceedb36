using static Game.UtilityGame;

namespace Game;

public enum TypeFacebookAction { Like, Share, Invite, JoinGroup }

/// <summary>A thank-you that waits until the player is in the main menu.</summary>
public sealed class FacebookCacheReward
{
    /// <summary>The text, with places for currency and amount.</summary>
    public string notification = "";
    public FacebookReward facebookReward = new();
    public TypeFacebookAction typeFacebookAction;
}

/// <summary>Gifts for players who came from the game's pages on the network.</summary>
public sealed partial class FBManager
{
    const string KeyReceived = "ReceivedData";

    /// <summary>Sent when a gift was handed out.</summary>
    public readonly Notice OnChange = new();

    /// <summary>The system hands the window its focus first.</summary>
    const float Breath = 0.2f;

    protected override void OnCreated()
    {
        Scenes.Loaded.Add(scene =>
        {
            if (scene != nameof(NameScene.mainMenu)) return;
            CheckReceive();
            Cancel(AskToRate);
            if (Hub.isShowRate && StorePage != "") Every(1, 1, AskToRate, real: true);
        });
        // He may have earned it in another window.
        Application.Current.FocusLost.Add(this, isLost =>
        {
            if (!isLost) After(Breath, CheckReceive, real: true);
        });
    }

    public void SetFacebookCacheReward(string notification, FacebookReward reward, TypeFacebookAction action)
    {
        Preferences.SetRecord(KeyReceived,
            new FacebookCacheReward { notification = notification, facebookReward = reward, typeFacebookAction = action });
        IsCanReceive = true;
    }

    public void CheckReceive()
    {
        if (!IsCanReceive || SceneMainMenu.IsNull || !Ledger.IsInitedDataPlayer) return;
        if (Records.TryRead<FacebookCacheReward>(Preferences.Text(KeyReceived), out var waiting)) ReceiveReward(waiting);
        else Log.Error("facebookCacheReward is null!");
    }

    /// <summary>Hands out a gift and marks it in the same save.</summary>
    void ReceiveReward(FacebookCacheReward cache)
    {
        var reward = cache.facebookReward.reward;
        if (!Ledger.AddResource(reward, "facebook", $"{cache.typeFacebookAction}", isBuy: false)) return;
        IsCanReceive = false;
        if (cache.typeFacebookAction == TypeFacebookAction.Like) LikeReward();
        if (cache.typeFacebookAction == TypeFacebookAction.JoinGroup) JoinGroupReward();
        PopupManager.Instance.TellAlong(() => Format(cache.notification, GetSymbolItem(reward.id), reward.value));
        OnChange.Send();
    }

    public void LikeReward() => IsLike = true;
    public void JoinGroupReward() => IsJoinGroup = true;
}
