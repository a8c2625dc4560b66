using Topping = Tovana.Contents.Coding.C0265.C0265_Cake.EToppingType;

namespace Tovana.Contents.Coding.C0265;

/// <summary>A busy morning in the bakery: five orders, from one small cake to three at once, and the party for which they are baked.</summary>
public sealed class C0265Scene : CodingScene
{
    private const float BeltY = -215, BeltWidth = 2600, CookFromCake = 250, WidestLayer = 280, NarrowerEachLayer = 34;

    private static readonly Dictionary<Topping, Picture> s_toppings = new()
    {
        [Topping.Blueberry] = Pictures.Get("blueberries"),
        [Topping.Choco] = Pictures.Get("chocolate-bar"),
        [Topping.StrawBerry] = Pictures.Get("strawberry"),
    };

    /// <summary>On it the cakes come to the party.</summary>
    private static readonly Picture s_trolley = Picture.Draw("long trolley", 1080, 200, static p =>
    {
        foreach (var x in new[] { -440f, 440 })
        {
            p.Fill(Craft.Box(x, 0, 18, 150, 6), Colors.Steel.Darker(0.15f));
            p.Solid(Shape.Circle(new(x, -70), 28), Colors.Ink, 6);
            p.Fill(Shape.Circle(new(x, -70), 11), Colors.Steel);
        }
        p.Fill(Craft.Box(0, -20, 880, 14, 7), Colors.Steel);
        p.Solid(Craft.Box(0, 76, 1064, 36, 14), Colors.Pink.Lighter(0.3f), 8);
    });

    private static readonly Round[] s_rounds =
    [
        new([(Topping.Blueberry, 2)], Topping.Blueberry, Topping.Blueberry),
        new([(Topping.StrawBerry, 3)], ScriptStep.Repeat(3, Topping.StrawBerry)),
        new([(Topping.Choco, 1), (Topping.Blueberry, 2)], Topping.Choco, Topping.Blueberry, Topping.Blueberry),
        new([(Topping.StrawBerry, 3), (Topping.Choco, 3)], ScriptStep.Repeat(3, Topping.StrawBerry), ScriptStep.Repeat(3, Topping.Choco)),
        new([(Topping.Blueberry, 2), (Topping.Blueberry, 2), (Topping.Blueberry, 2)], ScriptStep.Repeat(3, Topping.Blueberry, Topping.Blueberry)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE0C2));
        scene.Stage<C0265_IntroStage>(static stage =>
        {
            Backdrops.Shop.AddTo(stage.Node);
            stage.introAni = stage.Node.Figure(Guests.Get("baker"), new(-260, -420), 1.5f, order: 10);
            stage.phone = stage.Node.Picture(Pictures.Get("telephone"), new(150, -20), 230, order: 10).Node;
        });
        foreach (var (order, round) in s_rounds.Index())
            scene.Stage<C0265_CodingStage>(stage =>
            {
                stage.order = order;
                // The first block, and the first frame.
                stage.showsHand = order is 0 or 1;
                stage.praisesFrame = order is 1 or 4;
                Bakery(stage, round);
            });
        scene.Stage<C0265_OutroStage>(static stage =>
        {
            Backdrops.Park.AddTo(stage.Node);
            foreach (var (friend, x) in new[] { (Cast.Bimo, -840f), (Cast.Vezo, -650), (Cast.Rudov, 700), (Cast.Dozo, 870) })
                stage.Node.Figure(friend, new(x, -330), order: 5).State.Set(0, "cheer", loop: true);
            stage.root = new Node("delivery", stage.Node) { LocalPosition = new(-1900, -420, 0) };
            stage.mini = stage.root.Figure(Guests.Get("baker"), new(-480, 0), 1.1f, order: 20);
            stage.root.Picture(s_trolley, new(160, s_trolley.Size.Y / 2), order: 25);
            foreach (var (i, topping) in Enum.GetValues<Topping>().Index())
                Cake(stage.root, topping, s_rounds.SelectMany(static round => round.Cakes).Last(cake => cake.Topping == topping).Layers, new((i * 310) - 160, s_trolley.Size.Y - 12), isDone: true);
        });
    }

    private static void Bakery(C0265_CodingStage stage, Round round)
    {
        Backdrops.Kitchen.In((Season)(stage.order % 4)).AddTo(stage.Node);
        var first = -C0265_CodingStage.CakeSpacing / 2 * (round.Cakes.Length - 1);
        stage.mini = stage.Node.Figure(Guests.Get("baker"), new(first - CookFromCake, BeltY + 30), 1.15f, order: 10);
        stage.belt = stage.Node.Belt(new(0, BeltY), BeltWidth, Colors.Orange, order: 20);
        stage.cakeParent = new Node("cakes", stage.Node);
        stage.cakes = [.. round.Cakes.Select((cake, i) =>
            Cake(stage.cakeParent, cake.Topping, cake.Layers, new(first + (i * C0265_CodingStage.CakeSpacing), BeltY + Belt.Top)))];
        stage.toppings = s_toppings.ToDictionary(static one => one.Key, static one => new Sprite(one.Value) { PixelsPerUnit = one.Value.Size.Y / (Cakes.ToppingHeight * 1.5f) });
        stage.flying = stage.Node.Picture(s_toppings[Topping.Choco], Vector2.Zero, Cakes.ToppingHeight, order: 60);
        stage.completedCakeParticle = stage.Node.Effect(Particles.Stars);
        stage.answer = round.Answer;
        stage.AddCoding(
            new(Topping.Blueberry, s_toppings[Topping.Blueberry], Colors.Blue),
            new(Topping.Choco, s_toppings[Topping.Choco], Colors.Brown),
            new(Topping.StrawBerry, s_toppings[Topping.StrawBerry], Colors.Red),
            BlockKind.Repeat());
        stage.AddHint();
    }

    /// <summary>Pale pictures on its layers tell what it wants.</summary>
    private static C0265_Cake Cake(Node parent, Topping topping, int layers, Vector2 at, bool isDone = false)
    {
        const int Order = 30;
        var node = new Node($"{topping} cake", parent) { LocalPosition = new(at, 0) };
        node.Picture(Cakes.Stand, new(0, Cakes.StandHeight / 2), Cakes.StandHeight, Order);
        var places = Enumerable.Range(0, layers).Select(static i => new Vector2(0, Cakes.StandHeight + ((i + 0.5f) * Cakes.LayerHeight))).ToArray();
        var row = Cakes.Row(s_toppings[topping]);
        for (var i = 0; i < layers; i++)
        {
            node.Picture(Cakes.Layer(WidestLayer - (i * NarrowerEachLayer)), places[i], Cakes.LayerHeight, Order + 1);
            node.Picture(row, places[i] - new Vector2(0, 8), Cakes.ToppingHeight, Order + 2).Color = Color.White.WithAlpha(isDone ? 1 : 0.3f);
        }
        return node.Add<C0265_Cake>(cake =>
        {
            cake.toppingType = topping;
            cake.answerToppings = [.. places.Select(place => node.Picture(row, place - new Vector2(0, 8), Cakes.ToppingHeight, Order + 3).Node)];
            cake.wrongToppings = Enum.GetValues<Topping>().ToDictionary(static type => type, type =>
                node.Picture(Cakes.Row(s_toppings[type]), Vector2.Zero, Cakes.ToppingHeight, Order + 4));
        });
    }

    /// <summary>The cakes that are ordered, and a script that makes them.</summary>
    private sealed record Round((Topping Topping, int Layers)[] Cakes, params ScriptStep[] Answer);
}
