namespace Tovana.Contents.Exp.E0963;

/// <summary>A straight piece of pipe, through which dung slides to its end, and on into the next one.</summary>
internal sealed class E0963_Stage07_PoopPipe(Vector2 start, Vector2 dest, E0963_Stage07_PoopPipe? nextPipe = null)
{
    private const float MoveSpeed = 200;

    public Vector2 Start { get; } = start;

    /// <summary>Told of what has slid out at its end, where no pipe goes on.</summary>
    public event Action<E0963_Stage07_Poop>? Arrived;

    public Vector2 Middle => (Start + dest) / 2;

    /// <summary>How far a piece is from the middle line.</summary>
    public float DistanceTo(E0963_Stage07_Poop poop) => Vector2.Distance(poop.Node.LocalPosition.AsVector2(), Nearest(poop));

    /// <summary>From where it is, a piece goes to the middle of the pipe, and slides on.</summary>
    public void AddItem(E0963_Stage07_Poop poop)
    {
        var place = Nearest(poop);
        poop.Node.LocalPosition = new(place, 0);
        poop.CurrentPipe = this;
        poop.Slide = poop.Node.MoveLocalTo(dest, MathF.Max(0.01f, Vector2.Distance(place, dest) / MoveSpeed)).Ease(Ease.Linear).OnComplete(() =>
        {
            if (nextPipe is null)
                Arrived?.Invoke(poop);
            else
                nextPipe.AddItem(poop);
        });
    }

    /// <summary>The place on the middle line to which a piece goes.</summary>
    private Vector2 Nearest(E0963_Stage07_Poop poop) => Vector2.Clamp(poop.Node.LocalPosition.AsVector2(), Vector2.Min(Start, dest), Vector2.Max(Start, dest));
}
