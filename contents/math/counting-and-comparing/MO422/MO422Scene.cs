/*
 * Builds one MO422_Stage for each row of s_meals, in the order of the table. A row says how many
 * animals have food and how many have none; the first Has places of the row get food, and the
 * others get hidden food with its shadow. The stage receives the finished nodes and the index of
 * the right tray, and switches them on and off itself while it runs.
 */
namespace Tovana.Contents.Math.MO422;

/// <summary>Six hungry families. For some there is food already; the child finds the tray with as much as is missing.</summary>
public sealed class MO422Scene : Lecture
{
    /// <summary>
    /// An animal takes Width / 5 = 268, so five of them fill the whole Width; a meal with Has +
    /// Missing above 5 would need a wider table.
    /// </summary>
    private const float FeetY = -150, TableY = -190, FoodY = -128, FoodHeight = 96, TrayY = -415, TrayHeight = 175, TraysApart = 470, Width = 1340;

    /// <summary>
    /// Trays must hold Missing exactly once: the right tray is found by that number, and without it
    /// the index would be -1 and the stage would fail. Has and Missing must be at least 1, because
    /// Foods can't average an empty row. Three trays come to stand at -470, 0 and 470.
    /// </summary>
    private static readonly Meal[] s_meals =
    [
        new("dog", "bone", 1, 2, [1, 2, 3], Backdrops.Garden, Colors.Blue, MO422_SoundKey.kr_mo422_na2_01, MO422_SoundKey.kr_mo422_na2_02),
        new("rabbit", "carrot", 3, 1, [2, 3, 1], Backdrops.CropField, Colors.Green, MO422_SoundKey.Carrots, MO422_SoundKey.kr_mo422_na2_03),
        new("monkey", "banana", 2, 1, [1, 3, 2], Backdrops.DinosaurLand, Colors.Red, MO422_SoundKey.Bananas, MO422_SoundKey.kr_mo422_na2_04),
        new("mouse", "cheese-wedge", 2, 3, [3, 2, 4], Backdrops.Kitchen, Colors.Purple, MO422_SoundKey.Cheese, MO422_SoundKey.kr_mo428_na2_01),
        new("bear", "honey-pot", 2, 2, [1, 3, 2], Backdrops.Orchard.In(Season.Autumn), Colors.Yellow, MO422_SoundKey.Honey, MO422_SoundKey.kr_mo502_na2_21),
        new("cat", "fish", 1, 4, [4, 2, 3], Backdrops.Beach.At(Daytime.Evening), Colors.Pink, MO422_SoundKey.Fish, MO422_SoundKey.kr_mo415_na_12_02),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD9EFC2));
        foreach (var meal in s_meals)
            scene.Stage<MO422_Stage>(stage =>
            {
                meal.Where.AddTo(stage.Node);
                (stage.task, stage.sum, stage.askedSum) = (meal.Task, meal.Sum, $"{meal.Has} + ? = {meal.Has + meal.Missing}");
                // For the dog that is 1 + 2 = 3 places: places[..1] has food already, places[1..]
                // gets the food to come and its shadow.
                var places = Arrange.Row(meal.Has + meal.Missing, Width / 5).ToArray();
                stage.Node.Picture(Table(places.Length * Width / 5, meal.Color), new(0, TableY), 190, order: 20);
                // Up to five animals take the orders 10 to 14, which stay below the table's 20, so
                // they sit behind it.
                stage.animals = [.. places.Select((at, i) => stage.Node.Figure(Guests.Get(meal.Animal), at + new Vector2(0, FeetY), 0.85f, order: 10 + i))];
                stage.left = Foods(stage.Node, meal, places[..meal.Has], "there");
                stage.right = Foods(stage.Node, meal, places[meal.Has..], "brought");
                // It uses the same places as the brought food, so that a shadow lies just where
                // its piece will appear.
                stage.effect = Foods(stage.Node, meal, places[meal.Has..], "missing");
                foreach (var shadow in stage.effect.FindAll<SpriteRenderer>())
                    shadow.Color = new Color(0.2f, 0.2f, 0.35f, 0.4f);
                stage.bigNumber = stage.Node.Words($"{places.Length}", new(0, 335), 210, Colors.Ink, order: 41).Node;
                stage.bigNumber.Picture(Things.Card("", Color.White, 230, 230), default, 230, order: 40);
                stage.smallNumber = stage.Node.NumberSign(meal.Missing, new(205, 295), 130, order: 41).Node;
                var area = new Node("table", stage.Node) { LocalPosition = new(0, -20, 0) };
                area.Area(new(Width + 60, 460));
                stage.answer = area.Add<DropPlace>();
                var trays = Game.Current.Random.Shuffle(meal.Trays);
                stage.foods = [.. trays.Select((count, i) => Tray(stage.Node, meal, count, new((i - 1) * TraysApart, TrayY)))];
                // Sought after shuffling, since the stage uses it as an index into foods: trays
                // [3, 1, 2] with 2 missing give 2.
                stage.answerCount = Array.IndexOf(trays, meal.Missing);
            });
    }

    /// <summary>A piece of food before each of these places.</summary>
    private static Node Foods(Node stage, Meal meal, Vector2[] places, string name)
    {
        // The root sits in the middle of its pieces, so that a pulse swells the group around its
        // own centre. Pieces at 0 and 268 give a root at 134 and offsets of -134 and 134.
        var middle = new Vector2(places.Average(static at => at.X), FoodY);
        var root = new Node(name, stage) { LocalPosition = new(middle, 0) };
        foreach (var at in places)
            root.Picture(Pictures.Get(meal.Food), new(at.X - middle.X, 0), FoodHeight, order: 25);
        return root;
    }

    private static LoosePiece Tray(Node stage, Meal meal, int count, Vector2 at)
    {
        var tray = stage.Picture(TrayOf(meal.Color), at, TrayHeight, order: 30).Node;
        tray.Name = $"tray {count}";
        foreach (var spot in Arrange.Row(count, 98))
            tray.Picture(Pictures.Get(meal.Food), spot, FoodHeight * 0.84f, order: 31);
        return tray.Add<LoosePiece>();
    }

    /// <summary>Its colour is full enough to show white bones.</summary>
    private static Picture TrayOf(Color color) => Picture.Draw($"food tray {color}", 450, TrayHeight, p =>
    {
        p.Solid(Craft.Box(0, 0, 440, TrayHeight - 10, 36), color, 12);
        p.Fill(Craft.Box(0, 4, 408, TrayHeight - 48, 26), color.Lighter(0.3f));
    });

    private static Picture Table(float width, Color color) => Picture.Draw($"feeding table {width} {color}", width, 190, p =>
    {
        // A cloth hangs down to the ground: whoever sits behind it has legs.
        p.Fill(Shape.Box(new((-width / 2) + 24, -95, width - 48, 120), 10), color.Darker(0.18f));
        // Drawn after the cloth and reaching down to -10, it covers the cloth's upper edge at 25,
        // so no gap shows between them.
        p.Solid(Shape.Box(new(-width / 2, -10, width, 100), 30), color, 14);
        p.Fill(Shape.Box(new((-width / 2) + 20, 40, width - 40, 36), 18), color.Lighter(0.45f));
    });

    /// <param name="Has">For how many there is food already.</param>
    /// <param name="Missing">How many have none.</param>
    /// <param name="Trays">How much lies on each tray.</param>
    private sealed record Meal(string Animal, string Food, int Has, int Missing, int[] Trays, Backdrop Where, Color Color, string Task, string Sum);
}
