using System.Collections.Immutable;

namespace Game;

/// <summary>What belongs to this computer and not to the player's heroes. It stays when a copy takes their place.</summary>
static class MachineSettings
{
    /// <summary>How their keys begin.</summary>
    static readonly ImmutableArray<string> Keys =
    [
        LanguageManager.KeySelectedLanguage, LanguageManager.KeyIsSelectedLanguage,
        UtilityGame.SoundBgm, UtilityGame.SoundSe, GameManager.keyQuality, UtilityGame.KeyFullScreen,
        UtilityGame.IsEnableAutoButton, UtilityGame.IsEnableNotiFullStamina,
        UtilityGame.IsEnableNotiHaveLimitedOffer, UtilityGame.IsEnableNotiBeforeEndLimitedOffer,
        AccumulateSpendData.KeyPrice, AccumulateSpendData.KeyPriceText, UtilityGame.country_code_key,
        TravelFolder.Key, CopySecret.Key,
        UtilityGame.NewVersion,
        // The server must hear it all the same.
        Outbox.Key,
        // The server that came with the game, where it lives in the player's own save.
        "server/",
    ];

    public static bool Has(string key) => Keys.Any(start => key.StartsWith(start, StringComparison.Ordinal));
}
