namespace Tovana.Contents.Logic.LS402;

/// <summary>Four animals of the sea, and a line on each: a wave, a circle, a spiral and loops.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class LS402Scene : Lecture
{
    private const float BrushSize = 130, LineWidth = 56;

    private static readonly (string Animal, Speaker Voice, float Size, Vector2 Place, uint Color, Vector2[] Line, string Grey, string Task, string Exit)[] s_rounds =
    [
        ("fish", Speaker.Boy, 4.4f, new(60, -40), 0xFF8A3D, Wave(), LS402_SoundKey.ls402_grey_fish, LS402_SoundKey.ls402_kr_l_na_36, LS402_SoundKey.ls402_kr_l_char_12_02),
        ("blue fish", Speaker.Girl, 3.2f, new(0, -40), 0x4FA9F2, Circle(), LS402_SoundKey.ls402_grey_blue, LS402_SoundKey.ls402_round, LS402_SoundKey.ls402_kr_l_char_18_02),
        ("turtle", Speaker.Man, 3.9f, new(60, -40), 0x4FB84A, Spiral(), LS402_SoundKey.ls402_grey_turtle, LS402_SoundKey.ls402_spiral, LS402_SoundKey.ls402_shell),
        ("squid", Speaker.Woman, 3.3f, new(0, 0), 0xFF7FB0, Loops(), LS402_SoundKey.ls402_grey_squid, LS402_SoundKey.ls402_loops, LS402_SoundKey.ls402_kr_l_char_14_02),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        Backdrops.UnderWater.AddTo(scene.Share.Node);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LS402Stage>(stage =>
            {
                (stage.greyKey, stage.taskKey, stage.exitKey, stage.playOnDrag) = (round.Grey, round.Task, round.Exit, RisingNotes.Scale);
                stage.traceCanvas = Swimmer(stage.Node, Animals.Get(round.Animal), round.Voice, round.Size, round.Place, i % 2 == 1);
                stage.traceInput = stage.Node.Trace(round.Line[0], Route.Smooth([.. round.Line.Skip(1).Select(static point => new Vector3(point, 0))]), Color.Rgb(round.Color), LineWidth, Brush(Color.White));
                // Nobody paints waves and loops with a straight line.
                stage.traceInput.reach = 110;
                if (stage.traceInput.GeometryContainer.IsClosed)
                    stage.traceInput.PointsAhead();
                stage.spriteHandleStart = stage.traceInput.TracePainter.BrushObject.Children[0];
                stage.spriteHandleIng = stage.traceInput.TracePainter.BrushObject.Picture(Brush(Color.Rgb(round.Color)), Vector2.Zero, BrushSize, order: 43).Node;
            });
    }

    // None of them runs over a face.
    private static Vector2[] Wave() => [.. Enumerable.Range(0, 8).Select(static i => new Vector2(-540 + (i * 88), -40 + ((i % 4) switch { 1 => 150, 3 => -150, _ => 0 })))];

    private static Vector2[] Circle() => [.. Enumerable.Range(0, 17).Select(static i => Around(90 - (i * 22.5f), 365) + new Vector2(0, -45))];

    private static Vector2[] Spiral() => [.. Enumerable.Range(0, 28).Select(static i => Around(180 - (i * 30), 270 - (i * 8.5f)) + new Vector2(-75, 20))];

    private static Vector2[] Loops() => [.. Enumerable.Range(0, 37).Select(static i => Around(-90 + (i * 30), 135) + new Vector2(-330 + (i * 18.3f), -215))];

    private static Vector2 Around(float degrees, float radius) => Angles.Towards(degrees) * radius;

    private static LS402Viewer Swimmer(Node stage, SkeletonData animal, Speaker voice, float size, Vector2 place, bool fromRight)
    {
        var node = new Node("swimmer", stage) { LocalPosition = new(place, 0) };
        var middle = -animal.Bounds.Center * size;
        return node.Add<LS402Viewer>(viewer =>
        {
            (viewer.coloured, viewer.reverseInOut) = (node.Figure(animal, middle, size, order: 11), fromRight);
            viewer.coloured.Node.Add<Voice>(one => one.speaker = voice);
            viewer.grey = new Node("without colors", viewer.coloured.Node).Add<LS402Pale>(pale => (pale.animal, pale.SortingLayer, pale.SortingOrder) = (viewer.coloured, viewer.coloured.SortingLayer, 10));
            viewer.fishBubble = new Node("bubbles", node) { LocalPosition = new(-260, 0, 0) }.Add<ParticleSystem>(static bubbles =>
                (bubbles.Settings, bubbles.PlaysAtOnce, bubbles.SortingLayer, bubbles.SortingOrder) = (Particles.Bubbles, false, SortingLayers.Object, 5));
        });
    }

    private static Picture Brush(Color ground) => Picture.Draw($"brush on {ground}", BrushSize, BrushSize, p =>
    {
        p.Fill(Shape.Circle(BrushSize / 2), Colors.Ink);
        p.Fill(Shape.Circle((BrushSize / 2) - 8), ground);
        p.Draw(Pictures.Get("paintbrush"), Rect.Around(Vector2.Zero, new(84)));
    });
}
