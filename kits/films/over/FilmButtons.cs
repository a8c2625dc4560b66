namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// Buttons that lie side by side. <c>await buttons.Press(task, Visit, next, end)</c> is a turn of its own, and gives the one that the child has pressed.
/// </summary>
public sealed class FilmButtons : Component, IKnowsNextMoves
{
    private readonly HashSet<Node> _known = [];
    private IReadOnlyList<Node> _offered = [];
    private Node? _pressed;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private bool IsOpen => _pressed is null && Stage.Interact is { CanInteractAndNotInteracting: true };

    /// <param name="task">The key of the line that asks for it. Whoever waits hears it again.</param>
    /// <param name="offered">What can be pressed. The hand shows the first one.</param>
    public async Task<Node> Press(string task, CancellationToken token, params IReadOnlyList<Node> offered)
    {
        foreach (var button in offered.Where(_known.Add))
            Listen(button);
        (_offered, _pressed) = (offered, null);
        Stage.OpenTurn(task);
        Stage.ShowHow();
        await Wait.While(() => _pressed is null, token);
        _offered = [];
        return _pressed!;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => IsOpen ? _offered.Take(1).Select(static button => new Move.Tap(button)) : [];

    private void Listen(Node button)
    {
        var touch = button.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => IsOpen && _offered.Contains(button);
        touch.OnClick += (_, _) =>
        {
            _pressed = button;
            Stage.Interact!.ClickInteraction();
            Stage.CloseTurn();
            Stage.Hit();
            SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
            button.Pulse();
        };
    }
}
