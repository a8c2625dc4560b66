namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>
/// What lies in the tray for the child to pull out: as often as it likes, or until nothing is left. Where there are several kinds, they come in turn, or by chance.
/// </summary>
public sealed class PlavoObjectSample : DragEventObject, IPointerClick
{
    private const float MostStretch = 0.5f;

    public ObjectPair[] objectPairs = [];
    public Image sampleImage = null!;
    public CreatePickType createPickType;

    /// <summary>How long the next thing takes to pop up.</summary>
    public float popSeconds = 0.5f;

    /// <summary>How it comes up.</summary>
    public Ease popEase = Ease.Default;

    private readonly Dictionary<int, int> _taken = [];
    private int _turn;
    private Tween? _scaleTween;

    public enum CreatePickType
    {
        Sequence,
        Random,
    }

    /// <summary>The child has only touched what lies here, or hasn't pulled it far enough.</summary>
    public event Action? Tapped;

    /// <summary>What comes next, or null when all are taken.</summary>
    public ObjectPair? Next => Enumerable.Range(_turn, objectPairs.Length).Select(turn => objectPairs[turn % objectPairs.Length]).FirstOrDefault(IsLeft);

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (pointer.IsTap && CanBeginDrag(pointer))
            Tapped?.Invoke();
    }

    public override bool CanBeginDrag(PointerEvent pointer) =>
        Next is not null && pointer.Button == PointerButton.Left && _scaleTween is not { IsActive: true } && Interact.Above(Node) is { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    /// <summary>Follows the finger a little before it lets go of the thing.</summary>
    internal void Stretch(float share) => sampleImage.Node.LocalScale = new(1, 1 + (Math.Clamp(share, 0, 1) * MostStretch), 1);

    internal void SpringBack() => _scaleTween = sampleImage.Node.ScaleTo(1, popSeconds);

    internal void StaysIn() => Tapped?.Invoke();

    internal bool Holds(int objectType) => Array.Exists(objectPairs, pair => pair.ObjectType == objectType);

    /// <summary>Takes out what comes next, or a thing of this type that was left in the landscape.</summary>
    internal PlavoPlacementObject CreateObject(int? objectType = null)
    {
        var pair = objectType is { } type ? Array.Find(objectPairs, pair => pair.ObjectType == type)! : Next!;
        _taken[pair.ObjectType] = _taken.GetValueOrDefault(pair.ObjectType) + 1;
        if (objectType is null)
            TakeTurn(_turn + 1);
        ShowNext();
        return pair.Make();
    }

    /// <summary>One of its things is back, and can be pulled out again.</summary>
    internal void TakeBack(PlavoPlacementObject thing)
    {
        var wasEmpty = Next is null;
        _taken[thing.GetObjectType()] = Math.Max(0, _taken.GetValueOrDefault(thing.GetObjectType()) - 1);
        if (wasEmpty)
            ShowNext();
    }

    /// <summary>Chance decides about the first one, too.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        TakeTurn(_turn);
        if (Next is { } first)
            sampleImage.Sprite = new Sprite(first.OutlineSprite);
    }

    private void TakeTurn(int turn) => _turn = createPickType == CreatePickType.Random ? Game.Random.Range(0, objectPairs.Length) : turn;

    private bool IsLeft(ObjectPair pair) => _taken.GetValueOrDefault(pair.ObjectType) < pair.Count;

    /// <summary>What is used up leaves the tray, and the others close up.</summary>
    private void ShowNext()
    {
        sampleImage.Node.LocalScale = Vector3.Zero;
        (Node.GetOrAdd<LayoutElement>().IsLeftOut, Node.Get<Graphic>()!.IsTarget) = (Next is null, Next is not null);
        if (Next is not { } next)
            return;
        sampleImage.Sprite = new Sprite(next.OutlineSprite);
        _scaleTween = sampleImage.Node.ScaleTo(1, popSeconds).Ease(popEase);
    }
}
