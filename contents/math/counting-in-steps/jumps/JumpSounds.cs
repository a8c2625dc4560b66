namespace Tovana.Contents.Math.Jumps;

/// <summary>What all lectures with a row of stones have in their sound tables.</summary>
public static class JumpSounds
{
    public const string Jump = "c0462_12_jump", Right = "ld409_02_success", Wrong = "ld401_03_fail", Open = "mm609_transform_4", Cards = "mn607_09_whoosh";

    /// <summary>For whoever counts the stone on which one stands, and so ends one too early.</summary>
    public const string OneShort = "OneShort";

    /// <summary>For whoever jumps over as many stones as there are to count, and so ends one too late.</summary>
    public const string OneFar = "OneFar";

    /// <summary>For whoever takes any other, such as the two where two more are to be counted.</summary>
    public const string CountOn = "CountOn";

    /// <summary>After each jump, for whoever doesn't go on at once.</summary>
    public const string JumpOn = "JumpOn";

    /// <summary>What is said of a number or a place so far behind the right one; nothing where none was meant, or the right one has only missed its place.</summary>
    public static string? WhyNot(int? excess) => excess switch { null or 0 => null, -1 => OneShort, 1 => OneFar, _ => CountOn };
}
