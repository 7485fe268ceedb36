namespace Game;

/// <summary>A savings plan that the player has bought.</summary>
[Short("id=id p=packageId c=claimedDay cd=claimedDate")]
public sealed class InvestmentPlayerPrefData
{
    [Stored] int id, packageId;
    /// <summary>The last day that was paid out.</summary>
    [Stored] int claimedDay = -1;
    [Stored] TimeInGame claimedDate = new();

    InvestmentPlayerPrefData() { }

    public InvestmentPlayerPrefData(int id, int packageId, int claimedDay, TimeInGame claimedDate) =>
        (this.id, this.packageId, this.claimedDay, this.claimedDate) = (id, packageId, claimedDay, claimedDate);

    public override string ToString() => $"{id} {packageId} {claimedDay}";

    /// <summary>Names the plan for analytics.</summary>
    public string SourceId => $"{id}_{packageId}";

    public InvestmentData? Data => ObjectDataManager.Instance.investmentData.listInvestmentData.Find(row => row.id == id);

    /// <summary>Nothing for a plan of another version. It stays in the save for that one.</summary>
    public InvestmentPackage? Package => Data?.Package(packageId);

    /// <summary>The day that is paid next.</summary>
    public int ClaimDay => claimedDay + 1;

    public bool IsComplete => Package is { } package && claimedDay >= package.totalDay;

    /// <summary>Pays once a day.</summary>
    public bool IsCanClaim => Package != null && !IsComplete && (claimedDay < 0 || claimedDate.DateTime.Date < TimeNow.Date);

    static DateTime TimeNow => Hub.isTest ? Clock.Local : Today.Latest;

    public void Claim()
    {
        claimedDay++;
        claimedDate = new(TimeNow);
    }
}
