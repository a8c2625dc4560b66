namespace Tovana.Contents.Math.MN441;

/// <summary>A caterpillar eats its way through the year, from one to five.</summary>
public sealed class MN441Scene : Lecture
{
    private static readonly (Season Season, int Count, string Food, string Narration, string Clear)[] s_seasons =
    [
        (Season.Spring, 3, "leaf", MN441_SoundKey.Narration1, MN441_SoundKey.NarrationClear3),
        (Season.Summer, 4, "leaf", MN441_SoundKey.Narration2, MN441_SoundKey.NarrationClear4),
        (Season.Autumn, 5, "apple", MN441_SoundKey.Narration3, MN441_SoundKey.NarrationClear5),
        (Season.Winter, 5, "berry", MN441_SoundKey.Narration4, MN441_SoundKey.NarrationClear5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB9E08A));
        foreach (var round in s_seasons)
            scene.Stage<OrderStage>(stage =>
            {
                Backdrops.Orchard.In(round.Season).AddTo(stage.Node);
                (stage.numbers, stage.narration, stage.clear, stage.eat, stage.wrong) = (MN441_SoundKey.Number, round.Narration, round.Clear, MN441_SoundKey.Eat, MN441_SoundKey.Fail);
                (stage.callsNext, stage.offersAll, stage.darts, stage.tune) = (round.Count < 5, true, true, MN441_SoundKey.mn401_02_stageclear);
                stage.Node.Picture(Bough.In(round.Season), new(0, 470), Bough.Height, order: 16);
                OrderScene.Fill(stage, Rigs.Animal(Pictures.Get("bug"), 170), new(-40, -190), 170, [.. Enumerable.Range(1, round.Count)], Holders.Twig, (parent, number) => Food(parent, number, round.Food));
                stage.eater.Node.Add<MN441_Thread>();
            });
    }

    private static OrderStop Food(Node parent, int number, string kind)
    {
        var stop = OrderScene.Stop(parent, number, Whole(kind), Eaten(kind), 220, new(-20, 70));
        (stop.inkLeft, stop.place.Swelling) = (Colors.Ink, 1.3f);
        if (kind == "leaf")
            stop.digit.Style = stop.digit.Style with { Color = Colors.Ink };
        return stop;
    }

    private static Picture Whole(string kind) => Picture.Draw(kind, 230, 220, p =>
    {
        if (kind == "leaf")
        {
            // Light, before trees that are green, too.
            p.Fill(s_leaf, s_lightGreen);
            p.Within(s_leaf, static p => p.Stroke(s_rib, s_green, 8));
            p.Stroke(s_leaf, s_green.Darker(0.3f), 8);
            return;
        }
        p.Fill(Shape.Circle(new(0, -6), 92), kind == "apple" ? s_red : Color.Rgb(0x5B6BD0));
        p.Fill(Shape.Ellipse(Rect.Around(new(-40, 34), new(46, 66))), Color.White.WithAlpha(0.35f));
        Stalk(p);
    });

    /// <summary>The rib of a leaf, the core of an apple, the stone of a berry.</summary>
    private static Picture Eaten(string kind) => Picture.Draw($"eaten {kind}", 230, 220, p =>
    {
        if (kind == "leaf")
        {
            p.Stroke(s_rib, s_green.Lighter(0.2f), 12);
            return;
        }
        if (kind == "apple")
        {
            p.Fill(Shape.Draw(static o => o.Move(-62, 74).Curve(-20, 10, -20, -20, -58, -86).Line(58, -86).Curve(20, -20, 20, 10, 62, 74).Close()), Color.Rgb(0xFFF0C9));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 70), new(122, 44))), s_red);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -80), new(114, 40))), s_red);
        }
        else
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 12), new(120, 140))), Color.Rgb(0xC79A6B));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 16), new(104, 122))), Color.Rgb(0xE6C49A));
        }
        Stalk(p);
    });

    private static void Stalk(Painter p) => p.Stroke(Shape.Draw(static o => o.Move(0, 82).Curve(2, 96, 8, 102, 14, 106)), Color.Rgb(0x7A5234), 9);

    private static readonly Color s_green = Color.Rgb(0x5DB84E), s_lightGreen = Color.Rgb(0xD3F08A), s_red = Color.Rgb(0xE8503A);

    private static readonly Shape s_leaf = Shape.Draw(static o => o.Move(-104, -20).Curve(-70, 104, 60, 104, 108, 30).Curve(80, -104, -50, -104, -104, -20).Close());

    private static readonly Shape s_rib = Shape.Draw(static o => o.Move(-110, -30).Curve(-20, 0, 40, 10, 110, 34));
}
