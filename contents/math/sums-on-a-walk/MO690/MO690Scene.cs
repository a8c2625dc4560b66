namespace Tovana.Contents.Math.MO690;

/// <summary>A wolf has frightened the sheep. Four friends take away, and bring them home one by one.</summary>
public sealed class MO690Scene : SumWalkScene
{
    protected override void Build()
    {
        var game = Begin(new()
        {
            Signs = "-",
            VariesOnes = true,
            Color = Color.Rgb(0x6E8FE0),
            Place = Backdrops.FarmYard,
            Way = Pasture,
            Friends = [Cast.Bimo, Cast.Dozo, Cast.Zerodavi, Cast.Vovev],
            Hello = MO690_SoundKey.kr_mo690_na_03,
            Task = MO690_SoundKey.kr_mo690_na_04,
            GreetsTogether = true,
        });
        game.intro.goodbye = MO690_SoundKey.kr_mo690_na_05;
        (game.stageGameController.guestAtJump, game.stageGameController.guestAtBump) = (Animals.Get("sheep"), Animals.Get("wolf"));
        (game.stageGameController.jumpSound, game.stageGameController.bumpSound) = (MO690_SoundKey.kr_mo690_sheep, MO690_SoundKey.kr_mo690_wolf);
        BringHome(game.result.clearRoot);
    }

    protected override MO671_Intro AddIntro(MO671_ShareData game)
    {
        var (story, stage) = (game.Node.Add<MO690_Stage>(), game.stageGameController.Node);
        story._wolf = stage.Figure(Animals.Get("wolf"), new(1150, -360), 1.2f, order: 60, looksLeft: true);
        story._sheep = [.. new[] { (-560, -300), (-250, -380), (60, -310) }.Select((at, i) => stage.Figure(Animals.Get("sheep"), new(at.Item1, at.Item2), order: 50 + i))];
        return story;
    }

    /// <summary>The sheep that have been found stand before their friends.</summary>
    private static void BringHome(Node winners)
    {
        foreach (var x in new[] { -680, 0, 680 })
            winners.Figure(Animals.Get("sheep"), new(x, -440), 0.8f, order: 20).State.Set(0, "jump", loop: true);
    }

    private static WalkPlace Pasture => new(Backdrops.FarmYard, Color.Rgb(0x8CCB5E), Color.Rgb(0xEBD3A0))
    {
        Mark = Picture.Draw("pebbles", 120, 50, static p =>
        {
            foreach (var (x, size) in new[] { (-36, 26f), (0, 18), (34, 30) })
                p.Fill(Shape.Ellipse(Rect.Around(new(x, x / 5f), new(size, size * 0.7f))), Color.Rgb(0xC9AE7C));
        }),
        Beside = [(Pictures.Get("sunflower"), 90), (Fence, 84), (Pictures.Get("blossom"), 54), (Fence, 84), (Pictures.Get("deciduous tree"), 180), (Fence, 84)],
        Hurdles = [Fence, Pictures.Get("bucket"), Pictures.Get("basket"), Pictures.Get("wood")],
        Goal = (Pictures.Get("house with garden"), 260),
    };

    private static Picture Fence => field ??= Picture.Draw("fence", 260, 150, static p =>
    {
        foreach (var y in new[] { 20, -28 })
            p.Solid(Craft.Box(0, y, 250, 24, 8), Colors.Wood, 5);
        foreach (var x in new[] { -90, 0, 90 })
            p.Solid(Craft.Box(x, 0, 32, 140, 12), Colors.Wood.Lighter(0.15f), 6);
    });
}
