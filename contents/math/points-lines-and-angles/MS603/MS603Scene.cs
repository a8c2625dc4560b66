using Tovana.Contents.Math.MS603.Scripts;

namespace Tovana.Contents.Math.MS603;

/// <summary>Angles in open mouths, in things that open, and at the corners of figures.</summary>
public sealed class MS603Scene : Lecture
{
    private const float GroundY = -330, MouthSize = 0.84f, Mouth = 60, Roar = 74, Scissors = 50, Fan = 126, Slice = 44, Book = 74, ThreeHours = 90;
    private const float LongestRay = 210, ShareOfSide = 0.4f;
    private const int Ribs = 7;

    private static (Backdrop Where, ShapeFriend Friend, string Opening, string Name)[] Figures =>
    [
        (Backdrops.Beach, ShapeFriend.WithCorners("triangle", Colors.Pink, new(0, 300), new(-330, -210), new(330, -210)), MS603_SoundKey.narr_11, MS603_SoundKey.narr_15),
        (Backdrops.Park.In(Season.Autumn), ShapeFriend.WithCorners("quadrilateral", Colors.Blue, new(-210, 240), new(-330, -210), new(310, -210), new(250, 290)), MS603_SoundKey.narr_12, MS603_SoundKey.narr_16),
        (Backdrops.SnowField, ShapeFriend.WithCorners("pentagon", Colors.Green, [.. Enumerable.Range(0, 5).Select(static i => MathF.SinCos(i * MathF.Tau / 5)).Select(static way => new Vector2(-way.Sin, way.Cos) * 310)]), MS603_SoundKey.narr_13, MS603_SoundKey.narr_17),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6D28B));
        scene.Stage<MS603_Stage>(static stage =>
        {
            Prepare(stage, MS603_SoundKey.narr_0, MS603_SoundKey.narr_3);
            AddMouth(stage, MS603_Mouths.Tiger, (-455, -36), Colors.Green, MS603_SoundKey.tiger);
            AddMouth(stage, MS603_Mouths.Whale, (0, -36), Colors.Yellow, MS603_SoundKey.whale);
            AddMouth(stage, MS603_Mouths.Parrot, (455, 0), Colors.Red, MS603_SoundKey.parrot);
        });
        scene.Stage<MS603_Stage>(static stage =>
        {
            Prepare(stage, MS603_SoundKey.narr_4, "");
            AddMat(stage.Node, Color.Rgb(0x59A98F));
            // The hand puts no finger between the blades.
            var scissors = Add(stage, new(-350, 0), 0, Scissors, 8, (-0.5f, 0.5f), (MS603_SoundKey.snip, MS603_SoundKey.narr_5), new(240, 380), new(-150, 0),
                (MS603_Things.Blade(isUpper: false), -0.5f), (MS603_Things.Blade(isUpper: true), 0.5f));
            scissors.task = MS603_SoundKey.Handles;
            scissors.blades = new Node("blades", stage.Node) { LocalPosition = new(-175, 0, 0) };
            scissors.blades.Area(new(330, 380));
            scissors.ring = new Node("ring", stage.Node) { LocalPosition = new(-482, -134, 0) };
            scissors.ring.Area(new(130));
            Add(stage, new(340, -190), 90, Fan, 20, (-0.5f, 0.5f), (MS603_SoundKey.swish, MS603_SoundKey.narr_6), new(340, 560), new(150, 0),
                [.. Enumerable.Range(0, Ribs).Select(static i => (MS603_Things.Rib(i, Fan / (Ribs - 1)), ((float)i / (Ribs - 1)) - 0.5f))]);
        });
        scene.Stage<MS603_Stage>(static stage =>
        {
            Prepare(stage, MS603_SoundKey.MoreThings, MS603_SoundKey.narr_10);
            AddMat(stage.Node, Color.Rgb(0xE8847C));
            Add(stage, new(-460, -170), 90, Slice, Slice, (-0.5f, 0.5f), (MS603_SoundKey.munch, MS603_SoundKey.narr_9), new(360, 300), new(160, 0), (MS603_Things.Pizza(Slice), 0));
            Add(stage, new(-20, -150), 90, Book, 10, (-0.5f, 0.5f), (MS603_SoundKey.page, MS603_SoundKey.narr_7), new(320, 380), new(130, 0),
                (MS603_Things.Cover(isUpper: false), -0.5f), (MS603_Things.Cover(isUpper: true), 0.5f));
            Add(stage, new(460, 0), 90, ThreeHours, 30, (-1, 0), (MS603_SoundKey.tick, MS603_SoundKey.narr_8), new(450, 450), default,
                (MS603_Things.Face, 0), (MS603_Things.Hand(110, 20), -1), (MS603_Things.Hand(160, 14), 0)).angle.Length = 90;
        });
        foreach (var figure in Figures)
            scene.Stage<MS603_FigureStage>(stage =>
            {
                figure.Where.AddTo(stage.Node);
                (stage.opening, stage.name) = (figure.Opening, figure.Name);
                stage.shape = LivingShape.Add(stage.Node, figure.Friend, new(0, GroundY - figure.Friend.Outline.Bounds.Bottom), order: 10);
                stage.lights = ShapeLights.Add(stage.shape);
                stage.angles = [.. figure.Friend.Corners.Select((_, i) => AddAngle(stage.shape, i))];
            });
    }

    private static void Prepare(MS603_Stage stage, string opening, string ending)
    {
        Backdrops.Table.AddTo(stage.Node);
        (stage.opening, stage.ending, stage.comesNear) = (opening, ending, opening != MS603_SoundKey.narr_0);
    }

    private static void AddMouth(MS603_Stage stage, (Picture Behind, Picture Upper, Picture Lower) head, (float Card, float Mouth) x, Color color, string call)
    {
        var card = Things.Card("", color, 425, 540);
        stage.Node.Picture(card, new(x.Card, -20), order: 5);
        // It opens wider when it is touched: no finger is snapped at.
        var item = Add(stage, new(x.Card + x.Mouth, -40), 0, Mouth, Roar, (-0.6f, 0.4f), (call, ""), new(480, 600), new(40, 20), (head.Behind, 0), (head.Lower, -0.6f), (head.Upper, 0.4f));
        item.Node.LocalScale = new(MouthSize);
        item.angle.Length = 232;
    }

    private static void AddMat(Node stage, Color color) => stage.Picture(Picture.Draw($"mat {color}", 1440, 800, p =>
    {
        p.Lift(Craft.Box(0, 0, 1380, 740, 50));
        p.Fill(Craft.Box(0, 0, 1380, 740, 50), color);
        p.Stroke(Craft.Box(0, 0, 1320, 680, 36), Color.White.WithAlpha(0.45f), 6);
    }), new(0, -40), 800, order: 4);

    /// <param name="at">The point about which its parts turn.</param>
    /// <param name="turn">How all of it is turned.</param>
    private static MS603_ClickItem Add(MS603_Stage stage, Vector2 at, float turn, float open, float shut, (float, float) rays, (string Sound, string About) heard, Vector2 area, Vector2 middle, params (Picture Look, float Share)[] parts)
    {
        var node = new Node(parts[^1].Look.Name, stage.Node) { LocalPosition = new(at, 0), LocalAngles = new(0, 0, turn) };
        node.Area(area, middle);
        var item = node.Add<MS603_ClickItem>(item =>
        {
            (item.open, item.shut, item.rays, item.sound, item.about) = (open, shut, rays, heard.Sound, heard.About);
            item.parts = [.. parts.Select((part, i) => (node.Picture(part.Look, default, order: 10 + i).Node, part.Share))];
            item.angle = new Node("angle", node).Add<AngleMark>(static angle => angle.SortingOrder = 30);
        });
        stage.items.Add(item);
        return item;
    }

    /// <summary>At a corner, between the two sides that meet there.</summary>
    private static AngleMark AddAngle(LivingShape shape, int corner)
    {
        var corners = shape.Friend.Corners;
        var (here, next, last) = (corners[corner], corners[(corner + 1) % corners.Count], corners[(corner + corners.Count - 1) % corners.Count]);
        var (from, to) = (Degrees(next - here), Degrees(last - here));
        var sweep = MathF.IEEERemainder(to - from, 360);
        var node = new Node("angle", shape.Figure.Bone(ShapeFriend.Bone)) { LocalPosition = new(here, 0) };
        var angle = node.Add<AngleMark>(angle =>
        {
            (angle.From, angle.To) = sweep > 0 ? (from, from + sweep) : (to, to - sweep);
            angle.Length = MathF.Min(LongestRay, ShareOfSide * MathF.Min(Vector2.Distance(here, next), Vector2.Distance(here, last)));
            angle.SortingOrder = shape.Figure.SortingOrder + 8;
        });
        node.Area(new(170), angle.Middle * 60);
        return angle;

        static float Degrees(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
