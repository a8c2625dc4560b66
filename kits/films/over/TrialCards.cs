namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// Cards with things to try out, one after the other and in any order: <c>await cards.Choose(task, Visit)</c>. None is a mistake, and what was tried is gone.
/// </summary>
public sealed class TrialCards : Component, IKnowsNextMoves
{
    private const float Hidden = -860, Shown = -400, Size = 240, Height = 260, Apart = 320, MoveSeconds = 0.5f;
    private const int Order = 200;

    private Node[] _cards = [];
    private bool _isOpen;
    private Node? _chosen;

    /// <summary>Whether there is something left to try.</summary>
    public bool HasMore => _cards.Any(static card => card.IsSwitchedOn);

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    /// <param name="stage">The stage in which things are tried.</param>
    /// <param name="things">Hand and robot try them in this order, so what works best comes last. They lie elsewhere in every play.</param>
    public static TrialCards Add(Node stage, params IReadOnlyList<Picture> things)
    {
        var row = new Node("things to try", stage) { LocalPosition = new(0, Hidden, 0) };
        var places = Game.Current.Random.Shuffle(Arrange.Row(things.Count, Apart));
        return row.Add<TrialCards>(cards => cards._cards = [.. things.Zip(places, (thing, at) => row.Picture(thing.OnCard(Colors.Orange, Size, Size), at, Height, Order).Node)]);
    }

    /// <summary>Asks what to try next, and gives its number, counted from 0 as the things were given.</summary>
    /// <param name="task">The key of the question.</param>
    public async Task<int> Choose(string task, CancellationToken token)
    {
        _chosen = null;
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
        Node.MoveLocalYTo(Shown, MoveSeconds).Ease(Ease.OutBack);
        await Wait.Seconds(SoundLoader.PlayFromKey(task), token);
        _isOpen = true;
        Stage.OpenTurn(task);
        await Wait.While(() => _chosen is null, token);
        Stage.CloseTurn();
        Node.MoveLocalYTo(Hidden, MoveSeconds).Ease(Ease.InBack);
        await Wait.Seconds(MoveSeconds, token);
        _chosen!.IsSwitchedOn = false;
        return Array.IndexOf(_cards, _chosen);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        IsOpen ? _cards.Where(static card => card.IsSwitchedOn).Select(static card => new Move.Tap(card)) : [];

    protected override void OnCreate()
    {
        foreach (var card in _cards)
        {
            var touch = card.Add<ClickableObject>();
            touch.ClickPredicate += (_, _) => IsOpen;
            touch.OnClick += (_, _) => Take(card);
        }
    }

    private bool IsOpen => _isOpen && Stage.Interact is { CanInteractAndNotInteracting: true };

    private void Take(Node card)
    {
        (_isOpen, _chosen) = (false, card);
        Stage.Interact!.ClickInteraction();
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        card.Pulse(1.15f);
    }
}
