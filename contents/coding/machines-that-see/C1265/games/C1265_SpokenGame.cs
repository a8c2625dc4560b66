namespace Tovana.Contents.Coding.C1265;

/// <summary>A game in which somebody does what the child says, or touches on a card. Meanwhile there is no music, so that the child is heard.</summary>
public abstract class C1265_SpokenGame : C1265_Game
{
    private const float QuietSeconds = 1, ShowSeconds = 3, RestSeconds = 0.5f, Swollen = 1.2f;

    public SpokenChoice choice = null!;

    private readonly HashSet<string> _said = [];

    /// <summary>The keys of what asks for a word, of what asks whoever can't be heard, and of what is said when nothing was understood.</summary>
    protected abstract (string Ask, string Touch, string What) Lines { get; }

    /// <summary>The key of what is said while all that can be said is shown, if anything.</summary>
    protected virtual string ShowLine => "";

    /// <summary>Sentences in which a word is understood, too.</summary>
    protected abstract IReadOnlyList<string> Sentences { get; }

    private string Question => choice.IsByTouch ? Lines.Touch : Lines.Ask;

    /// <summary>Whoever can't be heard needn't say it.</summary>
    public override string? FindReminder(int hints) => base.FindReminder(hints) ?? Question;

    /// <summary>Whoever can speak is asked for the next word each time, however many there were.</summary>
    public override Task? Help(CancellationToken token) => HasPlayed && !choice.IsByTouch ? Stage.AskToSpeak(Question, choice.MicrophonePlace, token) : null;

    protected override void OnCreate()
    {
        (choice.sentences, choice.saysCards, choice.signal) = (Sentences, true, C1265_SoundKey.c0262_01_waterpop);
        choice.Missed += _ =>
        {
            SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0163_01_notification);
            choice.whatKey = choice.IsByTouch ? Lines.Touch : Lines.What;
        };
        choice.isRight = word => !HasPlayed && !_said.Contains(word);
    }

    protected override async Task Introduce()
    {
        _said.Clear();
        SoundLoader.StopBGM();
        await Pause(QuietSeconds);
    }

    protected override async Task Play()
    {
        if (_said.Count == 0)
        {
            var task = Question;
            await ShowWords();
            Stage.GiveTask(task);
        }
        else
            Stage.OpenTurn(Question);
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

    /// <summary>Once the child sees all that it can say. The cards stay where it answers with them.</summary>
    private async Task ShowWords()
    {
        var isByTouch = choice.IsByTouch;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        var cards = choice.ShowCards();
        var seconds = MathF.Max(ShowSeconds, SoundLoader.PlayFromKey(ShowLine));
        foreach (var card in cards)
        {
            card.Pulse(Swollen);
            await Pause(seconds / cards.Count);
        }
        // Whoever has touched one still hears what it is.
        await SoundLoader.Quiet(Visit);
        if (isByTouch)
            return;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        choice.Hide();
        await Pause(RestSeconds);
    }

    /// <summary>Does what was said, to the end.</summary>
    protected abstract Task Obey(string word);
}
