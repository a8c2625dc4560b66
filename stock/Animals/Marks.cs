namespace Tovana.Stock;

/// <summary>What is on an animal's coat.</summary>
internal enum Marks
{
    None,
    Spots,
    Dots,
    Stripes,
    Saddle,

    /// <summary>Small spots of all sizes, everywhere.</summary>
    Freckles,
}
