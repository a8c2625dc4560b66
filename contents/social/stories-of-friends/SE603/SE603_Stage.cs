namespace Tovana.Contents.Social.SE603.Scripts;

/// <summary>The new girl thinks of some things to do. The child finds the best idea, she does it, and the others answer.</summary>
public sealed class SE603_Stage : FriendQuiz
{
    private const float RollSeconds = 0.9f, KickShare = 0.46f, SecondsTogether = 1;

    private static readonly Vector3 s_beforeFeet = new(95, 25, 0);

    /// <summary>Who is there, and what they do when she has found the way.</summary>
    public List<SkeletonRenderer> others = [];

    /// <summary>What she does then, and what the others do.</summary>
    public string deed = "greeting", answerOfOthers = "greeting";

    /// <summary>The others play with it until it is her turn.</summary>
    public Node? ball;

    private Tween? _roll;

    protected override float SecondsAfterMistake => 0;

    protected override bool KeepsMistakes => false;

    protected override bool SaysAnswer => true;

    protected override string RightEffect => SE603_SoundKey.mn607_07_marimba;

    protected override bool AsksAgainAfter(string reply) => reply != SE603_SoundKey.reply_watch;

    protected override Task Tell()
    {
        _roll = ball?.MoveTo(others[^1].Node.Position + s_beforeFeet, RollSeconds).BackAndForth();
        return base.Tell();
    }

    protected override async Task Help(Node answer)
    {
        answer.Pulse();
        friend.Feel(Mood.Glad);
        friend.State.PlayOnce(deed);
        await SayAnswer();
        foreach (var other in others)
            other.State.Set(0, answerOfOthers, loop: true);
        if (ball is not null)
            Play(ball).Forget();
    }

    protected override Task FailOnCoroution()
    {
        var told = base.FailOnCoroution();
        Regret(((ToldAnswer)currentClickItem!).reply).Forget();
        return told;
    }

    protected override async Task GoOn()
    {
        if (!IsLastStage)
        {
            await Pause(SecondsTogether);
            SoundLoader.PlaySfxFromKey(SE603_SoundKey.C0562_particles_2);
        }
        await base.GoOn();
    }

    /// <summary>She is at a loss as long as she says why that was no good idea.</summary>
    private async Task Regret(string reply)
    {
        var mistakes = Misses;
        // Whoever taps on at once may never hear it.
        await Wait.Until(() => mistakes != Misses || SoundLoader.IsSaying(reply), Visit);
        while (mistakes == Misses && SoundLoader.IsSaying(reply))
            await Pause(friend.State.PlayOnce("wrong").Duration);
    }

    /// <summary>The ball rolls to her, and she kicks it back.</summary>
    private async Task Play(Node ball)
    {
        _roll?.Kill();
        var back = others[0].Node.Position + s_beforeFeet;
        await ball.MoveTo(friend.Node.Position + s_beforeFeet, RollSeconds).Finished(Visit);
        await Pause(friend.State.PlayOnce("kick").Duration * KickShare);
        await ball.MoveTo(back, RollSeconds).Finished(Visit);
    }
}
