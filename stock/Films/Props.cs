namespace Tovana.Stock;

/// <summary>What somebody in a storyboard has in hand, on the head or in mind.</summary>
public static class Props
{
    private const float BubbleHeight = 210, AboveHead = 110, BesideHead = 90;
    private const string Bubble = "thought";

    /// <summary>Takes a thing in hand, or puts it away.</summary>
    public static Actor Hold(this Actor who, Picture? thing, float height = 120) => who.Do(() => who.Figure.Hold(thing, height));

    /// <summary>Puts on a hat, or takes it off.</summary>
    public static Actor Wear(this Actor who, Picture? hat, float? width = null) => who.Do(() => who.Figure.Wear(hat, width));

    /// <summary>Puts a helmet of glass on for space, or takes it off.</summary>
    public static Actor WearSpaceHelmet(this Actor who, bool isOn = true) => who.Do(() => SpaceSuit.PutHelmetOn(who.Figure.Skeleton, isOn));

    /// <summary>Shows in a bubble what somebody thinks of or talks about, until there is something else or nothing any more.</summary>
    public static Actor Think(this Actor who, Picture? thing) => who.Do(() =>
    {
        var figure = who.Figure;
        foreach (var before in figure.Node.Children.Where(static child => child.Name == Bubble).ToArray())
            before.Destroy();
        if (thing is null)
            return;
        var bubble = thing.InBubble();
        var node = new Node(Bubble, figure.Node) { LocalPosition = new(BesideHead, figure.LocalBounds.Top + AboveHead, 0) };
        node.Add<SpriteRenderer>(renderer =>
        {
            renderer.Sprite = new Sprite(bubble) { PixelsPerUnit = bubble.Size.Y / BubbleHeight };
            (renderer.SortingLayer, renderer.SortingOrder) = (figure.SortingLayer, figure.SortingOrder + 1);
        });
        node.ScaleTo(1, 0.3f).From(Vector3.Zero).Ease(Ease.OutBack);
    });
}
