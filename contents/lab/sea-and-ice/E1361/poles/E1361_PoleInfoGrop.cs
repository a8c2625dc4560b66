namespace Tovana.Contents.Exp.E1361;

/// <summary>Something that there is at a pole. When it is touched, a round picture shows it from near while Dodu tells of it, until the child closes it.</summary>
public sealed class E1361_PoleInfoGrop : Component
{
    private const float Size = 460, ButtonSize = 130, StarSize = 60;
    private const int Order = 300;

    /// <summary>On the edge of the picture.</summary>
    private static readonly Vector2 s_corner = new(163, -163);

    /// <summary>The key of what is told.</summary>
    public string line = "";

    /// <summary>Closes the picture.</summary>
    public FilmButton seen = null!;

    private Node _panel = null!;

    /// <summary>Whether the child has heard of it.</summary>
    public bool IsKnown { get; private set; }

    /// <summary>Whether its picture is seen.</summary>
    public bool IsOpen { get; private set; }

    /// <param name="thing">What is touched.</param>
    /// <param name="closeUp">What one sees from near, as a square.</param>
    public static E1361_PoleInfoGrop Add(Node thing, Node stage, Picture closeUp, Vector2 at, string line) => thing.Add<E1361_PoleInfoGrop>(info =>
    {
        info.line = line;
        info._panel = stage.Picture(Lens(closeUp), at, Size, Order).Node;
        // What lies behind it can't be touched through it.
        info._panel.Area(new(Size));
        info._panel.IsSwitchedOn = false;
        info.seen = FilmButton.Add(info._panel, Things.Button(Symbol.Check, Colors.Green, ButtonSize), s_corner, ButtonSize, E1361_SoundKey.pop, Order + 1);
    });

    public void Open()
    {
        IsOpen = true;
        Exp_TweenAni.ObjectShowTween(_panel);
        Node.Get<SkeletonRenderer>()?.State.PlayOnce("greeting");
    }

    public void Close()
    {
        IsOpen = false;
        Exp_TweenAni.ObjectHideTween(_panel);
    }

    /// <summary>From now on it has a star.</summary>
    public void Know()
    {
        IsKnown = true;
        var area = Node.Get<BoxCollider>()!;
        Node.Picture(Pictures.Get("star"), area.Offset + (area.Size / 2), StarSize, Order - 1).Node.PopUp();
    }

    private static Picture Lens(Picture closeUp) => Picture.Draw($"{closeUp.Name} from near", 500, 500, p =>
    {
        const float Inside = 226;
        var glass = Shape.Circle(Inside);
        p.Lift(Shape.Circle(246));
        p.Fill(Shape.Circle(246), Color.White);
        p.Fill(glass, Color.Rgb(0xBFE3F5));
        p.Within(glass, p => p.Draw(closeUp, Rect.Around(default, new(Inside * 2))));
    });
}
