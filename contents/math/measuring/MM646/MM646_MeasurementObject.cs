namespace Tovana.Contents.Math.MM646.Scripts;

/// <summary>Something that stands on the line and is measured.</summary>
public sealed class MM646_MeasurementObject : Component, IMeasured
{
    /// <summary>In centimetres.</summary>
    public int length;

    /// <summary>The key of the line that says its length.</summary>
    public string line = "";

    int IMeasured.Amount => length;
}
