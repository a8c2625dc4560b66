namespace Tovana.Contents.Logic.LS411;

/// <summary>Five places with a table: a friend behind it, a board with a fruit, and a juice machine.</summary>
public sealed class LS411Scene : Lecture
{
    private const float TableEdge = -165, Standing = TableEdge - 45, BoardWidth = 540, BoardHeight = 540, TrayWidth = 1460, TrayHeight = 276;

    private static readonly Vector2 s_hero = new(-530, -225), s_machine = new(540, Standing), s_fruit = new(30, 85), s_pieces = new(0, -385);

    private static readonly Color s_shadow = Color.Rgb(0xB9A58F);

    private static Round[] Rounds =>
    [
        new(Backdrops.Beach, 0xF0C77E, Cast.Dozo, Fruits.Watermelon, [1, 0], Colors.Green, 0xF2635B,
            LS411_SoundKey.melon_broken, LS411_SoundKey.melon_task, LS411_SoundKey.melon_whole, LS411_SoundKey.melon_drink, LS411_SoundKey.melon_hello, LS411_SoundKey.melon_wink),
        new(Backdrops.Kitchen, 0xE2B47C, Cast.Vezez, Fruits.Kiwi, [2, 0, 1], Colors.Orange, 0x9BD04A,
            LS411_SoundKey.kiwi_broken, LS411_SoundKey.kiwi_task, LS411_SoundKey.kiwi_whole, LS411_SoundKey.kiwi_drink),
        new(Backdrops.Garden.In(Season.Spring), 0xA9D3C0, Cast.Vezo, Fruits.Carrot, [2, 0, 1], Colors.Blue, 0xFF9233,
            LS411_SoundKey.carrot_broken, LS411_SoundKey.carrot_task, LS411_SoundKey.carrot_whole, LS411_SoundKey.carrot_drink),
        new(Backdrops.AmusementPark.At(Daytime.Evening), 0xC98F5E, Cast.Bimo, Fruits.Pineapple, [3, 0, 2, 1], Colors.Red, 0xFFD24A,
            LS411_SoundKey.pine_broken, LS411_SoundKey.pine_task, LS411_SoundKey.pine_whole, LS411_SoundKey.pine_drink),
        new(Backdrops.Orchard.In(Season.Autumn), 0xB78AD0, Cast.Zerodavi, Fruits.Grapes, [2, 4, 0, 3, 1], Colors.Yellow, 0x8E5BD0,
            LS411_SoundKey.grape_broken, LS411_SoundKey.grape_task, LS411_SoundKey.grape_whole, LS411_SoundKey.grape_drink, Wink: LS411_SoundKey.grape_wink),
    ];

    /// <summary>A board to cut fruit on. It leans behind the fruit.</summary>
    private static Picture Board { get; } = Picture.Draw("chopping board", BoardWidth, BoardHeight, static p =>
    {
        p.Solid(Craft.Box(0, 0, BoardWidth, BoardHeight, 46), Color.Rgb(0xEBCB9B), 16);
        for (var y = -200; y <= 220; y += 70)
            p.Fill(Craft.Box(y % 140 == 0 ? -60 : 50, y, 330, 5, 2), Color.Rgb(0xDDB67E));
    });

    /// <summary>The loose shapes lie on it.</summary>
    private static Picture Tray { get; } = Picture.Draw("tray of shapes", TrayWidth, TrayHeight, static p =>
    {
        p.Solid(Craft.Box(0, 0, TrayWidth - 8, TrayHeight - 8, 46), Color.Rgb(0xF7EFE2), 12);
        p.Fill(Craft.Box(0, 0, TrayWidth - 52, TrayHeight - 52, 30), Color.Rgb(0xE9DCC8));
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC2A8));
        foreach (var round in Rounds)
            scene.Stage<LS411Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.Node.AddTabletop(Color.Rgb(round.Table), order: 10, TableEdge);
                stage.Node.Picture(Board, s_fruit with { Y = Standing + (BoardHeight / 2) }, BoardHeight, order: 12);
                stage.stageClear = new Node("juice", stage.Node).Add<LS411StageClear>(clear =>
                {
                    clear.hero = stage.Node.Figure(round.Friend, s_hero, 1.25f, order: 5);
                    clear.machine = JuiceMachine.Add(stage.Node, s_machine, round.Machine, taps: 2, order: 21);
                    clear.juice = Color.Rgb(round.Juice);
                });
                stage.traySet = stage.Node.Picture(Tray, s_pieces, order: 15).Node;
                stage.parts = [.. round.Loose.Select(i => round.Fruit.Parts[i])];
                stage.Puzzle(round.Fruit.Picture, s_fruit, round.Fruit.Cuts, round.Loose, s_pieces);
                stage.puzzle.ColorGaps(s_shadow);
                stage.useFirstGuide = round.Fruit == Fruits.Watermelon;
                (stage.helloKey, stage.brokenKey, stage.taskKey, stage.wholeKey) = (round.Hello, round.Broken, round.Task, round.Whole);
                (stage.drinkKey, stage.winkKey) = (round.Drink, round.Wink);
            });
    }

    private sealed record Round(
        Backdrop Where, uint Table, SkeletonData Friend, BuiltPicture Fruit, int[] Loose, Color Machine, uint Juice,
        string Broken, string Task, string Whole, string Drink, string Hello = "", string Wink = "");
}
