namespace Tovana.Modules.Pouring;

/// <summary>How a bottle looks.</summary>
public enum BottleShape
{
    /// <summary>With shoulders below its neck.</summary>
    Straight,

    /// <summary>A ball with a neck, for potions.</summary>
    Round,

    /// <summary>Wide below and narrow above.</summary>
    Cone,
}
