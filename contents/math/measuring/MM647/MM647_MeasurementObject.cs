namespace Tovana.Contents.Math.MM647.Scripts;

/// <summary>A thing to be weighed.</summary>
public sealed class MM647_MeasurementObject : Component, IMeasured
{
    public LoosePiece piece = null!;

    /// <summary>In grams.</summary>
    public int weight;

    int IMeasured.Amount => weight;
}
