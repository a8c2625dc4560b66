namespace Tovana.Stock;

/// <summary>What a character on two legs has around its hips.</summary>
public enum Dress
{
    None,
    Skirt,

    /// <summary>The wide short skirt of a dancer.</summary>
    Tutu,

    /// <summary>A skirt down to the feet.</summary>
    Gown,

    /// <summary>The lower half of a warm coat, with a belt and a white hem.</summary>
    Coat,

    /// <summary>A sheet that floats above the ground, with nothing below.</summary>
    Sheet,

    /// <summary>A large ball of snow in place of legs.</summary>
    Snowball,

    /// <summary>Belt, buttons and a pack of air, as an astronaut has them.</summary>
    SpaceSuit,
}
