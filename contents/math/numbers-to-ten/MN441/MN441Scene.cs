using Tovana.Contents.Math.InOrder;
using Tovana.Contents.Math.MN441.Scripts;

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
                (stage.narration, stage.clear, stage.eat, stage.wrong) = (round.Narration, round.Clear, MN441_SoundKey.Eat, MN441_SoundKey.Fail);
                OrderScene.Fill(stage, Rigs.Prop(Pictures.Get("bug"), 170), new(-40, -190), 170, [.. Enumerable.Range(1, round.Count)], Holders.Twig, (parent, number) =>
                    OrderScene.Stop(parent, number, Food(round.Food, isEaten: false), Food(round.Food, isEaten: true), 220, new(-20, 70)));
            });
    }

    private static Picture Food(string kind, bool isEaten) => Picture.Draw($"{kind} {isEaten}", 230, 220, p =>
    {
        var color = kind switch { "leaf" => Color.Rgb(0x5DB84E), "apple" => Color.Rgb(0xE8503A), _ => Color.Rgb(0x5B6BD0) };
        var shape = kind == "leaf"
            ? Shape.Draw(static o => o.Move(-104, -20).Curve(-70, 104, 60, 104, 108, 30).Curve(80, -104, -50, -104, -104, -20).Close())
            : Shape.Circle(new(0, -6), 92);
        if (isEaten)
            shape = shape.Cut(Shape.Circle(new(84, 66), 62)).Cut(Shape.Circle(new(40, 98), 40)).Cut(Shape.Circle(new(-96, -58), 34));
        p.Fill(shape, color.Darker(isEaten ? 0.1f : 0));
        p.Within(shape, p =>
        {
            if (kind == "leaf")
                p.Stroke(Shape.Draw(static o => o.Move(-110, -30).Curve(-20, 0, 40, 10, 110, 34)), color.Lighter(0.35f), 8);
            else
                p.Fill(Shape.Ellipse(Rect.Around(new(-40, 34), new(46, 66))), Color.White.WithAlpha(0.35f));
        });
        if (kind != "leaf")
            p.Stroke(Shape.Draw(static o => o.Move(0, 82).Curve(2, 96, 8, 102, 14, 106)), Color.Rgb(0x7A5234), 9);
    });
}
