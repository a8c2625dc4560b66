namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>The speech bubble over somebody with a wish: three dots at first, then a picture of what is wished for.</summary>
public sealed class PlavoOpenWorldGuideBubble : Component
{
    private const float Width = 180, Height = 164, PictureSize = 134, DotSize = 22, OverHead = 125, Tail = OverHead - (Height / 2);

    private static readonly Picture s_dots = Picture.Draw("three dots", 100, 30, static p =>
    {
        for (var i = -1; i <= 1; i++)
            p.Fill(Shape.Circle(new(i * 33, 0), DotSize / 2), Colors.Orange);
    });

    private Node _dots = null!, _mark = null!;
    private Tween? _going;

    /// <summary>How long it takes to shrink away.</summary>
    public float secondsToGo;

    /// <summary>How long it takes to be back when its owner is asked once more.</summary>
    public float secondsToReturn;

    /// <summary>Puts one over a figure's head.</summary>
    public static PlavoOpenWorldGuideBubble Add(Node figure, Picture wish)
    {
        var head = figure.Get<SkeletonRenderer>()!.LocalBounds.Top;
        var bubble = new Node("bubble", figure) { LocalPosition = new(0, head + OverHead, 0) }.Add<PlavoOpenWorldGuideBubble>();
        var shape = Things.SpeechBubble(Width, Height, tail: 0);
        bubble.Node.Picture(shape, Vector2.Zero, order: 50);
        // Down to the head: the hand points between the two, and whoever touches there means the same.
        bubble.Node.Area(new(Width, Height + Tail), new(0, -Tail / 2));
        bubble._dots = bubble.Node.Picture(s_dots, Vector2.Zero, 30, order: 51).Node;
        bubble._mark = bubble.Mark(wish);
        return bubble;
    }

    /// <summary>Shows something else from now on: half of the wish has come true.</summary>
    public void Change(Picture wish)
    {
        var old = _mark;
        _mark = Mark(wish);
        _mark.IsSwitchedOn = old.IsSwitchedOn;
        old.Destroy();
    }

    public void Show(EGuideState state)
    {
        _going?.Kill();
        Node.LocalScale = Vector3.One;
        if (state == EGuideState.None && secondsToGo > 0 && Node.IsActive)
        {
            _going = Node.ScaleTo(0, secondsToGo).Ease(Ease.InBack).OnComplete(() => Node.IsSwitchedOn = false);
            return;
        }
        var isBack = !Node.IsSwitchedOn && secondsToReturn > 0;
        Node.IsSwitchedOn = state != EGuideState.None;
        (_dots.IsSwitchedOn, _mark.IsSwitchedOn) = (state == EGuideState.Dot, state == EGuideState.Mark);
        if (Node.IsActive && isBack)
            Node.PopUp(secondsToReturn, from: 0.7f).Ease(Ease.OutElastic);
        else if (Node.IsActive)
            Node.Pulse(1.2f);
    }

    private Node Mark(Picture wish) => Node.Picture(wish, Vector2.Zero, PictureSize * MathF.Min(1, wish.Size.Y / wish.Size.X), order: 51).Node;
}
