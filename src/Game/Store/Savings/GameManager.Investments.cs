namespace Game;

/// <summary>The player's savings plans. They pay once a day, by the server's clock.</summary>
public partial class GameManager
{
    const string Savings = ItemSources.ShopMoney + "invesment";

    List<InvestmentPlayerPrefData> Plans => dataCreatePlayer!.listInvestmentPlayerPrefData;

    /// <summary>In the order in which they were bought.</summary>
    public IEnumerable<InvestmentPlayerPrefData> KnownInvestments => Plans.Where(plan => plan.Package != null);

    public void AddInvestment(InvestmentPlayerPrefData plan) => Plans.Add(plan);

    /// <summary>Adds a plan, bought or from a gift code. It pays its first gems at once.</summary>
    public void ReceiveInvestment(int id, int packageId)
    {
        AddInvestment(new(id, packageId, -1, new(Today.Now)));
        this.PostEvent(EventID.BuyInvesmentSuccess);
        this.PostEvent(EventID.UpdateNotiEvent);
    }

    /// <summary>Pays what is due today, and marks the day in the same save. Returns the gems; 0 when nothing is due.</summary>
    public int ClaimInvestment(InvestmentPlayerPrefData plan)
    {
        if (!plan.IsCanClaim) return 0;
        var gems = plan.Package!.GetDayValue(plan.ClaimDay);
        var item = new Item(TypeResourcesValue.Soul, gems);
        if (!Ledger.AddResource(item, Savings, plan.SourceId, isBuy: true)) return 0;
        plan.Claim();
        return gems;
    }

    public void RemoveAllCompletedInvestment()
    {
        Plans.RemoveAll(plan => plan.IsComplete);
    }

    public bool IsHaveInvestmentCanClaim() => Plans.Exists(plan => plan.IsCanClaim);
}
