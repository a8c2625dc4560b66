namespace Tovana.Contents.Math.MM622.Scripts;

/// <summary>Something that is measured by laying equal things along it.</summary>
public sealed class MM622_Line : Component
{
    /// <summary>The pencil or the line itself.</summary>
    public Node thing = null!;

    /// <summary>Takes what the child lays along it.</summary>
    public DropPlace place = null!;

    /// <summary>Shows where the next one belongs.</summary>
    public Node blank = null!;

    /// <summary>How many it is long.</summary>
    public int length;

    /// <summary>The key of the result.</summary>
    public string measured = "";

    public bool IsMeasured => place.Pieces.Count == length;

    /// <summary>Whether what has just been laid was let go at least one place too far along: the empty place has moved on by then.</summary>
    public bool LeavesGap(Vector3 at) => at.X > blank.Position.X;

    protected override void OnStart()
    {
        place.Takes = _ => !IsMeasured;
        place.Changed += () =>
        {
            blank.LocalPosition = new(place.Spot!(place.Pieces.Count), 0);
            blank.IsSwitchedOn = !IsMeasured;
        };
    }
}
