namespace Tovana.Contents.Exp.E0561;

/// <summary>The other guess: fairies live in a computer. Each comes out when it is touched, and tells what it does all day.</summary>
public sealed class E0561_InteractiveFairy : E0561_Guess
{
    private const float FlySeconds = 0.6f, Nearness = 1.8f;
    private const int OrderInFront = 60;

    /// <summary>Who they are, and what they say.</summary>
    public IReadOnlyDictionary<Node, (SkeletonRenderer Figure, Sayings Lines)> fairies = new Dictionary<Node, (SkeletonRenderer, Sayings)>();

    /// <summary>Where a fairy speaks: before the screen.</summary>
    public Vector2 front;

    public override string Request => E0561_SoundKey.kr_E0561_jo_01;

    public override async Task Tell(Node touched, Func<string, Task> say)
    {
        var (figure, lines) = fairies[touched];
        var (home, order) = (touched.LocalPosition, figure.SortingOrder);
        figure.SortingOrder = OrderInFront;
        figure.State.Set(0, "fly", loop: true);
        SoundLoader.PlaySfxFromKey(E0561_SoundKey.Wings);
        touched.ScaleTo(Nearness, FlySeconds);
        await touched.MoveLocalTo(front, FlySeconds).Finished(Lifetime.Token);
        try
        {
            await say(lines.Next());
        }
        finally
        {
            // Also when the child goes on before she has finished.
            touched.ScaleTo(1, FlySeconds);
            touched.MoveLocalTo(home, FlySeconds).OnComplete(() =>
            {
                figure.State.Set(0, "idle", loop: true);
                figure.SortingOrder = order;
            });
        }
        await Wait.Seconds(FlySeconds, Lifetime.Token);
    }
}
