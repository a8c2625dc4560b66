using Tovana.Contents.Exp.E1862.Scripts;

namespace Tovana.Contents.Exp.E1862;

/// <summary>A farm robot learns which fruit is ripe, and shows that it knows. Then a drone takes photos of the trees.</summary>
[SoundsOf(typeof(LearningRobot))]
public sealed class E1862Scene : MissionScene
{
    private const float Ripe = 130, Unripe = 100, InBasket = 96, InCrate = 124, BasketY = -265, FruitY = -440;
    private const int RobotOrder = 8, ThingOrder = 20, FruitOrder = 40;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [RobotSchool.WantsToLearn, RobotSchool.HasADrone, RobotSchool.IsProud];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFE0A0), steps: 4);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.Orchard.AddTo(stage.Node);
            (stage.films, stage.music) = ([RobotSchool.WantsToLearn], E1862_SoundKey.BGM003);
        });
        scene.Stage<E1862_AIStage>(static stage =>
        {
            (stage.opening, stage.comeSeconds, stage.restSeconds) = ([E1862_SoundKey.kr_e1862_bi_15, E1862_SoundKey.kr_e1862_bi_16], 0.5f, 1);
            Sort(stage, Fruit.Apple, Backdrops.Orchard, [E1862_SoundKey.kr_E1862_bi_05, E1862_SoundKey.kr_E1862_bi_06], E1862_SoundKey.kr_E1862_pam_10, E1862_SoundKey.kr_com_bi_14_01,
                [E1862_SoundKey.AppleRipe1, E1862_SoundKey.AppleRipe2], [E1862_SoundKey.AppleGreen1, E1862_SoundKey.AppleGreen2]);
        });
        scene.Stage<E1862_AIStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Sort(stage, Fruit.Persimmon, Backdrops.PersimmonOrchard, [E1862_SoundKey.kr_E1862_ppi_05, E1862_SoundKey.kr_E1862_ppi_06], E1862_SoundKey.kr_E1862_pam_11, E1862_SoundKey.kr_e1862_ppi_17,
                [E1862_SoundKey.PersimmonRipe1, E1862_SoundKey.PersimmonRipe2], [E1862_SoundKey.PersimmonGreen1, E1862_SoundKey.PersimmonGreen2]);
        });
        scene.Stage<E1862_AIScanStage>(Test);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.FarmYard.AddTo(stage.Node);
            (stage.films, stage.music) = ([RobotSchool.HasADrone], E1862_SoundKey.BGM009);
        });
        scene.Stage<E1862_DroneMoveStage>(Fly);
        scene.Stage<FarewellStage>(static stage =>
        {
            Backdrops.FarmYard.At(Daytime.Evening).AddTo(stage.Node);
            stage.films = [RobotSchool.IsProud];
            stage.LastWords(Cast.Bimo, Color.Rgb(0xCFE8A9), E1862_SoundKey.Goodbye);
        });
    }

    /// <summary>Two baskets, one for ripe and one for unripe fruit, with the robot between them.</summary>
    private static void Sort(E1862_AIStage stage, Fruit fruit, Backdrop where, string[] baskets, string end, string praise, string[] ripeLines, string[] unripeLines)
    {
        where.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Cast.Bimo, new(-190, -330), order: RobotOrder, height: 300);
        stage.robot = LearningRobot.Add(stage.Node, Guests.Get("farm robot"), new(60, -330), height: 430, RobotOrder);
        stage.count = stage.Node.NumberSign(0, new(255, -60), order: RobotOrder);
        stage.count.Node.Find<SpriteRenderer>()!.OnPostsFrom(-300);
        stage.AddPlace(Basket(fruit.Basket, -1), E1862_SoundKey.NotRipe, Four(isRipe: true, ripeLines));
        stage.AddPlace(Basket(Colors.Green, 1), E1862_SoundKey.IsRipe, Four(isRipe: false, unripeLines));
        (stage.baskets, stage.question, stage.smile, stage.praise) = (baskets, E1862_SoundKey.kr_e1862_bi_23, end, praise);

        Node[] Four(bool isRipe, string[] lines)
        {
            Node[] fruits = [.. Enumerable.Range(0, 4).Select(_ => stage.Node.Picture(fruit.Look(isRipe), new(0, FruitY), isRipe ? Ripe : Unripe, FruitOrder).Node)];
            foreach (var one in fruits)
                stage.lessons[one] = lines;
            return fruits;
        }

        SortBox Basket(Color color, int side)
        {
            var basket = SortBox.Add(stage.Node, Vessels.Basket(color), new(side * 490, BasketY), 290, (Ripe, InBasket), ThingOrder);
            // On a screen held upright the way to its front is so short that it counts as a tap.
            basket.Aim = new Node("opening", basket.Node) { LocalPosition = new(0, 80, 0) };
            return basket;
        }
    }

    /// <summary>Four fruits lie there at a time. Two crates for each kind are as many as there are ripe ones.</summary>
    private static void Test(E1862_AIScanStage stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.FarmYard.AddTo(stage.Node);
        stage.Node.Figure(Cast.Bimo, new(-620, -330), order: RobotOrder, height: 300);
        stage.robot = LearningRobot.Add(stage.Node, Guests.Get("farm robot"), new(-330, -330), height: 470, RobotOrder);
        (stage.robotComes, stage.thoughts) = (true, [E1862_SoundKey.kr_E0462_pam_11, E1862_SoundKey.kr_E0462_pam_12]);
        var crates = new[] { Fruit.Apple, Fruit.Persimmon }.ToDictionary(static fruit => fruit.Name, fruit => Crate(stage.Node, fruit, fruit == Fruit.Apple ? 80 : 460));
        stage.crates = [.. crates.Values.Select(static crate => crate.Node)];
        stage.placeOf = card => card.kind is Ripeness.Ripe ? crates[card.Node.Name] : null;
        (Fruit Fruit, bool IsRipe, string Line)[] all =
        [
            (Fruit.Apple, true, E1862_SoundKey.kr_e1862_pam_12), (Fruit.Apple, true, E1862_SoundKey.kr_e1862_pam_12),
            (Fruit.Persimmon, true, E1862_SoundKey.kr_e1862_pam_13), (Fruit.Persimmon, true, E1862_SoundKey.kr_e1862_pam_13),
            (Fruit.Apple, false, E1862_SoundKey.kr_e1862_pam_14), (Fruit.Apple, false, E1862_SoundKey.kr_e1862_pam_14), (Fruit.Persimmon, false, E1862_SoundKey.kr_e1862_pam_15),
        ];
        LessonCard[] things = [.. all.Select(one => LessonCard.Add(stage.Node, Sized(one.Fruit.Look(one.IsRipe), one.IsRipe ? Ripe : Unripe), one.IsRipe ? Ripeness.Ripe : Ripeness.Unripe, one.Line, "", FruitOrder))];
        foreach (var (thing, one) in things.Zip(all))
            (thing.Node.Name, thing.light) = (one.Fruit.Name, one.IsRipe ? Colors.Green : Colors.Red);
        stage.table = stage.Node.Add<CardTable>(table => (table.cards, table.places, table.secondsApart) =
            (things, [.. Enumerable.Range(0, 4).Select(static i => new Vector2((i * 190) - 285, FruitY))], 0.2f));
    }

    private static DropPlace Crate(Node parent, Fruit fruit, float x)
    {
        var crate = SortBox.Add(parent, FruitCrate.For(fruit), new(x + 30, -255), 170, (Ripe, InCrate), ThingOrder);
        crate.flightSeconds = 1.5f;
        return crate.Node.Add<DropPlace>(static place => place.Takes = static _ => false);
    }

    private static Picture Sized(Picture picture, float height) => Picture.Draw($"{picture} {height}", height * picture.Size.X / picture.Size.Y, height, p =>
        p.Draw(picture, Rect.Around(default, new(height * picture.Size.X / picture.Size.Y, height))));

    private static void Fly(E1862_DroneMoveStage stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.Meadow.AddTo(stage.Node);
        foreach (var (i, (fruit, ripe)) in FruitRow.Photos.Index())
            FruitRow.Tree(stage.Node, fruit, ripe, new((i * 400) - 600, -260));
        stage.Node.Figure(Cast.Vezo, new(-580, -470), order: 30, height: 250);
        stage.drone = new Node("drone", stage.Node) { LocalPosition = new(0, 330, 0) };
        stage.drone.Figure(Vehicles.Get("drone"), new(0, -75), order: 50, height: 150);
        stage.remote = SteerArrows.Add(stage.Node, new(330, -335), stage.drone, Rect.FromEdges(-640, -60, 640, 340));
        stage.remote.stopsAtOnce = true;
        Vector2[] apples = [new(-600, 260), new(-560, 20), new(200, 250), new(240, 10)], persimmons = [new(-200, 250), new(-160, 10), new(600, 260), new(560, 20)];
        (stage.applePoints, stage.persimmonPoints) = (Points(apples, Colors.Red), Points(persimmons, Colors.Orange));
        stage.photos = [.. FruitRow.Photos.Select((photo, i) => stage.Node.Picture(FruitRow.Photo(photo.Fruit, photo.Ripe), new((i * 340) - 510, 120), 300, order: 80).Node)];

        Node[] Points(Vector2[] places, Color color) => [.. places.Select(at => stage.Node.Picture(FruitRow.Point(color), at, 104, order: 45).Node)];
    }
}
