namespace Tovana.Contents.Math.MO421;

/// <summary>A fruit cart comes to six animals, and each of them has too little.</summary>
public sealed class MO421Scene : Lecture
{
    private const float BasketY = -270, BasketsApart = 310, PlateY = 95, PlateWidth = 330, FruitSize = 82, NumberY = -128, NumberSize = 92;

    private static readonly Visit[] s_visits =
    [
        new("monkey", "banana", 1, 1, Backdrops.Playground, MO421_SoundKey.kr_mo421_na_02, MO421_SoundKey.kr_mo412_na_01),
        new("bear", "red-apple", 3, 2, Backdrops.Orchard.In(Season.Autumn), MO421_SoundKey.kr_mo421_na_03, MO421_SoundKey.kr_mo417_na_13),
        new("rabbit", "strawberry", 2, 2, Backdrops.Garden, MO421_SoundKey.kr_mo421_na_04, MO421_SoundKey.kr_mo412_na_04),
        new("hamster", "pear", 1, 2, Backdrops.PlayStreet, MO421_SoundKey.kr_mo421_na_05, MO421_SoundKey.kr_mo412_na_02),
        new("pig", "watermelon", 4, 1, Backdrops.FarmYard, MO421_SoundKey.kr_mo421_na_06, MO421_SoundKey.kr_mo417_na_10),
        new("wolf", "tangerine", 1, 3, Backdrops.SnowField, MO421_SoundKey.Tangerines, MO421_SoundKey.kr_mo412_na_06),
    ];

    /// <summary>How much lies in the baskets, from visit to visit.</summary>
    private static readonly int[][] s_baskets = [[2, 1, 3], [3, 1, 2], [2, 3, 1], [1, 2, 3], [3, 2, 1], [1, 3, 2]];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MO421_ShareData, StageBase>(Code);
        var cart = scene.Share.cart = new Node("cart", scene.Share.Node) { LocalPosition = new(-MO421_Stage.FarAway, 0, 0) };
        cart.Picture(s_cart, new(0, -430), order: 25);
        scene.Share.hero = cart.Figure(Cast.Veziz, new(-590, -500), 0.85f, order: 40);
        // The cart rolls on, and the land passes by.
        scene.Slides(MO421_Stage.WalkSeconds, Ease.Linear);
        foreach (var (i, visit) in s_visits.Index())
            scene.Stage<MO421_Stage>(stage =>
            {
                stage.Node.LocalPosition = new(i * Backdrop.Width, 0, 0);
                visit.Where.AddTo(stage.Node);
                (stage.task, stage.sum, stage.askedSum) = (visit.Task, visit.Sum, $"{visit.Has} + ? = {visit.Has + visit.Missing}");
                stage.fingers = MO421_SoundKey.Fingers.Of(visit.Has + visit.Missing);
                stage.animal = stage.Node.Figure(Guests.Get(visit.Animal), new(590, -285), 1.05f, order: 5);
                stage.animal.Node.Area(new(300, 380), new(0, 190));
                stage.speechBubble = new Node("wish", stage.Node) { LocalPosition = new(350, 225, 0) };
                stage.speechBubble.Picture(Things.SpeechBubble(250, 210, tail: 0.5f), default, 240, order: 20);
                stage.speechBubble.Words($"{visit.Has + visit.Missing}", new(0, 4), 130, Colors.Ink, order: 21);
                stage.first = Plate(stage.Node, visit.Fruit, visit.Has, -460);
                stage.second = Plate(stage.Node, visit.Fruit, 0, -90);
                stage.question = stage.second.Words("?", new(0, 4), 140, Colors.Ink, order: 13).Node;
                stage.missing = Fruits(stage.second, visit.Fruit, visit.Missing);
                stage.missing.NumberSign(visit.Missing, new(0, NumberY), NumberSize, order: 33);
                var baskets = Game.Current.Random.Shuffle(s_baskets[i]);
                stage.baskets = [.. baskets.Select((count, place) => Basket(stage.Node, visit.Fruit, count, new((place - 1) * BasketsApart, BasketY)))];
                stage.answerIndex = Array.IndexOf(baskets, visit.Missing);
            });
    }

    /// <summary>What the animal has, or wants to have.</summary>
    private static Node Plate(Node stage, string fruit, int count, float x)
    {
        var plate = new Node($"plate {count}", stage) { LocalPosition = new(x, PlateY, 0) };
        plate.Picture(Things.Card("", Color.White, PlateWidth, 230), default, 230, order: 12).OnPosts();
        Fruits(plate, fruit, count);
        if (count > 0)
            plate.NumberSign(count, new(0, NumberY), NumberSize, order: 33);
        return plate;
    }

    private static Node Fruits(Node parent, string fruit, int count)
    {
        var fruits = new Node("fruits", parent);
        foreach (var spot in Arrange.Rows(count, count > 3 ? 2 : 1, new(FruitSize + 10, FruitSize + 10)))
            fruits.Picture(Pictures.Get(fruit), spot, FruitSize, order: 31);
        return fruits;
    }

    private static Node Basket(Node stage, string fruit, int count, Vector2 at)
    {
        var basket = new Node($"basket {count}", stage) { LocalPosition = new(at, 0) };
        basket.Picture(s_basket, default, order: 30);
        Fruits(basket, fruit, count);
        basket.Area(s_basket.Size);
        return basket;
    }

    private static readonly Picture s_basket = Picture.Draw("flat basket", 296, 170, static p =>
    {
        p.Solid(Craft.Box(0, 0, 288, 160, 34), Colors.Wood, 12);
        p.Fill(Craft.Box(0, 4, 258, 122, 24), Color.Rgb(0xFFF1CF));
    });

    private static readonly Picture s_cart = Picture.Draw("long cart", 1040, 210, static p =>
    {
        p.Solid(Craft.Box(0, 48, 1000, 100, 26), Color.Rgb(0x4FAF7A), 14);
        p.Fill(Craft.Box(0, 76, 1000, 18, 9), Color.Rgb(0xFFF1CF));
        foreach (var x in new[] { -340, 340 })
        {
            p.Fill(Shape.Circle(new(x, -34), 66), Colors.Ink);
            p.Fill(Shape.Circle(new(x, -34), 46), Color.Rgb(0xFFC23C));
            p.Fill(Shape.Circle(new(x, -34), 14), Colors.Ink);
        }
    });

    /// <param name="Has">How many the animal has.</param>
    /// <param name="Missing">How many it lacks.</param>
    private sealed record Visit(string Animal, string Fruit, int Has, int Missing, Backdrop Where, string Task, string Sum);
}
