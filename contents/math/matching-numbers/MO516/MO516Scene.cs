/*
 * Builds eight stages from four rounds, two for each: first a hook that needs the right fish, then
 * an open and a closed box whose fish make the same whole. Build only places the nodes and fills
 * the stages' fields; the course of play lies in MO516Game1Stage and MO516Game2Stage. Both halves
 * of a round share Whole, but split it by different numbers, Hook and Open. Split writes the sum
 * for the boxes both in Sums and at the end of the second game, so the two texts agree.
 */
using Tovana.Contents.Math.MO516.Scripts;

namespace Tovana.Contents.Math.MO516;

/// <summary>Four times under water and four times ashore, in turn: a fish for the hook, and a closed box with fish.</summary>
[SoundsOf(typeof(FishingStage))]
public sealed class MO516Scene : Lecture
{
    /// <summary>So long one looks at what was found, before the cover comes.</summary>
    internal const float SecondsToCover = 3;

    private const float FishHeight = 96;

    /// <summary>
    /// The pictures below take their size from this while they are initialised, and static fields
    /// are set in the order they are written: moved beneath them, it would still be 0 x 0 when they
    /// are drawn.
    /// </summary>
    private static readonly Vector2 s_box = new(390, 270);
    private static readonly string[] s_ways = ["idle", "swim"];

    /// <summary>
    /// Fish must hold Whole - Hook, as 6 - 2 = 4 is in [4, 3, 5], or no fish fits the hook. Wrong
    /// must not hold Whole - Open, which the stage offers itself: 6 - 5 = 1 comes on top of [2, 3].
    /// </summary>
    private static readonly (int Whole, Backdrop Water, int Hook, int[] Fish, string Card, string WhichFish, Backdrop Shore, int Open, int[] Wrong, string Story, string HowMany)[] s_rounds =
    [
        (6, Backdrops.UnderWater, 2, [4, 3, 5], MO516_SoundKey.Card6, MO516_SoundKey.Fish2_6, Backdrops.Beach, 5, [2, 3], MO516_SoundKey.Open5_6, MO516_SoundKey.Narration10),
        (6, Backdrops.UnderWater.At(Daytime.Evening), 3, [1, 3, 2], MO516_SoundKey.Card6_Again, MO516_SoundKey.Fish3_6, Backdrops.SnowField, 2, [3, 5], MO516_SoundKey.Open2_6, MO516_SoundKey.Hiding),
        (7, Backdrops.UnderWater, 5, [1, 4, 2], MO516_SoundKey.Card7, MO516_SoundKey.Fish5_7, Backdrops.Shop, 3, [5, 2], MO516_SoundKey.Open3_7, MO516_SoundKey.Narration10),
        (7, Backdrops.UnderWater.At(Daytime.Night), 1, [5, 3, 6], MO516_SoundKey.Card7_Again, MO516_SoundKey.Fish1_7, Backdrops.Beach.At(Daytime.Evening), 5, [1, 3], MO516_SoundKey.Open5_7, MO516_SoundKey.Hiding),
    ];

    /// <summary>
    /// One lane for each fish of a round. Zip stops at the shorter list, so a fourth fish would be
    /// left out without an error. The two upper lanes start 400 from the middle and reach 160,
    /// which keeps them away from the hook's x of 0.
    /// </summary>
    private static readonly (string Kind, Vector2 At, float Reach, float Speed)[] s_lanes =
        [("blue fish", new(-400, -80), 160, 72), ("pink fish", new(400, -80), 160, -84), ("green fish", new(0, -350), 380, 96)];

    /// <summary>
    /// Takes in each hook, fish, open and wrong number of s_rounds; the largest is the 6 that hook
    /// 1 needs to make 7.
    /// </summary>
    public override IEnumerable<int> Numbers => Enumerable.Range(1, 6);

    /// <summary>What the right fish makes with its hook, and what is in both boxes.</summary>
    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round => new[] { Formula.Sum(round.Hook, round.Whole - round.Hook), Split(round.Open, round.Whole - round.Open) });

    /// <summary>
    /// Made when the first box asks for it and then kept, so the fish in all boxes share one rig.
    /// </summary>
    private static SkeletonData TropicalFish => field ??= Rigs.Animal(Pictures.Get("tropical fish"), FishHeight);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x6FC3DC));
        foreach (var round in s_rounds)
        {
            scene.Stage<MO516Game1Stage>(stage =>
            {
                round.Water.AddTo(stage.Node);
                (stage.answerNumber, stage.story, stage.task, stage.askedSum) = (round.Whole, round.Card, round.WhichFish, $"{round.Hook} + ? = {round.Whole}");
                // This is where the card ends up: OnCreate remembers the place, then shrinks the
                // card and moves it below the hook until Begin brings it back.
                stage.answerCard = stage.Node.Picture(Things.Card($"{round.Whole}", Colors.Orange, 210, 210), new(-480, 300), 210, order: 15).Node;
                // The stage reads ropeList[0], so there must be a hook here.
                stage.ropeList.Add(MN407Hook.Add(stage.Node, round.Hook, new(0, 190), round.Whole));
                foreach (var (number, lane) in round.Fish.Zip(s_lanes.ExShuffle()))
                    stage.fishList.Add(MN407Fish.Add(stage.Node, lane.Kind, number, lane.At, lane.Reach, lane.Speed, round.Whole));
            });
            scene.Stage<MO516Game2Stage>(stage =>
            {
                round.Shore.AddTo(stage.Node);
                (stage.answerNumber, stage.story, stage.task, stage.open, stage.wrong, stage.askedSum) = (round.Whole, round.Story, round.HowMany, round.Open, round.Wrong, $"{round.Open} + ? = {round.Whole}");
                stage.character = stage.Node.Figure(Cast.Ziri, new(-540, -310), 0.9f, order: 10);
                var bubble = Things.SpeechBubble(230, 195);
                stage.bubbleRoot = stage.Node.Picture(bubble, new(-500, 250), order: 30).Node;
                stage.bubbleRoot.Words($"{round.Whole}", new(0, 4), 120, Color.Rgb(0xE8503A), order: 31);
                // Its x of 125 is the middle between the boxes at -110 and 360. The top reaches y
                // -71 and the boxes' wood goes down to -73, so they seem to stand on it.
                stage.Node.Picture(s_table, new(125, -190), order: 11);
                (stage.basket1, stage.basket2) = (Box(stage.Node, new(-110, 60), round.Open), Box(stage.Node, new(360, 60), round.Whole - round.Open));
                // The lid belongs to the stage and not to the box, because the stage springs up
                // all children of basket2 as fish. Its order lies above the fish (14) and below
                // the sign (26).
                stage.lid = stage.Node.Picture(s_lid, new(360, 60), order: 25).Node;
                Sign(stage.Node, $"{round.Open}", -110);
                stage.questionMark = Sign(stage.Node, "?", 360);
                // Around the sign at y -190 this area goes from -270 to 150, so it also takes in
                // most of the closed box.
                stage.questionMark.Area(new(s_box.X, 420), new(0, 130));
                // Three cards: the hidden number and the two in Wrong.
                stage.buttons = NumberTray.Add(stage.Node, cards: 3);
                stage.clearEffect = stage.Node.Effect(Particles.Bubbles, order: 60);
            });
        }
    }

    internal static string Split(int one, int other) => $"{one + other} = {one} + {other}";

    private static Node Box(Node stage, Vector2 at, int fish)
    {
        var box = stage.Picture(s_water, at, order: 12).Node;
        // More than two fish are set in two rows. Each is lowered by 48, half its height, so that
        // its middle and not its foot is at the place.
        foreach (var place in Arrange.Rows(fish, fish > 2 ? 2 : 1, new(112, 108)))
            box.Figure(TropicalFish, place - new Vector2(0, FishHeight / 2), order: 14).State.Set(0, Game.Current.Random.Pick(s_ways), loop: true);
        return box;
    }

    private static Node Sign(Node stage, string text, float x)
    {
        var sign = stage.Picture(s_sign, new(x, -190), order: 26).Node;
        // The stage later finds this text under the sign and puts the hidden number in place of
        // "?".
        sign.Words(text, new(0, 2), 100, Colors.Ink, order: 27);
        return sign;
    }

    private static readonly Picture s_table = Picture.Draw("table with boxes", 980, 250, static p =>
    {
        foreach (var x in new[] { -440, 440 })
            p.Fill(Shape.Box(Rect.Around(new(x, -14), new(38, 212)), 12), Colors.Wood.Darker(0.35f));
        p.Fill(Shape.Box(Rect.Around(new(0, 94), new(972, 46)), 18), Colors.Wood.Darker(0.25f));
        p.Fill(Shape.Box(Rect.Around(new(0, 102), new(972, 34)), 16), Colors.Wood.Darker(0.1f));
    });

    private static readonly Picture s_water = Picture.Draw("box with water", s_box.X, s_box.Y, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, s_box - new Vector2(4)), 34), Colors.Wood.Darker(0.2f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), s_box - new Vector2(14)), 30), Colors.Wood);
        p.Fill(Shape.Box(Rect.Around(default, s_box - new Vector2(44)), 22), Color.Rgb(0x8FD8F0));
    });

    private static readonly Picture s_lid = Picture.Draw("lid of a box with water", s_box.X + 20, s_box.Y + 16, static p =>
    {
        // At 404 x 280 the lid is larger than the box on all sides, so no water shows; the
        // picture's 286 in height just holds the darker layer, which lies 3 lower.
        var size = s_box + new Vector2(14, 10);
        p.Fill(Shape.Box(Rect.Around(new(0, -3), size), 36), Colors.Wood.Darker(0.3f));
        p.Fill(Shape.Box(Rect.Around(new(0, 4), size - new Vector2(4, 8)), 34), Colors.Wood.Darker(0.08f));
        foreach (var y in new[] { -48, 48 })
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(size.X - 30, 8)), 4), Colors.Wood.Darker(0.22f));
    });

    private static readonly Picture s_sign = Picture.Draw("number of a box with water", 150, 150, static p =>
    {
        p.Fill(Shape.Circle(new(0, -3), 71), Color.Rgb(0xD9992B));
        p.Fill(Shape.Circle(new(0, 2), 69), Color.Rgb(0xFFE08A));
    });
}
