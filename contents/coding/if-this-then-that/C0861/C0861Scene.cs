namespace Tovana.Contents.Coding.C0861;

/// <summary>Biscuit, a fluffy dog, runs through the park, and the child tells her how to pass whatever stands in her way.</summary>
[SoundsOf(typeof(VoiceTurn))]
public sealed class C0861Scene : Lecture
{
    private const int BimoOrder = 50, CardOrder = 60;
    private const float CardSize = 184, CardsY = -424;

    private static readonly (string Name, string[] Others, Picture Picture, Color Color)[] s_commands =
    [
        (C0861_Stage.Jump, ["hop", "jump over"], CommandPictures.Jump, Colors.Red),
        (C0861_Stage.Zigzag, ["weave", "in and out"], CommandPictures.Zigzag, Colors.Blue),
        (C0861_Stage.Climb, ["climb up", "climb over", "up and over"], CommandPictures.Climb, Colors.Orange),
        (C0861_Stage.GoThrough, ["through", "run through", "tunnel"], CommandPictures.GoThrough, Colors.Purple),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<CommandEntry, ShareData, StageBase>(Code);
        // The way goes on into the farewell.
        var world = scene.Share.Node;
        Backdrops.Park.In(Season.Spring).AddTo(world).Follow();
        var run = DogRun.Add(world, Animals.Get("fluffy dog"));
        var before = BesideCamera(world);
        var bimo = before.Figure(Cast.Bimo, new(-565, -640), order: BimoOrder, height: 510);
        scene.Stage<C0861_Stage>(stage =>
        {
            (stage.main, stage.run, stage.bimo) = (scene.Entry, run, bimo);
            var panel = BesideCamera(stage.Node);
            stage.Understand(panel, new(-310, CardsY), [.. s_commands.Select((command, i) => new SpokenCommand(command.Name,
                panel.Picture(command.Picture.On(Things.Card("", command.Color, CardSize, CardSize), new(CardSize * 0.84f)), new(-70 + (i * 205), CardsY), order: CardOrder).Node, command.Others))]);
            ListeningEar.Add(panel, stage.choice, new(-170, 50), tail: -0.7f, CardOrder);
        });
        scene.Stage<C0861_Farewell>(stage => (stage.run, stage.bimo, stage.records) = (run, bimo, 0));
    }

    /// <summary>What hangs below it goes along with the camera.</summary>
    private static Node BesideCamera(Node parent) => new Node("beside the camera", parent).Add<AtEdge>().Node;
}
