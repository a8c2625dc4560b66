namespace Tovana.Contents.Math.MM507.Scripts;

/// <summary>A seesaw with a seat on each end. It leans by as many degrees as one side is heavier.</summary>
public sealed class MM507_Seesaw : Component
{
    private const int MostLean = 20;
    private const float LeanSeconds = 1.5f, SeatedSize = 1.3f;

    /// <summary>What turns about its middle: the plank, with both seats on it.</summary>
    public Node plank = null!;

    public DropPlace leftSeat = null!, rightSeat = null!;

    private Tween? _tip;
    private float _angle;

    /// <summary>Who sits there.</summary>
    public MM507_Item? Left { get; private set; }

    public MM507_Item? Right { get; private set; }

    public bool IsFull => Left is not null && Right is not null;

    /// <summary>By how many degrees the left end is lower, when the seesaw has come to rest.</summary>
    public int Lean => System.Math.Clamp((Left?.weight ?? 0) - (Right?.weight ?? 0), -MostLean, MostLean);

    /// <summary>Whoever has come to a seat goes along with it from now on.</summary>
    public void Take(MM507_Item friend)
    {
        if (friend.Place == leftSeat)
            Left = friend;
        else
            Right = friend;
        friend.Node.SetParent(friend.Place!.Node);
        friend.Node.LocalPosition = Vector3.Zero;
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
    public Task Tip()
    {
        // Who comes second finds the seesaw still in motion.
        _tip?.Kill();
        _tip = Tween.Value(() => _angle, Turn, Lean, LeanSeconds).On(Node).Ease(Ease.OutBack);
        return _tip.Finished(Lifetime.Token).OrThrow();
    }

    private void Turn(float degrees)
    {
        _angle = degrees;
        plank.LocalAngles = new(0, 0, degrees);
    }
}
