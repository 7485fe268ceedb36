namespace Game;

[Short("ds=allUserDataStamina")]
public sealed class UserDataStaminaShop
{
    /// <summary>The positions of the rows that were bought today.</summary>
    public List<int> allUserDataStamina = [];
}
