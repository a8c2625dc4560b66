using Tovana.Contents.Logic.LR406.Scripts;

namespace Tovana.Contents.Logic.LR406;

/// <summary>Five juice bars side by side. The wrong juice differs from the right one in its colour, or only in its glass.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LR406Scene : Lecture
{
    private const float BarTop = -130, MachineAt = 205, SetsApart = 460, TrayAt = -480, ChoicesApart = 220, SlideSeconds = 1.7f;

    private static readonly Color s_brown = Color.Rgb(0x9A6238), s_green = Color.Rgb(0x7CC043), s_orange = Color.Rgb(0xFF9A2E), s_red = Color.Rgb(0xE8443A), s_violet = Color.Rgb(0x8E5BD0), s_pink = Color.Rgb(0xFF8FB6);

    /// <summary>The last juice of each set is the one that is missing.</summary>
    private static readonly (Backdrop Where, Color Machine, Juice[] Set, Juice Other, string Question, string Wrong, string Right)[] s_bars =
    [
        (Backdrops.Beach, Colors.Purple, [new(GlassShape.Straight, s_red), new(GlassShape.Tapered, s_orange), new(GlassShape.Round, s_green)], new(GlassShape.Round, s_violet),
            LR406_SoundKey.narr_1, LR406_SoundKey.wrong_1, LR406_SoundKey.right_1),
        (Backdrops.Cafe, Colors.Blue, [new(GlassShape.Round, s_orange), new(GlassShape.Straight, s_violet), new(GlassShape.Tapered, s_pink)], new(GlassShape.Round, s_pink),
            LR406_SoundKey.question_2, LR406_SoundKey.wrong_2, LR406_SoundKey.right_2),
        (Backdrops.Orchard, Colors.Red, [new(GlassShape.Tapered, s_green), new(GlassShape.Round, s_green), new(GlassShape.Straight, s_red)], new(GlassShape.Straight, s_green),
            LR406_SoundKey.question_3, LR406_SoundKey.wrong_3, LR406_SoundKey.right_3),
        (Backdrops.AmusementPark, Colors.Green, [new(GlassShape.Straight, s_brown), new(GlassShape.Tapered, s_brown), new(GlassShape.Round, s_orange)], new(GlassShape.Tapered, s_orange),
            LR406_SoundKey.question_4, LR406_SoundKey.wrong_4, LR406_SoundKey.right_4),
        (Backdrops.Street.At(Daytime.Evening), Colors.Orange, [new(GlassShape.Round, s_violet), new(GlassShape.Tapered, s_red), new(GlassShape.Round, s_pink)], new(GlassShape.Straight, s_pink),
            LR406_SoundKey.question_5, LR406_SoundKey.wrong_5, LR406_SoundKey.right_5),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Slides(SlideSeconds);
        foreach (var (i, bar) in s_bars.Index())
            scene.Stage<LR406_Stage>(stage =>
            {
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                bar.Where.AddTo(stage.Node);
                stage.Node.Picture(s_bar, new(0, BarTop - 190), order: 8);
                stage.Node.Picture(s_rail, new(0, MachineAt + 10), order: 9);
                var machine = Things.JuiceMachine(bar.Machine);
                stage.machine = stage.Node.Picture(machine, new(-SetsApart, MachineAt), order: 30).Node;
                stage.juices = bar.Set;
                stage.sets = [.. Arrange.Row(3, SetsApart).Select(set => Glasses(stage.Node, bar.Set, set.X))];
                stage.mark = stage.Node.Picture(Things.Gap(120, 170), new(SetsApart + Things.TapsApart, BarTop + 90), 170, order: 11).Node;
                var tray = Things.Tray(560, bar.Machine);
                stage.tray = stage.Node.Picture(tray, new(0, TrayAt), order: 12).Node;
                stage.choices = [.. new[] { bar.Set[^1], bar.Other }.Zip(Arrange.Row(2, ChoicesApart), (juice, at) => Choice(stage.tray, juice, new(at.X, 14)))];
                stage.answers = [stage.choices[0]];
                stage.useShuffle = true;
                (stage.question, stage.wrong, stage.right) = (bar.Question, bar.Wrong, bar.Right);
            });
    }

    private static MeasuringGlass[] Glasses(Node stage, Juice[] set, float x) =>
        [.. set.Zip(Arrange.Row(set.Length, Things.TapsApart), (juice, at) => juice.AddGlass(stage, new(x + at.X, BarTop), order: 20))];

    private static Node Choice(Node tray, Juice juice, Vector2 at)
    {
        var glass = juice.AddGlass(tray, at, order: 40);
        glass.Hold(1, juice.Color);
        return glass.Node;
    }

    private static readonly Picture s_bar = Picture.Draw("juice bar", Backdrop.Width, 460, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, 460))), Color.Rgb(0xC98A54));
        for (var x = -1200; x < 1200; x += 120)
            p.Fill(Shape.Box(new(x, -230, 8, 400)), Color.Rgb(0xB5763F));
        p.Fill(Shape.Box(new(-1200, 150, 2400, 55)), Color.Rgb(0xEBC08A));
        p.Fill(Shape.Box(new(-1200, 138, 2400, 14)), Color.Rgb(0x9C6232));
    });

    private static readonly Picture s_rail = Picture.Draw("rail of the juice machine", Backdrop.Width, 26, static p => p.Fill(Shape.Box(Rect.Around(default, new(Backdrop.Width, 22))), Colors.Steel));
}
