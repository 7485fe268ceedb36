using System.Collections.Immutable;

namespace Game;

/// <summary>Settings of this computer. They stay when a copy replaces the save.</summary>
static class MachineSettings
{
    /// <summary>What their keys begin with.</summary>
    static readonly ImmutableArray<string> Keys =
    [
        LanguageManager.KeySelectedLanguage, LanguageManager.KeyIsSelectedLanguage,
        UtilityGame.SoundBgm, UtilityGame.SoundSe, GameManager.keyQuality,
        UtilityGame.KeyFullScreen, UtilityGame.KeyWindowWidth, UtilityGame.KeyWindowHeight, UtilityGame.KeyWindowMaximised,
        UtilityGame.IsEnableAutoButton, UtilityGame.IsEnableNotiFullStamina,
        UtilityGame.IsEnableNotiHaveLimitedOffer, UtilityGame.IsEnableNotiBeforeEndLimitedOffer,
        AccumulateSpendData.KeyPrice, AccumulateSpendData.KeyPriceText, UtilityGame.country_code_key,
        TravelFolder.Key, CopySecret.Key, HeroesBefore.Key, SaveCloudManager.KeyStaysHere,
        UtilityGame.NewVersion,
        // Messages that the server hasn't got yet.
        Outbox.Key,
        // The data of the built-in server, which lies in the player's own save.
        "server/",
    ];

    /// <summary>Neither stays nor travels: notes on copies themselves, and what service and server tell anew.</summary>
    static readonly ImmutableArray<string> Passing =
    [
        UtilityGame.KeyEnableRestore, UtilityGame.KeyVersionDataBackup, UtilityGame.KeyTimeAutoBackup,
        SaveCloudManager.KeyMarkOfCopy, SaveCloudManager.KeyOwnSave, SceneMainMenu.KeyNoticeRestore,
        UtilityGame.KeyGroupLadder, UtilityGame.KeyTimeGetGroupDataLadder, UtilityGame.KeySaveBotLadderData,
        UtilityGame.KeyIdUser, LoginGameService.KeyLoginFall, ControlUIGiftCode.KeyDevice, VersionRequired.keyVersionForceUpdateData, VersionRequired.keyVersionShouldUpdateData,
        // Added up long ago. In a copy they would take the place of what was counted since.
        GameManager.OldRecords,
    ];

    public static bool Has(string key) => Begins(key, Keys);

    /// <summary>All else that is saved is the player's, and goes with him to another computer.</summary>
    public static bool Leaves(string key) => !Has(key) && !Begins(key, Passing);

    static bool Begins(string key, ImmutableArray<string> starts) => starts.Any(start => key.StartsWith(start, StringComparison.Ordinal));
}
