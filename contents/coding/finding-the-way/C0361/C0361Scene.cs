namespace Tovana.Contents.Coding.C0361;

/// <summary>The child builds ways through the ice, and an icebreaker with a boat in tow fetches animals from their floes.</summary>
public sealed class C0361Scene : PathScene
{
    private static readonly Color s_eveningIce = Color.Rgb(0xF3D8D3);

    private static Round[] Rounds =>
    [
        new(new("→↓→"), "harp seal", Daytime.Day, C0361_SoundKey.NarLectureIntroduce1St, C0361_SoundKey.GuideStage1Clear),
        new(new("→→↑→"), "reindeer", Daytime.Day, C0361_SoundKey.Reindeer, C0361_SoundKey.GuideStage2Clear),
        new(new("→↓↓→→", Sides.Left | Sides.Up), "polar bear", Daytime.Evening, C0361_SoundKey.Bear, C0361_SoundKey.GuideStage3Clear),
        new(new("→↑→→↓→", Sides.Up | Sides.Down), "snowy owl", Daytime.Evening, C0361_SoundKey.Owl, C0361_SoundKey.GuideStage4Clear),
        new(new("→→↓↓→→", Sides.Left | Sides.Up, Sides.Down | Sides.Right), "dog", Daytime.Day, C0361_SoundKey.Dog, C0361_SoundKey.NarLectureClear1St),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xDDF1FA));
        foreach (var round in Rounds)
            scene.Stage<C0361PlayStage>(stage =>
            {
                Grounds.Snow.At(round.Time).AddTo(stage.Node);
                var lane = round.Time == Daytime.Evening ? Paving.IceLane with { Land = s_eveningIce } : Paving.IceLane;
                stage.Road(round.Way, lane, old: lane, size: 1.3f);
                stage.Watchers(Cast.Veziz, Cast.Dodu);
                stage.Around((Pictures.Get("evergreen tree"), 230), (Pictures.Get("snowman"), 190), (Pictures.Get("evergreen tree"), 170));
                stage.Pawn(ShipsFromAbove.Icebreaker, height: 110);
                stage.boat = stage.Node.Picture(ShipsFromAbove.Boat, default, 195, order: 29).Node;
                stage.pawn.Take(stage.boat, -RoadMap.Cell * 1.3f);
                stage.Goal(Animals.Get(round.Goal), height: 165, isBeside: true);
                stage.Guide(Cast.Vezez);
                stage.guide!.animOutroNarration = "greeting";
                (stage.task, stage.clear) = (round.Task, round.Clear);
            });
    }

    private sealed record Round(Way Way, string Goal, Daytime Time, string Task, string Clear);
}
