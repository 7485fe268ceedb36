namespace Game;

/// <summary>What is for sale; some kinds have a tab in the shop.</summary>
public enum TypeTabShop
{
    Soul, Skip, Stamina, Gold, Skin, Other, RemoveAds, LimitedOffer, Package, Invesment, StartedPackage, GrowUp, Accessories
}
