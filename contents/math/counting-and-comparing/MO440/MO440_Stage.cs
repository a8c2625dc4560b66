/*
 * Plays one round at the capsule machine. OnCreate hides the capsules, lowers the buttons and
 * binds each to Judge; Run shows the machine at work, asks the question and opens the turn. From
 * there the taps lead on: a wrong one brings help, and the right one starts Clear, which explains
 * the sum and dresses Dozo. Run has ended by then, so it is Clear that completes the stage.
 */
namespace Tovana.Contents.Math.MO440;

/// <summary>A machine gives two capsules. The child says how many things are in both, and Dozo puts them on.</summary>
public sealed class MO440_Stage : StageBase, IKnowsNextMoves
{
    private const float SkyHeight = 1080, LookSeconds = 1.5f, ComeSeconds = 2, Below = 330, SlideSeconds = 0.5f, FlySeconds = 0.9f, GladSeconds = 2, OpenSeconds = 1.5f, ToMachine = 680, TurnSeconds = 0.8f;

    /// <summary>All that is seen. At the beginning of the lecture one looks at the sky above it.</summary>
    public Node world = null!;

    public SkeletonRenderer dozo = null!;

    /// <summary>The machine, its knob, and the two capsules in which the things lie.</summary>
    public Node machine = null!, knob = null!, leftCapsule = null!, rightCapsule = null!;

    public Node leftItem = null!, rightItem = null!;

    /// <summary>What is in the capsules; Dozo wears the one, and holds the other.</summary>
    public Picture hat = null!, toy = null!;

    /// <summary>The hat as it sits on his head.</summary>
    public Picture worn = null!;

    public MO440_Button[] buttons = [];

    public int answer;

    /// <summary>The keys of the question, of the sum, and of what Dozo says in his new things.</summary>
    public string task = "", sum = "", proud = "";

    private MO440_Button Right => buttons.First(button => button.buttonVal == answer);

    private Node[] Capsules => [leftCapsule, rightCapsule];

    /// <summary>
    /// Offers the right button only while the child can interact, and an empty list otherwise, so
    /// no move is named during the story or the celebration.
    /// </summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact!.CanInteract ? [new Move.Tap(Right.Node)] : [];

    protected override async Task Run()
    {
        if (IsFirstStage)
        {
            await Pause(LookSeconds);
            await world.MoveLocalTo(Vector3.Zero, ComeSeconds).Ease(Ease.InOutQuad).Finished(Visit);
            // Covers the same distance that OnCreate took from Dozo, so he stops where the scene
            // had placed him.
            await dozo.GoBy(ToMachine, Gait.Walk, MO440_SoundKey.mo440_03_footstepsingle, Visit);
            dozo.State.PlayOnce("curious");
            await Pause(1.5f);
            dozo.State.PlayOnce("greeting");
            await Say(MO440_SoundKey.kr_m_py_49_03);
        }
        dozo.State.PlayOnce("push");
        SoundLoader.PlaySfxFromKey(MO440_SoundKey.mo440_05_gear);
        await knob.SpinBy(-360, TurnSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MO440_SoundKey.mo440_06_shake);
        await machine.ShakePlace(new(8, 8), 1).Finished(Visit);
        // The capsules come one after the other. Each one's resting place has to be read before
        // its position is overwritten with the mouth of the machine, since it jumps back to that
        // place while it grows. The pause equals the jump, so the second starts when the first has
        // landed.
        foreach (var capsule in Capsules)
        {
            SoundLoader.PlaySfxFromKey(MO440_SoundKey.mo440_07_plasticball);
            var place = capsule.Position;
            capsule.Position = machine.Position - new Vector3(0, 150, 0);
            capsule.LocalScale = new(0.3f);
            capsule.IsSwitchedOn = true;
            capsule.ScaleTo(1, SlideSeconds);
            capsule.JumpTo(place, 160, SlideSeconds);
            await Pause(SlideSeconds);
        }
        // One looks at the things before the numbers come.
        BeginTask(task, Capsules);
        await Pause(IsFirstStage ? 3 : 1);
        SoundLoader.PlaySfxFromKey(MO440_SoundKey.mn607_09_whoosh);
        // Not awaited, so the turn opens while the buttons are still on their way up.
        foreach (var button in buttons)
            button.Node.MoveBy(new(0, Below), SlideSeconds).Ease(Ease.OutBack);
        OpenTurn(task);
    }

    protected override void OnCreate()
    {
        foreach (var capsule in Capsules)
            capsule.IsSwitchedOn = false;
        foreach (var button in buttons)
        {
            // Run adds the same distance to raise the buttons, and Clear takes it away again to
            // send them off; the three have to agree.
            button.Node.LocalPosition -= new Vector3(0, Below, 0);
            WhenTapped(button.Node, () => Judge(button));
        }
        // Only the first stage has the opening in Run that brings Dozo and the world back. In a
        // later stage, what is moved here would stay out of place.
        if (!IsFirstStage)
            return;
        dozo.Node.LocalPosition -= new Vector3(ToMachine, 0, 0);
        world.LocalPosition = new(0, -SkyHeight, 0);
    }

    private void Judge(MO440_Button button)
    {
        SoundLoader.PlaySfxFromKey(MO440_SoundKey.mo503_03_touch);
        button.Node.PunchScale(-0.2f, 0.5f, swings: 1);
        if (button.buttonVal == answer)
        {
            Hit();
            // Not awaited, because a tap is handled at once while the celebration goes on for many
            // seconds.
            Clear(button).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO440_SoundKey.c0361_12_blockfail);
        button.Node.SayNo();
        dozo.State.PlayOnce("wrong");
        SoundLoader.PlaySfxFromKey(MO440_SoundKey.fail_cha);
        MissAndHelp();
        SwellForHelp(Right.Node);
    }

    private async Task Clear(MO440_Button button)
    {
        // Stands before the first await, so the turn is closed within the same tap that was right.
        CloseTurn();
        dozo.State.PlayOnce("correct");
        foreach (var other in buttons.Where(other => other != button))
            other.Node.MoveBy(new(0, -Below), SlideSeconds);
        dozo.Call(Cry.Joy);
        await Pause(SlideSeconds);
        // The average x of all the buttons is the middle of the row; the others have only moved
        // down, so they still count with their own x. With -290, -30 and 230 the chosen one goes
        // to -30.
        await button.Node.MoveLocalXTo(buttons.Average(static one => one.Node.LocalPosition.X), SlideSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        Burst(button.Node);
        button.Node.Pulse(1.2f, GladSeconds / 2, 2);
        await Pause(GladSeconds);
        await Explain(sum, leftCapsule, rightCapsule, button.Node);
        await Pause(1);
        button.Node.MoveBy(new(0, -Below), SlideSeconds);
        await Pause(SlideSeconds);
        // They shake before they open.
        foreach (var capsule in Capsules)
            capsule.ShakePlace(new(6, 6), OpenSeconds);
        await Pause(OpenSeconds);
        // Kept as a task, so that the two flights overlap: the hat arrives after 0.9 s and the
        // toy, which sets off half a second later, after 1.4 s. Both have to be there before Dozo
        // speaks.
        var first = Dress(leftCapsule, leftItem, () =>
        {
            SoundLoader.PlaySfxFromKey(MO440_SoundKey.mn607_07_marimba);
            dozo.State.Set(0, "clear", loop: true);
            dozo.Wear(worn);
        });
        await Pause(0.5f);
        await Task.WhenAll(first, Dress(rightCapsule, rightItem, () => dozo.Hold(toy, 150)));
        // Lasts as long as the longer of the two, so Dozo is seen in his new things for at least
        // two seconds, even if his line is short.
        await Task.WhenAll(Say(proud), Pause(2));
        await CompleteStage(MO440_SoundKey.mn401_02_stageclear);
    }

    /// <summary>What is in a capsule flies to Dozo.</summary>
    private async Task Dress(Node capsule, Node item, Action arrive)
    {
        SoundLoader.PlaySfxFromKey(MO440_SoundKey.mo440_09_capsuleopen);
        // The things have to leave the capsule before it fades, or they would disappear with it.
        // From here on they move on their own, in the world.
        item.SetParent(world);
        capsule.ExFadeActive(false, 0.3f);
        SoundLoader.PlaySfxFromKey(MO440_SoundKey.mn607_09_whoosh);
        item.MoveTo(dozo.Node.Position + new Vector3(0, 260, 0), FlySeconds).Ease(Ease.InOutQuad);
        item.ScaleTo(0.6f, FlySeconds);
        // Waits for as long as the flight takes. Only then are the flying things switched off and
        // arrive called, so what Dozo wears or holds takes over from them where they land.
        await Pause(FlySeconds);
        Burst(item);
        item.IsSwitchedOn = false;
        arrive();
    }
}
