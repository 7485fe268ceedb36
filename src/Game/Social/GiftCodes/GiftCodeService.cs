using System.Globalization;

namespace Game;

/// <summary>Asks the service about codes, and redeems them. Each question gets one answer.</summary>
public sealed class GiftCodeService(Component host, GiftCodeOption option)
{
    public const string CHECK_ROUTE = "giftcode/check", CLAIM_ROUTE = "giftcode/claim";

    /// <summary>What the service answers.</summary>
    sealed class GiftCodeInbound
    {
        public int Code = LogicCode.FAIL;

        /// <summary>A record as JSON.</summary>
        public string Data = "";

        /// <summary>Some services write the names in small letters.</summary>
        public int code = LogicCode.FAIL;
        public string data = "";

        public int Answer => Code == LogicCode.FAIL ? code : Code;
        public string Record => Data == "" ? data : Data;
    }

    /// <param name="told">Gets a `LogicCode`, and the code's record if all went well.</param>
    public void CheckGiftCode(GiftCodeOutbound question, Action<int, string> told) => MakeRequest(CHECK_ROUTE, question, told);

    public void ClaimGiftCode(GiftCodeOutbound question, Action<int, string> told) => MakeRequest(CLAIM_ROUTE, question, told);

    void MakeRequest(string route, GiftCodeOutbound question, Action<int, string> told)
    {
        if (question.IsValid) host.Run(Exchange(route, question, told));
        else told(LogicCode.INVALID_INPUT_DATA, "");
    }

    IEnumerator<Wait> Exchange(string route, GiftCodeOutbound question, Action<int, string> told)
    {
        KeyValuePair<string, string> version = new("api_version", option.ApiVersion.ToString(CultureInfo.InvariantCulture));
        var request = Web.PostForm(option.AddressOf(route), question.Form(option), [version]);
        yield return Wait.For(request);
        // A refusal may have an error status and still name its reason.
        var answer = Records.TryRead<GiftCodeInbound>(request.Reply.Text, out var read) ? read : new();
        told(request.Reply.Status == 0 ? LogicCode.NO_ANSWER : answer.Answer, answer.Answer == LogicCode.SUCCESS ? answer.Record : "");
    }
}

/// <summary>The answers of the service that players can do something about.</summary>
public static class LogicCode
{
    /// <summary>Ours: the service itself wasn't reached.</summary>
    public const int NO_ANSWER = -1;

    public const int SUCCESS = 0, FAIL = 1, INVALID_INPUT_DATA = 5;

    public const int
        GIFT_CODE_NOT_FOUND = 50, GIFT_CODE_IS_ALREADY_USED = 51, GIFT_CODE_IS_EXPIRED = 52,
        ALREADY_CLAIMED_OTHER_FROM_SAME_GROUP = 53, ALREADY_CLAIMED = 54;
}
