namespace Tovana.Contents.Coding.C0663;

/// <summary>The builder comes, and shows what the printer can do.</summary>
public sealed class C0663LectureIntro : StageBase, IShowsOnCard
{
    private const float DecorationSeconds = 1.2f;

    public SkeletonRenderer guide = null!;

    /// <summary>Where the guide stops.</summary>
    public Vector2 place;

    /// <summary>The block for each thing that the printer does, in a bubble beside the guide.</summary>
    public IReadOnlyDictionary<EPrinterAction, Node> bubbles = new Dictionary<EPrinterAction, Node>();

    public C0663HouseController house = null!;
    public C0663PrinterController printer = null!;

    public C0663LectureIntro() => hasStar = false;

    Node? IShowsOnCard.OnCard => house.Node;

    protected override async Task Run()
    {
        var floor = house.StartFloor;
        await Task.WhenAll(
            guide.Go(new(place, 0), Gait.Walk, C0663_SoundKey.C0663VezezWalking, Visit),
            printer.OnStartStage(floor, Visit),
            Say(C0663_SoundKey.C0663IntroNar1St));
        await Show(C0663_SoundKey.C0663IntroNar2Nd, EPrinterAction.Cement, floor);
        await Show(C0663_SoundKey.C0663IntroNar3Rd, EPrinterAction.MoveUp, floor);
        floor = house.NextFloor(floor);
        await Show("", EPrinterAction.Cement, floor);
        await Show(C0663_SoundKey.C0663IntroNar4Th, EPrinterAction.Paint, floor);
        await Task.WhenAll(printer.Exit(Visit), house.OnStageClear(DecorationSeconds, Visit));
        guide.State.Set(0, "talk", loop: true);
        await Say(C0663_SoundKey.C0663IntroNar5Th);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var bubble in bubbles.Values)
            bubble.IsSwitchedOn = false;
    }

    /// <summary>The guide says what the printer does, and one sees the block for it.</summary>
    private async Task Show(string soundKey, EPrinterAction action, C0663HouseFloorController floor)
    {
        bubbles[action].PopUp();
        if (soundKey.Length > 0)
            guide.State.PlayOnce("talk");
        await Task.WhenAll(Say(soundKey), printer.DoActionAsync(action, success: true, floor, Visit));
        if (action != EPrinterAction.MoveUp)
            floor.ApplyNextStatus();
        bubbles[action].IsSwitchedOn = false;
    }
}
