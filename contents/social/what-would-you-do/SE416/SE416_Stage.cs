namespace Tovana.Contents.Social.SE416.Scripts;

/// <summary>Dodu speaks to the child, and the child itself answers. Where it is asked what it likes, a no is as good as a yes.</summary>
public sealed class SE416_Stage : TalkStage, IShowsOnCard
{
    private const float SecondsToLeave = 0.5f;

    public SkeletonRenderer hero = null!;
    public WordCards words = null!;

    /// <summary>The keys of what Dodu says, and of what the child is asked.</summary>
    public string hi = "", task = "";

    /// <summary>What comes of each of the right answers: what Dodu says then, and what he does.</summary>
    public Dictionary<string, (string Line, string Doing)> replies = [];

    /// <summary>What he does while he speaks, and when the child's words don't fit.</summary>
    public string opening = "greeting", doubts = "curious";

    /// <summary>What happens before he speaks, and when he is answered.</summary>
    public Action? begins, ends;

    public SE416_Stage() => (answersTaps, secondsClosed) = (true, 0);

    Node IShowsOnCard.OnCard => hero.Node;

    protected override async Task Talk()
    {
        begins?.Invoke();
        hero.State.PlayOnce(opening);
        await Say(hi);
        SaysAgain(hero, hi);
        // Whoever only takes the present hears that words are missing, too.
        StaysHere(hero.Node, AskAgain);
        // The words are for him: whoever brings them to him has said them.
        words.Bubble.BelongsTo(hero.Node);
        await Find(words, task);
        var said = (WordCard)words.Bubble.Pieces[0];
        var (line, doing) = replies[said.Saying.Line];
        hero.Feel(Mood.Glad);
        hero.State.Set(0, doing, loop: true);
        ends?.Invoke();
        await Say(line);
        SoundLoader.PlaySfxFromKey(SE416_SoundKey.c0562_particles_2);
        words.Leave();
        await Pause(SecondsToLeave);
    }

    protected override void Doubt() => hero.State.PlayOnce(doubts);
}
