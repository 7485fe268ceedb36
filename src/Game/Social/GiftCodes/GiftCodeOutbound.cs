using System.Globalization;

namespace Game;

/// <summary>The kind of account behind `Token`. The service gives the numbers.</summary>
public enum AuthProvider
{
    FACEBOOK, APPLE, GOOGLE,
    WINDOWS_DEVICE = 10, MAC_DEVICE, LINUX_DEVICE,
    ANDROID_DEVICE = 20, IOS_DEVICE = 30, WEB = 40,
}

/// <summary>A code, who has typed it, and when.</summary>
public sealed record GiftCodeOutbound(AuthProvider Provider, string Token, string Code)
{
    /// <summary>Whole seconds since 1970.</summary>
    public long CreateTime { get; init; } = new DateTimeOffset(Clock.Utc, TimeSpan.Zero).ToUnixTimeSeconds();

    public bool IsValid => Token != "" && Code != "";

    /// <summary>The code as the service writes it.</summary>
    public static string Tidy(string code) => code.Trim().ToUpperInvariant();

    public string CreateHash(string secret, int gameId)
    {
        var signed = string.Create(CultureInfo.InvariantCulture, $"{(int)Provider}{Token}{Tidy(Code)}{gameId}{CreateTime}{secret}");
        return HashHelper.HashSHA256(signed);
    }

    /// <summary>The fields of the request. The code stands there as it was typed.</summary>
    public IEnumerable<KeyValuePair<string, string>> Form(GiftCodeOption option) =>
    [
        new("auth_provider", Whole((int)Provider)),
        new("auth_token", Token),
        new("code", Code),
        new("game_id", Whole(option.GameId)),
        new("create_time", Whole(CreateTime)),
        new("hash", CreateHash(option.SecretKey, option.GameId)),
    ];

    static string Whole(long number) => number.ToString(CultureInfo.InvariantCulture);
}
