/*
 * Builds a stage for each round, with a friend, a washing line and a basket on either side. Each
 * basket belongs to a Group, whose examples show the child the rule and whose things are to be
 * sorted by it. Build hangs both on the line and hands them to the stage with their basket through
 * AddPlace, then marks the examples as only to be looked at. LC604_Stage finds the basket that
 * doesn't want a piece by taking the first one without it, which fits a round of two baskets.
 */
namespace Tovana.Contents.Logic.LC604;

/// <summary>Five washing lines, and two baskets below each of them.</summary>
public sealed class LC604Scene : Lecture
{
    private const float BasketHeight = 300, BasketsAt = -300, BasketsApart = 900, ClothesHeight = 210, SmallHeight = 125, InBasket = 115;

    /// <summary>
    /// In each Group the first list holds the examples and the second the things to sort. The third
    /// round has the same pictures on both sides, so there only the size tells them apart: 210 by
    /// default on the left, SmallHeight, 125, on the right.
    /// </summary>
    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Garden, Cast.Dozo, [LC604_SoundKey.hi_0, LC604_SoundKey.look_0, LC604_SoundKey.question_0, LC604_SoundKey.smile_0],
            new(Colors.Blue, LC604_SoundKey.shirt, [Get("t-shirt"), Get("running shirt")], [Get("t-shirt", Colors.Orange), Get("womans clothes")]),
            new(Colors.Yellow, LC604_SoundKey.trousers, [Get("shorts"), Get("jeans")], [Get("jeans", Colors.Green), Get("shorts", Colors.Red)])),
        new(Backdrops.FarmYard, Cast.Veziz, [LC604_SoundKey.hi_1, LC604_SoundKey.look_1, LC604_SoundKey.question_1, LC604_SoundKey.smile_1],
            new(Colors.Purple, LC604_SoundKey.red, [Get("t-shirt", Colors.Red), Get("shorts", Colors.Red)], [Get("coat", Colors.Red), Get("gloves", Colors.Red)]),
            new(Colors.Orange, LC604_SoundKey.green, [Get("t-shirt", Colors.Green), Get("shorts", Colors.Green)], [Get("dress", Colors.Green), Get("gloves", Colors.Green)])),
        new(Backdrops.Meadow.In(Season.Autumn), Cast.Rudov, [LC604_SoundKey.hi_2, LC604_SoundKey.look_2, LC604_SoundKey.question_2, LC604_SoundKey.smile_2],
            new(Colors.Green, LC604_SoundKey.large, [Get("t-shirt", Colors.Blue), Get("jeans")], [Get("coat"), Get("socks")]),
            new(Colors.Pink, LC604_SoundKey.small, [Get("t-shirt", Colors.Blue), Get("jeans")], [Get("coat"), Get("socks")], SmallHeight)),
        new(Backdrops.Lido, Cast.Komi, [LC604_SoundKey.hi_3, LC604_SoundKey.look_3, LC604_SoundKey.question_3, LC604_SoundKey.smile_3],
            new(Colors.Yellow, LC604_SoundKey.summer, [Get("shorts"), Get("running shirt")], [Get("one piece swimsuit"), Get("shorts", Colors.Orange)]),
            new(Colors.Blue, LC604_SoundKey.winter, [Get("coat"), Get("scarf")], [Get("gloves"), Get("coat", Colors.Red)])),
        new(Backdrops.Orchard, Cast.Ziri, [LC604_SoundKey.hi_4, LC604_SoundKey.look_4, LC604_SoundKey.question_4, LC604_SoundKey.smile_4],
            new(Colors.Red, LC604_SoundKey.hands, [Get("gloves", Colors.Red), Get("gloves", Colors.Green)], [Get("gloves", Colors.Yellow), Get("gloves", Colors.Purple)]),
            new(Colors.Green, LC604_SoundKey.feet, [Get("socks"), Get("running shoe")], [Get("socks", Colors.Orange), Get("ballet shoes")])),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3F5));
        foreach (var (where, friend, lines, left, right) in s_rounds)
            scene.Stage<LC604_Stage>(stage =>
            {
                where.AddTo(stage.Node);
                WashingLine.Add(stage.Node, ground: -190);
                // At order 15 the friend stands in front of the washing line at 5 and behind the
                // baskets at 20.
                stage.hero = stage.Node.Figure(friend, new(0, -420), size: 1.1f, order: 15);
                (stage.hi, stage.look, stage.question, stage.smile) = (lines[0], lines[1], lines[2], lines[3]);
                // Both groups draw from one shuffled list of the five places, the left from its
                // start and the right from its end, so they don't meet while they have no more
                // than five things together. With 3, 0, 4, 1, 2 the left gets 3 and 0, the right 2
                // and 1, and place 4 stays free.
                var mixed = Game.Current.Random.Shuffle(Enumerable.Range(0, WashingLine.Places));
                // The examples have fixed places on the side of their basket, 0 and 1 here, 3 and
                // 4 for the right one. The things may be given the same places, as their draw runs
                // over the whole line.
                stage.AddPlace(AddBasket(stage.Node, left, -1), left.Wrong, Hang(stage.Node, left, left.Things, mixed), Hang(stage.Node, left, left.Examples, [0, 1]));
                stage.AddPlace(AddBasket(stage.Node, right, 1), right.Wrong, Hang(stage.Node, right, right.Things, mixed.Reverse()), Hang(stage.Node, right, right.Examples, [3, 4]));
                // This has to come after both calls of AddPlace, because it goes through the
                // places they have added.
                foreach (var example in stage.places.Cast<SortPlace>().SelectMany(static basket => basket.examples))
                    OnlyShown.Add(example, LC604_SoundKey.in_basket);
            });
    }

    /// <summary>
    /// Side is -1 for left and 1 for right, which puts the baskets at -450 and 450.
    /// </summary>
    private static SortBox AddBasket(Node stage, Group group, int side) =>
        SortBox.Add(stage, Vessels.LaundryBasket(group.Basket), new(side * BasketsApart / 2, BasketsAt), BasketHeight, (ClothesHeight, InBasket), order: 20);

    /// <summary>
    /// Zip ends with the shorter list, so two pieces take just the first two places, even when all
    /// five are passed in. A piece without a place would be left out silently.
    /// </summary>
    private static Node[] Hang(Node stage, Group group, Picture[] clothes, IEnumerable<int> places) =>
        [.. clothes.Zip(places, (picture, place) => WashingLine.Hang(stage, picture, place, group.Size))];

    private static Picture Get(string name, Color? color = null) => color is { } paint ? Pictures.Get(name).Tint(paint) : Pictures.Get(name);

    /// <param name="Lines">What the friend says at first, while the examples go in, as the task, and at the end.</param>
    private sealed record Round(Backdrop Where, SkeletonData Friend, string[] Lines, Group Left, Group Right);

    /// <param name="Wrong">What is said when something else is brought here.</param>
    private sealed record Group(Color Basket, string Wrong, Picture[] Examples, Picture[] Things, float Size = ClothesHeight);
}
