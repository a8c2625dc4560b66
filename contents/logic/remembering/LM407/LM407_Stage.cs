using Tovana.Contents.Logic.LM407.Data;
using Tovana.Modules.Common.Krunet;

namespace Tovana.Contents.Logic.LM407;

/// <summary>A hand draws the secret line of a lock, and it vanishes. The child draws it from memory, and Santa brings his present.</summary>
public sealed class LM407_Stage : KrunetBaseLogicDragStage, IShowsOnCard
{
    private const float FailSeconds = 1;

    public LM407_House currentHouse = null!;
    public LM407_Lock dots = null!;

    /// <summary>What is said before the line is shown, when the child shall draw it, and when the door opens.</summary>
    public string look = "", question = "", told = "";

    private (int From, int To) _wrong;

    Node? IShowsOnCard.OnCard => currentHouse.doorLockPanel;

    private LM407_ShareData Round => (LM407_ShareData)shareData!;

    protected override void Init()
    {
        base.Init();
        dots.Opened += () => Judge(isRight: true);
        dots.Missed += (from, to) =>
        {
            _wrong = (from, to);
            Judge(isRight: false);
        };
    }

    protected override async Task Run()
    {
        if (currentHouse != Round.houseList[0])
            await Round.WalkTo(currentHouse, Visit);
        await Task.WhenAll(Round.ZoomIn(currentHouse, Visit), Say(look));
        await Ask();
    }

    protected override async Task SuccessOnCoroution()
    {
        SoundPlay(LM407_SoundKey.answerOn);
        await Round.ZoomOut(currentHouse, Visit);
        dots.Node.IsSwitchedOn = false;
        currentHouse.Unlock();
        await Task.WhenAll(Round.Deliver(currentHouse, Visit), Say(told));
        if (IsLastStage)
        {
            Round.santaSpine.State.Set(0, "clear", loop: true);
            SoundPlay(LM407_SoundKey.stageClear);
            await Say(LM407_SoundKey.narr_end);
        }
        StageClear();
    }

    protected override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        SoundPlay(LM407_SoundKey.fail);
        dots.ShowWrong(_wrong.From, _wrong.To);
        await Task.WhenAll(Say(Reason()), Pause(FailSeconds));
        dots.Clear();
        if (FailRestartCheck())
        {
            await Say(LM407_SoundKey.narr_again);
            await Ask();
        }
        else
        {
            GiveTurn();
        }
    }

    protected override Task RepeatTask(CancellationToken token) => Remind(question, token);

    /// <summary>The hand repeats the task already.</summary>
    protected override Task NoActionNarrPlay(CancellationToken token) => Task.CompletedTask;

    private async Task Ask()
    {
        await dots.Show(shareData!.HandGuide!, Visit);
        await Say(question);
        GiveTurn();
    }

    private string Reason()
    {
        var next = dots.Next;
        if (dots.Done > 0)
            return LM407_SoundKey.fail_way;
        return _wrong == (next.To, next.From) ? LM407_SoundKey.fail_back : _wrong.From != next.From ? LM407_SoundKey.fail_start : LM407_SoundKey.fail_way;
    }
}
