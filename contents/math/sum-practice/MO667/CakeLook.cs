namespace Tovana.Contents.Math.MO667;

/// <summary>How far a cake is.</summary>
internal enum CakeLook
{
    /// <summary>It waits for its icing.</summary>
    Plain,
    Done,

    /// <summary>The icing has run down.</summary>
    Wobbly,
}
