using static Tovana.Contents.Math.MN619.Scripts.MN619_SoundKey;

namespace Tovana.Contents.Math.MN619;

/// <summary>Three long rows of two-digit numbers: a race track, the lights of a tall fir, and stars that hang on clouds.</summary>
[SoundsOf(typeof(LostRow))]
public sealed class MN619Scene : Lecture
{
    private const float TreeTop = 1250, TreeStep = 100;

    public override IEnumerable<int> Numbers => Enumerable.Range(11, 40);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6B26B));
        scene.Stage<DrivenRowStage>(static stage =>
        {
            stage.isShownEachTime = true;
            new LostRow(Backdrops.RaceTrack, 26, LostRow.Line(25, new(-380, -300), 165), [28, 31, 34, 37, 45], static _ => s_plate, new(stage_start_nar, stage2_dropSuccess, stage2_dropFail, stage2_carPass))
            {
                TileHeight = 165,
                Ink = Color.White,
            }.AddTo(stage);
            stage.runner = stage.Node.Figure(Rigs.Vehicle(Pictures.Get("racing car"), 560), new(0, -500), order: 30);
        });
        scene.Stage<LightsStage>(static stage =>
        {
            stage.isShownEachTime = true;
            new LostRow(Backdrops.SnowField.At(Daytime.Night), 11, [.. Enumerable.Range(0, 15).Select(OnTree)], [12, 15, 18, 21, 24], Bulbs.Get, new(stage_start_nar_2, stage3_bulb, stage3_glitch, stage3_blink))
            {
                TileHeight = 150,
                Ink = Color.White,
            }.AddTo(stage);
            stage.Node.Picture(FirTree.Draw([.. stage.numbers.Select(static number => number.Node.LocalPosition.AsVector2())]), new(0, FirTree.MiddleY), FirTree.Height, order: 1);
            stage.crown = 170;
            var snow = stage.Node.Effect(Particles.Snow, "snow");
            (snow.PlaysAtOnce, snow.SortingLayer) = (true, SortingLayers.Object);
            snow.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, 1), new(0, -60)));
        });
        scene.Stage<MobilesStage>(static stage =>
        {
            stage.isShownEachTime = true;
            new LostRow(Backdrops.Sky.At(Daytime.Evening), 26, [.. Enumerable.Range(0, 15).Select(static i => new Vector2(-330 + (i * 190), i % 2 == 0 ? -60 : -230))], [27, 29, 32, 35, 39], Star, new(stage_start_nar_3, stage4_twinkle, stage4_crying, stage4_mobilteTwinkle)).AddTo(stage);
            stage.AddClouds(y: 270);
        });
    }

    /// <summary>The lights wind down the tree, in bows that grow.</summary>
    private static Vector2 OnTree(int i) => new(MathF.Sin(i * MathF.PI / 2) * (110 + (i * 16)), TreeTop - (i * TreeStep));

    private static Picture Star(int number) => Picture.Draw($"hanging star {number % 4}", 200, 200, p =>
    {
        var color = new[] { Colors.Yellow, Color.Rgb(0xFFB3C9), Color.Rgb(0x9FE3D0), Color.Rgb(0xBFD0FF) }[number % 4];
        p.Stroke(Shape.Star(5, 84, 54), color.Darker(0.12f), 26);
        p.Fill(Shape.Star(5, 90, 60), color);
    });

    private static readonly Picture s_plate = Picture.Draw("plate of a race track", 200, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -6), new(190, 184)), 24), Color.Rgb(0x2C4C9A));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(190, 180)), 24), Color.Rgb(0x4573D9));
        foreach (var y in new[] { -78, 86 })
            for (var i = 0; i < 8; i++)
                p.Fill(Shape.Box(Rect.Around(new(-70 + (i * 20), y), new(20, 12))), i % 2 == 0 ? Color.White : Colors.Ink);
    });
}
