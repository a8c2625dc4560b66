/*
 * Builds five map stages, in which a way of lily pads leads to a friend's house, and a closing
 * stage in which the rainbow is painted. Build goes through s_trips and takes the home with the
 * same index, so both lists need the same order and length. For a map, the tiles and the pawn come
 * first, because AddHouse reads the last tile and the trail hangs on the pawn. AddHouse,
 * AddRainbow and AddLake then fill in the fields that C0564_CodingStage uses when the fairy
 * arrives.
 */
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0564;

/// <summary>The rainbow over a lake is white. A fairy fetches paint from friends who live on islets, and the child leads her over lily pads to their houses.</summary>
public sealed class C0564Scene : CodingScene
{
    private const int HouseOrder = 15;
    private const float HouseWidth = 520, RainbowHeight = 530;

    /// <summary>Where the rainbow stands on the map, and the paint that it gets.</summary>
    private static readonly Vector2 s_rainbow = new(-592, 402);

    /// <summary>Where it stands when all see it from the shore.</summary>
    private static readonly Vector2 s_sky = new(0, 150);

    private static readonly SkeletonData s_clover = Cast.Of(Guests.LookOf("fairy") with { Name = "clover fairy", Hat = Clover });

    /// <summary>
    /// Is worked out when it is asked for, so s_clover may use it although it stands higher up; a
    /// stored value would still be unset then.
    /// </summary>
    private static Picture Clover => Picture.Draw("clover in the hair", 130, 130, static p => p.Draw(Pictures.Get("four leaf clover"), Rect.Around(new(0, -12), new(104))));

    /// <summary>
    /// The index of a home also sets the place of its paint pot and of its house in the last stage.
    /// Both count from i - 2, which centres five homes, so another number of homes needs another
    /// middle there.
    /// </summary>
    private static readonly IReadOnlyList<Home> s_homes =
    [
        new(Colors.Red, Fairy("boy", "red boy", Colors.Red)) { Watchers = [Cast.Vezo, Animals.Get("frog")] },
        new(Colors.Orange, Fairy("grandfather", "orange man", Colors.Orange)) { Watchers = [Animals.Get("duck"), Cast.Vezo] },
        new(Colors.Yellow, Fairy("grandmother", "yellow woman", Colors.Yellow)) { Watchers = [Cast.Vezo, Animals.Get("mouse")] },
        new(Colors.Blue, Fairy("child", "blue boy", Colors.Blue)) { Watchers = [Animals.Get("turtle"), Cast.Vezo] },
        new(Colors.Purple, Fairy("mother", "purple woman", Colors.Purple)) { Watchers = [Cast.Vezo, Animals.Get("frog")] },
    ];

    /// <summary>
    /// Way is what the tiles are laid from. Repeat(3, Up, Left) makes six steps out of one block,
    /// and the last trip makes 4 + 3 + 5 = 12 steps out of three.
    /// </summary>
    private static readonly (IReadOnlyList<ScriptStep> Way, string Task, string Clear, (string, string) Greeting)[] s_trips =
    [
        ([Right, Right, Right], C0564_SoundKey.kr_c0564_mini_01, C0564_SoundKey.kr_c0564_mini_03, (C0564_SoundKey.C0562GoalFairyGreet1Stage, C0564_SoundKey.C0562PawnGreet1Stage)),
        ([Up, Left, Left], C0564_SoundKey.Orange, C0564_SoundKey.kr_c0564_mini_04, (C0564_SoundKey.C0562GoalFairyGreet2Stage, C0564_SoundKey.C0562PawnGreet2Stage)),
        ([ScriptStep.Repeat(4, Right)], C0564_SoundKey.Yellow, C0564_SoundKey.kr_c0564_mini_05, (C0564_SoundKey.C0562GoalFairyGreet3Stage, C0564_SoundKey.C0562PawnGreet3Stage)),
        ([ScriptStep.Repeat(3, Up, Left)], C0564_SoundKey.Blue, C0564_SoundKey.kr_c0564_mini_06, (C0564_SoundKey.C0562GoalFairyGreet4Stage, C0564_SoundKey.C0562PawnGreet4Stage)),
        ([ScriptStep.Repeat(4, Left), ScriptStep.Repeat(3, Up), ScriptStep.Repeat(5, Right)], C0564_SoundKey.Purple, C0564_SoundKey.kr_c0564_mini_07, (C0564_SoundKey.C0562GoalFairyGreet5Stage, C0564_SoundKey.C0562PawnGreet5Stage)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x8FD3EE));
        foreach (var (i, trip) in s_trips.Index())
            scene.Stage<C0564_CodingStage>(stage =>
            {
                Grounds.Lake.AddTo(stage.Node);
                // The split of the leaf turns with the sides of its tile: a value of 2 gives 94
                // degrees. The tiles have to exist before the loop below and before AddHouse.
                stage.AddTiles(sides => LakePictures.Pad((int)sides * 47, s_homes[i].Color), trip.Way);
                // The stage looks up this component on its tiles to sink a pad that she leaves and
                // to raise it on a reset, so no tile may go without.
                foreach (var tile in stage.tiles)
                    tile.Node.Add<LilyPad>();
                stage.AddPawn(s_clover);
                stage.pawn.flies = true;
                stage.trail = stage.pawn.Node.Effect(Particles.FairyDust, "trail", new(0, 60));
                AddHouse(stage, s_homes[i]);
                AddRainbow(stage, i);
                AddLake(stage, s_homes[i]);
                // The first two ways are plain arrows. From the third on they are written with
                // Repeat, so the block for it is offered from i = 2.
                stage.AddCoding([.. TileWalkStage.Arrows(Left, Right, Up, Down), .. i < 2 ? [] : new[] { BlockKind.Repeat() }]);
                stage.AddHint();
                (stage.task, stage.clear, stage.greeting) = (trip.Task, trip.Clear, trip.Greeting);
                (stage.showsHand, stage.showsArrows, stage.showsWayPastEmptyFrames) = (i == 0, true, true);
                // True for a way of exactly one block, which fits the third and the fourth trip: a
                // single Repeat holds the whole way.
                stage.praisesFrame = trip.Way is [_];
                // Whoever counts every step here finds a number that is twice too big.
                if (trip.Task == C0564_SoundKey.Blue)
                    (stage.numberTooBig, stage.numberTooSmall) = (C0564_SoundKey.TooManyStairs, C0564_SoundKey.StairsMissing);
            });
        scene.Stage<C0564_OutroStage>(static stage =>
        {
            Backdrops.Meadow.In(Season.Spring).AddTo(stage.Node);
            stage.Node.Picture(LakePictures.Shore, new(0, -190), order: 2);
            stage.Node.Picture(WhiteRainbow.White, s_sky, RainbowHeight, order: 3);
            // Has the same place and height as the white one and lies one order above it, so the
            // colours cover the white bands exactly as the share grows.
            stage.rainbow = SideFill.Add(stage.Node, WhiteRainbow.Painted, s_sky, RainbowHeight, order: 4);
            foreach (var (i, home) in s_homes.Index())
                HouseOn(stage.Node, home, new((i - 2) * 230, -170 - (i % 2 * 50)), 150);
            stage.fairy = stage.Node.Figure(s_clover, new(-420, -190), 0.7f, order: 30);
            stage.fairy.Hold(Pictures.Get("magic wand"));
            stage.trail = stage.fairy.Node.Effect(Particles.FairyDust, "trail", new(0, 100));
            // Five friends and Vezo make six. Their x runs -600, -400, -200, 200, 400, 600, and
            // the gap in the middle is where the fairy lands at the end. Those with an odd index
            // stand 24 higher and one order further back.
            stage.friends = [.. s_homes.Select(static home => home.Friend).Append(Cast.Vezo).Select((friend, i) => stage.Node.Figure(friend, new((i < 3 ? i - 3 : i - 2) * 200, -500 + (i % 2 * 24)), 0.7f, order: 24 - (i % 2)))];
        });
    }

    /// <summary>Somebody with wings who wears one colour.</summary>
    private static SkeletonData Fairy(string guest, string name, Color color) =>
        Cast.Of(Guests.LookOf(guest) with { Name = name, Shirt = color, Trousers = color.Darker(0.25f), Tail = Tail.Wings });

    private static void AddHouse(C0564_CodingStage stage, Home home)
    {
        // Moves the house a little away from the last tile, to whichever side it lies on, and
        // down: with a cell of 100 that is 14 sideways and 33 down.
        var at = stage.Beside + (new Vector2(stage.Beside.X > stage.tiles[^1].Node.Position.X ? 0.14f : -0.14f, -0.33f) * stage.Cell);
        (stage.goal, stage.door) = HouseOn(stage.Node, home, at, stage.Cell * 1.22f);
        // The stage shows the node of the tile map on its card, so the house has to hang there to
        // be seen with the way.
        stage.goal.SetParent(stage.tileMap.Node);
        stage.friendFairy = stage.Node.Figure(home.Friend, default, order: 29, height: stage.Cell * 0.95f);
        // Gives the friend her place, as she was made at the origin. Arrive lets her out through
        // the same door later.
        stage.door.Put(stage.friendFairy);
        stage.paint = Things.PaintPot(home.Color);
        stage.Keep(new(at.X - (stage.Cell * 0.64f), at.Y - (stage.Cell * 0.5f), stage.Cell * 1.28f, stage.Cell * 1.6f));
    }

    /// <summary>On an islet of its own.</summary>
    private static (Node Islet, Doorway Door) HouseOn(Node lake, Home home, Vector2 at, float width)
    {
        var islet = new Node("home", lake) { LocalPosition = new(at, 0) };
        islet.Picture(LakePictures.Islet, new(0, -width * 0.06f), width * 0.76f, order: 5);
        var (house, door) = Cottage.Add(islet, default, HouseOrder, home.Color, home.Color.Darker(0.2f));
        // Brings a house that is drawn 520 wide to the width asked for: 150 gives a scale of about
        // 0.29.
        house.LocalScale = new(width / HouseWidth);
        return (islet, door);
    }

    /// <summary>With the paint that has been fetched so far.</summary>
    private static void AddRainbow(C0564_CodingStage stage, int fetched)
    {
        stage.Node.Picture(WhiteRainbow.OnMap, s_rainbow, 130, order: 3);
        // The pots stand 46 apart below the rainbow, from -92 to 92 around its middle. One more
        // than the number fetched is taken, so there is at least one even on the first trip.
        var pots = s_homes.Select(static (home, i) => (Things.PaintPot(home.Color), new Vector2(s_rainbow.X + ((i - 2) * 46), s_rainbow.Y - 92)))
            .Take(fetched + 1).Select(pot => stage.Node.Picture(pot.Item1, pot.Item2, 52, order: 4).Node).ToArray();
        // The last pot is the one for this trip. The stage hides it at the start and shows it when
        // the paint arrives, while those before it stay in sight.
        stage.pot = pots[^1];
        // Goes with s_rainbow: -722 + 130 is its x of -592. If the rainbow moves, this area has to
        // move too.
        stage.Keep(new(-722, 296, 260, 200));
    }

    private static void AddLake(C0564_CodingStage stage, Home home)
    {
        Carp.Add(stage.Node, new(-60, 40), new(560, 230));
        // The negative reach starts this carp on the left, at 120 - 480 = -360, and from there it
        // goes up first, so it swims against the other two.
        Carp.Add(stage.Node, new(120, -170), new(-480, 260));
        Carp.Add(stage.Node, new(-250, -320), new(330, 130));
        // A raft takes the place of a watcher who is already there and lies one order behind, so
        // it is seen under the feet.
        foreach (var watcher in stage.Watchers(home.Watchers))
            stage.Node.Picture(LakePictures.Raft, watcher.Node.Position.AsVector2(), 74, order: watcher.SortingOrder - 1);
        stage.Around((LakePictures.Reeds, 230), (LakePictures.Lily(home.Color), 130), (LakePictures.Reeds, 190), (LakePictures.Lily(Color.White), 110));
        // They are seen when the blocks have gone.
        foreach (var (i, at) in new Vector2[] { new(-430, -330), new(-110, -440), new(210, -320), new(480, -450) }.Index())
            stage.Node.Picture(LakePictures.Lily(i % 2 == 0 ? home.Color : Color.White), at, 110 - (i * 8), order: 1);
        stage.Strew((LakePictures.Lily(home.Color), 64), (LakePictures.Raft, 40), (LakePictures.Lily(Color.White), 56));
    }

    /// <summary>A house in one colour, and who lives there.</summary>
    private sealed record Home(Color Color, SkeletonData Friend)
    {
        public required IReadOnlyList<SkeletonData> Watchers { get; init; }
    }
}
