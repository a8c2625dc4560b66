namespace Tovana.Contents.Social.SE612;

/// <summary>A chat: somebody answers, and then asks something, so that it goes on.</summary>
public abstract class ChatStage : TalkStage
{
    private const float SecondsBetween = 0.5f;

    public SkeletonRenderer speaker = null!, friend = null!;

    /// <summary>The answer, then the question.</summary>
    public Turn[] turns = [];

    /// <summary>What the friend begins with, and what the child can keep in mind.</summary>
    public string hi = "", recap = "";

    protected ChatStage() => countsSlips = true;

    protected override bool ComeOneByOne => true;

    protected sealed override async Task Talk()
    {
        await Happen();
        var last = hi;
        foreach (var (words, task, reply) in turns)
        {
            SaysAgain(friend, last);
            await Find(words, task);
            words.Leave();
            friend.State.PlayOnce("correct");
            await Say(reply);
            await Pause(SecondsBetween);
            last = reply;
        }
        await GoOn();
        SoundLoader.PlaySfxFromKey(SE612_SoundKey.joy);
        Node.Effect(Particles.Confetti, order: 80).PlayOnce();
        await Say(recap);
        SoundLoader.PlaySfxFromKey(Talk_SoundKey.right);
    }

    /// <summary>What happens until the friend has said something.</summary>
    protected abstract Task Happen();

    /// <summary>What comes of the chat.</summary>
    protected abstract Task GoOn();

    /// <summary>What was said has nothing to do with it, and the friend is at a loss.</summary>
    protected sealed override void Doubt() => friend.State.PlayOnce("curious");
}
