namespace Tovana.Contents.Math.MN442;

/// <summary>A machine hangs over a number. The child takes it to the one that is one more, or one less, or taps that one.</summary>
public sealed class MN442_Stage : StageBase
{
    public const float MachineAbove = 330;

    /// <summary>So far the machine can be pulled to the side on which the answer doesn't lie.</summary>
    public const float Aside = 100;

    private const float FadeSeconds = 0.4f, Called = 1.15f, ComeSeconds = 0.7f;
    private const int StagesWithArrow = 4;

    public LoosePiece machine = null!;
    public MN442_Cup[] cups = [];
    public int start, answer;

    /// <summary>Points to the side on which the answer lies; it blinks while the task is said, and goes.</summary>
    public Node? arrow;

    /// <summary>The keys of the question, of the answer, and of the sounds of pouring and of a cup that is full.</summary>
    public string question = "", result = "", pouring = "", filled = "";

    private int _hints;

    /// <summary>The machine belongs over a cup.</summary>
    protected override bool CountsSlips => true;

    private MN442_Cup Right => cups[answer - 1];

    /// <summary>The key of the reason for whoever pours once more where the machine is.</summary>
    private string AlreadyThere => start < answer ? MN442_SoundKey.ThereMore : MN442_SoundKey.ThereLess;

    /// <summary>Whether the machine was pulled away from the answer.</summary>
    private bool IsAside => (machine.Node.LocalPosition.X - machine.Home.X) * (start < answer ? -1 : 1) >= Aside;

    protected override async Task Run()
    {
        machine.Dropped += drop =>
        {
            if (drop.IsRight)
                SoundLoader.PlaySfxFromKey(MN442_SoundKey.correctTouch);
            else
                machine.Node.ShakeTurn(12, 0.8f);
            if (!IsAside && drop.Place?.Node.Get<MN442_Cup>() is { } cup)
            {
                Judge(cup);
                return;
            }
            SoundLoader.PlaySfxFromKey(MN442_SoundKey.fail);
            MissAndReply(!IsAside ? "" : start < answer ? MN442_SoundKey.AsideMore : MN442_SoundKey.AsideLess).Forget();
            SwellForHelp(Right.Node);
        };
        machine.OnDragEvent += (pointer, _) =>
        {
            if (IsAside)
                machine.OnEndDrag(pointer);
        };
        machine.OnBeginDragEvent += (_, _) => Wait.While(() => machine.IsDragging, Visit).Heard(MN442_SoundKey.machineMove).Forget();
        foreach (var cup in cups)
        {
            cup.place.Takes = _ => cup == Right;
            WhenTapped(cup.Node, () => Judge(cup));
        }
        cups[start - 1].full.IsSwitchedOn = true;
        GiveTask(question);
        await Pause(2.2f);
        // Whoever has answered by then needs no arrow.
        if (IsBegun)
            return;
        cups[start - 1].digit.Node.Pulse(1.4f, 0.6f, 2);
        Blink(2);
        await Pause(1.2f);
        arrow?.ExFadeActive(false, FadeSeconds);
    }

    protected override void OnCreate()
    {
        // By then the child knows which way is more.
        if (Index >= StagesWithArrow)
            arrow?.IsSwitchedOn = false;
    }

    /// <summary>Whoever hesitates sees the arrow again.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        // In turns: what can be moved and where to, and then how.
        if (_hints++ % 2 == 0)
        {
            await new ScaleGuide([machine.Node, .. cups.Select(static cup => cup.Node)], Called).Start(token);
            return;
        }
        arrow?.ExFadeActive(true, FadeSeconds);
        Blink(2);
        try
        {
            await Hint(token);
        }
        finally
        {
            // Also when the child goes on meanwhile.
            arrow?.ExFadeActive(false, FadeSeconds);
        }
    }

    private void Blink(int times)
    {
        SoundLoader.PlaySfxFromKey(MN442_SoundKey.blink);
        arrow?.Pulse(1.3f, 0.6f, times);
    }

    private void Judge(MN442_Cup cup)
    {
        if (cup == Right)
        {
            Interact!.CanInteract = false;
            Hit();
            Pour().Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN442_SoundKey.fail);
        cup.Node.SayNo();
        if (cup.number == start)
            MissAndReply(AlreadyThere).Forget();
        else
        {
            Interact!.Choose(cup.number, answer, before: start);
            Miss();
        }
        SwellForHelp(Right.Node);
    }

    private async Task Pour()
    {
        arrow?.IsSwitchedOn = false;
        Tween.Between(0, 1, 1, share => Right.digit.Style = Right.digit.Style with { Color = Color.Lerp(Colors.Ink, Colors.Red, share) }).On(Right);
        Right.digit.Node.Pulse(1.4f, 0.8f);
        if (machine.Place is null)
        {
            SoundLoader.PlaySfxFromKey(MN442_SoundKey.machineMove);
            machine.Node.MoveXTo(Right.Node.Position.X, ComeSeconds).Ease(Ease.InOutBack);
            await Pause(ComeSeconds);
            SoundLoader.PlaySfxFromKey(MN442_SoundKey.correctTouch);
        }
        await Pause(machine.Place is null ? 1 - ComeSeconds : 1);
        await Explain(result, cups[start - 1].digit.Node, Right.digit.Node);
        await Pause(0.8f);
        SoundLoader.PlaySfxFromKey(pouring);
        machine.Node.Pulse(new Vector2(1.05f, 0.92f), 0.4f, 5);
        await Pause(0.4f);
        Right.full.ExFadeActive(true, 1.6f);
        await Pause(1.6f);
        SoundLoader.PlaySfxFromKey(filled);
        Right.Node.Pulse(1.2f, 0.5f);
        await Pause(1.3f);
        SoundLoader.PlaySfxFromKey(MN442_SoundKey.clearPop);
        Node.Effect(Particles.Stars, order: 70).PlayOnce(Right.Node.Position);
        await Pause(2);
        await CompleteStage(MN442_SoundKey.stageClear);
    }
}
