namespace Game;

/// <summary>Finds out in which country the player is and what a dollar is worth there, for prices that the store doesn't name.</summary>
public partial class ServerManager
{
    const string RegionPath = "/region/check/unencrypt";

    sealed class IpInfo
    {
        public string country_code = "";
    }

    /// <summary>Without a page to ask, all prices are in dollars.</summary>
    public void FindCountry()
    {
        UtilityGame.country_code = Preferences.Text(UtilityGame.country_code_key);
        Run(LookUpCountry());
    }

    IEnumerator<Wait> LookUpCountry()
    {
        yield return Wait.Until(static () => Config.Instance != null);
        if (Config.Instance!.RegionHost is not { Length: > 0 } host) yield break;
        if (UtilityGame.country_code == "")
        {
            var request = Web.Get(host + RegionPath);
            yield return Wait.For(request);
            if (request.Reply.Error != "")
            {
                Log.Info("Can't get ip");
                yield break;
            }
            if (Records.TryRead<IpInfo>(request.Reply.Text, out var place) && place.country_code.Length == 2)
                Preferences.Set(UtilityGame.country_code_key, UtilityGame.country_code = place.country_code.ToUpperInvariant());
            // A guess for this run only: the next one asks again.
            else UtilityGame.country_code = Application.Current.Host.Region;
        }
        GetExchangeRate(UtilityGame.country_code);
    }

    void GetExchangeRate(string country) => Ask(Routes.LocalPrices, (code, answer) =>
    {
        if (code == Answer.Good && answer!.cd == country) ObjectDataHelper.TakeRate(country, answer.ex);
    }, ("cd", country));
}
