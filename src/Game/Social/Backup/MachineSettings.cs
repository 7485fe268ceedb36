using System.Collections.Immutable;

namespace Game;

/// <summary>Settings of this computer. They stay when a copy replaces the save.</summary>
static class MachineSettings
{
    /// <summary>What their keys begin with.</summary>
    static readonly ImmutableArray<string> Keys =
    [
        LanguageManager.KeySelectedLanguage, LanguageManager.KeyIsSelectedLanguage,
        UtilityGame.SoundBgm, UtilityGame.SoundSe, GameManager.keyQuality, UtilityGame.KeyFullScreen, UtilityGame.KeyWindow,
        UtilityGame.IsEnableAutoButton, UtilityGame.IsEnableNotiFullStamina,
        UtilityGame.IsEnableNotiHaveLimitedOffer, UtilityGame.IsEnableNotiBeforeEndLimitedOffer,
        AccumulateSpendData.KeyPrice, AccumulateSpendData.KeyPriceText, UtilityGame.country_code_key,
        TravelFolder.Key, CopySecret.Key, HeroesBefore.Key,
        UtilityGame.NewVersion,
        // Messages that the server hasn't got yet.
        Outbox.Key,
        // The data of the built-in server, which lies in the player's own save.
        "server/",
    ];

    public static bool Has(string key) => Keys.Any(start => key.StartsWith(start, StringComparison.Ordinal));
}
