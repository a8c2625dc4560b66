namespace Tovana.Contents.Coding.C0461;

/// <summary>Vovev waters thirsty sprouts. The child builds the path, and wherever he has gone it grows.</summary>
public sealed class C0461Scene : PathScene
{
    private static Round[] Rounds =>
    [
        new(new("→→→"), "tulip", C0461_SoundKey.NarLectureIntroduce1St, C0461_SoundKey.GuideStage1Clear),
        new(new("→↓→→"), "sunflower", C0461_SoundKey.Second, C0461_SoundKey.GuideStage2Clear),
        new(new("↓→→→↑", Sides.Up | Sides.Down), "hibiscus", C0461_SoundKey.Third, C0461_SoundKey.GuideStage3Clear),
        new(new("→↑↑→→→", Sides.Left | Sides.Down), "rose", C0461_SoundKey.Fourth, C0461_SoundKey.GuideStage4Clear),
        new(new("↑→→↓→→", Sides.Up | Sides.Down, Sides.Left | Sides.Up), "cherry blossom", C0461_SoundKey.Fifth, C0461_SoundKey.GuideStage5Clear),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xE6D2B2));
        foreach (var round in Rounds)
            scene.Stage<C0461PlayStage>(stage =>
            {
                Grounds.Sand.AddTo(stage.Node);
                stage.Road(round.Way, Paving.Unpaved);
                stage.Watchers(Animals.Get("turtle"), Animals.Get("mouse"));
                stage.Around((Pictures.Get("cactus"), 200), (Pictures.Get("deciduous tree"), 240));
                stage.Around((Pictures.Get("rock"), 70), (Pictures.Get("herb"), 90));
                stage.Pawn(Cast.Vovev);
                stage.pawn.figure!.Hold(Things.WateringCan());
                (stage.pawn.moving, stage.pawn.leaves) = (C0461_SoundKey.PawnWalk1St, true);
                stage.trail = SproutTrail.Add(stage.Node);
                stage.pawn.Take(stage.trail.Node, SproutTrail.Behind);
                stage.Goal(Pictures.Get("seedling"));
                stage.goal.stays = true;
                stage.flower = Pictures.Get(round.Flower);
                stage.Guide(Cast.Zerodavi);
                (stage.task, stage.clear) = (round.Task, round.Clear);
            });
    }

    private sealed record Round(Way Way, string Flower, string Task, string Clear);
}
