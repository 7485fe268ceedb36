namespace Game;

[Short("ds=allUserDataStamina")]
public sealed class UserDataStaminaShop
{
    /// <summary>The rows bought today, by position.</summary>
    public List<int> allUserDataStamina = [];
}
