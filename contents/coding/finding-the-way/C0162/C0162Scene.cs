namespace Tovana.Contents.Coding.C0162;

/// <summary>At dinosaur school the child builds roads, and a small dinosaur goes along them while its class looks on.</summary>
public sealed class C0162Scene : PathScene
{
    private static Round[] Rounds =>
    [
        new(Grounds.Lawn.In(Season.Spring), Paving.Soil, new("→→↑"), "red apple", "deciduous tree", C0162_SoundKey.NarLectureIntroduce1St, C0162_SoundKey.NarGuideStageClearAni1St),
        new(Grounds.Sand, Paving.Unpaved, new("↓→→↓"), "soccer ball", "palm tree", C0162_SoundKey.Ball, C0162_SoundKey.NarGuideStageClearAni2Nd),
        new(Grounds.Meadow, Paving.Soil, new("↑→→→↓", Sides.Up | Sides.Down), "watermelon", "deciduous tree", C0162_SoundKey.Melon, C0162_SoundKey.NarGuideStageClearAni1St),
        new(Grounds.Lawn.In(Season.Autumn), Paving.Unpaved, new("→↓→→↑→", Sides.Up | Sides.Down), "drum", "evergreen tree", C0162_SoundKey.Drum, C0162_SoundKey.NarGuideStageClearAni2Nd),
        new(Grounds.Lawn, Paving.Soil, new("→→↓↓→→", Sides.Left | Sides.Up, Sides.Right | Sides.Down), "trophy", "palm tree", C0162_SoundKey.Cup, C0162_SoundKey.NarLectureClear1St),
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
                stage.Watchers(Animals.Get("plated dinosaur"), Animals.Get("crested dinosaur"), Animals.Get("quick dinosaur"));
                stage.Around((Pictures.Get(round.Tree), 230));
                stage.Around((Pictures.Get("rock"), 70), (Pictures.Get("herb"), 90));
                stage.Pawn<C0162PawnController>(Animals.Get("dinosaur"));
                stage.Goal(Pictures.Get(round.Goal));
                // What can be eaten is gone then.
                stage.goal.stays = round.Goal is "soccer ball" or "drum" or "trophy";
                stage.Guide(Cast.Bimo);
                (stage.welcome, stage.task, stage.clear) = (C0162_SoundKey.Welcome, round.Task, round.Clear);
            });
    }

    private sealed record Round(Backdrop Ground, Paving Paving, Way Way, string Goal, string Tree, string Task, string Clear);
}
