namespace Tovana.Contents.Math.Seasons;

/// <summary>A thing as it is kept, with all that the child has put on it.</summary>
public class BuiltThing : PlacedThing
{
    /// <summary>The types of its parts.</summary>
    public int[] parts = [];
}
