namespace Tovana.Contents.Exp.E0362;

/// <summary>The child tries out the machine: on, faster and slower, off.</summary>
public sealed class E0362_2_Machine : StageBase, IKnowsNextMoves
{
    private const float WatchSeconds = 1, MarvelSeconds = 2, PlaySeconds = 7, JoySeconds = 5;

    public BeltMachine machine = null!;

    /// <summary>Two friends: who has built it, and who is curious.</summary>
    public SkeletonRenderer poAnim = null!, biAnim = null!;
    public ParticleSystem clearEffect = null!;

    private State _state;

    public E0362_2_Machine() => noReactionGuideInterval = Hesitation.Short;

    private enum State
    {
        Ready,
        OnButton,
        SpeedSlide,
        OffButton,
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } ? [] : _state switch
    {
        State.OnButton => [new Move.Tap(machine.onButton)],
        State.SpeedSlide => [machine.ChangeSpeed()],
        State.OffButton => [new Move.Tap(machine.offButton)],
        _ => [],
    };

    protected override bool IsAllRight => true;

    protected override void OnCreate()
    {
        machine.canSlide = false;
        WhenTapped(machine.onButton, () => Touch(State.OnButton, machine.onButton));
        WhenTapped(machine.offButton, () => Touch(State.OffButton, machine.offButton));
        machine.SpeedChosen += () =>
        {
            if (_state == State.SpeedSlide)
                Done();
        };
    }

    protected override async Task Run()
    {
        biAnim.State.PlayOnce("curious");
        await Say(E0362_SoundKey.bi_18);
        await Ask(State.OnButton, poAnim, E0362_SoundKey.po_09);
        machine.Switch(true);
        biAnim.State.PlayOnce("surprise");
        await Pause(WatchSeconds);
        await Say(E0362_SoundKey.bi_19);
        await Pause(MarvelSeconds);
        machine.slider.Interactable = machine.canSlide = true;
        await Ask(State.SpeedSlide, poAnim, E0362_SoundKey.po_10);
        await Pause(WatchSeconds);
        // It is fun to let it run fast and slow.
        await Task.WhenAll(Say(E0362_SoundKey.bi_20), Pause(PlaySeconds));
        await Ask(State.OffButton, poAnim, E0362_SoundKey.po_11);
        machine.Switch(false);
        biAnim.State.Set(0, "cheer", loop: true);
        await Say(E0362_SoundKey.bi_21);
        await Pause(WatchSeconds);
        SoundLoader.PlaySfxFromKey(E0362_SoundKey.clear);
        clearEffect.PlayOnce();
        await Task.WhenAll(Say(E0362_SoundKey.E662_bi_06), Pause(JoySeconds));
        CompleteStage();
    }

    /// <summary>Ends when the child has done it.</summary>
    private async Task Ask(State what, SkeletonRenderer friend, string task)
    {
        friend.State.PlayOnce("talk");
        _state = what;
        if (what is State.OnButton or State.OffButton)
            machine.CallFor(what == State.OnButton);
        GiveTask(task);
        ShowStep();
        await Wait.While(() => _state == what, Visit);
    }

    private void Touch(State button, Node touched)
    {
        if (_state == button)
        {
            Done();
            return;
        }
        // It does nothing now, and says so.
        touched.SayNo();
        SoundLoader.PlaySfxFromKey(E0362_SoundKey.down);
    }

    private void Done()
    {
        _state = State.Ready;
        Hit();
        CloseTurn();
    }
}
