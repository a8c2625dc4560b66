/*
 * Hangs a rope between two pictures that can be dragged, and lets its stiffness and width be
 * changed while it swings. Show builds this common scene and returns the rope, so that the other
 * pieces only switch on what differs.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT423Scene : KitScene
{
    private const float Stiffest = 60, Widest = 40;

    public override string Title => "Ropes that swing after what holds them";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("TrovikPhsyicsLine", static stage => Show(stage)),
        ("with links that keep their length", static stage => Show(stage).flexibleSegments = true),
        ("over a log", ShowLog),
    ];

    private static void ShowLog(KitStage stage)
    {
        var log = stage.Table.Picture(Pictures.Get("wood"), new(0, 90), 220).Node;
        log.Add<CircleCollider>(static solid => solid.Radius = 90);
        var rope = Show(stage);
        (rope.isCollidable, rope.flexibleSegments) = (true, true);
    }

    private static TrovikPhsyicsLine Show(KitStage stage)
    {
        var (hand, kite) = (Thing("balloon", new(-300, 150)), Thing("kite", new(300, 150)));
        var rope = stage.Table.Rope(hand, kite, Colors.Brown);
        stage.Text = "Pull at one of its ends.";
        // The target is the kite's own position, read at the press, so it lands where it was even
        // after being dragged.
        stage.Button("let an end jump", () => kite.JumpTo(kite.Position, 250, 0.8f));
        // The slider gives fractions but constraintLoop is whole: the cast turns 12.9 into 12.
        stage.Slide("how stiff", 1, Stiffest, rope.constraintLoop, stiff => rope.constraintLoop = (int)stiff);
        stage.Slide("how thick", 2, Widest, rope.ropeWidth, width => rope.ropeWidth = width);
        return rope;

        Node Thing(string name, Vector2 at)
        {
            var thing = stage.Table.Picture(Pictures.Get(name), at, 180, order: 10).Node;
            thing.Add<DragObject>();
            return thing;
        }
    }
}
