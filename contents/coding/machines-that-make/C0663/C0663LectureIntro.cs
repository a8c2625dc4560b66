/*
 * Plays the opening lecture: the guide walks in, names each block, and the printer carries it out
 * on the house. OnCreate hides the bubbles and sets house and printer to their start; Run then
 * goes through a fixed order of steps. Explain shows a block's bubble and speaks, and Show does
 * the work, advances the floor and hides the bubble again. The steps in Run have to fit the floors
 * that the scene gives the house: cement, up, cement, paint.
 */
namespace Tovana.Contents.Coding.C0663;

/// <summary>The builder comes, and shows what the printer can do.</summary>
public sealed class C0663LectureIntro : StageBase, IShowsOnCard
{
    private const float DecorationSeconds = 2, WalkSeconds = 2, PauseSeconds = 1;

    public SkeletonRenderer guide = null!;

    /// <summary>Where the guide stops.</summary>
    public Vector2 place;

    /// <summary>The block for each thing that the printer does, in a bubble beside the guide.</summary>
    public IReadOnlyDictionary<EPrinterAction, Node> bubbles = new Dictionary<EPrinterAction, Node>();

    public C0663HouseController house = null!;
    public C0663PrinterController printer = null!;

    Node? IShowsOnCard.OnCard => house.Node;

    protected override async Task Run()
    {
        // The ground floor is finished from the start in this house, so this is the middle one.
        var floor = house.StartFloor;
        await Task.WhenAll(
            guide.Go(new(place, 0), Gait.Walk, C0663_SoundKey.C0663VezezWalking, Visit, WalkSeconds),
            printer.frame.Head.Change(EPrinterAction.Cement, Visit),
            Say(C0663_SoundKey.C0663IntroNar1St));
        await Explain(C0663_SoundKey.C0663IntroNar2Nd, EPrinterAction.Cement);
        await Show(EPrinterAction.Cement, floor);
        await Explain(C0663_SoundKey.C0663IntroNar3Rd, EPrinterAction.MoveUp);
        await Show(EPrinterAction.MoveUp, floor);
        floor = house.NextFloor(floor);
        await Explain(C0663_SoundKey.C0663IntroNar4Th, EPrinterAction.Cement);
        await Show(EPrinterAction.Cement, floor);
        // Paint has no narration of its own, so the bubble comes without Explain.
        bubbles[EPrinterAction.Paint].PopUp();
        await Pause(PauseSeconds);
        await Show(EPrinterAction.Paint, floor);
        await Task.WhenAll(printer.Exit(Visit), house.OnStageClear(DecorationSeconds, Visit));
        await Pause(PauseSeconds);
        await Talk(C0663_SoundKey.C0663IntroNar5Th);
        await Pause(PauseSeconds);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var bubble in bubbles.Values)
            bubble.IsSwitchedOn = false;
        // StartFloor compares each floor's status with its target, so Renew has to set the
        // statuses first.
        house.Renew();
        printer.frame.Place(house.StartFloor.PrinterStartPosition);
    }

    /// <summary>The guide says what the printer will do, and one sees the block for it.</summary>
    private async Task Explain(string soundKey, EPrinterAction action)
    {
        await Pause(PauseSeconds);
        bubbles[action].PopUp();
        await Talk(soundKey);
    }

    private async Task Show(EPrinterAction action, C0663HouseFloorController floor)
    {
        await printer.DoActionAsync(action, success: true, floor, Visit);
        // The status moves on only after the printing, because StartPrint picks the coat by the
        // status before the work. Going up changes no floor; Run takes the next one itself.
        if (action != EPrinterAction.MoveUp)
            floor.ApplyNextStatus();
        bubbles[action].IsSwitchedOn = false;
    }

    private async Task Talk(string soundKey)
    {
        guide.State.Set(0, "talk", loop: true);
        await Say(soundKey);
        guide.State.Set(0, "idle", loop: true);
    }
}
