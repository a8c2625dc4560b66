namespace Tovana.Contents.Coding.C1265;

/// <summary>A game in which somebody does what the child says, or touches on a card. Meanwhile there is no music, so that the child is heard.</summary>
public abstract class C1265_SpokenGame : C1265_Game
{
    public SpokenChoice choice = null!;

    private readonly HashSet<string> _said = [];

    /// <summary>The keys of what asks for a word, and of what is said when none was understood.</summary>
    protected abstract (string Ask, string What) Lines { get; }

    protected override void OnCreate()
    {
        (choice.whatKey, choice.saysCards, choice.signal) = (Lines.What, true, C1265_SoundKey.c0262_01_waterpop);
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
        if (_said.Count == 0)
            await Explain(Lines.Ask, choice.ShowCards());
        Stage.OpenTurn(Lines.Ask);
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
