namespace Tovana.Contents.Exp.E0563;

/// <summary>The window of an app: it fills the screen, and a cross closes it, blue since the red one leaves the lecture.</summary>
public sealed class AppWindow : Component
{
    private const float Bar = 96, CrossSize = 108, OpenSeconds = 0.3f;

    private static readonly Vector2 s_size = LaptopPictures.ScreenSize - new Vector2(20);

    public Node Cross { get; private set; } = null!;

    /// <summary>The middle of the room below its bar.</summary>
    public Node Room { get; private set; } = null!;

    /// <param name="color">The colour of its bar.</param>
    public static AppWindow Add(Node screen, IconType app, Color color, int order)
    {
        var node = screen.Picture(Frame(color), default, order: order).Node;
        node.IsSwitchedOn = false;
        return node.Add<AppWindow>(window =>
        {
            node.Picture(Apps.IconOf(app), new((-s_size.X / 2) + 60, (s_size.Y - Bar) / 2), 80, order + 1);
            window.Room = new Node("room", node) { LocalPosition = new(0, -Bar / 2, 0) };
            window.Cross = node.Picture(Things.Button(Symbol.Close, Colors.Blue, CrossSize), new((s_size.X - CrossSize) / 2, (s_size.Y - CrossSize) / 2), order: order + 8).Node;
            window.Cross.Area(new(CrossSize + 10));
            window.Cross.IsSwitchedOn = false;
        });
    }

    public Task Open(CancellationToken token)
    {
        Node.IsSwitchedOn = true;
        return Node.PopUp(OpenSeconds).Finished(token);
    }

    /// <summary>The cross comes when one has seen what the app does.</summary>
    public void OfferCross()
    {
        Cross.IsSwitchedOn = true;
        Cross.PopUp();
    }

    private static Picture Frame(Color color) => Picture.Draw($"window {color}", s_size.X, s_size.Y, p =>
    {
        var window = Craft.Box(0, 0, s_size.X, s_size.Y, 22);
        p.Fill(window, color.Lighter(0.72f));
        p.Within(window, p => p.Fill(Craft.Box(0, (s_size.Y - Bar) / 2, s_size.X, Bar), color));
    });
}
