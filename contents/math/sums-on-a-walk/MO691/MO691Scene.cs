using Tovana.Contents.Math.MO691.Scripts;

namespace Tovana.Contents.Math.MO691;

/// <summary>Posts from nought to ten. A kangaroo has to hop back to her baby, each time with fewer numbers to see.</summary>
public sealed class MO691Scene : SumHopsScene
{
    private const float LineY = -70, MotherHeight = 270, BabyHeight = 150;

    private static readonly int[] s_all = [.. Enumerable.Range(0, 11)];

    private static readonly RowLook s_posts = new(static _ => Post(), Apart: 300, Landing: new(112, -112), Hops: Colors.Purple);

    private static readonly (string Sum, int[] Known, Backdrop Place)[] s_rounds =
    [
        ("9 - 3 = 6", s_all, Backdrops.Pasture),
        ("10 - 4 = 6", s_all, Backdrops.Park.In(Season.Spring)),
        ("10 - 6 = 4", [10, 5, 0], Backdrops.Orchard),
        ("9 - 8 = 1", [10, 5, 0], Backdrops.CropField.In(Season.Autumn)),
        ("10 - 10 = 0", [10], Backdrops.Pasture.At(Daytime.Evening)),
    ];

    protected override IEnumerable<string> Solved => s_rounds.Select(static round => round.Sum);

    protected override void Build()
    {
        var kangaroo = Rigs.Animal(Pictures.Get("kangaroo"), MotherHeight);
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF5B56B));
        foreach (var round in s_rounds)
            scene.Stage<MO691_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node).Follow();
                stage.AddSum(round.Sum, s_posts, LineY, IslandHero.Add(stage.Node, kangaroo, MotherHeight), stage.Node.ButtonBelow(Colors.Red), more: 2, most: 10);
                stage.islands.ShowOnly(round.Known);
                var post = stage.islands[stage.To];
                // Whoever touches the baby means the post beside which it sits.
                post.Node.Area(new(340, 300), new(-66, -40));
                stage.baby = stage.Node.Figure(kangaroo, new(post.Node.Position.X - 128, post.Landing.Position.Y), BabyHeight / MotherHeight, order: 39);
                stage.particle = stage.Node.Effect(Particles.Hearts, order: 70);
            });
    }

    /// <summary>A wooden post with room for a number.</summary>
    private static Picture Post() => Picture.Draw("numbered post", 200, 340, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -150), new(130, 30))), Colors.Ink.WithAlpha(0.18f));
        p.Fill(Shape.Box(Rect.Around(new(0, -60), new(54, 190)), 14), Color.Rgb(0x9A6638));
        p.Fill(Shape.Box(Rect.Around(new(0, -46), new(184, 148)), 30), Color.Rgb(0xB57A43));
        p.Fill(Shape.Box(Rect.Around(new(0, -40), new(184, 142)), 30), Color.Rgb(0xF0CB93));
        p.Stroke(Shape.Box(Rect.Around(new(0, -40), new(156, 114)), 20), Color.Rgb(0xDDAE70), 6);
    });
}
