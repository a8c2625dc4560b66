namespace Tovana.Contents.Logic.LS409;

/// <summary>Five places in the country side by side. In each stands a frame with a picture of what is behind it, and a blanket with the loose pieces.</summary>
public sealed class LS409Scene : Lecture
{
    private const float Width = 760, Height = 470, FrameEdge = 88, Ground = -80, SlideSeconds = 1.3f;

    private static readonly Vector2 s_picture = new(0, 135), s_pieces = new(0, -385);

    /// <summary>What carries the frame: it ends below it, since one looks through.</summary>
    private static Picture Legs { get; } = Picture.Draw("legs of a frame", 640, 150, static p =>
    {
        foreach (var x in new[] { -300, 300 })
            p.Solid(Craft.Box(x, 0, 30, 150, 8), Colors.Wood.Darker(0.08f), 6);
    });

    private static Round[] Rounds =>
    [
        new(Backdrops.Pasture, 0, Colors.Red, [Sight.Of(Animals.Get("horse"), new(30, Ground), 455)], (3, 2), "wink", default, LS409_SoundKey.ls409_02_horse_01,
            LS409_SoundKey.horse_look, LS409_SoundKey.horse_task, LS409_SoundKey.horse_whole, [(2, LS409_SoundKey.horse_head), (3, LS409_SoundKey.horse_tail)]),
        new(Backdrops.CropField, 0, Colors.Orange,
            [.. Sight.Of(OpenVehicles.FlatWagon(2, Colors.Brown), new(-165, Ground), 0.95f, Hay), new(null, Shaft, new(85, Ground + 52), 1), Sight.Of(Animals.Get("goat"), new(205, Ground), 350)], (3, 2), "walk", new(1700, 0), LS409_SoundKey.ls409_01_wagon,
            LS409_SoundKey.wagon_look, LS409_SoundKey.wagon_task, LS409_SoundKey.wagon_whole, [(5, LS409_SoundKey.wagon_legs), (3, LS409_SoundKey.wagon_wheel), (2, LS409_SoundKey.wagon_head)]),
        new(Backdrops.FarmYard, 0, Colors.Blue, [Sight.Of(Animals.Get("cow"), new(0, Ground), 480)], (3, 2), "eat", default, LS409_SoundKey.ls409_02_eat,
            LS409_SoundKey.cow_look, LS409_SoundKey.cow_task, LS409_SoundKey.cow_whole, [(4, LS409_SoundKey.cow_tummy), (2, LS409_SoundKey.cow_head), (3, LS409_SoundKey.cow_tail)]),
        new(Backdrops.Garden, 0, Colors.Pink, [Sight.Of(Animals.Get("rabbit"), new(20, Ground), 480), new(null, Pictures.Get("butterfly"), new(-110, 215), 0.4f)], (4, 2), "jump", default,
            LS409_SoundKey.ls409_01_grass_02, LS409_SoundKey.rabbit_look, LS409_SoundKey.rabbit_task, LS409_SoundKey.rabbit_whole,
            [(6, LS409_SoundKey.rabbit_paws), (1, LS409_SoundKey.rabbit_butterfly), (5, LS409_SoundKey.rabbit_back), (2, LS409_SoundKey.rabbit_face)]),
        new(Backdrops.Mountainside.At(Daytime.Evening), -230, Colors.Purple, Sight.Of(OpenVehicles.Balloon(1), new(0, Ground), 0.43f, Cast.Bimo), (4, 2), "move", new(660, 110), LS409_SoundKey.ls409_03_whoosh_01,
            LS409_SoundKey.balloon_look, LS409_SoundKey.balloon_task, LS409_SoundKey.balloon_whole,
            [(2, LS409_SoundKey.balloon_top), (5, LS409_SoundKey.balloon_basket), (1, LS409_SoundKey.balloon_top), (6, LS409_SoundKey.balloon_basket)]),
    ];

    private static Picture Hay { get; } = Picture.Draw("hay", 330, 190, static p =>
    {
        var heap = Shape.Draw(static o => o.Move(-165, -95).Curve(-170, 20, -110, 80, -30, 88).Curve(60, 98, 170, 60, 165, -95).Close());
        p.Solid(heap, Color.Rgb(0xF2C14E), 12);
        p.Within(heap, static p =>
        {
            for (var i = 0; i < 34; i++)
            {
                var at = new Vector2(-150 + (i * 67 % 300), -80 + (i * 41 % 160));
                p.Stroke(Shape.Draw(o => o.Move(at.X, at.Y).Line(at.X + 26, at.Y + ((i % 3) - 1) * 14)), Color.Rgb(i % 2 == 0 ? 0xD9A233u : 0xFFE08Au), 5);
            }
        });
    });

    /// <summary>With it the goat draws the wagon.</summary>
    private static Picture Shaft { get; } = Picture.Draw("shaft", 200, 14, static p => p.Fill(Craft.Box(0, 0, 200, 14, 7), Colors.Brown.Darker(0.2f)));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Slides(SlideSeconds);
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<LS409Stage>(stage =>
            {
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                round.Where.AddTo(stage.Node);
                stage.Node.Picture(Blanket(round.Blanket), new(0, -385), 290, order: 16);
                stage.sight = new Node("sight", stage.Node) { LocalPosition = new(round.X, 0, 0) };
                var picture = s_picture with { X = round.X };
                stage.resultCharacter = [.. round.Sights.Select((sight, n) => sight.AddTo(stage.sight, order: 5 + n)).OfType<SkeletonRenderer>()];
                stage.Puzzle(View(round, round.Where.AsSeenFrom(stage.Node)), picture, Jigsaw.Cut(new Vector2(Width, Height), round.Cuts.Columns, round.Cuts.Rows), [.. round.Loose.Select(static piece => piece.Piece)], s_pieces);
                stage.Node.Picture(Things.Frame(Width + FrameEdge, Height + FrameEdge), picture, Height + FrameEdge + (2 * Things.ShadowMargin), order: 26);
                stage.Node.Picture(Legs, new(round.X, -195), order: 15);
                stage.useFirstGuide = i == 0;
                (stage.animationName, stage.way, stage.effectKey) = (round.Animation, round.Way, round.Effect);
                (stage.lookKey, stage.taskKey, stage.wholeKey) = (round.Look, round.Task, round.Whole);
                stage.reasons = [.. round.Loose.Select(static piece => piece.Reason)];
                stage.reasonsBeside.Add(LS409_SoundKey.balloon_basket, LS409_SoundKey.balloon_side);
                stage.reasonsBeside.Add(LS409_SoundKey.balloon_top, LS409_SoundKey.balloon_half);
            });
    }

    /// <summary>What one sees through the frame.</summary>
    private static Picture View(Round round, Backdrop where) => Picture.Draw($"view of the {round.Where}", Width, Height, p =>
        p.Within(Craft.Box(0, 0, Width, Height), p => p.At(-s_picture.X, -s_picture.Y, p =>
        {
            p.Draw(where.ToPicture(), Rect.Around(new(-round.X, 0), new(Backdrop.Width, Backdrop.Height)));
            foreach (var sight in round.Sights)
                sight.Draw(p);
        })));

    private static Picture Blanket(Color color) => Picture.Draw($"blanket {color}", 1460, 290, p =>
    {
        var cloth = Shape.Rounded(18, new(-650, 138), new(650, 138), new(722, -138), new(-722, -138));
        p.Lift(cloth);
        p.Fill(cloth, Colors.Cream);
        p.Within(cloth, p =>
        {
            for (var x = -8; x <= 8; x++)
                p.Fill(Shape.Polygon(new((x * 86) - 21, 138), new((x * 86) + 21, 138), new((x * 96) + 24, -138), new((x * 96) - 24, -138)), color.WithAlpha(0.4f));
            for (var y = -2; y <= 2; y++)
                p.Fill(Craft.Box(0, y * 56, 1460, 27), color.WithAlpha(0.4f));
        });
    });

    private sealed record Round(
        Backdrop Where, float X, Color Blanket, Sight[] Sights, (int Columns, int Rows) Cuts, string Animation, Vector2 Way, string Effect,
        string Look, string Task, string Whole, (int Piece, string Reason)[] Loose);
}
