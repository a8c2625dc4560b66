namespace Tovana.Contents.Math.MM507.Scripts;

/// <summary>A seesaw with a seat on each end. It leans by as many degrees as one side is heavier.</summary>
public sealed class MM507_Seesaw : Component
{
    private const int MostLean = 20;
    private const float SeatedSize = 1.3f;

    public Seesaw seesaw = null!;

    public DropPlace leftSeat = null!, rightSeat = null!;

    /// <summary>Who sits there.</summary>
    public MM507_Item? Left { get; private set; }

    public MM507_Item? Right { get; private set; }

    public bool IsFull => Left is not null && Right is not null;

    /// <summary>By how many degrees the left end is lower, when the seesaw has come to rest.</summary>
    public int Lean => System.Math.Clamp((Left?.weight ?? 0) - (Right?.weight ?? 0), -MostLean, MostLean);

    /// <summary>Somebody has come to a seat.</summary>
    public void Take(MM507_Item friend)
    {
        if (friend.Place == leftSeat)
            Left = friend;
        else
            Right = friend;
        friend.Node.ScaleTo(SeatedSize, 0.3f);
        friend.figure.PlaySeat();
    }

    /// <summary>Both have got off.</summary>
    public void Empty()
    {
        foreach (var friend in new[] { Left, Right })
        {
            friend?.Leave();
            friend?.Node.Destroy();
        }
        (Left, Right) = (null, null);
    }

    /// <summary>Tips until it is at rest, and swings a little.</summary>
    public Task Tip() => seesaw.Lean(Lean);
}
