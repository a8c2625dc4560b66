/*
 * Sets up the five rounds of the toy game from one table. Build makes an LS410Stage from each row
 * of s_rounds, with its place, table, friend, closed present and spoken keys, and AddToy then lays
 * the cut toy where the present stands. The stage plays the round by itself with what it is given
 * here. Its OnCreate switches off the friend, the present, the shadow and the puzzle, so each of
 * them has to be set for every round.
 */
namespace Tovana.Contents.Logic.LS410;

/// <summary>Five places with a table, on which a toy is built.</summary>
public sealed class LS410Scene : Lecture
{
    /// <summary>
    /// Pictures are placed by their middle, so half the height is added to Standing to put the
    /// lower edge there: the present sits at -200 + 165 = -35.
    /// </summary>
    private const float TableEdge = -150, Standing = TableEdge - 50, BoxHeight = 330, Miss = 50;

    private static readonly Vector2 s_hero = new(-480, -225), s_pieces = new(0, -375);

    private static readonly Color s_shadow = Color.Rgb(0xB4B8C4);

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Bathroom, 0xF2B5C8, Cast.Vezo, Toys.Duck, [1, 2, 0], Colors.Blue,
            LS410_SoundKey.duck_hello, LS410_SoundKey.duck_broken, LS410_SoundKey.duck_task, LS410_SoundKey.duck_whole, LS410_SoundKey.duck_thanks),
        new(Backdrops.ToyRoom, 0xE2B47C, Cast.Vezez, Toys.Robot, [2, 0, 3, 1], Colors.Green,
            LS410_SoundKey.robot_hello, LS410_SoundKey.robot_broken, LS410_SoundKey.robot_task, LS410_SoundKey.robot_whole),
        new(Backdrops.RailwayStation.In(Season.Autumn), 0xC98F5E, Cast.Dozo, Toys.Train, [3, 0, 1, 2], Colors.Purple,
            LS410_SoundKey.train_hello, LS410_SoundKey.train_broken, LS410_SoundKey.train_task, LS410_SoundKey.train_whole),
        new(Backdrops.Garden, 0xA9D3C0, Cast.Zerodavi, Toys.House, [3, 1, 2, 0, 4], Colors.Pink,
            LS410_SoundKey.house_hello, LS410_SoundKey.house_broken, LS410_SoundKey.house_task, LS410_SoundKey.house_whole),
        new(Backdrops.Mountainside.In(Season.Winter).At(Daytime.Night), 0x8A7BB5, Cast.Bimo, Toys.Rocket, [3, 0, 4, 1, 2], Colors.Red,
            LS410_SoundKey.rocket_hello, LS410_SoundKey.rocket_broken, LS410_SoundKey.rocket_task, LS410_SoundKey.rocket_whole, LS410_SoundKey.rocket_thanks),
    ];

    /// <summary>What a present throws on the table.</summary>
    private static Picture Shadow { get; } = Picture.Draw("shadow of a present", BoxHeight * 1.2f, 46, static p =>
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(BoxHeight * 1.2f, 46))), Colors.Ink.WithAlpha(0.22f)));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3A8));
        foreach (var round in s_rounds)
            scene.Stage<LS410Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                // The order 10 lies between the friend (5) and the present (24 and 25), so the
                // friend can rise from behind the table while the present stands on it.
                stage.Node.AddTabletop(Color.Rgb(round.Table), order: 10, TableEdge);
                stage.hero = stage.Node.Figure(round.Friend, s_hero, 1.25f, order: 5);
                stage.box = stage.Node.Picture(Things.Gift(round.Paper), new(150, Standing + (BoxHeight / 2)), BoxHeight, order: 25).Node;
                stage.boxShadow = stage.Node.Picture(Shadow, new(150, Standing), order: 24).Node;
                AddToy(stage, round);
                // The first one also tells what it is all about.
                (stage.useFirstGuide, stage.records) = round == s_rounds[0] ? (true, 2) : (false, 1);
                (stage.helloKey, stage.brokenKey, stage.taskKey, stage.wholeKey, stage.thanksKey) = (round.Hello, round.Broken, round.Task, round.Whole, round.Thanks);
            });
    }

    /// <summary>
    /// A gap whose middle lies within the bounds of another cut gets a trigger area 100 larger each
    /// way. In the house these are the door and the window, both inside the wall: the window's 110
    /// by 110 becomes 210 by 210. A cut contains its own middle, hence the check for another one.
    /// </summary>
    private static void AddToy(LS410Stage stage, Round round)
    {
        var toy = round.Toy;
        stage.toy = toy;
        // The stage looks up a piece's name and hint here by the piece's number, so this must
        // follow the same Loose as the puzzle. For the duck, [1, 2, 0] gives head, beak, body.
        stage.parts = [.. round.Loose.Select(i => toy.Parts[i])];
        stage.Puzzle(toy.Picture, new(150, Standing + (toy.Picture.Size.Y / 2)), toy.Cuts, round.Loose, s_pieces);
        stage.puzzle.ColorGaps(s_shadow);
        // Whoever just misses the window in the wall doesn't mean the wall.
        foreach (var (gap, cut) in stage.puzzle.gaps.Zip(toy.Cuts))
            if (toy.Cuts.Any(other => other != cut && other.Bounds.Contains(cut.Bounds.Center)))
                gap.Node.Add<BoxCollider>(area => (area.Size, area.IsTrigger) = (cut.Bounds.Size + new Vector2(2 * Miss), true));
    }

    /// <summary>
    /// Loose holds indices into Toy.Parts, one for each piece. Without Thanks the stage lets the
    /// friend call out for joy instead of speaking.
    /// </summary>
    private sealed record Round(
        Backdrop Where, uint Table, SkeletonData Friend, BuiltPicture Toy, int[] Loose, Color Paper, string Hello, string Broken, string Task, string Whole, string Thanks = "");
}
