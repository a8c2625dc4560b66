namespace Tovana.Contents.Exp.E0562;

/// <summary>What lies in a piece of furniture: a part of a computer, and mostly something else, too.</summary>
public sealed class E0562_Interactive1_Inside : Component, IKnowsNextMoves
{
    public LivingShape part = null!;
    public E0562_Interactive1_Decoy? decoy;

    /// <summary>The keys of what is asked, and of what the part says when it is found.</summary>
    public string question = "", greeting = "";
    public E0562_Interactive1_Info info = null!;

    private bool _isAsked;
    private Node? _touched;

    /// <summary>What the child can choose from, as long as it is asked; one thing alone is no choice.</summary>
    public IReadOnlyList<Node> Offered { get; private set; } = [];

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private bool IsOpen => _isAsked && _touched is null && Stage.Interact is { CanInteractAndNotInteracting: true };

    /// <summary>The child's turn; gives what it has touched.</summary>
    public async Task<Node> Touch(string task, CancellationToken token)
    {
        (_isAsked, _touched) = (true, null);
        Node[] things = [.. new[] { part.Node, decoy?.Node }.OfType<Node>().Where(static thing => thing.IsActive).OrderBy(static thing => thing.Position.X)];
        Offered = things.Length > 1 ? things : [];
        Stage.GiveTask(task, things);
        if (things.Length == 1)
            Stage.ShowStep();
        await Wait.While(() => _touched is null, token);
        (_isAsked, Offered) = (false, []);
        return _touched!;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => IsOpen ? [new Move.Tap(part.Node)] : [];

    protected override void OnStart()
    {
        Listen(part.Node);
        if (decoy is not null)
            Listen(decoy.Node);
    }

    private void Listen(Node thing)
    {
        var touch = thing.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => IsOpen;
        touch.OnClick += (_, _) =>
        {
            _touched = thing;
            Stage.Interact!.ClickInteraction();
            Stage.CloseTurn();
            // The part has a sound of its own.
            if (thing != part.Node)
                SoundLoader.PlaySfxFromKey(E0562_SoundKey.c0262_01_waterpop);
        };
    }
}
