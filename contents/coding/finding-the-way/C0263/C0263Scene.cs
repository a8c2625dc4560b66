namespace Tovana.Contents.Coding.C0263;

/// <summary>Vezo goes shopping. The child builds the road to the baker, who dances and looks around until somebody comes.</summary>
public sealed class C0263Scene : PathScene
{
    private const float GoodsHeight = 300, Larger = 1.3f, Height = 150 * Larger;

    private static Round[] Rounds =>
    [
        new(new("→↓→"), "pretzel", C0263_SoundKey.NarLectureIntroduce1St, C0263_SoundKey.GuideStage1Clear),
        new(new("↑→→→"), "croissant", C0263_SoundKey.Croissant, C0263_SoundKey.GuideStage2Clear),
        new(new("→→↓↓→", Sides.Left | Sides.Up), "baguette bread", C0263_SoundKey.Baguette, C0263_SoundKey.GuideStage3Clear),
        new(new("↓→→→↑→", Sides.Up | Sides.Down), "doughnut", C0263_SoundKey.Doughnut, C0263_SoundKey.GuideStage4Clear),
        new(new("→↑→→↓→", Sides.Up | Sides.Down), "unlit birthday cake", C0263_SoundKey.Cake, C0263_SoundKey.NarLectureClear1St),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFBE3C0));
        foreach (var round in Rounds)
            scene.Stage<C0263PlayStage>(stage =>
            {
                Grounds.Meadow.AddTo(stage.Node);
                stage.Road(round.Way, Paving.Soil, size: Larger);
                stage.Watchers(Animals.Get("cat"), Animals.Get("dog"));
                stage.Around((Pictures.Get("house with garden"), 260), (Pictures.Get("convenience store"), 260), (Pictures.Get("deciduous tree"), 230));
                stage.Around((Pictures.Get("potted plant"), 120), (Pictures.Get("bicycle"), 120));
                stage.Pawn(Cast.Vezo, Height);
                stage.pawn.figure!.Hold(Pictures.Get("basket"));
                (stage.pawn.moving, stage.pawn.leaves) = (C0263_SoundKey.PawnWalk1St, true);
                stage.Goal<C0263GoalObjectController>(Guests.Get("shopkeeper"), Height);
                (stage.goods, stage.goodsHeight) = (Pictures.Get(round.Goods), GoodsHeight);
                stage.goal.figure!.Hold(stage.goods, GoodsHeight);
                stage.goal.cheering = C0263_SoundKey.C0263GuideClap;
                stage.Guide(Cast.Dozo);
                (stage.task, stage.clear) = (round.Task, round.Clear);
            });
    }

    private sealed record Round(Way Way, string Goods, string Task, string Clear);
}
