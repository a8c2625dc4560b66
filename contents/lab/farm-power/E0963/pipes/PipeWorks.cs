namespace Tovana.Contents.Exp.E0963;

/// <summary>The pipes in the tank of the gas factory, and the tank around them.</summary>
internal static class PipeWorks
{
    private const int Pipes = 10, Glass = 30, Wall = 50, Buttons = 60;
    private const float Ground = -400;

    private static readonly Vector2[] s_first = [new(-510, 350), new(-510, 130), new(-250, 130), new(-250, -270)],
        s_second = [new(90, 350), new(90, 190), new(-30, 190), new(-30, -90), new(190, -90), new(190, -270)],
        s_empty = [new(440, 350), new(440, -270)];

    public static void Draw(E0963_Stage07 stage)
    {
        stage.records = 2;
        stage.Node.Picture(GasWorks.Hall(Color.Rgb(0xCFE6C4), Ground, new(-880, 60), new(880, 60)), default, order: -1);
        stage.Node.Add<NextMark>();
        EarlyMusic.Add(stage.Node, E0963_SoundKey.BGM001, fadeSeconds: 0);
        var network = stage.network = new Node("pipes", stage.Node);
        network.Picture(PipePictures.Inside, new(-35, 20), order: Pipes - 2);
        List<SpriteRenderer> covers = [];
        foreach (var way in new[] { s_first, s_second, s_empty })
        {
            network.Picture(PipePictures.Back(way, PipePictures.Wide), default, order: Pipes);
            covers.Add(network.Picture(PipePictures.Cover(way, PipePictures.Wide), default, order: Glass - 1));
            network.Picture(PipePictures.Glass(way, PipePictures.Wide), default, order: Glass);
        }
        stage.pipeOutSpriteRenderers = covers;
        var (first, second, empty) = (Join(s_first), Join(s_second), Join(s_empty));
        (stage.pipes, stage.startPipes, stage.emptyPipe) = ([.. first, .. second, .. empty], [first[0], second[0]], empty[0]);
        stage.bubbles = network.Effect(Particles.Bubbles with { Area = new(90, 0), Rate = 22, Colors = [Color.Rgb(0x9CB93A), Color.Rgb(0xB4CC4E)] }, order: Glass + 1);
        stage.fuelTank = BlinkingPart.Add(stage.Node, PipePictures.Tank, new(-35, 20), Wall);
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(640, Ground - 60), order: Wall + 2, height: 300);
        stage.confirmButton = FilmButton.Add(stage.Node, Things.Button(Symbol.Check, Colors.Green, 170), new(630, 60), 170, Scripts.E0963_SoundKey.c0262_01_waterpop, Buttons);
    }

    /// <summary>A pipe for each straight piece, from the first to the last.</summary>
    private static List<E0963_Stage07_PoopPipe> Join(Vector2[] way)
    {
        List<E0963_Stage07_PoopPipe> pipes = [];
        for (var i = way.Length - 1; i > 0; i--)
            pipes.Insert(0, new(way[i - 1], way[i], pipes.FirstOrDefault()));
        return pipes;
    }
}
