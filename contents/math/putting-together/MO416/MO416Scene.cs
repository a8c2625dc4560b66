/*
 * Builds the cart lecture: one stage for each row of s_rounds, with Bimo, his wish in a bubble and
 * three carts that hold two heaps each. Build shuffles the carts, Cart and Heap put them together,
 * and Wish shows the total of the right one. MO416_Stage later judges a tap by the isRight set
 * here and explains a wrong cart with that cart's own sum.
 */
namespace Tovana.Contents.Math.MO416;

/// <summary>Five harvests from summer to winter, and three carts at each. Their two heaps make up to five.</summary>
public sealed class MO416Scene : Lecture
{
    private const float CartsApart = 400, CartsX = -150, CartSize = 0.95f, CartY = -370, BimoX = 605, BimoY = -470, ThingHeight = 80, Rim = 64;

    /// <summary>
    /// Right is an index into Carts as listed here, before the shuffle. In each round only that
    /// cart may have the wanted total, here 5, 5, 4, 4 and 5, and Task and Sum must speak of the
    /// same one.
    /// </summary>
    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Orchard.In(Season.Summer), "red-apple", "pear", 1, [(2, 2), (3, 2), (1, 2)], Colors.Blue, MO416_SoundKey.kr_mo416_na_02, MO416_SoundKey.kr_mo415_na_08),
        new(Backdrops.FarmYard.In(Season.Autumn), "eggplant", "tomato", 2, [(3, 1), (1, 2), (1, 4)], Colors.Orange, MO416_SoundKey.FindFive, MO416_SoundKey.kr_mo415_na_12),
        new(Backdrops.Beach, "watermelon", "lemon", 0, [(2, 2), (1, 2), (3, 2)], Colors.Green, MO416_SoundKey.FindFour, MO416_SoundKey.kr_mo415_na_10),
        new(Backdrops.Meadow.In(Season.Spring), "carrot", "broccoli", 1, [(2, 3), (3, 1), (1, 1)], Colors.Purple, MO416_SoundKey.FindFour, MO416_SoundKey.kr_mo416_na_03),
        new(Backdrops.Park.In(Season.Winter), "tangerine", "green-apple", 0, [(2, 3), (2, 1), (3, 1)], Colors.Red, MO416_SoundKey.FindFive, MO416_SoundKey.kr_mo415_na_06),
    ];

    /// <summary>
    /// Wrong carts are included, as the stage explains their sums too. Pairs such as (2, 2) come up
    /// in more than one round, hence Distinct.
    /// </summary>
    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round => round.Carts).Select(Sum).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3B8));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<MO416_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.opening = i == 0 ? MO416_SoundKey.kr_mo416_na_01 : "";
                (stage.task, stage.sum) = (round.Task, round.Sum);
                stage.thanks = i % 2 == 0 ? MO416_SoundKey.kr_mo416_bi_01_1 : MO416_SoundKey.kr_mo416_bi_02_2;
                stage.bimo = stage.Node.Figure(Cast.Bimo, new(BimoX, BimoY), order: 10);
                stage.carts = [.. Game.Current.Random.Shuffle(round.Carts).Select((heaps, place) => Cart(stage.Node, round, heaps, place))];
                stage.cartGoal = new(BimoX - 370, CartY);
                stage.speech = Wish(stage.Node, round.Carts[round.Right]);
            });
    }

    private static string Sum((int First, int Second) heaps) => Formula.Sum(heaps.First, heaps.Second);

    private static Node Wish(Node stage, (int First, int Second) heaps)
    {
        var bubble = new Node("speech", stage) { LocalPosition = new(400, 60, 0) };
        var picture = Things.SpeechBubble(300, 250, tail: 0.5f);
        bubble.Picture(picture, default, order: 30);
        bubble.Words($"{heaps.First + heaps.Second}", new(0, 4), 190, Colors.Ink, order: 31);
        return bubble;
    }

    private static MO416_Cart Cart(Node stage, Round round, (int First, int Second) heaps, int place)
    {
        // Places 0, 1 and 2 give x = -550, -150 and 250, which leaves the right side to Bimo.
        var cart = new Node($"cart {place + 1}", stage) { LocalPosition = new(CartsX + ((place - 1) * CartsApart), CartY, 0), LocalScale = new(CartSize, CartSize, 1) };
        // The heaps are drawn at 24 and just below, between back and front, so that the things
        // seem to lie inside.
        foreach (var (depth, order) in new[] { (Depth.Back, 20), (Depth.Front, 28) })
        {
            var part = Things.Cart(round.Paint, depth);
            cart.Picture(part, default, order: order);
        }
        // What lies on top belongs to it, too.
        cart.Area(new(400, 380), new(0, 25));
        return cart.Add<MO416_Cart>(own =>
        {
            (own.isRight, own.sum) = (heaps == round.Carts[round.Right], Sum(heaps));
            own.grains = [Heap(cart, round.First, heaps.First, -94), Heap(cart, round.Second, heaps.Second, 72)];
        });
    }

    /// <summary>Two beside each other, and the others on top.</summary>
    private static Node Heap(Node cart, string thing, int count, float x)
    {
        var heap = new Node($"heap of {count}", cart) { LocalPosition = new(x, Rim + (ThingHeight / 2), 0) };
        for (var i = 0; i < count; i++)
        {
            // Three things make a row of two at x -40 and 40, and one alone at 0 in the row above,
            // 72 higher. System is written out because Math alone would mean the namespace
            // Tovana.Contents.Math.
            var (row, column) = System.Math.DivRem(i, 2);
            var inRow = System.Math.Min(2, count - (row * 2));
            // An upper row has a lower order and so lies behind the one beneath it.
            heap.Picture(Pictures.Get(thing), new((column - ((inRow - 1) / 2f)) * ThingHeight, row * ThingHeight * 0.9f), ThingHeight, order: 24 - row);
        }
        return heap;
    }

    /// <summary>What lies in the first and the second heap of each cart, how many, and which cart is right.</summary>
    private sealed record Round(Backdrop Where, string First, string Second, int Right, (int First, int Second)[] Carts, Color Paint, string Task, string Sum);
}
