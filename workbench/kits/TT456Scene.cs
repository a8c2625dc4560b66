/*
 * Lists the demonstrations of the touching scene and builds the first ten; `Answers` adds the
 * others. Each method puts things on the table, gives them a dragging, clicking, following or
 * guiding component, and reports through `stage.Text` or by what moves. Pieces on the table and
 * elements on the board are kept apart, and the last two demonstrations join them: a line and a
 * caption on the board follow things on the table.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed partial class TT456Scene : KitScene
{
    /// <summary>
    /// The unit for spacing across the class, used with factors: -1 and 1 for a pair, or a half
    /// more than the index for a row beside something else.
    /// </summary>
    private const float Apart = 330;

    public override string Title => "Touching: other forms of pieces, taps and hands";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("CodingDraggableObject", ShowBounded),
        ("DrissoPositionChaser", ShowChaser),
        ("ducklings after their mother", ShowDucklings),
        ("PlavoComeBackDragObject", ShowReturn),
        ("TrovikDragDirectionDetector", ShowDirection),
        ("CodingClickableObject", ShowTaps),
        ("FennikCollideTrigger", ShowPicky),
        ("HandGuide", ShowHand),
        ("UIHintCursor", ShowWay),
        ("FennikWorldObjTrace", ShowName),
        .. Answers,
    ];

    private static void ShowBounded(KitStage stage)
    {
        stage.Table.Picture(Pictures.Get("green square"), default, 560);
        var piece = stage.Thing("rabbit").Add<CodingDraggableObject>();
        piece.Setup(null, 50);
        // The area runs from -200 to 200 both ways. The meadow is 560 wide and reaches 280, so 80
        // are left at each side for the body of the rabbit.
        piece.SetDragBoundary(new(-200, -200, 400, 400));
        stage.Text = "It stays on the meadow.";
    }

    private static void ShowChaser(KitStage stage)
    {
        // The eyes lie at x = -90 and 90. They are made before the face, so the order of 20 is
        // what keeps them in front of it.
        var eyes = new[] { -1, 1 }.Select(side => stage.Table.Picture(Pictures.Get("black circle"), new(side * 90, 40), 60, order: 20).Node).ToArray();
        var face = stage.Thing("full moon", size: 460);
        // The chaser sits on the face, which is what gets touched, but moves the eyes. `maxMove`
        // keeps them within 60 of their places, so they stay on the moon.
        var chaser = face.Add<DrissoPositionChaser>(chaser => (chaser.fromOBJs, chaser.isTargetTouch, chaser.maxMove) = (eyes, true, new(60)));
        chaser.onTouchEnd += () => chaser.IsFollow = false;
        stage.Text = "Hold the moon, and pull: its eyes come after the finger.";
    }

    private static void ShowDucklings(KitStage stage)
    {
        var mother = stage.Thing("duck", -Apart).Add<CodingDraggableObject>();
        mother.Setup(null, 50);
        var ducklings = new[] { 1, 2 }.Select(i => stage.Thing("front-facing baby chick", i * Apart, size: 130)).ToArray();
        // The same chaser as above, now with another node as its goal in place of the finger. The
        // ducklings stand at x = 330 and 660, and everything is configured before `IsFollow` sets
        // them going.
        var chaser = stage.Table.Add<DrissoPositionChaser>(chaser =>
        {
            (chaser.fromOBJs, chaser.toOBJ, chaser.followSpeed, chaser.holdDistance, chaser.stopDistance) = (ducklings, mother.Node, 3, 200, 250);
            (chaser.accelationSpeed, chaser.breakPower, chaser.isMoveAnimation) = (0.8f, 2, true);
        });
        chaser.IsFollow = true;
        stage.Text = "Pull the duck: they gather speed, shake themselves, and stop short of her.";
        // A switch and not a single command: the first press ends the following, the next one
        // starts it again.
        stage.Button("go home", () => chaser.IsFollow = !chaser.IsFollow);
    }

    private static void ShowReturn(KitStage stage)
    {
        var piece = stage.Thing("soccer ball").Add<PlavoComeBackDragObject>();
        stage.Text = "Pull it somewhere.";
        stage.Button("come back", () => piece.ComeBack(() => stage.Text = "It is home.").Forget());
    }

    private static void ShowDirection(KitStage stage)
    {
        var detector = stage.Thing("compass").Add<TrovikDragDirectionDetector>();
        stage.Text = "Pull in any direction.";
        // The longer axis decides, and then its sign. A pull of (30, -40) is "down", as 30 is not
        // more than 40. When both are equal the vertical one wins.
        detector.OnDetect += way => stage.Text = MathF.Abs(way.X) > MathF.Abs(way.Y) ? way.X > 0 ? "right" : "left" : way.Y > 0 ? "up" : "down";
    }

    private static void ShowTaps(KitStage stage)
    {
        var taps = 0;
        stage.Text = "Tap it.";
        stage.Thing("bell").Add<CodingClickableObject>().ClickObservable.Subscribe(_ => stage.Text = $"Taps: {++taps}").AddTo(stage.Table);
    }

    private static void ShowPicky(KitStage stage)
    {
        // The foods stand at x = 165 and 495, to the right of the rabbit. Each gets a `Body` so
        // that the trigger can notice it.
        foreach (var (i, food) in new[] { "carrot", "banana" }.Index())
        {
            var piece = stage.Thing(food, (i + 0.5f) * Apart).Add<CodingDraggableObject>();
            piece.Setup(null, 50);
            piece.Node.Add<Body>();
        }
        // The trigger goes by name, so it answers to the carrot and lets the banana pass. The
        // string must stay the same as in the array above.
        var rabbit = stage.Thing("rabbit", -Apart).Add<FennikCollideTrigger>(static own => own.checkName = "carrot");
        rabbit.SetInit(_ => stage.Text = "It smells the carrot.", 0);
        stage.Text = "Bring it both. It cares for one of them.";
    }

    private static void ShowHand(KitStage stage)
    {
        var (from, to) = (stage.Thing("red apple", -Apart), stage.Thing("basket", Apart));
        var hand = new HandGuide().InitForWorld(stage.Table).AddTo(stage.Table);
        // The steps are chained in the order in which they are to be seen. Both positions are read
        // at the press.
        stage.Button("show it", () => hand.ShowAt(from.Position).PressDown().Move(to).PressUp().Hide());
    }

    private static void ShowWay(KitStage stage)
    {
        var (from, to) = (stage.Thing("red apple", -Apart), stage.Thing("basket", Apart));
        // The line has a width of zero, so nothing of it is seen until `DrawLine` gives it a
        // length.
        var line = stage.Board.Panel(Colors.Orange, 8, "Line").Place(Corner.Middle, size: new(0, 16));
        var cursor = stage.Board.Image(new Sprite(Pictures.Get("backhand index pointing up"))).Place(Corner.Middle, size: new(110)).Node;
        var hint = stage.Board.Node.Add<UIHintCursor>(own => (own.hintObject, own.line) = (cursor, line.Node.Add<UILineImage>(own => own.lineImage = line)));
        // Moves only the basket. The buttons read its position at the press, so a line already
        // drawn stays as it is and the next one meets the new place.
        stage.Slide("the basket is at", -200, 300, 0, y => to.ExSetPositionY(y));
        stage.Button("show the way", () => hint.DrawLine(from.Position, to.Position, 1.5f));
        stage.Button("at once", () => hint.DrawLine(from.Position, to.Position, 0));
    }

    private static void ShowName(KitStage stage)
    {
        var balloon = stage.Thing("balloon");
        balloon.Add<DragObject>();
        var name = stage.Board.Text("a balloon", 40).Place(Corner.Middle, size: new(300, 50));
        // The caption lies over the balloon, so it must not be a touch target, or it could take
        // the pull that is meant for the balloon.
        name.IsTarget = false;
        // The balloon is on the table and the caption on the board, so the component gets the main
        // camera to bring the one's position over to the other.
        name.Node.Add<FennikWorldObjTrace>(own => (own.target, own.uiCamera) = (balloon, stage.Game.Screen.MainCamera));
        stage.Text = "Pull it: its name stays on it.";
    }
}
