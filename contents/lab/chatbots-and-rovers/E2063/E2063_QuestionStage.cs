namespace Tovana.Contents.Exp.E2063;

/// <summary>Asks about something that is there already, such as the bars of a graph: the child touches the answer.</summary>
public abstract class E2063_QuestionStage : FennikExpStage
{
    /// <summary>The right answer counts also while a wrong one still shakes.</summary>
    protected override float SecondsAfterMistake => 0;

    /// <summary>Ends with the right answer.</summary>
    /// <param name="question">The key of what is asked. Whoever waits hears it again.</param>
    /// <param name="right">The answer.</param>
    /// <param name="others">What else can be touched, each with the key of the line that says why it is wrong.</param>
    public async Task Ask(string question, Node right, params IReadOnlyList<(Node Thing, string Why)> others)
    {
        shareData!.MindSet?.Reset();
        GiveTask(question);
        await Find([right, .. others.Select(static other => other.Thing)], thing => thing == right, thing => others.First(other => other.Thing == thing).Why, static _ => SoundLoader.PlaySfxFromKey(E2063_SoundKey.c0263_11_blockfail), question);
        SoundLoader.PlaySfxFromKey(E2063_SoundKey.d0262_04_smalldown);
    }
}
