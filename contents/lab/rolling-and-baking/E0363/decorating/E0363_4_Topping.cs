namespace Tovana.Contents.Exp.E0363;

/// <summary>A shelf with things for the cupcake. One of them is there at a time, the others wait beside the screen.</summary>
public abstract class E0363_4_Topping : Component
{
    internal const float SlideSeconds = 0.5f;

    private const float OutOfSight = 2600, SinkSeconds = 1;

    /// <summary>The key of what can be done here; at the creams, once there is some.</summary>
    public string task = "";

    /// <summary>Whether the child has used it, so that the hand can lead on.</summary>
    public abstract bool IsUsed { get; }

    /// <summary>How one begins here.</summary>
    public virtual IEnumerable<Move> FirstMoves() => [];

    /// <summary>Comes into sight from one side.</summary>
    /// <param name="side">1 is the right one, and 0 lets it be there at once.</param>
    public void ToppingStart(int side)
    {
        Game.Tweens.Kill(Node);
        Node.IsSwitchedOn = true;
        Node.LocalPosition = Node.LocalPosition with { X = side * OutOfSight };
        Node.MoveLocalXTo(0, SlideSeconds).Ease(Ease.OutQuad);
    }

    /// <summary>Goes along with a finger, and back to its place when that lets go.</summary>
    public void Follow(float way)
    {
        Game.Tweens.Kill(Node);
        if (way == 0)
            Node.MoveLocalXTo(0, SlideSeconds).Ease(Ease.OutQuad);
        else
            Node.LocalPosition = Node.LocalPosition with { X = way };
    }

    /// <summary>Nothing more is wanted from here: it goes out of sight below.</summary>
    public void Sink() => Node.MoveLocalYTo(-OutOfSight / 5, SinkSeconds).Ease(Ease.InQuad).OnComplete(() => Node.IsSwitchedOn = false);

    /// <summary>Goes out of sight to one side. What is on the cupcake stays there.</summary>
    public void ToppingEnd(int side)
    {
        Game.Tweens.Kill(Node);
        Node.MoveLocalXTo(side * OutOfSight, SlideSeconds).Ease(Ease.InQuad).OnComplete(() => Node.IsSwitchedOn = false);
    }
}
