namespace Tovana.Contents.Math.MM648.Scripts;

/// <summary>A bottle, and how much was in it.</summary>
public sealed class MM648_MeasurementObject : Component, IMeasured
{
    public Bottle dragObject = null!;

    /// <summary>In millilitres.</summary>
    public int amount;

    /// <summary>The key of the line that says it.</summary>
    public string line = "";

    int IMeasured.Amount => amount;
}
