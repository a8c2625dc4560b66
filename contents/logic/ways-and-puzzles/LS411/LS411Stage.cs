namespace Tovana.Contents.Logic.LS411;

/// <summary>A friend would like some juice, but the fruit falls into plain shapes. The child puts it together, and the machine makes juice of it.</summary>
public sealed class LS411Stage : UlviPuzzleQnAStage
{
    private const float GreetSeconds = 2, LookSeconds = 1.5f, DrinkSeconds = 0.9f, WinkSeconds = 1.5f, TrayAfter = 0.25f, TraySeconds = 0.5f, ClearSeconds = 0.25f, Below = 400;

    public LS411StageClear stageClear = null!;

    /// <summary>Comes up from below the screen with the first shapes, and leaves when they have become a fruit.</summary>
    public Node traySet = null!;

    /// <summary>What the friend says: the first time what it would like, about the whole fruit, about the juice, and, the first and the last time, of the other glass.</summary>
    public string helloKey = "", wholeKey = "", drinkKey = "", winkKey = "";

    /// <summary>The parts of the fruit, in the order of the pieces.</summary>
    public BuiltPart[] parts = [];

    /// <summary>What is being said about the last piece.</summary>
    private Task _remark = Task.CompletedTask;

    protected override bool CallsOn => false;

    public LS411Stage() => smokeDelayHandle_ShowBlank = 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        stageClear.machine.Node.IsSwitchedOn = false;
        if (useFirstGuide)
            traySet.LocalPosition -= new Vector3(0, Below, 0);
        foreach (var piece in interactionObjects)
            piece.interactionLockTime_OnFailed = 0.2f;
    }

    protected override async Task PostProcessBegin()
    {
        stageClear.Act("greeting");
        await Task.WhenAll(Say(helloKey), Pause(GreetSeconds));
    }

    protected override void OnSmokeAnimation()
    {
        SoundLoader.PlayFromKey(LS411_SoundKey.explode);
        stageClear.Act("surprise");
        if (useFirstGuide)
            traySet.MoveBy(new(0, Below), TraySeconds).After(smokeDelayHandle_ShowBlank + TrayAfter);
    }

    protected override void OnInteractionObjectVisible() => SoundLoader.PlayFromKey(LS411_SoundKey.smalldrop);

    protected override void OnInteractionBegin(Node answerObject, Node? questionObject) => SoundLoader.PlayFromKey(LS411_SoundKey.dragtouch);

    protected override void OnComplete(Node answerObject, Node questionObject, bool all)
    {
        SoundLoader.PlayFromKey(LS411_SoundKey.success);
        _remark = Say(parts[NumberOf(answerObject)].Name);
        stageClear.Act("correct");
    }

    protected override void OnWrong(Node go)
    {
        SoundLoader.PlayFromKey(LS411_SoundKey.fail);
        _remark = Say(GapAt(go) is null && WhereToBuild(go) is { } where ? where : parts[NumberOf(go)].Hint);
        stageClear.Act("wrong");
    }

    protected override async Task OnCompleteAllBlockMoved()
    {
        SoundLoader.PlayFromKey(LS411_SoundKey.whole);
        await Task.WhenAll(Praise(), MakeJuice());
        SoundLoader.PlayFromKey(LS411_SoundKey.drink);
        stageClear.Act("drink");
        await Pause(DrinkSeconds);
        await Say(drinkKey);
        stageClear.Offer();
        await Task.WhenAll(Pause(WinkSeconds), winkKey.Length > 0 ? Say(winkKey) : Pause(stageClear.hero.CallInTurn(Cry.Thanks)));
    }

    /// <summary>Some put one shape into the other while both lie on the tray.</summary>
    private string? WhereToBuild(Node piece)
    {
        var there = piece.ExGetSeenMiddle().AsVector2();
        return interactionObjects.Any(other => other.Node != piece && other.Place is null && other.Node.ExGetSeenArea()?.Contains(there) == true) ? LS411_SoundKey.on_tray : null;
    }

    private async Task Praise()
    {
        await _remark;
        await Say(wholeKey);
    }

    /// <summary>The child sees the whole fruit for a moment before the machine takes it.</summary>
    private async Task MakeJuice()
    {
        await Pause(LookSeconds);
        traySet.MoveBy(new(0, -Below), ClearSeconds);
        await stageClear.Come(Visit);
        await stageClear.Take(puzzle.Node, Visit);
        await stageClear.PlayClearAnimation(Visit);
    }
}
