namespace Tovana.Contents.Math.Jumps;

/// <summary>Three numbers at the lower edge of the screen. The right one is tapped, or carried to the empty stone.</summary>
public sealed class NumberChoice : Component, IKnowsNextMoves
{
    public const float AppearSeconds = 0.3f;

    private const float Width = 190, Height = 170, Apart = 260;

    /// <summary>The cards, and the number on each.</summary>
    private readonly Dictionary<LoosePiece, int> _cards = [];
    private int _answer;

    /// <summary>Told of each answer.</summary>
    public event Action<LoosePiece, bool>? Answered;

    public static NumberChoice Add(Node stage)
    {
        var tray = new Node("cards", stage);
        tray.Add<AtEdge>(static edge => (edge.Side, edge.Distance) = (new(0, -1), new(0, 115)));
        return tray.Add<NumberChoice>();
    }

    public bool IsRight(LoosePiece card) => _cards.TryGetValue(card, out var number) && number == _answer;

    /// <summary>What is to be said of a wrong card.</summary>
    public string? WhyNot(LoosePiece card) => JumpSounds.WhyNot(_cards.GetValueOrDefault(card) - _answer);

    /// <summary>Shows the answer with two numbers near it, in any order.</summary>
    /// <param name="third">How far the third number is from it; it comes one before or two behind it, unless that is said.</param>
    public void Ask(int answer, int? third = null)
    {
        Hide();
        _answer = answer;
        SoundLoader.PlaySfxFromKey(JumpSounds.Cards);
        foreach (var (i, number) in Game.Random.Shuffle([answer, answer + 1, answer + (third ?? (Game.Random.Chance(0.5f) ? 2 : -1))]).Index())
        {
            var look = Things.Card($"{number}", Colors.Purple, Width, Height);
            var node = Node.Picture(look, new((i - 1) * Apart, 0), order: 80).Node;
            node.Name = $"card {number}";
            node.Area(new(Width, Height));
            var card = node.Add<LoosePiece>();
            card.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(JumpSounds.Cards);
            card.Tapped += _ => Answer(card);
            card.Dropped += drop => Answered?.Invoke(card, drop.IsRight);
            _cards.Add(card, number);
            node.PopUp(AppearSeconds);
        }
    }

    public void Hide()
    {
        foreach (var card in _cards.Keys)
            card.Node.Destroy();
        _cards.Clear();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _cards.Keys.Where(IsRight).Select(static card => new Move.Tap(card.Node));

    private void Answer(LoosePiece card)
    {
        if (!IsRight(card))
            card.Node.SayNo();
        Answered?.Invoke(card, IsRight(card));
    }
}
