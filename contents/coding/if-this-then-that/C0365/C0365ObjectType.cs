namespace Tovana.Contents.Coding.C0365;

/// <summary>What lies at the bottom of the sea.</summary>
public enum C0365ObjectType
{
    /// <summary>A sea anemone, in which a fish hides.</summary>
    Creature,

    Garbage,
}
