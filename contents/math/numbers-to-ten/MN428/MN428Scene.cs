using Tovana.Contents.Math.LostNumbers;
using Tovana.Contents.Math.MN428.Scripts;

namespace Tovana.Contents.Math.MN428;

/// <summary>Four long rows: a railway to ten, a road to twenty, bulbs from eleven on, and clouds.</summary>
public sealed class MN428Scene : Lecture
{
    public override IEnumerable<int> Numbers => Enumerable.Range(1, 20);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x9FD8E8));
        scene.Stage<LostNumbersStage>(static stage =>
        {
            (stage.task, stage.right, stage.wrong, stage.finale) = (MN428_SoundKey.stage_start_nar, MN428_SoundKey.stage1_dropSuccess, MN428_SoundKey.stage1_dropFail, MN428_SoundKey.stage1_train);
            LostNumbersScene.Fill(stage, Backdrops.RailwayStation, [.. Enumerable.Range(1, 10)], [2, 4, 5, 7, 9], static _ => s_plank, static _ => -250, Color.White);
            stage.runner = stage.Node.Figure(Vehicles.Get("train"), new(-1500, -210), 0.9f, order: 30);
        });
        scene.Stage<LostNumbersStage>(static stage =>
        {
            (stage.task, stage.right, stage.wrong, stage.finale) = (MN428_SoundKey.stage_start_nar_2, MN428_SoundKey.stage2_dropSuccess, MN428_SoundKey.stage1_dropFail, MN428_SoundKey.stage2_carPass);
            LostNumbersScene.Fill(stage, Backdrops.Road.In(Season.Spring), [.. Enumerable.Range(1, 20)], [3, 8, 12, 15, 18], static _ => s_stone, static _ => -290, Colors.Ink);
            stage.runner = stage.Node.Figure(Vehicles.Get("fire engine"), new(-1500, -280), 0.8f, order: 30);
            stage.runner.Seat(Cast.Rudov);
        });
        scene.Stage<LostNumbersStage>(static stage =>
        {
            (stage.task, stage.right, stage.wrong, stage.finale) = (MN428_SoundKey.stage_start_nar_3, MN428_SoundKey.stage3_bulb, MN428_SoundKey.stage1_dropFail, MN428_SoundKey.stage3_blink);
            LostNumbersScene.Fill(stage, Backdrops.Park.At(Daytime.Night), [.. Enumerable.Range(11, 10)], [12, 13, 15, 18, 19], static number => Bulb(Colors.Eight[number % Colors.Eight.Count]), static x => (MathF.Cos(x / 320) * 70) + 40, Color.White);
        });
        scene.Stage<LostNumbersStage>(static stage =>
        {
            (stage.task, stage.right, stage.wrong, stage.finale) = (MN428_SoundKey.stage_start_nar_4, MN428_SoundKey.stage4_twinkle, MN428_SoundKey.stage1_dropFail, MN428_SoundKey.stage4_mobilteTwinkle);
            LostNumbersScene.Fill(stage, Backdrops.Sky, [.. Enumerable.Range(1, 10)], [1, 3, 6, 8, 10], static _ => s_cloud, static x => MathF.Sin(x / 260) * 120, Colors.Ink);
        });
    }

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
        foreach (var (x, y, r) in new[] { (-62f, -20f, 48f), (62f, -20f, 48f), (0f, 22f, 72f), (0f, -30f, 56f) })
            p.Fill(Shape.Circle(new(x, y), r), Color.White);
    });

    private static Picture Bulb(Color color) => Picture.Draw($"bulb {color}", 190, 200, p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, 80), new(56, 40)), 8), Color.Rgb(0x5A5678));
        p.Shadow(Shape.Circle(new(0, -10), 70), color.WithAlpha(0.8f), 30);
        p.Fill(Shape.Circle(new(0, -10), 78), color);
        p.Fill(Shape.Ellipse(Rect.Around(new(-32, 20), new(30, 44))), Color.White.WithAlpha(0.45f));
    });
}
