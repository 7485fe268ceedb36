namespace Game;

public sealed class UserDataStaminaShop
{
    /// <summary>The rows bought today, by position.</summary>
    public List<int> allUserDataStamina = [];
}
