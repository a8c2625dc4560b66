namespace Tovana.Modules.PaperReading;

/// <summary>Lays out a reader with its robot, its board and its camera.</summary>
public static class PaperReaderPieces
{
    private const int RobotOrder = 27, DeskOrder = 28, PaperOrder = 30, PhotoOrder = 50, ButtonOrder = 70, HelpOrder = 90;
    private const float RobotHeight = 430, RobotX = -20, RobotFeet = 138, DeskTop = 322, DeskHeight = 1000, PaperAt = 85, ButtonsAt = -225, Aside = 215, ButtonSize = 150, HelpSize = 120, ShutterSize = 160;

    private static readonly Vector2 s_paper = new(620, 430), s_seen = new(556, 366), s_change = new(330, 285);

    /// <summary>Somebody who reads what the child writes; 700 wide, and hidden until it asks.</summary>
    /// <param name="at">The middle of its board with the buttons, 600 high. The robot looks over it, 250 higher; the desk goes down to the ground.</param>
    /// <param name="robot">Another one than the usual robot.</param>
    public static PaperReader PaperReader(this Node parent, Vector2 at, SkeletonData? robot = null)
    {
        var node = new Node("paper reader", parent) { LocalPosition = new(at, 0) };
        return node.Add<PaperReader>(own =>
        {
            own.robot = LearningRobot.Add(node, robot ?? Guests.Get("robot"), new(RobotX, RobotFeet), RobotHeight, RobotOrder);
            node.Picture(s_desk, new(0, DeskTop - (DeskHeight / 2)), order: DeskOrder);
            own.pad = node.HandWrite(Vector2.Zero);
            own.frame = own.pad.write.Node.Picture(s_frame, default, order: PaperOrder + 3).Node;
            own.paperCamera = Camera(node);
            own.cameraButton = Round(node, "camera", s_change);
        });
    }

    private static PaperCamera Camera(Node parent)
    {
        var node = new Node("paper camera", parent);
        node.Picture(Things.Card("", Colors.Blue, s_paper.X, s_paper.Y), new(0, PaperAt), order: PaperOrder);
        return node.Add<PaperCamera>(own =>
        {
            own.mirror = node.Mirror(s_glass, new(0, PaperAt), PaperOrder + 1);
            own.mirror.looksAhead = true;
            own.sheet = new Node("photo", node) { LocalPosition = new(0, PaperAt, 0) };
            own.photo = own.sheet.Picture(s_glass, Vector2.Zero, order: PhotoOrder);
            own.shutterButton = node.Shutter(new(0, ButtonsAt), ShutterSize, ButtonOrder);
            own.againButton = node.Picture(Things.Button(Symbol.Again, Colors.Orange, ButtonSize), new(-Aside, ButtonsAt), order: ButtonOrder).Node;
            own.doneButton = node.Picture(Things.Button(Symbol.Check, Colors.Green, ButtonSize), new(Aside, ButtonsAt), order: ButtonOrder).Node;
            own.pencilButton = Round(node, "pencil", s_change);
            own.helpButton = node.Picture(Things.Button("?", Colors.Blue, HelpSize, HelpSize), new(-Aside, ButtonsAt), order: ButtonOrder).Node;
            own.help = PaperHelp.Add(node, new(0, PaperAt), s_paper, HelpOrder);
            OtherCameraButton.Add(node, own.mirror, s_change * new Vector2(-1, 1), ButtonOrder);
        });
    }

    private static Node Round(Node parent, string thing, Vector2 at)
    {
        var button = parent.Picture(Picture.Draw($"button with a {thing}", 130, 130, p =>
        {
            p.Solid(Shape.Circle(60), Colors.Purple, 10);
            p.Draw(Pictures.Get(thing), Rect.Around(new(0, 4), new(72)));
        }), at, order: ButtonOrder).Node;
        return button;
    }

    private static Picture s_desk => field ??= Picture.Draw("desk of a reader", 710, DeskHeight, static p =>
    {
        var desk = Craft.Box(0, 0, 690, DeskHeight - 20, 56);
        p.Lift(desk);
        p.Solid(desk, Color.Rgb(0xC9BEE6), 14);
        p.Stroke(Craft.Box(0, 2, 662, DeskHeight - 48, 44), Color.White.WithAlpha(0.45f), 6);
    });

    private static Picture s_frame => field ??= Picture.Draw("shining frame of a board", s_paper.X + 40, s_paper.Y + 40, static p => p.Stroke(Craft.Box(0, 0, s_paper.X, s_paper.Y, 56), Colors.Yellow, 16));

    private static Picture s_glass => field ??= Picture.Draw("glass of a paper camera", s_seen.X, s_seen.Y, static p => p.Fill(Craft.Box(0, 0, s_seen.X, s_seen.Y, 16), Color.White));
}
