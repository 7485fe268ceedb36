/*
 * Logs a country's exchange rate, or the error code; unlike the lookup in ServerManager, it
 * doesn't hand the rate to ObjectDataHelper.TakeRate.
 */
namespace Game;

public sealed partial class TestServer
{
    [Command("asks the server what a dollar is worth in a country, such as DE")]
    static void SendGetExchangeRate(string countryCode) => Server.Ask(Routes.LocalPrices, (code, answer) =>
        Log.Info(code == Answer.Good
            ? $"ExchangeRate: {answer!.ex} {ObjectDataHelper.GetCurrency(countryCode)}"
            : $"ExchangeRate: {(ErrorCode)code}"), ("cd", countryCode));
}
