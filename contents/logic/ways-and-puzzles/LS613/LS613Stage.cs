namespace Tovana.Contents.Logic.LS613;

/// <summary>A planet is hit by a comet and loses pieces. The child puts them back, and its lamps shine.</summary>
public sealed class LS613Stage : UlviPuzzleQnAStage, IShowsOnCard
{
    private const float FlightSeconds = 1.3f, SeeSeconds = 0.5f, CometSeconds = 0.7f, FadeSeconds = 0.5f, ShineSeconds = 2;

    /// <summary>A small picture of the whole planet, for whoever hesitates.</summary>
    public Node rootHint = null!;

    public Node comet = null!;

    /// <summary>Which planet it is.</summary>
    public int contentIndex;

    /// <summary>What the robot says about the whole planet.</summary>
    public string wholeKey = "";

    /// <summary>Why a piece doesn't fit, in the order of the pieces.</summary>
    public string[] reasons = [];

    public LS613Stage() => (smokeDelayHandle_ShowBlank, noReactionGuideInterval) = (0.5f, Hesitation.Short);

    Node IShowsOnCard.OnCard => puzzle.Node;

    private bool _isHinted;

    protected override bool CallsOn => false;

    private SpaceFlight Flight => (SpaceFlight)shareData!;

    protected override void OnCreate()
    {
        base.OnCreate();
        rootHint.IsSwitchedOn = comet.IsSwitchedOn = false;
        // Whoever was wrong tries on at once.
        Array.ForEach(interactionObjects, static piece => piece.interactionLockTime_OnFailed = 0);
    }

    protected override async Task PostProcessBegin()
    {
        // The tour has ended at the first one.
        if (contentIndex > 0)
        {
            SoundLoader.PlayFromKey(LS613_SoundKey.mn540_05_spaceship05_02);
            await Flight.cameraMan.IEMovementNext(contentIndex, FlightSeconds, Visit);
            await Pause(SeeSeconds);
        }
        SoundLoader.PlayFromKey(LS613_SoundKey.comet);
        comet.IsSwitchedOn = true;
        await comet.MoveTo(puzzle.Node.Position, CometSeconds).Ease(Ease.InQuad).Finished(Visit);
        comet.IsSwitchedOn = false;
    }

    protected override void OnSmokeAnimation()
    {
        SoundLoader.PlayFromKey(LS613_SoundKey.explode);
        Flight.Act("surprise");
    }

    protected override void OnInteractionObjectVisible()
    {
        SoundLoader.PlayFromKey(LS613_SoundKey.mo523_01_smalldrop);
        // Now it's all up to the child.
        Flight.UfoOut();
    }

    protected override void OnInteractionBegin(Node answerObject, Node? questionObject)
    {
        SoundLoader.PlayFromKey(LS613_SoundKey.mo523_03_dragtouch);
        if (rootHint.IsSwitchedOn)
            rootHint.ExFadeActive(false, FadeSeconds);
    }

    protected override void OnComplete(Node answerObject, Node questionObject, bool all) =>
        SoundLoader.PlayFromKey(all ? LS613_SoundKey.mn616_stageclear_3 : LS613_SoundKey.ld409_03_success);

    protected override void OnWrong(Node go)
    {
        SoundLoader.PlayFromKey(LS613_SoundKey.ld401_03_fail);
        SoundLoader.PlayFromKey(reasons[NumberOf(go)]);
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!_isHinted)
        {
            _isHinted = true;
            SoundLoader.PlaySfxFromKey(LS613_SoundKey.c0562_pop_up_object_3);
            rootHint.ExFadeActive(true, FadeSeconds);
        }
        return base.OnNoReactionGuideStart(token);
    }

    protected override async Task OnCompleteAllBlockMoved()
    {
        await Pause(SeeSeconds);
        Flight.rings[contentIndex].Shine();
        SoundLoader.PlayFromKey(LS613_SoundKey.shine);
        Flight.UfoIn();
        await Task.WhenAll(Say(wholeKey), Pause(ShineSeconds));
        if (!IsLastStage)
            return;
        await Task.WhenAll(Flight.cameraMan.ShowAll(FlightSeconds, Visit), Say(LS613_SoundKey.bye));
        Flight.UfoOut();
        await Pause(1);
    }
}
