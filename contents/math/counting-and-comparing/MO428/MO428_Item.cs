namespace Tovana.Contents.Math.MO428;

/// <summary>A window with a number, and with a friend behind it.</summary>
public sealed class MO428_Item : ClickableObject
{
    /// <summary>Its number, and its place: the column and the row, from the upper left.</summary>
    public int number, column, row;

    public SkeletonRenderer window = null!, character = null!;

    /// <summary>The sign with the number, and the light around a window that is picked.</summary>
    public Node label = null!, shine = null!;

    /// <summary>Whether its pair is found.</summary>
    public bool IsAnswer { get; private set; }

    public bool IsNeighbour(MO428_Item other) => System.Math.Abs(column - other.column) + System.Math.Abs(row - other.row) == 1;

    public void Open()
    {
        IsAnswer = true;
        label.IsSwitchedOn = shine.IsSwitchedOn = false;
        window.State.Set(0, "open");
        character.State.Set(0, "clear", loop: true);
    }
}
