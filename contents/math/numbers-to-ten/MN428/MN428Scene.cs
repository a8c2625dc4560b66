using static Tovana.Contents.Math.MN428.Scripts.MN428_SoundKey;

namespace Tovana.Contents.Math.MN428;

/// <summary>Four long rows: a toy railway to ten, a road to twenty, bulbs from eleven on, and clouds.</summary>
[SoundsOf(typeof(LostRow))]
public sealed class MN428Scene : Lecture
{
    public override IEnumerable<int> Numbers => Enumerable.Range(1, 20);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x9FD8E8));
        scene.Stage<DrivenRowStage>(static stage =>
        {
            new LostRow(Backdrops.ToyRoom, 1, Line(10, -250), [2, 4, 5, 7, 9], static _ => s_plank, new(stage_start_nar, stage1_dropSuccess, stage1_dropFail, stage1_train) { Travel = stage1_train }) { Ink = Color.White }.AddTo(stage);
            stage.runner = stage.Node.Figure(Vehicles.Get("train"), new(0, -210), 0.9f, order: 30);
            stage.chimney = new(stage.runner.LocalBounds.Right * 0.62f, stage.runner.LocalBounds.Top);
        });
        scene.Stage<DrivenRowStage>(static stage =>
        {
            new LostRow(Backdrops.Road.In(Season.Spring), 1, Line(20, -290), [3, 8, 12, 15, 18], static _ => s_stone, new(stage_start_nar_2, stage2_dropSuccess, stage2_dropFail, stage2_carPass)).AddTo(stage);
            stage.runner = stage.Node.Figure(Vehicles.Get("fire engine"), new(0, -280), 0.8f, order: 30);
            stage.runner.Seat(Cast.Rudov);
        });
        scene.Stage<LightsStage>(static stage =>
        {
            var lights = Wave(10, static x => (MathF.Cos(x / 320) * 70) + 40);
            new LostRow(Backdrops.Park.In(Season.Winter).At(Daytime.Night), 11, lights, [12, 13, 15, 18, 19], Bulbs.Get, new(stage_start_nar_3, stage3_bulb, stage3_glitch, stage3_blink)) { Ink = Color.White }.AddTo(stage);
            stage.Node.Picture(Wire(lights), default, Backdrop.Height, order: 1);
            var snow = stage.Node.Effect(Particles.Snow, "snow");
            (snow.PlaysAtOnce, snow.SortingLayer) = (true, SortingLayers.Object);
            snow.Node.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, 1), new(0, -60)));
        });
        scene.Stage<MobilesStage>(static stage =>
        {
            new LostRow(Backdrops.Sky, 1, Wave(10, static x => (MathF.Sin(x / 260) * 90) - 70), [1, 3, 6, 8, 10], static _ => s_cloud, new(stage_start_nar_4, stage4_twinkle, stage4_crying, stage4_mobilteTwinkle)).AddTo(stage);
            stage.AddClouds(y: 270);
        });
    }

    private static Vector2[] Line(int count, float y) => LostRow.Line(count, new(-330, y), 215);

    private static Vector2[] Wave(int count, Func<float, float> height) => [.. Line(count, 0).Select(place => place with { Y = height(place.X) })];

    /// <summary>It goes on beyond both ends, over the whole way that the view travels.</summary>
    private static Picture Wire(Vector2[] lights) => Picture.Draw("wire of lights", 3 * Backdrop.Width, Backdrop.Height, p =>
        Bulbs.Wire(p, [.. new[] { lights[0] + new Vector2(-900, 130) }.Concat(lights).Append(lights[^1] + new Vector2(900, 130)).Select(static light => light + new Vector2(0, 18))], Color.Rgb(0x1B1B3A)));

    private static readonly Picture s_plank = Picture.Draw("railway plank", 200, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -5), new(170, 186)), 22), Color.Rgb(0x7A5234));
        p.Fill(Shape.Box(Rect.Around(new(0, 3), new(170, 180)), 22), Color.Rgb(0xA5713F));
        foreach (var y in new[] { -66, 66 })
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(200, 20))), Color.Rgb(0xC3C9D6));
    });

    private static readonly Picture s_stone = Picture.Draw("road stone", 200, 200, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -5), new(188, 176)), 56), Color.Rgb(0xB08C2E));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), new(188, 172)), 56), Color.Rgb(0xFFD24A));
    });

    private static readonly Picture s_cloud = Picture.Draw("number cloud", 220, 200, static p =>
    {
        // With an edge all round: it also lies on white.
        foreach (var (lift, edge, color) in new[] { (-8f, 0f, Color.Rgb(0xA9C6E8)), (0f, 0f, Color.Rgb(0xA9C6E8)), (0f, 5f, Color.White) })
            foreach (var (x, y, r) in new[] { (-62f, -20f, 48f), (62f, -20f, 48f), (0f, 22f, 72f), (0f, -30f, 56f) })
                p.Fill(Shape.Circle(new(x, y + lift), r - edge), color);
    });
}
