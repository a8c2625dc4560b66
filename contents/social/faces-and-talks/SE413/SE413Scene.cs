/*
 * Builds a lecture of gaze stages: first the rounds at home with the girl, then those in the park
 * with the boy. Build walks the two tables, and each round becomes one SE413_Stage that gets its
 * backdrop, friend, things and sounds there. SetUp does what both friends have in common, and
 * Place turns a Spot into coordinates. The order inside a round carries meaning, because SetUp
 * takes the first thing as the answer.
 */
using Tovana.Contents.Social.SE413.Scripts;

namespace Tovana.Contents.Social.SE413;

/// <summary>A girl in her room and a boy in the park would like something, and only their eyes say what.</summary>
[SoundsOf(typeof(GazeStage))]
public sealed class SE413Scene : Lecture
{
    /// <summary>
    /// OnFloor and OnShelf are the lower edges of a thing, so half of ThingHeight has to be added
    /// to get its middle: -480 + 90 = -390 and 232 + 90 = 322. InTree is already a middle and is
    /// used as it is.
    /// </summary>
    private const float FriendSize = 1.7f, Feet = -470, Aside = 425, ThingHeight = 180, OnFloor = -480, OnShelf = 232, InTree = 235, TreeAt = 540, TreeSize = 1.55f, TreeFoot = -265;

    /// <summary>What she looks at comes first. None of them is ever at the fourth place.</summary>
    private static readonly (Daytime When, (Spot Where, string Thing)[] Things, float Held, string Question, string Thanks)[] s_atHome =
    [
        (Daytime.Day, [(Spot.UpLeft, "teddy bear"), (Spot.UpRight, "drum"), (Spot.DownRight, "locomotive")], 130, SE413_SoundKey.kr_se413_fch_01, SE413_SoundKey.teddy),
        (Daytime.Day, [(Spot.DownRight, "guitar"), (Spot.UpLeft, "trumpet"), (Spot.UpRight, "accordion")], 150, SE413_SoundKey.kr_se413_fch_02, SE413_SoundKey.guitar),
        (Daytime.Evening, [(Spot.UpRight, "crown"), (Spot.UpLeft, "top hat"), (Spot.DownLeft, "womans hat")], 0, SE413_SoundKey.kr_se413_fch_03, SE413_SoundKey.crown),
        (Daytime.Night, [(Spot.DownLeft, "green book"), (Spot.UpRight, "alarm clock"), (Spot.DownRight, "socks")], 100, SE413_SoundKey.kr_se413_fch_04, SE413_SoundKey.book),
    ];

    /// <summary>
    /// Here Held may be null, which makes SE413_Stage.Enjoy turn the animal on the spot and return
    /// before anything flies to the hand. As at home, the first thing is the answer.
    /// </summary>
    private static readonly (Season Season, Daytime When, Tree Tree, (Spot Where, string Thing)[] Things, float? Held, string Question, string Thanks)[] s_inPark =
    [
        (Season.Spring, Daytime.Day, Trees.Cherry, [(Spot.UpRight, "kite"), (Spot.UpLeft, "balloon"), (Spot.DownLeft, "soccer ball"), (Spot.DownRight, "kick scooter")], 150, SE413_SoundKey.kr_se413_ch_01_2, SE413_SoundKey.kite),
        (Season.Summer, Daytime.Day, Trees.Fruit, [(Spot.DownLeft, "watermelon"), (Spot.UpLeft, "cherries"), (Spot.UpRight, "red apple"), (Spot.DownRight, "strawberry")], 110, SE413_SoundKey.kr_se413_ch_02, SE413_SoundKey.melon),
        (Season.Autumn, Daytime.Day, Trees.Fruit, [(Spot.UpLeft, "chipmunk"), (Spot.UpRight, "owl"), (Spot.DownLeft, "snail"), (Spot.DownRight, "hedgehog")], null, SE413_SoundKey.kr_se413_ch_03, SE413_SoundKey.squirrel),
        (Season.Winter, Daytime.Evening, Trees.Bare, [(Spot.DownRight, "flashlight"), (Spot.UpLeft, "red paper lantern"), (Spot.UpRight, "light bulb"), (Spot.DownLeft, "diya lamp")], 100, SE413_SoundKey.kr_se413_ch_04, SE413_SoundKey.torch),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges<SectionStageGroup>(Color.Rgb(0xBFE6E0));
        foreach (var round in s_atHome)
            scene.Stage<SE413_Stage>(stage =>
            {
                Backdrops.EmptyRoom.At(round.When).AddTo(stage.Node);
                // The arrays inside the tuples are compared by reference. That works because round
                // is a copy of a table entry and still points to the same array. The mark lets the
                // change to the boy be told from a change between two of her own moments.
                stage.isLastSection = round == s_atHome[^1];
                SetUp(stage, "girl", round.Things, round.Held, OnShelf + (ThingHeight / 2));
                (stage.question, stage.thanks) = (round.Question, round.Thanks);
                (stage.otherSide, stage.higher, stage.lower) = (SE413_SoundKey.fch_side, SE413_SoundKey.fch_up, SE413_SoundKey.fch_down);
            });
        foreach (var round in s_inPark)
            scene.Stage<SE413_Stage>(stage =>
            {
                Backdrops.Meadow.In(round.Season).At(round.When).AddTo(stage.Node);
                // One tree on each side, at order 5, so that the things (20) and the friend (30)
                // are drawn over them. The way from the foot to the middle grows with the tree,
                // hence Middle times TreeSize.
                foreach (var x in new[] { -TreeAt, TreeAt })
                    stage.Node.Picture(round.Tree.Picture, new Vector2(x, TreeFoot) + (round.Tree.Middle * TreeSize), round.Tree.Picture.Size.Y * TreeSize, order: 5);
                SetUp(stage, "boy", round.Things, round.Held, InTree);
                // The hero exists only after SetUp, so the scarf has to come later.
                if (round.Season == Season.Winter)
                    stage.hero.WearScarf(Colors.Red);
                (stage.question, stage.thanks) = (round.Question, round.Thanks);
                (stage.otherSide, stage.higher, stage.lower) = (SE413_SoundKey.ch_side, SE413_SoundKey.ch_up, SE413_SoundKey.ch_down);
            });
    }

    private static void SetUp(SE413_Stage stage, string friend, (Spot Where, string Thing)[] things, float? held, float up)
    {
        stage.hero = stage.Node.Figure(Guests.Get(friend), new(0, Feet), FriendSize, order: 30);
        stage.held = held;
        stage.narrations = [SE413_SoundKey.kr_se413_na_01];
        // In some plays left and right are changed; what is up in a tree stays there.
        var side = Game.Current.Random.Chance(0.5f) ? 1 : -1;
        // One side is drawn for the whole round, so the things are mirrored together and no two
        // can meet: with -1, a thing at (-425, 322) goes to (425, 322). The order of the things is
        // kept, so choices[0] is still the answer.
        stage.choices = [.. things.Select(thing => stage.Node.Picture(Pictures.Get(thing.Thing), Place(thing.Where, up) * new Vector2(side, 1), ThingHeight, order: 20).Node)];
        stage.answers = [stage.choices[0]];
    }

    /// <summary>
    /// Gives the middle of a thing before any mirroring. With up = 322, UpLeft is (-425, 322) and
    /// DownRight is (425, -390).
    /// </summary>
    private static Vector2 Place(Spot where, float up) =>
        new(where is Spot.UpLeft or Spot.DownLeft ? -Aside : Aside, where is Spot.UpLeft or Spot.UpRight ? up : OnFloor + (ThingHeight / 2));

    /// <summary>Seen from the friend, who stands in the middle.</summary>
    private enum Spot
    {
        UpLeft,
        UpRight,
        DownLeft,
        DownRight,
    }
}
