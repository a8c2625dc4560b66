using Tovana.Contents.Logic.LM407;

namespace Tovana.Contents.Logic.LM408.Scripts;

/// <summary>Santa comes to a house. A hand presses the buttons of its lock, and the child presses them in the same order.</summary>
public sealed class LM408_Stage : RecallStage, IShowsOnCard
{
    private const float MoveSeconds = 0.4f, LookSeconds = 1, FailSeconds = 0.6f;

    private static readonly Dictionary<IconEnum, string> s_later = new() { [IconEnum.Circle] = LM408_SoundKey.later_circle, [IconEnum.Triangle] = LM408_SoundKey.later_triangle, [IconEnum.Cross] = LM408_SoundKey.later_cross };
    private static readonly Dictionary<IconEnum, string> s_had = new() { [IconEnum.Circle] = LM408_SoundKey.had_circle, [IconEnum.Triangle] = LM408_SoundKey.had_triangle, [IconEnum.Cross] = LM408_SoundKey.had_cross };

    public LM407_House currentHouse = null!;

    /// <summary>All that is on the lock.</summary>
    public Node keys = null!;

    /// <summary>The signs that were right, from the left.</summary>
    public LM408_Answer[] answerObjList = [];

    /// <summary>What is said on the way, before the lock, and when it opens.</summary>
    public string hello = "", look = "", told = "";

    Node? IShowsOnCard.OnCard => currentHouse.doorSpine.Node;

    public LM408_Stage() => next = LM408_SoundKey.narr_next;

    protected override float SecondsAfterRight => 0.5f;

    protected override bool IsOnlyTold => true;

    /// <summary>The buttons have notes of their own.</summary>
    protected override RecallSounds Sounds { get; } = new("", LM408_SoundKey.fail, "");

    private LM407_ShareData Round => (LM407_ShareData)shareData!;

    protected override async Task Show(bool isAgain)
    {
        if (!isAgain)
        {
            if (currentHouse != Round.houseList[0])
                await Task.WhenAll(Round.WalkTo(currentHouse, Visit), Say(hello));
            await Task.WhenAll(Round.ZoomIn(currentHouse, Visit), Say(look));
        }
        else
        {
            await Say(LM408_SoundKey.narr_2);
        }
        Array.ForEach(answerObjList, static answer => answer.Clear());
        await Press();
        Array.ForEach(answerObjList, static answer => answer.Clear());
        answerObjList[0].Ask();
    }

    /// <summary>The buttons stay where they are.</summary>
    protected override Task Offer() => Task.CompletedTask;

    protected override Task Withdraw() => Task.CompletedTask;

    protected override Task Right(BaseClickItem choice)
    {
        // The same button may come again.
        choice.RacastOn(true);
        Fill(answerCnt - 1, (LM408_Btn)choice);
        AskNext().Forget();
        return Task.CompletedTask;
    }

    /// <summary>The next place shines when the next button counts.</summary>
    private async Task AskNext()
    {
        await Pause(SecondsAfterRight);
        answerObjList[answerCnt].Ask();
    }

    /// <summary>A button may be right, and only too early, or pressed once too often.</summary>
    protected override Task Wrong(BaseClickItem choice)
    {
        var button = (LM408_Btn)choice;
        var reason = answerIndexList.IndexOf(choice.index, answerCnt) >= 0 ? Say(s_later[button.iconEnum])
            : answerIndexList.Contains(choice.index) ? Say(s_had[button.iconEnum])
            : base.Wrong(choice);
        return Task.WhenAll(reason, Fail(button));
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        Fill(answerCnt - 1, (LM408_Btn)choice);
        SoundPlay(LM408_SoundKey.answerOn);
        foreach (var answer in answerObjList[..^1])
            answer.Node.Pulse();
        await Pause(LookSeconds);
        keys.IsSwitchedOn = false;
        currentHouse.Unlock();
        await Round.ZoomOut(currentHouse, Visit);
        await Task.WhenAll(Round.Deliver(currentHouse, LM408_SoundKey.stageClear, isGlad: currentHouse == Round.houseList[0], Visit), Say(told));
        Round.santaSpine.State.Set(0, "clear", loop: true);
        await Say(IsLastStage ? LM408_SoundKey.narr_end : "");
    }

    /// <summary>The wrong sign is seen for a moment, and then its place waits again.</summary>
    private async Task Fail(LM408_Btn button)
    {
        var asked = answerObjList[answerCnt];
        asked.Fail(button);
        await Pause(FailSeconds);
        asked.Ask();
    }

    private void Fill(int place, LM408_Btn button)
    {
        answerObjList[place].Show(button);
        SoundPlay(button.note);
        button.Node.Pulse();
    }

    private async Task Press()
    {
        var hand = shareData!.HandGuide!;
        hand.Stop();
        foreach (var (i, answer) in answerIndexList.Index())
        {
            var button = (LM408_Btn)quizItemObjList[answer];
            if (i == 0)
                hand.ShowAt(button.Node.Position);
            else
                hand.Move(button.Node.Position, MoveSeconds);
            hand.AppendCallback(() => Fill(i, button)).Click1();
        }
        await hand.SequenceToUniTask(Visit);
        // Now the child begins, and not with the button on which it lies.
        hand.Stop();
    }
}
