namespace Tovana.Contents.Coding.C1265;

/// <summary>A game in which somebody does what the child says, or touches on a card. Meanwhile there is no music, so that the child is heard.</summary>
public abstract class C1265_SpokenGame : C1265_Game
{
    public SpokenChoice choice = null!;

    private readonly HashSet<string> _said = [];

    /// <summary>The keys of what asks for a word, of what asks whoever can't be heard, and of what is said when nothing was understood.</summary>
    protected abstract (string Ask, string Touch, string What) Lines { get; }

    /// <summary>Sentences in which a word is understood, too.</summary>
    protected abstract IReadOnlyList<string> Sentences { get; }

    private string Question => choice.IsByTouch ? Lines.Touch : Lines.Ask;

    /// <summary>Whoever can't be heard needn't say it.</summary>
    public override string? FindReminder(int hints) => base.FindReminder(hints) ?? Question;

    protected override void OnCreate()
    {
        (choice.whatKey, choice.sentences, choice.saysCards, choice.signal) = (Lines.What, Sentences, true, C1265_SoundKey.c0262_01_waterpop);
        choice.Missed += static _ => SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0163_01_notification);
        choice.isRight = word => !HasPlayed && !_said.Contains(word);
    }

    protected override Task Introduce()
    {
        _said.Clear();
        SoundLoader.StopBGM();
        return Task.CompletedTask;
    }

    protected override async Task Play()
    {
        var task = Question;
        if (_said.Count == 0)
            await Explain(task, choice.ShowCards());
        Stage.OpenTurn(task);
        var word = await choice.Answer(Visit);
        Stage.CloseTurn();
        choice.Hide();
        Stage.Hit();
        _said.Add(word);
        await Obey(word);
    }

    protected override void OnExit()
    {
        choice.Hide();
        SoundLoader.PlayBgm();
        base.OnExit();
    }

    /// <summary>Does what was said, to the end.</summary>
    protected abstract Task Obey(string word);
}
