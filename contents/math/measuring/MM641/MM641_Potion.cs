namespace Tovana.Contents.Math.MM641;

/// <summary>A bottle with a potion.</summary>
public sealed class MM641_Potion : Component, IMeasured
{
    public Bottle bottle = null!;

    /// <summary>Up to which mark it fills a glass.</summary>
    public int amount;

    int IMeasured.Amount => amount;
}
