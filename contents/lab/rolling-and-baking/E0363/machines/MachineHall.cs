namespace Tovana.Contents.Exp.E0363;

/// <summary>Sets up the belt with its cupcakes, a machine above it, and who works there.</summary>
internal static class MachineHall
{
    private const float CaseWidth = 320, DozoFromCase = 105, Large = 1, Small = 0.82f, AnswerX = 330;

    /// <summary>Whoever is further away from the middle can't be seen on every screen.</summary>
    private const float WorkersX = 625;

    private const int BehindBelt = 10, Machine = 24, Dough = 25, OnBelt = 30;

    /// <summary>Fills empty cases with dough.</summary>
    public static void Fill(E0363_1_Manager stage, Order order)
    {
        Bakery.Hall.AddTo(stage.Node);
        var first = Begin(stage, order, Colors.Green, E0363_SoundKey.ppi_01_2, (E0363_SoundKey.ppi_03, E0363_SoundKey.ppi_02));
        var machine = new Node("dough machine", stage.Node) { LocalPosition = new(first, 176, 0) };
        machine.Picture(MachinePictures.DoughMachine, new(0, MachinePictures.Outlet), order: Machine);
        stage.machine = machine.Add<E0363_1_Machine>(own => own.dough = machine.Picture(MachinePictures.Stream, new(0, -58), order: Dough));
        AddBlocks(stage, order, MachinePictures.Bowl);
    }

    /// <summary>Puts sweet things on baked cupcakes.</summary>
    public static void Fill(E0363_3_Manager stage, Order order, IReadOnlyDictionary<Flavour, Picture> toppings)
    {
        Bakery.Hall.At(Daytime.Evening).AddTo(stage.Node);
        var first = Begin(stage, order, Colors.Purple, E0363_SoundKey.ppi_08, (E0363_SoundKey.ppi_10, E0363_SoundKey.ppi_09));
        var machine = new Node("machine with levers", stage.Node) { LocalPosition = new(first, 196, 0) };
        machine.Picture(MachinePictures.LeverMachine(toppings), new(0, MachinePictures.Outlet), order: Machine + 1);
        stage.machine = machine.Add<E0363_3_Machine>(own =>
        {
            own.toppings = toppings;
            own.typeObject = machine.Picture(toppings[Flavour.Chocolate], new(0, 20), order: Machine);
            own.hatch = [.. new[] { -1, 1 }.Select(Flap)];
            own.leverAnim = new Dictionary<Flavour, Node> { [Flavour.Chocolate] = Lever(Flavour.Chocolate, -146), [Flavour.Strawberry] = Lever(Flavour.Strawberry, 146) };
        });
        AddBlocks(stage, order, flavour => toppings[flavour]);

        // Each hangs on its outer end.
        Node Flap(int side)
        {
            var flap = new Node("flap", machine) { LocalPosition = new(side * 62, 4, 0) };
            flap.Picture(MachinePictures.Flap, new(side * -31, 0), order: Machine + 2);
            return flap;
        }

        Node Lever(Flavour flavour, float x) => machine.Picture(MachinePictures.Lever(flavour), new(x, 96), order: Machine).Node;
    }

    /// <returns>Where the first cupcake stands.</returns>
    private static float Begin(E0363_MachineStage stage, Order order, Color belt, string filled, (string Chocolate, string Strawberry) wrong)
    {
        stage.Node.Add<NextMark>();
        var (first, size) = stage.AddBelt(order.Flavours, CaseWidth, belt, (node, flavour) => Cupcake.Add(node, flavour, default, order.Flavours.Count > 3 ? Small : Large, OnBelt));
        stage.pawn = stage.Node.Figure(Cast.Dozo, new(MathF.Max(first - DozoFromCase - (CaseWidth / 2 * size), -WorkersX), BeltPieces.Ground), height: 370, order: BehindBelt);
        stage.watcher = stage.Node.Figure(Bakery.Brad, new(WorkersX, BeltPieces.Ground), height: 370, order: BehindBelt, looksLeft: true);
        stage.correctEffect = stage.Node.Effect(Particles.Stars);
        (stage.task, stage.clear, stage.help) = (order.Task, order.Clear, E0363_SoundKey.E162_ppi_05_1);
        stage.about = new Dictionary<Flavour, (string, string)>
        {
            [Flavour.Chocolate] = (E0363_SoundKey.ChocolateDone, wrong.Chocolate),
            [Flavour.Strawberry] = (E0363_SoundKey.StrawberryDone, wrong.Strawberry),
        };
        if (order.Task is E0363_SoundKey.kr_E0363_ppi_cut or E0363_SoundKey.ppi_07)
            (stage.whenReady, stage.isReadyOnce, stage.showsHand, stage.isMachineNew) = (filled, true, true, true);
        if (order.Clear is E0363_SoundKey.ppi_06 or E0363_SoundKey.ppi_14)
            stage.clearEffect = stage.Node.Effect(Particles.Clear);
        return first;
    }

    private static void AddBlocks(E0363_MachineStage stage, Order order, Func<Flavour, Picture> look)
    {
        stage.answer = [.. order.Flavours.Select(static flavour => (ScriptStep)flavour)];
        stage.AddSlots(order.Flavours.Count, new(Flavour.Chocolate, look(Flavour.Chocolate), Colors.Brown), new(Flavour.Strawberry, look(Flavour.Strawberry), Colors.Pink));
        stage.AddHint(AnswerX);
    }
}
