namespace Game;

/// <summary>An investment plan that the player has bought.</summary>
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

    public TimeInGame ClaimedDate => claimedDate;
}
