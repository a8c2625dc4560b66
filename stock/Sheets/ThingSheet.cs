/*
 * Lists drawings under names and lays the chosen ones out in a grid for looking over. Draw filters
 * the list by words, and only then calls the makers of the names that are left. A maker goes
 * straight to the drawing code, or to one of the private helpers where a thing needs company:
 * fruit inside it, other attachments, neighbouring pieces, or several moments of an animation.
 * Apart from the list, which is filled once, nothing is kept between calls.
 */
namespace Tovana.Stock;

/// <summary>The things that code draws, each in some of its forms; words choose among their names.</summary>
internal static class ThingSheet
{
    /// <summary>
    /// The list is built once, when the class is first initialised, but a maker runs only when its
    /// cell is drawn. The spread entries are expanded at that first moment, so the names of the
    /// trees are read then, and a new Form or Symbol gets an entry by itself. Their colours go
    /// round with i % 8: the ninth one, at i = 8, takes Colors.Eight[0] again. The order here is
    /// the order in the grid, and the names are what Draw searches, so renaming an entry changes
    /// which words find it.
    /// </summary>
    public static IReadOnlyList<(string Name, Func<Picture> Make)> All { get; } =
    [
        ("box", () => Things.Box()),
        ("open box", () => Things.Box(isOpen: true)),
        ("full box", () => Filled(Things.Box(isOpen: true, depth: Depth.Back), Things.Box(isOpen: true, depth: Depth.Front), 10)),
        ("blue box", () => Things.Box(Colors.Blue)),
        ("basket", () => Things.Basket()),
        ("full basket", () => Filled(Things.Basket(depth: Depth.Back), Things.Basket(depth: Depth.Front), -10)),
        ("tray", () => Things.Tray()),
        ("shelf", () => Things.Shelf()),
        ("cupboard", () => Things.Cupboard()),
        ("door", () => Things.Door()),
        ("door half open", () => Things.Door(Colors.Green, 0.5f)),
        ("door open", () => Things.Door(Colors.Blue, 1)),
        ("window", () => Things.Window()),
        ("paddling pool", () => Things.PaddlingPool()),
        ("kennel", () => Things.Kennel()),
        ("hive", () => Things.Hive()),
        ("hollow tree", () => Things.HollowTree()),
        ("anthill", () => Things.Anthill()),
        ("curtains", () => Things.Curtains()),
        ("open curtains", () => Things.Curtains(color: Colors.Purple, open: 1)),
        ("card", () => Things.Card()),
        ("number card", () => Things.Card("7", Colors.Red)),
        ("number card 14", () => Things.Card("14", Colors.Green)),
        ("letter card", () => Things.Card("Aa", Colors.Purple)),
        ("picture card", () => Pictures.Balloon.OnCard(Colors.Yellow)),
        ("number tile", () => Things.Tile("4")),
        ("number tile 9", () => Things.Tile("9", Colors.Red)),
        ("slot", () => Things.Slot()),
        ("tile of a sum", () => Things.NumberTile("8", Colors.Blue)),
        ("tile that is meant", () => Things.NumberTile("1", Colors.Orange, TileLook.Marked)),
        ("tile that asks", () => Things.NumberTile("", Colors.Blue, TileLook.Asked)),
        ("pack of ten", () => Things.PackOfTen(Things.Coin(), Colors.Orange)),
        ("cloud for numbers", () => Things.Cloud(400, 200)),
        ("frame", () => Things.Frame()),
        ("speech bubble", () => Things.SpeechBubble()),
        ("thought bubble", () => Things.ThoughtBubble(tail: 0.5f)),
        ("in a bubble", () => Pictures.Carrot.InBubble(0.5f)),
        ("sign", () => Things.Sign("12")),
        ("road", () => Things.Road(Sides.Left | Sides.Right)),
        ("road bend", () => Things.Road(Sides.Left | Sides.Down)),
        ("road crossing", () => Things.Road(Sides.Left | Sides.Right | Sides.Up)),
        ("road end", () => Things.Road(Sides.Left)),
        ("roads", Roads),
        ("conveyor", () => Things.Conveyor()),
        ("carriage of a printer", () => Things.PrinterCarriage()),
        ("nozzle", () => Things.Nozzle(Things.Cement)),
        ("wide brush", () => Things.WideBrush(Colors.Pink)),
        ("house of floors", () => Things.House(Colors.Red, Colors.Yellow, Things.Cement, Colors.Blue)),
        ("spoilt floor", () => Things.SpoiltStorey(Colors.Yellow, Things.Cement)),
        ("blueprint", () => Things.Blueprint(300, 300)),
        ("coin", () => Things.Coin()),
        ("silver coin", () => Things.Coin("500", Things.Silver)),
        ("copper coin", () => Things.Coin("10", Things.Copper)),
        ("note", () => Things.Note()),
        ("note 1000", () => Things.Note("1000", Colors.Blue)),
        ("clock", () => Things.Clock(3)),
        ("clock 7:30", () => Things.Clock(7, 30, Colors.Green)),
        ("alarm clock", () => Things.AlarmClock(7)),
        ("chest", () => Things.Chest()),
        ("chest open", () => Filled(Things.Chest(true, Depth.Back), Things.Chest(true, Depth.Front), 10)),
        ("gift", () => Things.Gift()),
        ("gift open", () => Filled(Things.Gift(Colors.Green, true, Depth.Back), Things.Gift(Colors.Green, true, Depth.Front), 10)),
        ("wardrobe", () => Things.Wardrobe()),
        ("wardrobe open", () => Things.Wardrobe(true)),
        ("milk bottle", () => Things.MilkBottle()),
        ("oven", () => Things.Oven()),
        ("oven open", () => Things.Oven(true)),
        ("baking tray", Things.BakingTray),
        ("capsule", () => Things.Capsule()),
        ("capsule open", () => Things.Capsule(Colors.Blue, true)),
        ("plate", () => Things.Plate()),
        ("bowl", () => Things.Bowl()),
        ("glass", () => Things.Glass(0.7f)),
        ("glass of juice", () => Things.Glass(0.3f, Colors.Orange)),
        ("cart", () => Things.Cart()),
        ("juice machine", () => Things.JuiceMachine()),
        ("lift", () => Things.Lift()),
        ("lift open", () => Things.Lift(0.8f, "3")),
        ("lever", () => Things.Lever()),
        ("lever on", () => Things.Lever(true)),
        ("paper", () => Things.Paper()),
        ("calendar", () => Things.Calendar("May", "12")),
        ("hoop", () => Things.Hoop()),
        ("ice floe", () => Things.IceFloe()),
        ("stairs", () => Things.Stairs()),
        ("pipe", () => Things.Pipe(Sides.Left | Sides.Down)),
        ("pipes", () => Things.Pipe(Sides.Left | Sides.Right | Sides.Down)),
        ("scales", () => Things.Scales()),
        ("scales tilted", () => Things.Scales(0.8f)),
        ("bottle", () => Things.Bottle()),
        ("bush", Things.Bush),
        ("drawers", () => Things.Drawers()),
        ("drawer open", () => Things.Drawers(open: 2, color: Colors.Blue)),
        ("drone", () => Things.Drone()),
        .. new[] { "wiper", "spray", "hose", "hook" }.Select(static tool => ($"drone with a {tool}", (Func<Picture>)(() => Drone(drone => drone.SetAttachment("tool", tool))))),
        ("whale ship", () => WithRoom(OpenVehicles.WhaleShip().Front.ToPicture("work", 0.3f))),
        ("hull of a whale ship", () => WithRoom(OpenVehicles.WhaleShip().Front.ToPicture("idle", dress: static ship => ship.SetAttachment("coat", null)))),
        .. new[] { "round", "square", "orange" }.Select(static wheels => ($"cart on {wheels} wheels", (Func<Picture>)(() => Cart(wheels)))),
        ("drone in the making", static () => Drone(static drone =>
        {
            // Null is put into these five slots, as it is into the coat for the hull of the whale
            // ship; this lambda touches no other slot. The strings must be the names of slots in
            // the drone's skeleton.
            foreach (var part in new[] { "rotor2", "rotor3", "gps", "battery", "camera" })
                drone.SetAttachment(part, null);
        })),
        ("window wiper", () => Things.WindowWiper()),
        ("spray bottle", () => Things.SprayBottle()),
        ("eraser", Things.Eraser),
        ("fan", () => Things.Fan()),
        ("fridge", () => Things.Fridge()),
        ("hard hat", () => Things.HardHat()),
        ("helmet", () => Things.Helmet()),
        ("lamp", Things.Lamp),
        ("net", () => Things.Net()),
        ("oar", () => Things.Oar()),
        ("scarecrow", Things.Scarecrow),
        ("sofa", () => Things.Sofa()),
        ("step stool", () => Things.StepStool()),
        ("table", () => Things.Table()),
        ("tambourine", () => Things.Tambourine()),
        ("till", Things.Till),
        ("towel", () => Things.Towel()),
        ("washing machine", Things.WashingMachine),
        ("watering can", () => Things.WateringCan()),
        ("xylophone", () => Things.Xylophone()),
        ("cage", () => Things.Cage()),
        ("capsule machine", () => Things.CapsuleMachine()),
        ("hanger", () => Things.Hanger()),
        ("hurdle", () => Things.Hurdle()),
        ("piggy bank", () => Things.PiggyBank()),
        ("rover", () => Things.Rover()),
        ("number ball", () => Things.NumberBall("7")),
        ("number ball 12", () => Things.NumberBall("12", Colors.Blue)),
        ("rod", () => Things.Rod()),
        ("crayon", () => Things.Crayon(Colors.Red, "7")),
        ("crayon green", () => Things.Crayon(Colors.Green)),
        ("paint pot", () => Things.PaintPot(Colors.Blue)),
        ("paint pot 12", () => Things.PaintPot(Colors.Orange, "12")),
        ("brush", () => Things.Brush()),
        ("brush wet", () => Things.Brush(Colors.Purple)),
        ("till drawer", () => Things.TillDrawer()),
        ("crocodile >", () => Things.Crocodile(1)),
        ("crocodile <", () => Things.Crocodile(-1)),
        ("crocodile =", () => Things.Crocodile(0)),
        ("fingers 3", () => Things.Fingers(3)),
        ("fingers 5", () => Things.Fingers(5)),
        ("fingers 8", () => Things.Fingers(8)),
        ("lotus leaf", () => Things.LotusLeaf()),
        ("lotus leaf with a flower", () => Things.LotusLeaf(hasFlower: true)),
        ("sprinkler", Things.Sprinkler),
        ("garden bed", () => Things.GardenBed()),
        ("bag of plant food", () => Things.PlantFood()),
        ("bag of seeds", () => Things.SeedBag(GardenPlants.Carrot)),
        ("bag of flower seeds", () => Things.SeedBag(GardenPlants.Sunflower, Colors.Pink)),
        ("wheel", () => Things.Wheel()),
        ("numeral", () => Things.Numeral("8")),
        ("island", () => Things.Island(1)),
        ("sky island", () => Things.SkyIsland(6)),
        ("planet", () => Things.Planet(Colors.Orange)),
        ("ringed planet", () => Things.Planet(Colors.Green, Colors.Yellow)),
        ("parachute", () => Things.Parachute(Colors.Red)),
        ("die", () => Things.Die(1)),
        ("die 5", () => Things.Die(5)),
        ("die 6 red", () => Things.Die(6, Colors.Red)),
        ("block 1", () => Things.Block(1)),
        ("block 10", () => Things.Block(10)),
        ("block 100", () => Things.Block(100)),
        ("block 1000", () => Things.Block(1000)),
        ("tally", () => Things.Tally(13)),
        ("ten frame", () => Things.TenFrame(7)),
        ("persimmon", () => Things.Persimmon()),
        ("cherry", Things.Cherry),
        ("blueberry", Things.Blueberry),
        ("unripe persimmon", () => Things.Persimmon(isRipe: false)),
        .. new[] { Trees.Cherry, Trees.WideCherry, Trees.Magnolia, Trees.YoungMagnolia, Trees.Forsythia, Trees.SmallForsythia, Trees.Maple, Trees.Fruit, Trees.Bare, Trees.YoungBare }
            .Select(static tree => (tree.Picture.Name, (Func<Picture>)(() => tree.Picture))),
        ("fraction", () => Things.Fraction(3, 4)),
        ("number line", () => Things.NumberLine(0, 10)),
        .. Enum.GetValues<Form>().Select(static (form, i) => ($"piece {form}", (Func<Picture>)(() => Things.Piece(form, Colors.Eight[i % 8])))),
        .. Enum.GetValues<Symbol>().Select(static (symbol, i) => ($"button {symbol}", (Func<Picture>)(() => Things.Button(symbol, Colors.Eight[i % 8])))),
        ("button", () => Things.Button("Let's go!")),
        ("keypad", Keypad),
        ("progress bar", () => Things.ProgressBar(0.6f)),
        ("hand", Things.Hand),
        ("hand tap", () => Moments("tap")),
    ];

    /// <summary>
    /// No words choose everything. Otherwise one matching word is enough, anywhere in the name and
    /// in either case: "blue" finds "blue box", "blueprint" and "blueberry" alike. Further words
    /// therefore widen the choice and don't narrow it, and a thing that matches two of them still
    /// comes once. Words that match nothing hand the grid an empty list.
    /// </summary>
    public static Picture Draw(string[] words) => PictureSheet.Grid(
        [.. All.Where(thing => words.Length == 0 || words.Any(word => thing.Name.Contains(word, StringComparison.OrdinalIgnoreCase)))],
        static (p, thing, area) =>
        {
            // Called once and kept, because both the size and the drawing below need the picture,
            // and for many entries another call would build it anew.
            var picture = thing.Make();
            // The smaller of the two ratios makes the picture fit both ways with its proportions
            // kept, and the 1 stops small things from being blown up. In an area of 260 by 240, a
            // picture of 400 by 200 gets min(1, 0.65, 1.2) = 0.65 and becomes 260 by 130, while
            // one of 100 by 100 stays as it is.
            p.Draw(picture, Rect.Around(area.Center, picture.Size * MathF.Min(1, MathF.Min(area.Width / picture.Size.X, area.Height / picture.Size.Y))));
        },
        static thing => thing.Name,
        columns: 6,
        cell: 300,
        ground: Color.Rgb(0xCDE7F5));

    /// <summary>Two apples between the back and the front of something hollow.</summary>
    private static Picture Filled(Picture back, Picture front, float y) => Picture.Draw("filled", back.Size.X, back.Size.Y, p =>
    {
        // The order makes the fruit look as if it were inside: the back first, then the fruit, and
        // the front last, so that it hides their lower parts. All share one origin and the size of
        // the back, so both halves must come from the same thing in the same form.
        back.Draw(p);
        // The caller's y moves both fruits together to suit the depth of the thing: 10 for the box
        // puts this one at 30, and -10 for the basket puts it at 10.
        p.Draw(Pictures.RedApple, Rect.Around(new(-44, y + 20), new(110)));
        // At 110 wide, the apple reaches from -99 to 11 and this one from -11 to 99. They overlap
        // by 22 in the middle, where the later one lies on top.
        p.Draw(Pictures.Banana, Rect.Around(new(44, y + 26), new(110)));
        front.Draw(p);
    });

    /// <summary>
    /// The wheels are changed through dress, on the skeleton that ToPicture hands over, so the cart
    /// needs no drawing of its own for each kind. WithRoom then adds 20 to the width and the
    /// height, 10 on each side.
    /// </summary>
    private static Picture Cart(string wheels) => WithRoom(OpenVehicles.Cart().Front.ToPicture("idle", dress: cart =>
    {
        // Both slots get the same attachment, so the word must name one that exists for either
        // wheel.
        cart.SetAttachment("wheel1", wheels);
        cart.SetAttachment("wheel2", wheels);
    }));

    /// <summary>With other parts than at first.</summary>
    private static Picture Drone(Action<Skeleton> change) => WithRoom(Vehicles.Get("drone").ToPicture("off", dress: change));

    /// <summary>With a little room around it.</summary>
    private static Picture WithRoom(Picture figure) => Picture.Draw(figure.Name, figure.Size.X + 20, figure.Size.Y + 20, figure.Draw);

    /// <summary>
    /// The picture is exactly three pieces wide and two high, so the roads touch without a gap and
    /// show whether their ends meet.
    /// </summary>
    private static Picture Roads() => Picture.Draw("roads", 3 * Things.RoadSize, 2 * Things.RoadSize, static p =>
    {
        // Row by row from the upper left. Each side that is open here has an open side opposite in
        // the neighbouring piece, and none leads out of the picture: together they are a ring with
        // a road across its middle. Changing one piece means changing its neighbours too.
        Sides[] pieces =
        [
            Sides.Right | Sides.Down, Sides.Left | Sides.Right | Sides.Down, Sides.Left | Sides.Down,
            Sides.Right | Sides.Up, Sides.Left | Sides.Right | Sides.Up, Sides.Left | Sides.Up,
        ];
        // The remainder gives the column and the whole division gives the row, both counted from
        // the middle, with y going up. For i = 4 the column is 1 and the row is 1, so x is 0 and y
        // is -0.5 pieces: the middle of the lower row.
        for (var i = 0; i < pieces.Length; i++)
            p.At(((i % 3) - 1) * Things.RoadSize, (0.5f - (i / 3)) * Things.RoadSize, Things.Road(pieces[i]).Draw);
    });

    /// <summary>
    /// The keys are laid over the board in three columns and four rows, KeyStep apart, which must
    /// agree with the places the board has for them.
    /// </summary>
    private static Picture Keypad()
    {
        // Made before the picture, since the picture takes its size from the board.
        var board = Things.Keypad();
        return Picture.Draw("keypad", board.Size.X, board.Size.Y, p =>
        {
            board.Draw(p);
            for (var i = 0; i < 12; i++)
            {
                // The first nine places count up from 1 at the top, and the last row holds the
                // eraser, the zero and the check mark, so 0 sits below 8.
                var key = i switch { 9 => Things.Key(Symbol.Eraser, Colors.Orange), 10 => Things.Key("0"), 11 => Things.Key(Symbol.Check, Colors.Green), _ => Things.Key($"{i + 1}") };
                // The rows lie at 1.5, 0.5, -0.5 and -1.5 steps. For i = 10 the column is 1 and
                // the row is 3, which puts the zero at x = 0 and y = -1.5 steps.
                p.At(((i % 3) - 1) * Things.KeyStep, (1.5f - (i / 3)) * Things.KeyStep, key.Draw);
            }
        });
    }

    /// <summary>
    /// An animation can't be judged from one pose, so the hand is shown several times side by side.
    /// The name of the animation also becomes that of the picture.
    /// </summary>
    private static Picture Moments(string animation) => Picture.Draw(animation, 1000, 300, p =>
    {
        // The moments are 0.15, 0.33, 0.51 and 0.69, from left to right. Four cells of 250 fill
        // the width of 1000 from -500 to 500, so another count needs another width.
        for (var i = 0; i < 4; i++)
            CastSheet.Pose(p, Things.HandFigure, animation, 0.15f + (i * 0.18f), new Rect(-500 + (i * 250), 0, 250, 250));
    });
}
