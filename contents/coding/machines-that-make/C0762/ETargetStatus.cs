namespace Tovana.Contents.Coding.C0762;

/// <summary>What a piece of clothing looks like. Those after <see cref="Print"/> have gone wrong.</summary>
public enum ETargetStatus
{
    /// <summary>White.</summary>
    None,
    Dye,

    /// <summary>Dyed and printed: finished.</summary>
    Print,
    DyeOnDyed,
    DyeOnPrinting,
    PrintOnEmpty,
    PrintOnPrinting,
}
