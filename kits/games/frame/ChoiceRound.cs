namespace Tovana.Modules.Common.Fennik;

/// <summary>Two stand side by side, and the child taps the one that is asked for. After many mistakes that one shows itself.</summary>
public abstract class ChoiceRound : GameRound<FennikNormalShareData>, IKnowsNextMoves
{
    private const float Swelling = 1.1f, SecondsApart = 4, MarkSeconds = 0.5f;

    private bool _isFound;
    private int _mistakes;
    private Tween? _help;

    /// <summary>What can be tapped.</summary>
    protected abstract override IEnumerable<Node> Choices { get; }

    /// <summary>The one that is asked for.</summary>
    protected abstract Node Answer { get; }

    /// <summary>Lights that shine as long as the child may choose. They are clear at first.</summary>
    protected virtual IEnumerable<SpriteRenderer> Marks => [];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(Answer)] : [];

    protected sealed override async Task Play()
    {
        foreach (var choice in Choices)
            WhenTapped(choice, () => Judge(choice));
        await Ask();
        OpenTurn();
        Shine(1);
        Invite().Forget();
        await Wait.Until(() => _isFound, Visit);
        Shine(0);
        await Celebrate();
    }

    /// <summary>What happens until the child may choose: they come, and the question begins.</summary>
    protected abstract Task Ask();

    /// <summary>What follows the right choice.</summary>
    protected abstract Task Celebrate();

    /// <summary>How the wrong one takes it.</summary>
    protected abstract void Refuse(Node choice);

    /// <summary>How one that can be chosen shows that it is there.</summary>
    protected virtual void Swell(Node choice) => choice.Pulse(Swelling);

    /// <summary>Counts a mistake; true when the right one shows itself.</summary>
    protected virtual bool CountMistake() => Miss();

    /// <summary>Now and then one sees what can be chosen, unless the right one shows itself, or the child has just chosen.</summary>
    private async Task Invite()
    {
        while (!_isFound)
        {
            if (Interact is { CanInteractAndNotInteracting: true } && _help is not { IsActive: true })
                foreach (var choice in Choices)
                    Swell(choice);
            int mistakes;
            do
            {
                mistakes = _mistakes;
                await Pause(SecondsApart);
            }
            while (mistakes != _mistakes);
        }
    }

    private void Shine(float strength)
    {
        foreach (var mark in Marks)
            mark.FadeTo(strength, MarkSeconds);
    }

    private void Judge(Node choice)
    {
        if (choice == Answer)
        {
            Interact!.CanInteract = false;
            Hit();
            _isFound = true;
            return;
        }
        _mistakes++;
        // A reason that the lecture tells is one of the answer just counted.
        var needsHelp = CountMistake();
        Refuse(choice);
        if (needsHelp)
            _help = Answer.Pulse(Swelling, 1, 2);
    }
}
