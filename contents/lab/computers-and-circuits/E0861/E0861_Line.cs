namespace Tovana.Contents.Exp.E0861.Scripts;

/// <summary>The child draws four lines over a wide map, from the power station to the dark concert hall. Each of them wakes the next building.</summary>
public sealed class E0861_Line : StageBase, IShowsOnCard
{
    private const float GlideSeconds = 0.5f, LookSeconds = 1, DoorSeconds = 0.5f, FadeSeconds = 0.5f, PartySeconds = 2, HallSeconds = 3, BobSeconds = 0.5f;

    /// <summary>Then the words come to what the power station makes.</summary>
    private const float SecondsToElectricity = 3.5f;

    /// <summary>How much of a line is drawn when the tower lights up, the friend sees the cable, and the mole comes and goes.</summary>
    private const float AtTower = 0.34f, InSight = 0.21f, MoleComes = 0.65f, MoleGoes = 0.85f;

    /// <summary>The finger has to stay so near the spark: nobody gets past the tower straight below the line.</summary>
    private const float Reach = 130;

    /// <summary>So many lines the hand draws first: the second one has a bend.</summary>
    private const int Examples = 2;

    /// <summary>The map, and how far it glides before each line.</summary>
    public Node BGRoot = null!;
    public IReadOnlyList<float> places = [];

    public IReadOnlyList<TraceInput> DragLineInput = [];

    /// <summary>Where the lines lead, in their order, and the pylon that the third one passes.</summary>
    public IReadOnlyList<PowerBuilding> buildings = [];
    public PowerBuilding tower = null!, station = null!;
    public SkeletonRenderer mole = null!;

    /// <summary>People beside the lines get light, too: which line it is, and how much of it is drawn then.</summary>
    public IReadOnlyList<(int Line, float At, PowerBuilding Home)> homes = [];

    /// <summary>The whole way at a glance, with buildings to touch. The last one is the concert hall.</summary>
    public Node AllViewRoot = null!;
    public IReadOnlyList<PowerBuilding> TouchObject = [];
    public FilmButtons touches = null!;

    /// <summary>Points at the hall when one can go in.</summary>
    public Node ConcertTriangle = null!;

    private static readonly string[] s_tasks = [E0861_SoundKey.kr_E0861_po_02_1, E0861_SoundKey.kr_E0861_po_03_1, E0861_SoundKey.ToTheHut, E0861_SoundKey.ToTheHall];

    Node? IShowsOnCard.OnCard => buildings[^1].Node;

    public E0861_Line() => noReactionGuideInterval = Hesitation.Short;

    protected override void OnCreate()
    {
        AllViewRoot.IsSwitchedOn = mole.Node.IsSwitchedOn = ConcertTriangle.IsSwitchedOn = false;
        foreach (var line in DragLineInput)
        {
            line.Node.IsSwitchedOn = false;
            line.reach = Reach;
            line.Sing(E0861_SoundKey.e0263_09_marimba);
            line.AsksToGoOn(this, OnNoReactionGuideStart);
            line.OnLeftLine += static () => SoundLoader.PlayFromKeyIfNonePlaying(E0861_SoundKey.OnlyAlongLine);
        }
        foreach (var (line, at, home) in homes)
            DragLineInput[line].OnReach(at, home.Wake);
        DragLineInput[2].OnReach(AtTower, tower.Wake);
        DragLineInput[3].OnReach(InSight, static () => SoundLoader.PlayFromKey(E0861_SoundKey.kr_E0861_po_04));
        DragLineInput[3].OnReach(MoleComes, () => ShowMole(true));
        DragLineInput[3].OnReach(MoleGoes, () => ShowMole(false));
    }

    protected override async Task Run()
    {
        var told = Say(E0861_SoundKey.kr_E0861_po_01_1);
        await Pause(SecondsToElectricity);
        station.Wake();
        station.Work();
        await told;
        await Pause(LookSeconds);
        foreach (var (i, line) in DragLineInput.Index())
        {
            if (BGRoot.LocalPosition.X != -places[i])
                await BGRoot.MoveLocalXTo(-places[i], GlideSeconds).Ease(Ease.InOutQuad).Finished(Visit);
            await Draw(line, buildings[i], s_tasks[i], isShown: i < Examples);
            SoundLoader.PlaySfxFromKey(E0861_SoundKey.d0262_04_smalldown);
            buildings[i].Wake();
            buildings[i].Work();
            // The later ones are still in sight when the map has moved on.
            if (i < Examples)
                await Pause(LookSeconds);
        }
        Node.Effect(Particles.Confetti, order: 80).PlayOnce(new(0, -540, 0));
        await Pause(PartySeconds);
        await Say(E0861_SoundKey.kr_E0861_po_05_1);
        buildings[^1].Work();
        await Pause(HallSeconds);
        await LookAtAll();
        SoundLoader.StopBGM();
        CompleteStage();
    }

    /// <param name="end">Where it leads. Whoever touches that sees how one gets there.</param>
    /// <param name="isShown">Whether the hand draws it first.</param>
    private async Task Draw(TraceInput line, PowerBuilding end, string task, bool isShown)
    {
        var isDone = false;
        line.OnAllGeometryFinish += () => isDone = true;
        line.Node.IsSwitchedOn = true;
        Exp_TweenAni.ObjectShowTween(line.TracePainter.BrushObject);
        var touch = WhenTapped(end.Node, () =>
        {
            SoundLoader.PlaySfxFromKey(E0861_SoundKey.c0262_01_waterpop);
            end.Node.Pulse();
            ShowNextMove(Visit).Forget();
        });
        GiveTask(task);
        if (isShown)
            ShowStep();
        await Wait.Until(() => isDone, Visit);
        touch.Enabled = false;
        CloseTurn();
        Hit();
        line.TracePainter.BrushObject.ExFadeActive(false, FadeSeconds);
    }

    /// <summary>Whatever the child touches shows what it does. The concert hall opens its doors.</summary>
    private async Task LookAtAll()
    {
        AllViewRoot.IsSwitchedOn = true;
        AllViewRoot.ExFadeActive(true, FadeSeconds);
        await Pause(LookSeconds);
        await Say(E0861_SoundKey.kr_E0861_po_06);
        await Pause(LookSeconds);
        ConcertTriangle.IsSwitchedOn = true;
        ConcertTriangle.MoveBy(new(0, 26), BobSeconds).Ease(Ease.InOutQuad).BackAndForth();
        SoundLoader.PlayFromKey(E0861_SoundKey.TouchTheHall);
        var (hall, left) = (TouchObject[^1], TouchObject.ToList());
        PowerBuilding building;
        do
        {
            var touched = await touches.Press(E0861_SoundKey.TouchTheHall, Visit, [.. left.Concat(TouchObject.Except(left)).Select(static building => building.Node)]);
            building = touched.Get<PowerBuilding>()!;
            building.Work();
            left.Remove(building);
        }
        while (building != hall);
        ConcertTriangle.IsSwitchedOn = false;
        await Pause(DoorSeconds);
    }

    private void ShowMole(bool comes)
    {
        SoundLoader.PlaySfxFromKey(comes ? E0861_SoundKey.e0861_moleout : E0861_SoundKey.e0861_molein);
        if (comes)
        {
            mole.Node.IsSwitchedOn = true;
            mole.Node.PopUp();
            mole.State.Set(0, "greeting", loop: true);
        }
        else
        {
            mole.Node.ExFadeActive(false, FadeSeconds);
        }
    }
}
