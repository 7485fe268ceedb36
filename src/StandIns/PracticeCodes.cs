using System.Globalization;
using Game;

namespace StandIns;

/// <summary>Stands in for the gift-code service, with codes of our own.</summary>
public static class PracticeCodes
{
    /// <param name="Brings">The gift, a `GiftCode` as text.</param>
    /// <param name="Group">A player can use only one code of a group.</param>
    /// <param name="LastDay">The last day of the code; "" for one without end.</param>
    sealed record Code(string Name, string Brings, string Group = "", string LastDay = "")
    {
        public bool IsOver => LastDay != "" && DateTime.Parse(LastDay, CultureInfo.InvariantCulture) < Clock.Utc.Date;
    }

    /// <summary>The first code stands in the news, the second one is told by the Moon Thief.</summary>
    static readonly Code[] Codes =
    [
        new("SUNSET", """{"soul":50,"itemkeys_1":10002}"""),
        new("NIGHTOWL", """{"bm_reset":1}"""),
        new("DUSKROAD", """{"gold":5000,"skip":5}"""),
        new("THIEF", """{"resource":"Recipes:-2:1"}"""),
        new("ACORN", """{"investment_0_7":1}"""),
        new("LANTERN", """{"stamina":50,"itemkeys_1":3}""", Group: "lights"),
        new("CANDLE", """{"crystals_1":2,"skip":2}""", Group: "lights"),
        new("FIRSTLAMP", """{"soul":100}""", LastDay: "2026-06-30"),
    ];

    public static void Open()
    {
        // A random key, as nothing leaves the program.
        GiftCodeOption.Instance = new("localhost", 0) { SecretKey = Guid.NewGuid().ToString("N") };
        Web.Answer(GiftCodeService.CHECK_ROUTE, Answer);
        Web.Answer(GiftCodeService.CLAIM_ROUTE, Answer);
    }

    /// <summary>Answers what only the game server knows where there is a real one: whether a code still works, and that it may be used again.</summary>
    public static void StandForServer()
    {
        Web.Answer(Routes.GiftCode.Path, static request =>
            Told(Find(GiftCodeOutbound.Tidy(Id(request))).Answer == LogicCode.SUCCESS ? ErrorCode.Success : ErrorCode.Normal_Error));
        Web.Answer(Routes.UnlockGiftCode.Path, static request =>
        {
            UsedCodes.Remove(Id(request));
            return Told(ErrorCode.Success);
        });

        static string Id(Request request) => request.Form!.First(static field => field.Key == "id").Value;
        static Reply Told(ErrorCode code) => Reply.Of(Records.Write(new Answer { er = (int)code }));
    }

    static Reply Answer(Request request)
    {
        var (answer, brings) = Find(GiftCodeOutbound.Tidy(request.Form!.First(field => field.Key == "code").Value));
        return Reply.Of(System.Text.Json.JsonSerializer.Serialize(new { Code = answer, Data = brings }));
    }

    /// <summary>Codes aren't marked as used here: the game notes them with their gifts, so one that got lost can be typed again.</summary>
    static (int Answer, string Brings) Find(string name)
    {
        if (Array.Find(Codes, code => code.Name == name) is not { } code) return (LogicCode.GIFT_CODE_NOT_FOUND, "");
        if (UsedCodes.Has(name)) return (LogicCode.ALREADY_CLAIMED, "");
        if (code.IsOver) return (LogicCode.GIFT_CODE_IS_EXPIRED, "");
        return code.Group != "" && Codes.Any(other => other.Group == code.Group && UsedCodes.Has(other.Name))
            ? (LogicCode.ALREADY_CLAIMED_OTHER_FROM_SAME_GROUP, "")
            : (LogicCode.SUCCESS, code.Brings);
    }
}
