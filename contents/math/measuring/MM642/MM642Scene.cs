using Tovana.Contents.Math.MM642.Scripts;

namespace Tovana.Contents.Math.MM642;

/// <summary>A ruler tells centimetres, and a tape tells metres: the child lays things along the one, and brings friends to the other.</summary>
public sealed class MM642Scene : Lecture
{
    private const float Centimetre = 86, RulerAt = -430, RulerY = -205, WaitsY = -450, Zero = 40, TableTop = 40, GroundY = -400, TallUnit = 5.4f, TapeAt = 50;
    private const int Marks = 10, TapeLength = 135;

    public override IEnumerable<int> Numbers => Enumerable.Range(1, Marks);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE08A));
        scene.Stage<MM642_Intro01>(static stage =>
        {
            (stage.boy, stage.girl, stage.ruler) = Table(stage);
            stage.crayon = Thing(stage.Node, Crayon(6 * Centimetre));
            stage.cm = 6;
        });
        scene.Stage<MM642_Stage>(static stage =>
        {
            var (boy, girl, ruler) = Table(stage);
            (stage.friends, stage.ruler) = ([boy, girl], ruler);
            var zero = new Node("zero of the ruler", stage.Node) { LocalPosition = ruler.Node.LocalPosition };
            zero.Area(new(Zero, 260), new(0, 10));
            zero.Add<DropPlace>();
            stage.dragObjects =
            [
                Drag(Thing(stage.Node, Crayon(6 * Centimetre)), 6, MM642_SoundKey.kr_mm642_na7_03, MM642_SoundKey.kr_mm642_na7_04),
                Drag(Thing(stage.Node, Rubber.Draw(3 * Centimetre, 84)), 3, MM642_SoundKey.AskEraser, MM642_SoundKey.kr_mm642_na7_05),
                Drag(Thing(stage.Node, Things.Pencil(10 * Centimetre, Colors.Blue, thickness: 70)), 10, MM642_SoundKey.AskPencil, MM642_SoundKey.kr_mm642_na7_06),
            ];
            foreach (var thing in stage.dragObjects)
                BrightEdge.Add(thing.Node);
            stage.places = [new(-590, -38), new(-230, -38), new(230, -38)];
            stage.correct = stage.Node.Effect(Particles.Clear, order: 60);
            stage.closing = MM642_SoundKey.kr_mm642_na7_09;
        });
        scene.Stage<MM642_Intro02>(static stage =>
        {
            stage.tape = Tape(stage);
            stage.reach = TapeLength;
            (stage.boy, stage.girl) = (Friend(stage.Node, "boy", 110, -470), Friend(stage.Node, "girl", 120, 470));
            stage.sign = new("sign", stage.Node);
            stage.sign.SumOn(Things.Board(440, 100), "100 cm = 1 m", stage.tape.At(100).AsVector2() + new Vector2(-TapeAt + 4, 76), 60, order: 40);
            stage.correct = stage.Node.Effect(Particles.Clear, order: 60);
        });
        scene.Stage<MM642_TapeStage>(static stage =>
        {
            stage.ruler = Tape(stage);
            stage.reach = TapeLength;
            foreach (var x in new[] { -250, 250 })
            {
                var place = new Node("place at the tape", stage.Node) { LocalPosition = new(x, GroundY, 0) };
                place.Area(new(330, 760), new(0, 340));
                place.Add<DropPlace>();
            }
            stage.dragObjects =
            [
                Drag(Friend(stage.Node, "boy", 110, -500).Node, 110, MM642_SoundKey.kr_mm642_na7_10, MM642_SoundKey.kr_mm642_na7_15),
                Drag(Friend(stage.Node, "girl", 120, 490).Node, 120, MM642_SoundKey.AskGirl, MM642_SoundKey.kr_mm642_na7_16),
            ];
            stage.correct = stage.Node.Effect(Particles.Clear, order: 60);
            stage.closing = MM642_SoundKey.kr_mm642_na7_14;
        });
    }

    /// <summary>Two friends behind a table, and a ruler on it.</summary>
    private static (SkeletonRenderer Boy, SkeletonRenderer Girl, Ruler Ruler) Table(StageBase stage)
    {
        Backdrops.Classroom.AddTo(stage.Node);
        var (boy, girl) = (Behind("boy", -330), Behind("girl", 330));
        stage.Node.AddTabletop(Colors.Wood, order: 1, TableTop);
        return (boy, girl, stage.Node.Ruler(new(Marks, Centimetre) { Unit = "cm", Width = 118, NumberSize = 46 }, new(RulerAt, RulerY), order: 10));

        SkeletonRenderer Behind(string name, float x) => stage.Node.Figure(Guests.Get(name), new(x, TableTop - 80), 1.1f);
    }

    /// <summary>A tape in its case at the foot of a post, up which it runs.</summary>
    private static Ruler Tape(StageBase stage)
    {
        Backdrops.Garden.In(Season.Summer).AddTo(stage.Node);
        var tape = stage.Node.Ruler(new(TapeLength / 10, TallUnit * 10) { Stands = true, IsTape = true, Step = 10, NumberSize = 36, Width = 92 }, new(TapeAt, GroundY), order: 6);
        tape.Node.Picture(MeasuringPost.Picture, new(-46, (MeasuringPost.Picture.Size.Y / 2) - 34), order: 5);
        return tape;
    }

    private static SkeletonRenderer Friend(Node parent, string name, int height, float x)
    {
        var friend = Guests.Get(name);
        // Up to the top of the head, as one sees it.
        return parent.Figure(friend, new(x, GroundY), height * TallUnit / Silhouette.Of(friend).Max(static point => point.Y), order: 10);
    }

    /// <summary>Something that is held by its left end, and waits before the ruler.</summary>
    private static Node Thing(Node parent, Picture picture)
    {
        var node = new Node(picture.Name, parent) { LocalPosition = new(-picture.Size.X / 2, WaitsY, 0) };
        node.Picture(picture, picture.Size / 2, order: 20);
        node.Area(new(picture.Size.X, 120), picture.Size / 2);
        return node;
    }

    private static MM642_DragObject Drag(Node node, int cm, string question, string answer)
    {
        if (node.Get<Collider>() is null)
            node.Area(new(330, 640), new(0, 320));
        return node.Add<MM642_DragObject>(own => (own.cm, own.question, own.answer) = (cm, question, answer));
    }

    private static Picture Crayon(float length) => Picture.Draw($"crayon {length}", length, 84, p =>
    {
        var (end, tip) = (length / 2, 74f);
        p.Solid(Shape.Rounded(10, new(end - tip - 10, -32), new(end, -14), new(end, 14), new(end - tip - 10, 32)), Colors.Red.Lighter(0.12f), 7);
        p.Solid(Craft.Box(-tip / 2, 0, length - tip, 84, 12), Colors.Red, 9);
        foreach (var x in new[] { -end + 26, end - tip - 26 })
            p.Fill(Craft.Box(x, 0, 12, 84), Colors.Ink.WithAlpha(0.55f));
    });
}
