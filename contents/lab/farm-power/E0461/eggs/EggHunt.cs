using Tovana.Contents.Exp.E0461.Scripts;

namespace Tovana.Contents.Exp.E0461;

/// <summary>Where the hens have laid their eggs.</summary>
internal static class EggHunt
{
    private const float EggHeight = 104, InBasket = 66;
    private const int EggsInAYard = 5, EggOrder = 30;

    /// <summary>In each play the eggs lie in five of these.</summary>
    private static readonly Vector2[]
        s_grass = [new(-460, -320), new(-390, -440), new(-240, -290), new(250, -300), new(370, -430), new(500, -310), new(560, -460), new(650, -370)],
        s_meadow = [new(-450, -460), new(-240, -300), new(-300, -440), new(230, -330), new(300, -470), new(470, -460), new(640, -430)];

    public static Picture FullBasket { get; } = Picture.Draw("basket full of eggs", 300, 290, static p =>
    {
        p.Draw(Things.Basket(Colors.Wood, Depth.Back), Rect.Around(new(0, -20), Things.Basket(Colors.Wood, Depth.Back).Size));
        foreach (var (x, y) in new[] { (-66, 40), (0, 48), (66, 40), (-34, 18), (34, 18) })
            p.Draw(Pictures.Get("egg"), Rect.Around(new(x, y), new(84)));
        p.Draw(Things.Basket(Colors.Wood, Depth.Front), Rect.Around(new(0, -20), Things.Basket(Colors.Wood, Depth.Front).Size));
    });

    public static void Fill(E0461_Stage07 stage)
    {
        stage.Node.Add<NextMark>();
        stage.step1Parent = Yard(stage.Node, "step1", Backdrops.FarmYard);
        foreach (var (i, feet) in new[] { new Vector2(-480, -260), new(130, -270), new(600, -255) }.Index())
            FarmAnimal.Add(stage.step1Parent, FarmKind.Hen, feet, 1.1f, 5 + i);
        stage.eggs = Lay(stage.step1Parent, s_grass);
        stage.step2Parent = Yard(stage.Node, "step2", Backdrops.Meadow);
        stage.horse = FarmAnimal.Add(stage.step2Parent, FarmKind.Horse, new(-420, -300), 1.3f, 5);
        stage.sheep1 = FarmAnimal.Add(stage.step2Parent, FarmKind.Sheep, new(330, -290), 1.2f, 5);
        stage.sheep2 = FarmAnimal.Add(stage.step2Parent, FarmKind.Sheep, new(590, -310), 1.2f, 6);
        stage.moreEggs = Lay(stage.step2Parent, s_meadow);
        stage.step3Parent = Yard(stage.Node, "step3", Backdrops.FarmYard);
        foreach (var (i, x) in new[] { -380, -230, 230, 390 }.Index())
            FarmAnimal.Add(stage.step3Parent, FarmKind.Hen, new(x, -380 - (i % 2 * 40)), 1.2f, 5 + i);
        // In the meadow one only hears him.
        foreach (var yard in new[] { stage.step1Parent, stage.step3Parent })
            yard.Figure(Cast.Bimo, new(-610, -440), order: 22, height: 340);
        stage.basket = SortBox.Add(stage.Node, Vessels.Basket(Colors.Wood), new(0, -360), 350, (EggHeight, InBasket), order: 40);
        stage.basket.things = [.. stage.eggs.Concat(stage.moreEggs).Select(static egg => egg.Node)];
        (stage.clearParticle, stage.particle) = (stage.Node.Effect(Particles.Clear), stage.Node.Effect(Particles.Stars, order: 50));
        stage.particle.Node.LocalScale = new(0.55f, 0.55f, 1);
    }

    private static Node Yard(Node parent, string name, Backdrop where)
    {
        var yard = new Node(name, parent);
        where.AddTo(yard);
        return yard;
    }

    private static IReadOnlyList<LoosePiece> Lay(Node yard, Vector2[] places) =>
        [.. Game.Current.Random.Shuffle(places).Take(EggsInAYard).Select(at => Lay(yard, at))];

    private static LoosePiece Lay(Node yard, Vector2 at)
    {
        var egg = yard.Picture(Pictures.Get("egg"), at, EggHeight, EggOrder).Node;
        egg.Area(new(EggHeight));
        return egg.Add<LoosePiece>();
    }
}
