namespace Tovana.Contents.Coding.C0763;

/// <summary>A fashion show: the child lays the catwalk, and a model goes for the thing that its clothes still lack.</summary>
public sealed class C0763Scene : PathScene
{
    private static readonly (Way Way, string Task)[] s_rounds =
    [
        (new("↓→→"), C0763_SoundKey.C0763_NarGuide),
        (new("→↑→→"), C0763_SoundKey.Hat),
        (new("→→↓→→", Sides.Up | Sides.Down), C0763_SoundKey.Umbrella),
        (new("↑→→→↓↓", Sides.Left | Sides.Up), C0763_SoundKey.Flowers),
        (new("→→↑↑→→", Sides.Left | Sides.Down, Sides.Up | Sides.Right), C0763_SoundKey.Crown),
    ];

    private static readonly string[] s_praises = [C0763_SoundKey.ZeroDaviStageClear1, C0763_SoundKey.ZeroDaviStageClear2, C0763_SoundKey.ZeroDaviStageClear3];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x4B3D80));
        string[] praises = [.. s_praises.ExShuffle()];
        foreach (var (i, ((way, task), outfit)) in s_rounds.Zip(Outfit.All).Index())
            scene.Stage<ShowPlayStage>(stage =>
            {
                stage.Hall(Grounds.Hall, Color.Rgb(0xDB95C9));
                stage.Road(way, Paving.Carpet);
                stage.Pawn<C0763PawnController>(outfit.Model, 190);
                ((C0763PawnController)stage.pawn).dress = outfit.Complete;
                stage.Goal(Pictures.Get(outfit.Thing));
                stage.Guide(Cast.Zerodavi);
                // None is heard twice in a row.
                (stage.welcome, stage.task, stage.clear) = (C0763_SoundKey.Welcome, task, praises[i % praises.Length]);
                stage.cheers = [C0763_SoundKey.C0763_OutroClap, C0763_SoundKey.C0763_OutroShutter];
            });
        scene.Stage<C0763LectureOutroStage>(static stage =>
        {
            Backdrops.Stage.AddTo(stage.Node);
            stage.Node.Picture(Things.Podium(), new(0, -230), order: 2);
            // The queen stands in the middle, and the friend comes forward beside her. The umbrella has room at the edge.
            foreach (var (outfit, x) in Outfit.All.Zip([-500, -265, 500, 265, 0]))
            {
                var model = stage.Node.Figure(outfit.Model, new(x, -150 - (MathF.Abs(x) * 0.06f)), order: 4, height: 400);
                outfit.Complete(model);
                stage.models.Add(model);
            }
            stage.spotlights = ShowLight.Add(stage.Node, order: 3);
            stage.pong = stage.Node.Figure(Cast.Zerodavi, new(-132, -230), order: 20);
        });
    }
}
