namespace Tovana.Stock;

/// <summary>How a large number looks.</summary>
public enum NumeralLook
{
    Plain,

    /// <summary>Not found yet, or not meant now.</summary>
    Grey,

    /// <summary>Just found, or asked for.</summary>
    Glowing,
}
