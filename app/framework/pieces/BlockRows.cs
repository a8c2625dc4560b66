namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>How the ones of a number lie: see <see cref="Blocks"/>.</summary>
public enum BlockRows
{
    /// <summary>In rows of five below the rods. Two rows are a ten.</summary>
    OfFive,

    /// <summary>In rows as long as a rod, which follow the rods from above.</summary>
    OfTen,

    /// <summary>In rows as long as a rod, from the ground up.</summary>
    Tower,
}
