/*
 * Builds five stages in which a toy box lets out two blocks and the child finds what they make.
 * Build takes one row of s_rounds at a time and places the board, the blocks, the hero, a closed
 * and an open box, the finished thing and the bench with the answers. The first form of a row
 * gives both the blocks and the finished thing. After LayOut, s_reasons is searched for wrong
 * answers that need words of their own.
 */
namespace Tovana.Contents.Logic.LS407;

/// <summary>A toy box travels about, and lets out two blocks in each place.</summary>
[SoundsOf(typeof(JoiningStage))]
public sealed class LS407Scene : Lecture
{
    /// <summary>
    /// Three answers make a bench 3 * 280 = 840 wide around x = 0. Four make it 1120 wide, and
    /// moved by BesideHero it begins at 70 - 560 = -490, to the right of the hero at -622.
    /// </summary>
    private const float Ground = -300, Feet = -330, BenchFoot = -525, BenchHeight = 50, Apart = 280, ThingHeight = 370, BoxHeight = 250, BesideHero = 70;

    /// <summary>
    /// The box is placed by its middle, so half its height is added to the ground: -300 + 125 =
    /// -175.
    /// </summary>
    private static readonly Vector2 s_board = new(0, 110), s_boardSize = new(700, 400), s_box = new(600, Ground + (BoxHeight / 2));

    /// <summary>The first form is what the blocks make.</summary>
    private static readonly (Backdrop Where, Action<Painter> Details, Color First, Color Second, JoinedForm[] Forms, string Hi, string Look, string Fail, string Smile)[] s_rounds =
    [
        (Backdrops.ToyRoom, Blocks.HouseDetails, Colors.Red, Colors.Yellow, [Blocks.House, Blocks.Mushroom, Blocks.Fish],
            LS407_SoundKey.hi_0, LS407_SoundKey.look_0, LS407_SoundKey.fail_0, LS407_SoundKey.smile_0),
        (Backdrops.Kitchen, Blocks.ConeDetails, Colors.Pink, Colors.Orange, [Blocks.IceCream, Blocks.House, Blocks.Mushroom],
            LS407_SoundKey.hi_1, LS407_SoundKey.look_1, LS407_SoundKey.fail_1, LS407_SoundKey.smile_1),
        (Backdrops.Beach, Blocks.BoatDetails, Colors.Yellow, Colors.Blue, [Blocks.Boat, Blocks.Tree, Blocks.Diamond],
            LS407_SoundKey.hi_2, LS407_SoundKey.look_2, LS407_SoundKey.fail_2, LS407_SoundKey.smile_2),
        (Backdrops.Bathroom, Blocks.FishDetails, Colors.Orange, Colors.Purple, [Blocks.Fish, Blocks.Arrow, Blocks.Boat, Blocks.IceCream],
            LS407_SoundKey.hi_3, LS407_SoundKey.look_3, LS407_SoundKey.fail_3, LS407_SoundKey.smile_3),
        (Backdrops.Park.In(Season.Spring), Blocks.TreeDetails, Colors.Green, Colors.Brown, [Blocks.Tree, Blocks.Fish, Blocks.Arrow, Blocks.Mushroom],
            LS407_SoundKey.hi_4, LS407_SoundKey.look_4, LS407_SoundKey.fail_4, LS407_SoundKey.smile_4),
    ];

    /// <summary>Where another form is nearly right, and what is wrong with it: a mushroom stands on a stem like a tree, and a diamond is as wide as a boat.</summary>
    private static readonly (JoinedForm Whole, JoinedForm Other, string Why)[] s_reasons =
    [
        (Blocks.House, Blocks.Mushroom, LS407_SoundKey.dome_0),
        (Blocks.IceCream, Blocks.Mushroom, LS407_SoundKey.stem_1),
        (Blocks.Boat, Blocks.Diamond, LS407_SoundKey.flat_2),
        (Blocks.Fish, Blocks.IceCream, LS407_SoundKey.cone_3),
        (Blocks.Tree, Blocks.Mushroom, LS407_SoundKey.dome_0),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3D0));
        foreach (var round in s_rounds)
            scene.Stage<LS407_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                // The margin is added twice, for above and below, so that the board itself keeps
                // its height of 400.
                stage.Node.Picture(Things.Board(s_boardSize.X, s_boardSize.Y), s_board, s_boardSize.Y + (2 * Things.ShadowMargin), order: 10).OnPostsFrom(Ground);
                // Block 0 takes First and the other Second, just as Blocks.Whole colours them, so
                // the colours stay when the real thing takes their place.
                stage.parts = TwoParts.Add(stage.Node, round.Forms[0], s_board, (parent, shape, i) => Blocks.Add(parent, shape, i == 0 ? round.First : round.Second));
                stage.hero = stage.Node.Figure(Cast.Vovev, new(-622, Feet), order: 30);
                stage.toyBox = stage.Node.Picture(Things.Chest(), s_box, BoxHeight, order: 30).Node;
                // It has the place and height of the closed box, so that switching from one to the
                // other looks like a lid that opens.
                stage.openBox = stage.Node.Picture(Things.Chest(isOpen: true), s_box, BoxHeight, order: 30).Node;
                // It shares its middle with the blocks and lies one order above them.
                stage.mergedPuzzle = stage.Node.Picture(Blocks.Whole(round.Forms[0], round.First, round.Second, round.Details), s_board, ThingHeight, order: 61).Node;
                // A long row begins to the right of the hero's feet.
                var top = Bench.Add(stage.Node, new(round.Forms.Length > 3 ? BesideHero : 0, BenchFoot), new(round.Forms.Length * Apart, BenchHeight), Colors.Wood, order: 35);
                // The loop below needs the choices in the order of Forms, as it takes the index of
                // a form for that of its choice: the mushroom of the ice cream round is at 2. A
                // form in s_reasons that its round lacks would give -1 and fail.
                stage.LayOut(round.Forms, top, Apart);
                foreach (var (_, form, why) in s_reasons.Where(reason => reason.Whole == round.Forms[0]))
                    stage.reasons[stage.choices[Array.IndexOf(round.Forms, form)]] = why;
                (stage.hi, stage.look, stage.fail, stage.smile) = (round.Hi, round.Look, round.Fail, round.Smile);
            });
    }
}
