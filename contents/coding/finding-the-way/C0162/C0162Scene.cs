using Tovana.Contents.Coding.C0162.Scripts;
using Tovana.Modules.MakePath;

namespace Tovana.Contents.Coding.C0162;

/// <summary>At dinosaur school the child lays roads, and a small dinosaur goes along them.</summary>
public sealed class C0162Scene : PathScene
{
    private static Round[] Rounds =>
    [
        new(Grounds.Lawn.In(Season.Spring), Paving.Soil, new("→→↑"), "red apple", C0162_SoundKey.NarLectureIntroduce1St, C0162_SoundKey.NarGuideStageClearAni1St),
        new(Grounds.Sand, Paving.Unpaved, new("↓→→↓"), "soccer ball", C0162_SoundKey.Ball, C0162_SoundKey.NarGuideStageClearAni2Nd),
        new(Grounds.Meadow, Paving.Soil, new("↑→→→↓", Sides.Up | Sides.Down), "watermelon", C0162_SoundKey.Melon, C0162_SoundKey.NarGuideStageClearAni1St),
        new(Grounds.Lawn.In(Season.Autumn), Paving.Unpaved, new("→↓→→↑→", Sides.Up | Sides.Down), "drum", C0162_SoundKey.Drum, C0162_SoundKey.NarGuideStageClearAni2Nd),
        new(Grounds.Lawn, Paving.Soil, new("→→↓↓→→", Sides.Left | Sides.Up, Sides.Right | Sides.Down), "trophy", C0162_SoundKey.Cup, C0162_SoundKey.NarLectureClear1St),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xCDEBA6));
        foreach (var round in Rounds)
            scene.Stage<MakePathPlayStage>(stage =>
            {
                round.Ground.AddTo(stage.Node);
                stage.Road(round.Way, round.Paving);
                stage.Pawn(Animals.Get("dinosaur"));
                stage.Goal(Pictures.Get(round.Goal));
                stage.Guide(Cast.Bimo);
                (stage.task, stage.clear) = (round.Task, round.Clear);
            });
    }

    private sealed record Round(Backdrop Ground, Paving Paving, Way Way, string Goal, string Task, string Clear);
}
