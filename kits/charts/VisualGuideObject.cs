namespace Tovana.Modules.Charts;

/// <summary>A friend who asks for things, one kind at a time, in a bubble with their picture.</summary>
public class VisualGuideObject : Component
{
    private const float WishHeight = 96, EnterSeconds = 0.5f, BelowScreen = 620;

    public SkeletonRenderer figure = null!;

    /// <summary>Hidden until somebody needs it.</summary>
    public Node bubble = null!;

    /// <summary>What is in the bubble.</summary>
    public SpriteRenderer wish = null!;

    /// <summary>Where the friend stands when the chart is read.</summary>
    public Vector2 besideChart;

    /// <summary>Adds a friend with a bubble above the head, or where it hides nothing.</summary>
    /// <param name="bubbleAt">Seen from the feet.</param>
    public static T Add<T>(Node stage, SkeletonData friend, Vector2 at, float size, int order = 40, Vector2? bubbleAt = null) where T : VisualGuideObject, new()
    {
        var figure = stage.Figure(friend, at, size, order);
        var bubble = new Node("bubble", figure.Node) { LocalPosition = new(bubbleAt ?? new(0, (friend.Bounds.Height * size) + 90), 0) };
        var speech = Things.SpeechBubble(190, 160);
        bubble.Picture(speech, default, speech.Size.Y, order + 1);
        var wish = bubble.Picture(speech, new(0, 4), WishHeight, order + 2);
        bubble.IsSwitchedOn = false;
        return figure.Node.Add<T>(guide => (guide.figure, guide.bubble, guide.wish, guide.besideChart) = (figure, bubble, wish, at));
    }

    /// <summary>Shows what the friend would like, until <see cref="Hush"/>.</summary>
    public void Ask(Picture thing)
    {
        wish.Sprite = new(thing) { PixelsPerUnit = thing.Size.Y / WishHeight };
        bubble.IsSwitchedOn = true;
        bubble.ScaleTo(1, 0.3f).From(Vector3.Zero).Ease(Ease.OutBack);
        // Who shakes the head over something wrong does so to the end.
        if (figure.State.Current()?.Is("wrong") != true)
            figure.State.PlayOnce("talk");
    }

    public void Hush() => bubble.IsSwitchedOn = false;

    public virtual void OnCorrectSelected() => figure.State.PlayOnce("correct");

    /// <summary>Shakes the head, once for several quick taps.</summary>
    public virtual void OnIncorrectSelected()
    {
        if (figure.State.Current()?.Is("wrong") != true)
            figure.State.PlayOnce("wrong");
    }

    /// <summary>Waits below the screen.</summary>
    public virtual void Hide() => Node.LocalPosition -= new Vector3(0, BelowScreen, 0);

    public virtual Task Enter(CancellationToken token) => Node.MoveBy(new(0, BelowScreen), EnterSeconds).Finished(token);

    public virtual Task Exit(CancellationToken token) => Node.MoveBy(new(0, -BelowScreen), EnterSeconds).Finished(token);

    /// <summary>Whoever stands there already stays.</summary>
    public virtual async Task MoveToChart(CancellationToken token)
    {
        Hush();
        if (Node.LocalPosition == new Vector3(besideChart, 0))
            return;
        figure.State.Set(0, "walk", loop: true);
        await Node.MoveLocalTo(besideChart, 1).Finished(token);
        figure.State.Set(0, "idle", loop: true);
    }
}
