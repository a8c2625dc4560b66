using Tovana.Contents.Math.MM625.Scripts;

namespace Tovana.Contents.Math.MM625;

/// <summary>Two animals race, and a tape along the track tells who got farther.</summary>
public sealed class MM625Scene : Lecture
{
    private const float Start = -560, Part = 118, UpperLane = -105, LowerLane = -262, TapeY = -335, TapeWidth = 96;
    private const int Parts = 10;

    private static Round[] Rounds =>
    [
        new(Backdrops.Park, Color.Rgb(0xD9805F), MM625_SoundKey.kr_mm625_na2_01, MM625_SoundKey.kr_mm625_na2_04, MM625_SoundKey.kr_mm625_na2_08,
            [new("mouse", 150, 4, MM625_SoundKey.kr_m_na_14_01_02), new("duck", 160, 6, MM625_SoundKey.kr_m_na_16_01_02)]),
        new(Backdrops.Meadow.In(Season.Autumn), Color.Rgb(0xC98A4B), MM625_SoundKey.PigAndRabbit, MM625_SoundKey.kr_mm625_na2_05, MM625_SoundKey.kr_mm625_na2_12,
            [new("pig", 165, 5, MM625_SoundKey.kr_m_na_15_01_02), new("rabbit", 180, 9, MM625_SoundKey.kr_m_na_19_01_02)]),
        new(Backdrops.Beach, Color.Rgb(0xE0B97A), MM625_SoundKey.FrogAndDog, MM625_SoundKey.kr_mm625_na2_05, MM625_SoundKey.kr_mm625_na2_14,
            [new("frog", 140, 3, MM625_SoundKey.kr_m_na_13_01_02), new("dog", 175, 7, MM625_SoundKey.kr_m_na_17_01_02)]),
        new(Backdrops.FarmYard, Color.Rgb(0xB98A66), MM625_SoundKey.CowAndSheep, MM625_SoundKey.kr_mm625_na2_05, MM625_SoundKey.kr_mm625_na2_16,
            [new("cow", 180, 4, MM625_SoundKey.kr_m_na_14_01_02_1), new("sheep", 165, 5, MM625_SoundKey.kr_m_na_15_01_02_1)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC58A));
        foreach (var round in Rounds)
            scene.Stage<MM625_Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                var track = Track(round.Ground);
                stage.Node.Picture(track, new(0, 20 - (track.Size.Y / 2)), order: 2);
                stage.Node.Picture(s_post, new(0, 90), order: 1);
                stage.timer = stage.Node.NumberSign("5", new(0, 250), 170, Colors.Red, order: 3);
                stage.animals = [.. round.Racers.Zip(new[] { UpperLane, LowerLane }, (racer, y) => racer.Add(stage.Node, y))];
                stage.ruler = stage.Node.Ruler(new(Parts, Part) { IsTape = true, Width = TapeWidth, NumberSize = 46 }, new(Start, TapeY), order: 20);
                stage.handle = stage.Node.Rail(new(Start, TapeY - (TapeWidth / 2)), Route.Straight(new Vector3(Start + (Parts * Part), TapeY - (TapeWidth / 2), 0)), s_grip, s_grip.Size.Y, order: 30);
                stage.particle = stage.Node.Effect(Particles.Clear, order: 60);
                (stage.opening, stage.task, stage.closing) = (round.Opening, round.Task, round.Closing);
            });
    }

    private sealed record Round(Backdrop Place, Color Ground, string Opening, string Task, string Closing, Racer[] Racers);

    /// <summary>An animal of this height, and the mark up to which it gets.</summary>
    private sealed record Racer(string Animal, float Height, int Distance, string Result)
    {
        public MM625_Racer Add(Node parent, float y)
        {
            var animal = Animals.Get(Animal);
            return new(parent.Figure(animal, new(Start, y), height: Height, order: y > LowerLane ? 10 : 12), Distance, Result);
        }
    }

    /// <summary>Two lanes, a starting line, and room for the tape before them.</summary>
    private static Picture Track(Color ground) => Picture.Draw($"running track {ground}", Backdrop.Width, 580, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, 580), ground);
        foreach (var y in new[] { 283, 120, -43 })
            p.Fill(Craft.Box(0, y, Backdrop.Width, 10), Color.White.WithAlpha(0.85f));
        p.Fill(Craft.Box(Start, 120, 12, 336), Color.White);
    });

    private static readonly Picture s_post = Picture.Draw("post of the clock", 60, 220, static p => p.Solid(Craft.Box(0, 0, 26, 220, 10), Colors.Steel.Darker(0.2f), 6));

    /// <summary>What one takes to pull the tape.</summary>
    private static readonly Picture s_grip = Picture.Draw("grip of the tape", 150, 150, static p =>
    {
        p.Fill(Shape.Circle(72), Color.White);
        p.Fill(Shape.Circle(62), Colors.Orange);
        p.Fill(Shape.Rounded(6, new(-34, -11), new(6, -11), new(6, -34), new(42, 0), new(6, 34), new(6, 11), new(-34, 11)), Color.White);
    });
}
