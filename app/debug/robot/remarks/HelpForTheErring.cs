namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Whether a child who errs again and again is shown what is right: by the hand, or because that swells, or all that it has to remember is shown once more.
/// </summary>
internal sealed class HelpForTheErring : Onlooker
{
    private const float Swelling = 1.04f;

    /// <summary>Whoever has to wait for so long sees something meanwhile.</summary>
    private const double SecondsOfAShow = 4;

    private readonly HandMemory _hand;

    /// <summary>What would be right, with its size before the last mistake.</summary>
    private readonly Dictionary<Node, float> _right = [];
    private int _stage, _gestures;
    private double _lastOpen;
    private bool _isHelped, _isLooking;

    public HelpForTheErring(Game game, Remarks remarks, Robot robot) : base(game, remarks)
    {
        _hand = game.Services.Get<HandMemory>();
        robot.Touching += touch =>
        {
            if (touch.IsLastStraw)
                Begin();
        };
        robot.Touched += touch =>
        {
            if (touch.IsLastStraw)
                End();
        };
    }

    // A scene that is over must leave memory.
    public override void Conclude()
    {
        _isLooking = false;
        _right.Clear();
    }

    private void Begin()
    {
        var parts = Game.Scenes.FindAll<IKnowsNextMoves>().ToArray();
        (_stage, _gestures, _isHelped, _isLooking, _lastOpen) = (Stage, _hand.Gestures, Array.Exists(parts, static part => part.HelpsByItself), true, Now);
        foreach (var move in parts.SelectMany(static part => part.NextMoves()))
            foreach (var node in PartsOf(move))
                _right[node] = SizeOf(node);
        Watch().Forget();
    }

    private void End()
    {
        if (Stage == _stage && Lecture?.Mistakes >= MindSet.FirstHelp && !_isHelped && _hand.Gestures == _gestures)
            Fault(_stage, $"After {MindSet.FirstHelp} mistakes nobody shows what is right.");
        Conclude();
    }

    private async Task Watch()
    {
        while (_isLooking)
        {
            await Wait.EndOfNextFrame();
            if (Lecture is { IsOpen: true })
                _lastOpen = Now;
            _isHelped |= Now - _lastOpen > SecondsOfAShow || _right.Any(static part => part.Key.IsAlive && SizeOf(part.Key) > part.Value * Swelling);
        }
    }

    /// <summary>With its swelling, which changes only what is seen.</summary>
    private static float SizeOf(Node node) => Vector3.TransformNormal(Vector3.UnitX, node.World).Length();

    /// <summary>What is touched, and the place to which something is carried.</summary>
    private IEnumerable<Node> PartsOf(Move move)
    {
        Node[] seen = move.Held is not { } thing ? [] : [thing, .. thing.FindAll<Renderer>().Select(static part => part.Node)];
        return move is Move.Drag { To: var to } && to().AsVector2() is var place
            ? seen.Concat(Game.Scenes.FindAll<Collider>(Among.Active).Where(area => area.Contains(place)).Select(static area => area.Node))
            : seen;
    }
}
