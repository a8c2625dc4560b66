namespace Tovana.Modules.Charts;

/// <summary>A friend who asks for one kind of things, in a bubble with their picture.</summary>
public sealed class VisualGuideObject : Component
{
    private const float BubbleSeconds = 3.5f;

    public SkeletonRenderer figure = null!;

    /// <summary>Hidden until somebody needs it.</summary>
    public Node bubble = null!;

    /// <summary>Where the friend stands when the chart is read.</summary>
    public Vector2 besideChart;

    /// <summary>Adds a friend with a bubble beside the head.</summary>
    public static VisualGuideObject Add(Node stage, SkeletonData friend, Picture wish, Vector2 at, float size, int order = 40)
    {
        var figure = stage.Figure(friend, at, size, order);
        var bubble = new Node("bubble", figure.Node) { LocalPosition = new(0, (friend.Bounds.Height * size) + 90, 0) };
        var speech = Things.SpeechBubble(190, 160);
        bubble.Picture(speech, default, order: order + 1);
        bubble.Picture(wish, new(0, 14), 96, order + 2);
        bubble.IsSwitchedOn = false;
        return figure.Node.Add<VisualGuideObject>(guide => (guide.figure, guide.bubble, guide.besideChart) = (figure, bubble, at));
    }

    /// <summary>Shows for a while what the friend would like.</summary>
    public async Task Ask(CancellationToken token)
    {
        bubble.PopUp();
        figure.State.PlayOnce("talk");
        await Wait.Seconds(BubbleSeconds, token);
        if (bubble.IsAlive)
            bubble.IsSwitchedOn = false;
    }

    public async Task MoveToChart(CancellationToken token)
    {
        bubble.IsSwitchedOn = false;
        await figure.Go(Node.Parent!.ToWorld(new(besideChart, 0)), Gait.Walk, token, 1);
    }
}
