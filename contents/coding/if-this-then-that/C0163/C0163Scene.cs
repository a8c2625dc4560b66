namespace Tovana.Contents.Coding.C0163;

/// <summary>A dinosaur in the wild does what the child tells her. A little one watches, and does the same.</summary>
[SoundsOf(typeof(VoiceTurn))]
public sealed class C0163Scene : Lecture
{
    private const int DinosaurOrder = 20, CardOrder = 60;
    private const float CardSize = 184, CardsY = -424;

    private static readonly (string Name, string[] Others, string Pose, float Share, Color Color)[] s_commands =
    [
        (C0163_Stage.Stand, ["stand", "get up"], "idle", 0, Colors.Green),
        (C0163_Stage.Sit, ["sit"], "sit", 0, Colors.Yellow),
        (C0163_Stage.Lie, ["lie", "lay down"], "lie", 0, Colors.Purple),
        (C0163_Stage.Jump, ["hop", "jump up"], "jump", 0.4f, Colors.Orange),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<CommandEntry, ShareData, StageBase>(Code);
        // All of it stays for the farewell.
        var world = scene.Share.Node;
        Backdrops.DinosaurLand.AddTo(world);
        var big = Animals.Get("dinosaur");
        var (dinosaur, little) = (Dinosaur.Add(world, big, new(-70, -275), 1.08f, DinosaurOrder), Dinosaur.Add(world, Animals.Get("crested dinosaur"), new(385, -295), 0.6f, DinosaurOrder + 2, isHeard: false));
        var bimo = world.Figure(Cast.Bimo, new(-575, -330), order: DinosaurOrder + 4, height: 400);
        scene.Stage<C0163_Stage>(stage =>
        {
            (stage.main, stage.dinosaur, stage.little, stage.bimo) = (scene.Entry, dinosaur, little, bimo);
            stage.Understand(stage.Node, new(-440, CardsY), [.. s_commands.Select((command, i) => new SpokenCommand(command.Name,
                stage.Node.Picture(big.ToPicture(command.Pose, command.Share).OnCard(command.Color, CardSize, CardSize), new(5 + (i * 205), CardsY), order: CardOrder).Node, command.Others))]);
            stage.choice.closesCards = true;
            stage.choice.sentences = ["please {0}", "{0} please", "can you {0}", "dinosaur {0}"];
            stage.ear = ListeningEar.Add(stage.Node, stage.choice, new(250, 250), tail: -0.7f, DinosaurOrder + 10).Node;
        });
        scene.Stage<C0163_Farewell>(stage => (stage.dinosaur, stage.little, stage.bimo, stage.records) = (dinosaur, little, bimo, 0));
    }
}
