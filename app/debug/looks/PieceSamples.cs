/*
 * Holds a catalogue of named samples, in which each entry pairs a name with an action that builds
 * its pieces below the node it is given. Nothing is built until a caller runs that action, and the
 * entries don't depend on each other. Many start a movement and don't wait for it, so a picture
 * taken after Seconds shows whatever the movement has reached by then. The Filled overloads put
 * friends or things into rides and containers, Small makes a scaled node for wide pieces, and Use
 * sends a friend over a slide.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>One or more of each kind of live thing.</summary>
internal static class PieceSamples
{
    /// <summary>After this time the picture is taken.</summary>
    public const float Seconds = 2.2f;

    /// <summary>
    /// The list is made once, and the entries for plants and paintings are spread into it then, one
    /// for each kind. Their names are put together from the kind's own name, so a new plant or
    /// painting gets its sample without a change here.
    /// </summary>
    public static IReadOnlyList<(string Name, Action<Node> Build)> All { get; } =
    [
        ("numeral", static cell =>
        {
            cell.Numeral(7, new(-400, 250), color: Colors.Red);
            cell.Numeral(12, new(-100, 250)).Look(NumeralLook.Grey);
            cell.Numeral(12, new(200, 250)).Ask();
            cell.Numeral(36, new(420, 250), color: Colors.Green).Look(NumeralLook.Glowing);
            cell.Numeral(3, new(-300, -100), 300).Roll(20).Forget();
            cell.Numeral(100, new(200, -100), 300, Colors.Purple);
        }),
        ("number sign", static cell =>
        {
            cell.NumberSign(10, new(-300, 100), 400);
            cell.NumberSign("?", new(200, 100), 400, Colors.Green);
        }),
        ("formula", static cell =>
        {
            // The card has order 1 and the formula on it order 2, so that the writing lies before
            // the card. The formula is added to the card's node and keeps its place on it.
            var board = cell.Picture(Things.Card("", Colors.Blue, 1100, 240), new(0, 330), 272, order: 1).Node;
            board.Add<Formula>().Write("5 + 3 = 8", 160, Colors.Ink, order: 2).Ask(4);
            cell.Add<Formula>().Write("10 = 6 + 4", 150, Colors.Ink, order: 2).Show(2, isPale: true);
            // This formula gets a node of its own, because the one before sits on the cell itself
            // and this one has to stand 220 lower.
            var pictures = new Node("pictures", cell) { LocalPosition = new(0, -220, 0) }.Add<Formula>().Write("13 - 5 = 8", 150, Colors.Red, order: 2);
            pictures.Show(2, Pictures.Get("red apple"));
        }),
        ("ride wagon", static cell => Filled(cell.Ride(OpenVehicles.Wagon(5), new(0, -250)), Cast.Bimo, Cast.Vezo, Cast.Dozo)),
        ("ride train", static cell =>
        {
            var train = Small(cell, 0.6f);
            var (engine, wagon) = (Vehicles.Get("train"), OpenVehicles.Wagon(4));
            train.Figure(engine, new(450, -400), 1, order: 20).Seat(Cast.Dozo);
            // Half of both widths together is the distance at which two neighbours just meet. With
            // an engine 500 wide and a wagon 300 wide, the wagon would stand at 450 - 400 = 50.
            // The widths are those of the unscaled figures, so scaling only one of them would open
            // a gap or make them overlap.
            Filled(train.Ride(wagon, new(450 - ((engine.Bounds.Width + wagon.Front.Bounds.Width) / 2), -400)), Cast.Bimo, Cast.Vezo, Cast.Vovev);
        }),
        ("ride goods wagon", static cell => cell.Ride(OpenVehicles.FlatWagon(3), new(0, -250))),
        ("ride long car", static cell => Filled(cell.Ride(OpenVehicles.LongCar(4), new(0, -250)), Cast.Rudov, Cast.Vezez, Cast.Zerodavi, Cast.Komi)),
        ("ride bus", static cell => Filled(cell.Ride(OpenVehicles.Bus(4), new(0, -250)), Cast.Rudov, Cast.Vovev, Cast.Vezo)),
        ("ride rover", static cell =>
        {
            cell.Ride(OpenVehicles.Rover(), new(-340, 0), 0.7f);
            cell.Ride(OpenVehicles.Rover(isBig: true), new(220, 0), 0.7f);
            var drill = cell.Ride(OpenVehicles.Rover(color: Colors.Green), new(0, -440), 0.9f);
            drill.Front.Skeleton.SetAttachment("shovel", "drill");
            // The movement loops, so the drill is still at work whenever the picture is taken.
            drill.Front.State.Set(0, "work", loop: true);
        }),
        ("ride sleigh", static cell => Filled(cell.Ride(OpenVehicles.Sleigh(), new(0, -250)), Cast.Ziri, Guests.Get("snowman"))),
        ("sleigh", static cell => cell.Sleigh(Guests.Get("santa"), new(-100, -250)).Land().Forget()),
        ("ride boat", static cell => Filled(cell.Ride(OpenVehicles.Boat(), new(0, -250)), Cast.Bimo, Guests.Get("boy"), Guests.Get("frog"))),
        ("ride gondola", static cell => Filled(cell.Ride(OpenVehicles.Gondola(2), new(0, -250)), Cast.Bimo, Guests.Get("boy"))),
        ("ride cup", static cell => Filled(cell.Ride(OpenVehicles.Cup(), new(0, -250)), Cast.Dozo)),
        ("ride balloon", static cell => Filled(cell.Ride(OpenVehicles.Balloon(3), new(0, -420)), Cast.Bimo, Cast.Vezo, Cast.Vovev)),
        ("ride ship", static cell => Filled(cell.Ride(OpenVehicles.SwingingShip(5), new(0, -400), 0.8f), Cast.Bimo, Cast.Vezo, Cast.Vovev, Cast.Dozo, Cast.Ziri)),
        ("bed", static cell =>
        {
            cell.Bed(new(-330, -300)).Tuck(Cast.Veziz);
            var awake = cell.Bed(new(330, -300), color: Colors.Red);
            // The friend has to lie in the bed before it can be woken; the other bed shows one
            // that is left asleep.
            awake.Tuck(Cast.Vovev);
            awake.Wake("greeting");
        }),
        ("fair wheel", static cell => Filled(cell.BigWheel(10))),
        ("fair carousel", static cell => Filled(cell.Carousel(10))),
        ("fair boat", static cell => Filled(cell.SwingBoat(7))),
        ("fair coaster", static cell => Filled(Small(cell, 0.4f).RollerCoaster(10))),
        ("jar", static cell => Filled(cell.Container(Vessels.Jar(), new(-300, 0)), cell.Container(Vessels.Jar(Colors.Blue), new(200, 0)), "star")),
        ("box", static cell => Filled(cell.Container(Vessels.Box(), new(-300, 0), 330), cell.Container(Vessels.Box(Colors.Green), new(200, 0), 330), "red apple")),
        .. GardenPlants.All.Select(static kind => ($"plant {kind.Name}", (Action<Node>)(cell =>
        {
            // Even steps stand in the lower row and in front, odd ones in the upper row behind,
            // which leaves 350 between neighbours in a row. Step 3 stands at x = -560 + 525 = -35,
            // y = 60. The last step is included, so there is one plant more than Steps.
            for (var step = 0; step <= PlantKind.Steps; step++)
                cell.Plant(kind, new(-560 + (step * 175), step % 2 == 0 ? -420 : 60), step, step, order: step % 2 == 0 ? 5 : 0);
        }))),
        ("bundle", static cell =>
        {
            cell.Bundle(Pictures.Get("carrot"), 7, new(-320, 260));
            cell.Bundle(Pictures.Get("glass of milk"), 10, new(260, 260), color: Colors.Blue);
            cell.Bundle(Pictures.Get("strawberry"), 3, new(-320, -80), color: Colors.Pink);
            cell.Bundle(Pictures.Get("banana"), 4, new(260, -80), color: Colors.Green);
        }),
        ("tens and ones", static cell =>
        {
            // The remainders scatter the tomatoes without chance, so that every picture is alike:
            // number 10 lies at 970 % 900 - 450 = -380 and 610 % 500 - 250 = -140. ToArray makes
            // them once; a query left open would make new ones each time it is gone through.
            var things = Enumerable.Range(0, 24).Select(i => cell.Picture(Pictures.Get("tomato"), new((i * 97 % 900) - 450, (i * 61 % 500) - 250), 80).Node).ToArray();
            cell.Add<TensAndOnes>().LineUp(things, 92).Forget();
        }),
        ("counting hand", static cell =>
        {
            for (var i = 0; i <= 5; i++)
                cell.CountingHand(i, new(-450 + (i % 3 * 420), i < 3 ? 60 : -400));
        }),
        ("counting hand that counts", static cell => cell.CountingHand(0, new(0, -300), 1.6f).Raise(5).Forget()),
        ("purse", static cell => Filled(cell.Container(Vessels.Purse(), new(-300, 0), 420), cell.Container(Vessels.Purse(Colors.Green), new(200, 0), 420), "coin")),
        ("belt", static cell =>
        {
            var belt = cell.Belt(new(0, -200), 1200);
            // The gifts are 140 high, so a middle 70 above the top of the belt lets them stand on
            // it.
            for (var i = 0; i < 4; i++)
                belt.Carry(belt.Node.Picture(Pictures.Get("wrapped gift"), new(-450 + (i * 200), Belt.Top + 70), 140, order: 5).Node);
            belt.Speed = 80;
        }),
        ("dice", static cell =>
        {
            // Three rows of three, from the top left: die 6 has column 2 and row 1, and lies at
            // 280, -40. The last row is blue.
            for (var i = 1; i <= 9; i++)
                cell.Die(i, new((((i - 1) % 3) - 1) * 280, 240 - ((i - 1) / 3 * 280)), color: i > 6 ? Colors.Blue : null);
        }),
        ("die that rolls", static cell => cell.Die(1, default, 300, Colors.Red).Roll(8).Forget()),
        ("islands", static cell =>
        {
            // Rows of four, with every second island in the sky. Cover is called on them all, but
            // only the fifth gets true.
            for (var i = 0; i < Things.IslandLooks; i++)
                cell.Island(i + 1, new((i % 4 * 310) - 465, 380 - (i / 4 * 260)), i, 0.68f, isInSky: i % 2 == 1).Cover(i == 4).Forget();
        }),
        ("blocks", static cell =>
        {
            cell.Blocks(13, new(-300, 200), 52);
            cell.Blocks(7, new(330, 200), 80, Colors.Red, places: 10);
            cell.Blocks(24, new(0, -300), 60, Colors.Green).Break().Forget();
        }),
        ("bugs", static cell =>
        {
            for (var i = 0; i < Animals.Bugs.Count; i++)
                cell.Figure(Animals.Get(Animals.Bugs[i]), new((i % 5 * 250) - 500, 300 - (i / 5 * 235)), 1.05f);
        }),
        ("spotted animals", static cell =>
        {
            // The number of spots becomes part of the skin's name: 9 gives "pattern09".
            foreach (var (name, spots, x, y) in new[] { ("dog", 9, -330, 60), ("turtle", 9, 330, 60), ("cow", 9, -330, -420), ("ladybug", 9, 330, -420) })
            {
                var figure = Animals.Spotted(name);
                cell.Figure(figure, new(x, y), height: 380).Skeleton.SetSkin($"pattern0{spots}");
            }
        }),
        .. Paintings.All.Select(static (painting, i) => ($"painting {painting.Name}", (Action<Node>)(cell =>
        {
            var picture = cell.PaintPicture(painting, new(0, 30), 850);
            for (var piece = 0; piece < picture.Pieces.Count; piece++)
                picture.Pieces[piece].Number.Text = $"{piece + 3}";
            // How much is painted changes with the painting's place in the list: the first is
            // painted whole, the second lacks two pieces, the third four, and the fourth is whole
            // again. So numbers on bare pieces are seen as well as finished ones.
            foreach (var piece in picture.Pieces.Skip(i % 3 * 2))
                piece.Paint().Forget();
        }))),
        ("balance", static cell =>
        {
            var balance = cell.Balance(new(0, -50), 1.2f);
            for (var i = 0; i < 3; i++)
                balance.Left.Picture(Pictures.Get("red apple"), new((i - 1) * 92, 42), 90, order: 5);
            balance.Right.Picture(Pictures.Get("red apple"), new(0, 42), 90, order: 5);
            // The balance is told the counts apart from the apples laid on it, so these numbers
            // have to change together with the pictures above.
            balance.Weigh(3, 1).Forget();
        }),
        ("slide", static cell =>
        {
            var small = Small(cell, 0.75f);
            // The second friend starts 1.2 seconds later, so that the picture catches the two at
            // different points of their way. Both stand at the foot of their slide at first.
            foreach (var (look, x, friend, start) in new[] { (new SlideLook(Colors.Red), -430f, Cast.Bimo, 0f), (new(Colors.Purple) { Platform = 500 }, 480, Cast.Vezo, 1.2f) })
                Use(small.Slide(look, new(x, -300)), small.Figure(friend, new(x + look.Foot.X, -300), 0.7f), start).Forget();
        }),
        ("rulers and long things", static cell =>
        {
            cell.Ruler(new(10, 100) { Unit = "cm" }, new(-500, -170)).Glow(6);
            // Lying things are placed by their middle: 600 long around -200 reaches from -500,
            // where the ruler begins, to 100, which is six steps of 100 and the mark that glows.
            // The last number is the height, so it is the thickness here and the length for things
            // that stand.
            cell.Picture(Things.Pencil(600, Colors.Blue), new(-200, -139), 62, order: 5);
            cell.Picture(Things.Cucumber(500), new(-250, 30), 92);
            cell.Picture(Things.Eggplant(400), new(300, 20), 118);
            cell.Ruler(new(12, 78) { Step = 10, Stands = true, Parts = 5, IsTape = true }, new(-560, -60)).Reach = 47;
            cell.Picture(Things.Pencil(330, Colors.Red, stands: true), new(-400, 290), 330);
            cell.Picture(Things.Cucumber(200, stands: true), new(-280, 230), 200);
            cell.Picture(Things.Eggplant(260, stands: true), new(-140, 260), 260);
            cell.Picture(Things.Pencil(130, Colors.Green), new(100, 200), 62);
            cell.Picture(Things.Cucumber(150), new(350, 200), 92);
            cell.Picture(Things.Eggplant(180), new(350, 330), 118);
            cell.Ruler(new(12, 78) { Step = 10, Parts = 5, IsTape = true }, new(-500, -330)).Reach = 100;
        }),
        ("thermometers", static cell =>
        {
            foreach (var (i, degrees) in new[] { 2, 20, 45 }.Index())
                cell.Thermometer(new((i - 1) * 260, -50)).Degrees = degrees;
        }),
        ("monsters", static cell =>
        {
            // Two rows of four, so there is room for eight: a ninth would stand where the fifth
            // does.
            for (var i = 0; i < Monsters.All.Count; i++)
                cell.Figure(Monsters.All[i], new((i % 4 * 290) - 435, i < 4 ? 60 : -380), 1.2f);
        }),
        ("curtain closed", static cell => Small(cell).StageCurtain()),
        ("curtain open", static cell => Small(cell).StageCurtain(isOpen: true)),
    ];

    /// <summary>For what is as wide as the screen, or wider.</summary>
    private static Node Small(Node cell, float scale = 0.5f) => new("small", cell) { LocalScale = new(scale, scale, 1) };

    /// <summary>
    /// Puts seven things into both containers and closes only the second, to show the two states
    /// side by side. No Put is waited for, so the things are on their way together, and Close is
    /// called right after the last of them has started.
    /// </summary>
    private static void Filled(Container open, Container closed, string thing)
    {
        foreach (var container in new[] { open, closed })
            for (var i = 0; i < 7; i++)
                container.Put(container.Node.Picture(Pictures.Get(thing), new(0, 300), 72).Node, 76).Forget();
        closed.Close().Forget();
    }

    /// <summary>
    /// Leaves the last two seats empty, so that bare seats are seen too; a ride with two seats or
    /// fewer stays empty. When there are more seats than friends in the cast, the remainder begins
    /// again with the first friend.
    /// </summary>
    private static void Filled(FairRide ride)
    {
        for (var i = 0; i < ride.Seats.Count - 2; i++)
            ride.Seat(Cast.All[i % Cast.All.Count], i);
        ride.Go(0.05f, 1).Forget();
    }

    /// <summary>
    /// Climbing has to be over before the descent begins, so both are awaited in turn. The wait at
    /// the start is bound to the slide's lifetime and doesn't outlast it.
    /// </summary>
    private static async Task Use(Slide slide, SkeletonRenderer friend, float start)
    {
        await Wait.Seconds(start, slide.Lifetime.Token);
        await slide.Climb(friend);
        await slide.Descend(friend);
    }

    /// <summary>
    /// Friends are seated in the order given, from seat 0, and seats beyond them stay empty. The
    /// caller has to name no more friends than the ride can hold.
    /// </summary>
    private static void Filled(Ride ride, params SkeletonData[] friends)
    {
        for (var i = 0; i < friends.Length; i++)
            ride.Seat(friends[i], i);
    }
}
