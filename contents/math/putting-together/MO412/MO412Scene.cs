/*
 * Builds one stage for each row of a table of meals. Every stage gets a backdrop, a long table,
 * two friends with a plate each, a row of food, a bell and a sign with the total. Plate makes a
 * Share with its DropPlace, and Food makes a LoosePiece; the stage takes both over in its fields
 * and runs the play with them. The order of the shares matters, since MO412_Stage reads the first
 * as Vezez and the second as Vezo.
 */
namespace Tovana.Contents.Math.MO412;

/// <summary>Six meals on a journey. Vezez says how many he wants, and Vezo gets the rest.</summary>
[SoundsOf(typeof(SharingStage))]
public sealed class MO412Scene : Lecture
{
    private const float FriendX = 520, FriendY = -215, PlateY = -300, PlateWidth = 400, FoodY = -300, FoodHeight = 125, FoodApart = 132, OnPlateApart = 112;

    /// <summary>
    /// The stages come in the order of the rows. The numbers in the sum keys do not follow it: the
    /// third meal has na_04 and the fourth na_03, so a row that moves must take its own keys along.
    /// </summary>
    private static readonly (Backdrop Where, Color Cloth, string Food, int Vezez, int Vezo, string Task, string Sum)[] s_meals =
    [
        (Backdrops.Cafe, Colors.Pink, "waffle", 1, 1, MO412_SoundKey.Pancakes, MO412_SoundKey.kr_mo412_na_01),
        (Backdrops.Beach, Colors.Blue, "melon", 1, 2, MO412_SoundKey.Melons, MO412_SoundKey.kr_mo412_na_02),
        (Backdrops.RailwayStation.In(Season.Winter), Colors.Purple, "pretzel", 2, 2, MO412_SoundKey.Pretzels, MO412_SoundKey.kr_mo412_na_04),
        (Backdrops.FarmYard.In(Season.Autumn), Colors.Green, "ear-of-corn", 2, 1, MO412_SoundKey.Corn, MO412_SoundKey.kr_mo412_na_03),
        (Backdrops.IceFloes, Colors.Yellow, "fish", 3, 1, MO412_SoundKey.Fish, MO412_SoundKey.kr_mo412_na_05),
        (Backdrops.Mountainside.At(Daytime.Night), Colors.Orange, "cookie", 1, 3, MO412_SoundKey.Cookies, MO412_SoundKey.kr_mo412_na_06),
    ];

    /// <summary>
    /// These are the counts that are asked for, not the totals: 3 fish and 1 fish make 4, which is
    /// not listed.
    /// </summary>
    public override IEnumerable<int> Numbers => [1, 2, 3];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var meal in s_meals)
            scene.Stage<MO412_Stage>(stage =>
            {
                meal.Where.AddTo(stage.Node);
                (stage.task, stage.sum) = (meal.Task, meal.Sum);
                // Order 20 hides the lower part of the friends, who stand at 10, and leaves the
                // bell (22), the plates (24) and the food (26) visible on the cloth.
                LongTable.Add(stage.Node, meal.Cloth, order: 20);
                stage.shares = [Plate(stage.Node, Cast.Vezez, meal.Vezez, -FriendX), Plate(stage.Node, Cast.Vezo, meal.Vezo, FriendX)];
                // There are just as many pieces as both wishes together, so what Vezez leaves
                // fills Vezo's plate. With 1 and 3 cookies, four lie 132 apart, and three remain
                // for him.
                stage.pieces = [.. Arrange.Row(meal.Vezez + meal.Vezo, FoodApart).Select((at, i) => Food(stage.Node, meal.Food, i, at + new Vector2(0, FoodY)))];
                stage.bell = stage.Node.Picture(Pictures.BellhopBell, new(0, -150), 130, order: 22).Node;
                stage.total = stage.Node.NumberSign(stage.pieces.Length, new(0, 190), 200).Node;
            });
    }

    private static Share Plate(Node stage, SkeletonData friend, int count, float x)
    {
        var plate = new Node($"plate of {friend.Name}", stage) { LocalPosition = new(x, PlateY, 0) };
        plate.Picture(Things.Plate(PlateWidth), default, PlateWidth * 0.47f, order: 24);
        // The area that catches food is larger than the plate and reaches up to the friend: 420
        // high around a point 90 above the plate, so from -420 to 0 on the stage.
        plate.Area(new(PlateWidth + 60, 420), new(0, 90));
        return plate.Add<Share>(share =>
        {
            // Friend and number hang on the stage and not on the plate. Switching the plate off
            // therefore leaves the friend in sight, and the number has to be switched by itself.
            share.friend = stage.Figure(friend, new(x, FriendY), 0.95f, order: 10);
            share.number = stage.NumberSign(count, new(x, 270), order: 41);
            var spots = Arrange.Row(count, OnPlateApart).ToArray();
            // The index is held at the last spot, so that a piece beyond the count still gets a
            // place: with 2 spots, index 2 gives spot 1. The 42 lifts the food from the middle of
            // the plate.
            share.place = plate.Add<DropPlace>(place => (place.Room, place.Spot) = (count, i => spots[System.Math.Min(i, count - 1)] + new Vector2(0, 42)));
        });
    }

    private static LoosePiece Food(Node stage, string name, int index, Vector2 at)
    {
        // The mark is a child of the stage, so it does not follow the food. It lies 125 * 0.45 =
        // 56.25 below the food's middle and one order behind it.
        stage.Picture(s_home, at - new Vector2(0, FoodHeight * 0.45f), order: 25);
        var food = stage.Picture(Pictures.Get(name), at, FoodHeight, order: 26).Node;
        food.Name = $"{name} {index + 1}";
        BrightEdge.Add(food, isSeenInHand: false);
        return food.Add<LoosePiece>();
    }

    /// <summary>Stays on the table when the food is taken.</summary>
    private static readonly Picture s_home = Picture.Draw("place of a meal", 120, 40, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(112, 34))), Colors.Ink.WithAlpha(0.16f)));
}
