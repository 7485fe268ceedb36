namespace Game;

public enum TypeTabShop { Soul, Skip, Stamina, Gold, Skin, Other, RemoveAds }
