namespace Tovana.Modules.Talks;

/// <summary>Two friends: something happens, one of them needs words, and then the game goes on.</summary>
public abstract class MomentStage : TalkStage
{
    public SkeletonRenderer speaker = null!, friend = null!;
    public WordCards words = null!;

    /// <summary>What is said at first, the task, what the friend answers, and what the child can keep in mind.</summary>
    public string hi = "", task = "", reply = "", recap = "";

    /// <summary>What somebody has said about it, and says again when it is tapped.</summary>
    protected virtual (SkeletonRenderer Who, string Line) Clue => (speaker, hi);

    protected override bool ComeOneByOne => true;

    // Who has carried them there sees the other cards go first.
    protected override float SecondsUntilSaid => answersTaps ? base.SecondsUntilSaid : MathF.Max(base.SecondsUntilSaid, words.othersFadeSeconds);

    /// <summary>Puts both there.</summary>
    /// <param name="speaker">Who will need words.</param>
    public void Meet(SkeletonData speaker, Vector2 from, SkeletonData friend, Vector2 at, int order = 30) =>
        (this.speaker, this.friend) = (Node.Figure(speaker, from, order: order), Node.Figure(friend, at, order: order));

    /// <summary>Sets the lines that each such moment has.</summary>
    public void Tell(string hi, string task, string reply, string recap) =>
        (this.hi, this.task, this.reply, this.recap) = (hi, task, reply, recap);

    protected sealed override async Task Talk()
    {
        await Happen().Between(speaker, friend, Visit);
        SaysAgain(Clue.Who, Clue.Line);
        StaysHere(Clue.Who.Node);
        StepBack(true);
        await Find(words, task);
        if (!KeepsWords)
            StepBack(false);
        Hear();
        await Say(reply);
        if (!KeepsWords)
            words.Leave();
        await Pause(0.4f);
        await GoOn();
        await Say(recap);
        await End();
    }

    /// <summary>Whether the right words can be seen until the next moment.</summary>
    protected virtual bool KeepsWords => false;

    /// <summary>The place with all who are there may step back while there is something to choose.</summary>
    protected virtual void StepBack(bool isChoosing)
    {
    }

    /// <summary>What happens before words are needed.</summary>
    protected abstract Task Happen();

    /// <summary>The last words were said.</summary>
    protected virtual Task End() => Task.CompletedTask;

    /// <summary>The right words were said, and the friend is about to answer them.</summary>
    protected virtual void Hear()
    {
        friend.Feel(Mood.Calm);
        if (speaker.Feels() == Mood.Concerned)
            speaker.Feel(Mood.Calm);
        Act(friend, "greeting");
    }

    /// <summary>What becomes of it when they were said.</summary>
    protected abstract Task GoOn();

    protected sealed override void Doubt() => Act(friend, "refusal");

    /// <summary>Both are glad.</summary>
    protected void Cheer()
    {
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.laugh);
        foreach (var one in new[] { speaker, friend })
            Act(one, "clear");
    }
}
