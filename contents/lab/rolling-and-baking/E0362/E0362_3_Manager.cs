namespace Tovana.Contents.Exp.E0362;

/// <summary>The belt carries to the mixer whatever the child puts onto it. With all that was missing the mixer can start.</summary>
public sealed class E0362_3_Manager : FennikExpStage, IKnowsNextMoves
{
    private const float ItemSize = 130, FallHeight = 90, FallSeconds = 0.5f, MixSeconds = 1.6f, ShellSeconds = 0.9f, NextSeconds = 0.5f, BreathSeconds = 1.5f, AloneSeconds = 0.5f, LandSeconds = 0.2f;

    public E0362_3_Box box = null!;
    public BeltMachine machine = null!;

    /// <summary>Where things can be put onto the belt.</summary>
    public DropPlace uiCol = null!;

    /// <summary>Takes in what the belt brings.</summary>
    public SkeletonRenderer mixer = null!;

    /// <summary>Where things fall into it.</summary>
    public Vector2 funnel;

    public FilmButton clearButton = null!;
    public ParticleSystem clearEffect = null!;
    public SkeletonRenderer biAnim = null!;
    public FennikLastTalk lastTalk = null!;

    private int _laid, _endCount;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteractAndNotInteracting: true } || _endCount >= box.showList.Count ? []
        : !machine.IsOn ? [new Move.Tap(machine.onButton)]
        : box.HasGivenAll || box.Item is not { } item ? [new Move.Wait(1)]
        : [new Move.Drag(item.Node, uiCol.Node)];

    protected override bool IsAllRight => true;

    protected override bool IsBegun => machine.IsOn || _endCount > 0;

    /// <summary>Whoever has put something onto a belt that stands still only has to start it. While the belt brings the last thing there is nothing to do.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        machine.IsOn && _laid >= box.showList.Count ? Task.CompletedTask
        : !machine.IsOn && _laid > _endCount && _endCount < box.showList.Count ? Remind(E0362_SoundKey.BeltStands, token) : base.RepeatTask(token);

    protected override void OnCreate()
    {
        // Whatever comes is taken, so nothing is wanted more than anything else.
        (uiCol.Room, uiCol.Spot, uiCol.Wants) = (int.MaxValue, null, static _ => false);
        machine.belt.Arrived += thing => Fall(thing).Forget();
        box.HandedOver += (look, landing, at) => Ride(look, landing, at).Forget();
        biAnim.Node.IsSwitchedOn = false;
        WhenTapped(machine.onButton, () => Switch(true));
        WhenTapped(machine.offButton, () => Switch(false));
    }

    protected override async Task Run()
    {
        await Pause(AloneSeconds);
        biAnim.Node.IsSwitchedOn = true;
        biAnim.Node.PopUp();
        biAnim.State.PlayOnce("talk");
        GiveTask(E0362_SoundKey.bi_22);
        ShowStep(ShowAll);
        await box.ShowBox(Visit);
        await box.ShowItem(Visit);
        await Wait.Until(() => machine.IsOn, Visit);
        ShowStep();
        await Wait.Until(() => _endCount >= box.showList.Count, Visit);
        await Wait.While(() => Interact!.IsInteracting, Visit);
        CloseTurn();
        biAnim.State.PlayOnce("correct");
        await clearButton.Press(E0362_SoundKey.bi_23, Visit);
        // The belt can still be driven while the mixer works.
        WhenTouched(machine.onButton, _ => Switch(true));
        WhenTouched(machine.offButton, _ => Switch(false));
        mixer.Node.ShakePlace(new(12, 5), MixSeconds, count: 30);
        SoundLoader.PlaySfxFromKey(E0362_SoundKey.clear);
        clearEffect.PlayOnce(mixer.Node.Position);
        await Task.WhenAll(Pause(MixSeconds), Say(E0362_SoundKey.bi_24));
        await Pause(BreathSeconds);
        machine.Silence();
        expShare.SetNextStageProgress();
        await PlayVideo_1(MachineStory.FirstCupcake);
        await SayGoodbye(lastTalk, E0362_SoundKey.bi_25);
        CompleteStage();
    }

    /// <summary>The hand starts the machine, and then brings something from the crate to the belt.</summary>
    private async Task ShowAll(CancellationToken token)
    {
        await ShowNextMove(token);
        await Wait.Until(() => box.Item is not null, token);
        if (HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(box.Item!.Node, uiCol.Node)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    private void Switch(bool isOn)
    {
        // Both start something, and both are green.
        if (isOn && clearButton.Node.IsSwitchedOn && Interact is { CanInteract: true })
            SoundLoader.PlayFromKey(E0362_SoundKey.OnlyBelt);
        if (machine.IsOn != isOn)
        {
            machine.Switch(isOn);
            return;
        }
        (isOn ? machine.onButton : machine.offButton).SayNo();
        SoundLoader.PlaySfxFromKey(E0362_SoundKey.down);
    }

    /// <summary>From now on the belt has it, also what was let go a little beside it, and the next thing comes.</summary>
    private async Task Ride(Picture look, string landing, Vector3 at)
    {
        Hit();
        _laid++;
        var belt = machine.belt;
        var thing = belt.Node.Picture(look, default, ItemSize, order: 35).Node;
        thing.LocalPosition = belt.Node.ToLocal(new Vector3(uiCol.Node.Get<Collider>()!.ClosestPoint(at.AsVector2()), 0));
        thing.Name = look.Name;
        belt.Carry(thing);
        thing.MoveLocalYTo(Belt.Top + (ItemSize / 2), LandSeconds).Ease(Ease.InQuad).OnComplete(() =>
        {
            SoundLoader.PlaySfxFromKey(landing);
            thing.Pulse();
        });
        await Pause(NextSeconds);
        await box.ShowItem(Visit);
    }

    /// <summary>Only what is in an egg goes into the batter: its shell falls down beside the belt.</summary>
    private void Crack(Node egg)
    {
        SoundLoader.PlaySfxFromKey(E0362_SoundKey.Crack);
        var renderer = egg.Get<SpriteRenderer>()!;
        renderer.Sprite = new Sprite(MachineParts.Yolk) { PixelsPerUnit = renderer.Sprite!.PixelsPerUnit };
        foreach (var side in new[] { -1, 1 })
        {
            var half = Node.Picture(MachineParts.Eggshell, egg.Position.AsVector2() + new Vector2(side * 24, 0), ItemSize * 0.55f, order: 36).Node;
            half.LocalAngles = new(0, 0, side * -70);
            half.JumpTo(half.Position + new Vector3(side * 70, -330, 0), FallHeight, ShellSeconds);
            half.ExFadeActive(false, ShellSeconds);
        }
    }

    private async Task Fall(Node thing)
    {
        if (thing.Name == Pictures.Get("egg").Name)
            Crack(thing);
        thing.ScaleTo(0.5f, FallSeconds);
        await thing.JumpTo(new Vector3(funnel, 0), FallHeight, FallSeconds).Finished(Visit);
        thing.Destroy();
        SoundLoader.PlaySfxFromKey(E0362_SoundKey.smalldown);
        mixer.State.PlayOnce("touch");
        _endCount++;
    }
}
