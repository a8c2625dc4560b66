namespace Tovana.Contents.Logic.LM606;

/// <summary>A cook, and four guests whose pizzas have more and more toppings.</summary>
public sealed class LM606Scene : Lecture
{
    private const float ChefHeight = 640, GuestHeight = 700, TrayStep = 150, TrayWidth = 200, PieceArea = 160, PlaceArea = 240, MiddleArea = 160, DecorHeight = 190;

    private static readonly Vector2 s_pizza = new(10, -40), s_tray = new(570, -75), s_guest = new(-570, -800), s_decor = new(-570, 230);

    private static (SkeletonData Guest, Color Cloth, string Decor, ToppingEnum[] Toppings, string Look, string Told)[] Rounds =>
    [
        (Cast.Dozo, Colors.Red, "cup with straw", [ToppingEnum.Pepperoni, ToppingEnum.Mushroom], LM606_SoundKey.look_1, LM606_SoundKey.told_1),
        (Guests.Get("girl"), Colors.Blue, "potted plant", [ToppingEnum.Tomato, ToppingEnum.Olive, ToppingEnum.Mushroom], LM606_SoundKey.look_2, LM606_SoundKey.told_2),
        (Cast.Komi, Colors.Green, "spiral shell", [ToppingEnum.Shrimp, ToppingEnum.Olive, ToppingEnum.Pepperoni, ToppingEnum.Tomato], LM606_SoundKey.look_3, LM606_SoundKey.told_3),
        (Cast.Zoder, Colors.Purple, "birthday cake", [ToppingEnum.Mushroom, ToppingEnum.Shrimp, ToppingEnum.Tomato, ToppingEnum.Pepperoni, ToppingEnum.Olive], LM606_SoundKey.look_4, LM606_SoundKey.told_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD9522E));
        scene.Stage<LM606_Intro>(static stage =>
        {
            Backdrops.Kitchen.AddTo(stage.Node);
            stage.chef = stage.Node.Figure(Guests.Get("shopkeeper"), new(0, -360), height: ChefHeight, order: 5);
            stage.chef.Hold(Pictures.Get("cheese wedge"), 130);
            stage.Node.AddTabletop(Colors.Wood, order: 10, edge: -150);
            // Seen from the side, a pizza is flat.
            var pizza = new Node("pizza", stage.Node) { LocalPosition = new(0, -330, 0), LocalScale = new(0.85f, 0.36f, 1) };
            pizza.Picture(LM606_Pizza.Base, default, LM606_Pizza.Size, order: 20);
            stage.cheese = stage.Node.Effect(Particles.Shower(420, 240) with { Colors = [Color.Rgb(0xFFC73D)] }, at: new(0, -80), order: 30);
            stage.cheese.PlaysAtOnce = false;
        });
        foreach (var round in Rounds)
            scene.Stage<LM606_Stage>(stage =>
            {
                Backdrops.Table.AddTo(stage.Node);
                stage.Node.Picture(LM606_Pizza.Cloth(round.Cloth), default, 1080, order: 1);
                stage.Node.Picture(Pictures.Get(round.Decor), s_decor, DecorHeight, order: 3);
                stage.guest = stage.Node.Figure(round.Guest, s_guest, height: GuestHeight, order: 50);
                stage.Node.Picture(Tray(round.Toppings.Length), s_tray, (round.Toppings.Length * TrayStep) + 40, order: 5);
                stage.currentPizza = new("pizza", stage.Node) { LocalPosition = new(s_pizza, 0) };
                stage.currentPizza.Picture(LM606_Pizza.Base, default, LM606_Pizza.Size, order: 10);
                // On the tray they lie in another order than on the pizza.
                stage.toppingList = [.. round.Toppings.Select((topping, i) => Add(stage.currentPizza, topping, LM606_Pizza.Places(round.Toppings.Length)[i],
                    s_tray - s_pizza + new Vector2(0, ((((i * (round.Toppings.Length - 1)) + 1) % round.Toppings.Length) - ((round.Toppings.Length - 1) / 2f)) * TrayStep)))];
                var middle = new Node("middle", stage.currentPizza);
                middle.Area(new(MiddleArea));
                stage.middle = middle.Add<DropPlace>(static place => place.Takes = static _ => false);
                (stage.look, stage.told, stage.isFirstPizza) = (round.Look, round.Told, round.Guest == Cast.Dozo);
            });
    }

    private static LM606_Topping Add(Node pizza, ToppingEnum topping, Vector2 place, Vector2 tray)
    {
        var empty = pizza.Picture(LM606_Pizza.Ring, place, order: 15).Node;
        var piece = pizza.Picture(LM606_Pizza.Draw(topping), tray, LM606_Pizza.ToppingSize, order: 20).Node;
        (empty.Name, piece.Name) = ($"place of the {topping}", $"{topping}");
        empty.Area(new(PlaceArea));
        piece.Area(new(PieceArea));
        var loose = piece.Add<LoosePiece>();
        var goal = empty.Add<DropPlace>(goal => (goal.Takes, goal.IsForOneKind) = (other => other == loose, true));
        return piece.Add<LM606_Topping>(own => (own.toppingEnum, own.piece, own.place) = (topping, loose, goal));
    }

    private static Picture Tray(int toppings) => Picture.Draw($"tray for {toppings} toppings", TrayWidth, (toppings * TrayStep) + 40, p =>
    {
        var height = (toppings * TrayStep) + 24;
        p.Solid(Craft.Box(0, 0, TrayWidth - 8, height, 40), Colors.Wood, 12);
        p.Fill(Craft.Box(0, 4, TrayWidth - 44, height - 36, 28), Colors.Wood.Lighter(0.3f));
    });
}
